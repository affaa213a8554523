/*
 * Runs the gateway's requests over real HTTP against a small server in the same process. The
 * stubbed `fetch` sends them there, `answer` decides the reply and `seen` keeps what arrived.
 * Before each test the store is emptied and what the gateway asks of the shell is answered by
 * recorders, so a test compares the outcome of a request with `calls`, `told` and the log. A test
 * that sends requests sets `answer` first; those that depend on the build also stub `Capacitor`.
 */
import { createServer, type IncomingMessage, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { afterAll, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest'
import { page } from '#config'
import { keyValue } from '#platform'
import { getLocalStore, setStore, storeAsks } from '#store'
import * as cloud from './index.ts'

const { cloudAsks, getAjaxP, getAjaxPublicP, getAjaxReportP, isOnline, pollTaskFinished } = cloud

type Answer = { status?: number; reason?: string; body?: string; wait?: number }
const json = (value: unknown): Answer => ({ body: JSON.stringify(value) })

let server: Server
/**
 * Looked up anew for each request, so a test can change the reply between two requests. Nothing
 * resets it between tests.
 */
let answer: (method: string, request: IncomingMessage) => Answer
let seen: { method: string; headers: IncomingMessage['headers']; body: Record<string, unknown> }[]

beforeAll(async () => {
  server = createServer(async (request, response) => {
    let text = ''
    for await (const part of request) text += part
    const method = request.url?.split('/').pop() ?? ''
    // Recorded before the reply is chosen, so refused requests are seen too. The body must be
    // JSON, even for a call without parameters, or the handler throws.
    seen.push({ method, headers: request.headers, body: JSON.parse(text) })
    const { status = 200, reason, body = '', wait = 0 } = answer(method, request)
    // `wait` holds back the whole reply, status line included, which is how a service that does
    // not answer in time is played.
    setTimeout(() => response.writeHead(status, reason).end(body), wait)
  })
  // Port 0 lets the system pick a free one; it is known only once the server listens, so it is
  // read afterwards.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  const { port } = server.address() as AddressInfo
  // Kept before the stub takes its place, or the stub would call itself without end.
  const real = globalThis.fetch
  vi.stubGlobal('fetch', (address: string, init: RequestInit) =>
    real(address.replace('http://localhost/', `http://127.0.0.1:${port}/`), init),
  )
})
afterAll(() => {
  // Connections that are kept alive would otherwise hold up the closing of the server.
  server.closeAllConnections()
  server.close()
})

const told = vi.fn()
const calls: string[] = []
/**
 * Makes a recorder: called with 401 it adds "ReturnToLogin 401", called with nothing just the
 * name. The order of `calls` is the order in which the shell was asked.
 */
const note = (name: string) => (reason?: unknown) => void calls.push(reason ? `${name} ${reason}` : name)
let login: 'renewed' | 'noCredentials'

beforeEach(() => {
  keyValue.clear()
  seen = []
  // Emptied in place, because the recorders hold on to this same array.
  calls.length = 0
  login = 'renewed'
  told.mockReset()
  storeAsks.displayAlertMessage.answer(told)
  cloudAsks.setPageLoaded.answer(note('setPageLoaded'))
  cloudAsks.PageLoad.answer(note('PageLoad'))
  cloudAsks.removeKeystore.answer(note('removeKeystore'))
  cloudAsks.onLoginPage.answer(() => false)
  // Reads `login` when it is called, so a test can still set "noCredentials" after this setup has
  // run.
  cloudAsks.loginAuto.answer(async () => login)
  cloudAsks.ReturnToLogin.answer(note('ReturnToLogin'))
})

const logged = () => (getLocalStore('inspectionLog') ?? []).length

/** "resolves", "rejects", or "ends" for a request that the gateway has dealt with. */
const settled = (request: Promise<unknown>): Promise<string> =>
  Promise.race([
    request.then(
      () => 'resolves',
      () => 'rejects',
    ),
    new Promise<string>((resolve) => setTimeout(resolve, 1000, 'ends')),
  ])

it('sends the session, the device and the connection, and never the caller’s object itself', async () => {
  answer = () => json(['ok'])
  setStore('authToken', 'secret')
  // Kept in a variable to show at the end that the members added for sending did not land in the
  // caller's object.
  const params = { iTable: 3 }
  expect(await getAjaxP('Some', params)).toEqual({ sType: 'WS', result: ['ok'] })
  expect(seen[0]?.headers).toMatchObject({ 'x-zumo-auth': 'secret', 'zumo-api-version': '2.0.0' })
  expect(seen[0]?.body).toEqual({ iTable: 3, gDevice: null, connInfo: expect.any(Object) })
  expect(params).toEqual({ iTable: 3 })
  expect(getLocalStore('userIsOnline')).toBe(true)
  // The token is still stored at this point, so its absence from the second request is due to the
  // public call itself.
  await getAjaxPublicP('Other')
  expect(seen[1]?.body).toEqual({ gDevice: null })
  expect(seen[1]?.headers).not.toHaveProperty('x-zumo-auth')
})

// Each row holds a name, the reply, then for each build the outcome followed by the expected calls
// in order, the number of log entries and a part of the alert text. An empty text means that no
// alert may appear.
describe.each<[string, Answer, Record<'browser' | 'app', [string, ...string[]]>, number, string]>([
  ['400', { status: 400 }, { browser: ['rejects'], app: ['rejects'] }, 1, ''],
  ['401', { status: 401 }, { browser: ['ends', 'ReturnToLogin 401'], app: ['ends', 'PageLoad'] }, 1, ''],
  ['403', { status: 403 }, { browser: ['rejects'], app: ['rejects'] }, 0, ''],
  ['404', { status: 404 }, { browser: ['ends', 'setPageLoaded'], app: ['ends', 'setPageLoaded'] }, 1, 'Error 404'],
  ['408', { status: 408 }, { browser: ['rejects'], app: ['rejects'] }, 0, ''],
  ['500', { status: 500 }, { browser: ['ends', 'setPageLoaded'], app: ['ends', 'setPageLoaded'] }, 1, 'Error 500'],
  ['503', { status: 503 }, { browser: ['rejects', 'setPageLoaded'], app: ['rejects', 'setPageLoaded'] }, 0, ''],
  ['no JSON', { body: '<p>' }, { browser: ['ends', 'setPageLoaded'], app: ['ends', 'setPageLoaded'] }, 1, 'parse'],
  ['no answer', { wait: 600 }, { browser: ['rejects'], app: ['rejects'] }, 1, ''],
  [
    'a flagged answer',
    json({ isCallbackError: true }),
    { browser: ['ends', 'setPageLoaded'], app: ['ends', 'setPageLoaded'] },
    1,
    'Uncaught Error (200)',
  ],
])('an answer of %s', (_, given, wanted, entries, alert) => {
  it.each(['browser', 'app'] as const)('in the %s build', async (build) => {
    // The build is told by this global: with it the gateway acts as the app, without it as in a
    // browser.
    vi.stubGlobal('Capacitor', build === 'app' ? { getPlatform: () => 'android' } : undefined)
    answer = () => given
    setStore('sPage', 'jobs')
    // The row with a wait of 600 ms gets a limit of 50, so the request gives up long before the
    // reply; `settled` waits 1000, enough to see the rejection.
    const outcome = await settled(getAjaxP('Some', {}, given.wait ? 50 : 5000))
    expect([outcome, ...calls]).toEqual(wanted[build])
    expect(logged()).toBe(entries)
    // Every text contains the empty one, so for rows without an alert it is the count on the next
    // line that checks.
    expect(told.mock.calls.map(([{ sMessage }]) => sMessage).join()).toContain(alert)
    expect(told).toHaveBeenCalledTimes(alert ? 1 : 0)
  })
})

it('lets the last save outlive the page, as far as browsers allow', async () => {
  answer = () => json(true)
  // The spy passes calls on to the stub, so the requests still reach the server while their
  // options are recorded.
  const sent = vi.spyOn(globalThis, 'fetch')
  page.setSync = true
  await getAjaxP('Save', { text: 'short' })
  // Browsers refuse `keepalive` for bodies beyond 64 KiB, so 70,000 characters must go without it
  // although `setSync` is on.
  await getAjaxP('Save', { text: 'x'.repeat(70_000) })
  page.setSync = false
  await getAjaxP('Save')
  expect(sent.mock.calls.map(([, init]) => init?.keepalive)).toEqual([true, false, false])
  sent.mockRestore()
})

it.each(['app', 'browser'])(
  'a refused session without kept credentials leads the %s to the login page, once',
  async (build) => {
    vi.stubGlobal('Capacitor', build === 'app' ? { getPlatform: () => 'ios' } : undefined)
    login = 'noCredentials'
    answer = () => ({ status: 401 })
    expect(await settled(getAjaxP('Some'))).toBe('ends')
    expect(calls).toEqual([build === 'app' ? 'removeKeystore 401' : 'ReturnToLogin 401'])
    // Once the login page is open, a further 401 is simply rejected: `calls` stays at one entry,
    // so the user is not sent there again.
    cloudAsks.onLoginPage.answer(() => true)
    expect(await settled(getAjaxPublicP('GetHomePageText'))).toBe('rejects')
    expect(calls).toHaveLength(1)
  },
)

it('renews the session once for all requests that were refused together', async () => {
  vi.stubGlobal('Capacitor', { getPlatform: () => 'ios' })
  let refused = 0
  answer = () => {
    refused += 1
    return { status: 401 }
  }
  cloudAsks.loginAuto.answer(async () => {
    // Holds the login back until the server has refused all three requests; a login that ended
    // earlier would let a later refusal start a second one.
    await vi.waitFor(() => expect(refused).toBe(3), { timeout: 10_000 })
    // The last refusal is on its way.
    await new Promise((resolve) => setTimeout(resolve, 500))
    return 'renewed'
  })
  // Requests that the gateway has dealt with stay pending, so `settled` is needed here or
  // `Promise.all` would never end.
  await Promise.all([1, 2, 3].map(() => settled(getAjaxP('Some'))))
  expect(calls).toEqual(['PageLoad'])
  expect([getLocalStore('sPage'), getLocalStore('currentBlock')]).toEqual(['jobs', 56])
})

describe('the connection probe', () => {
  beforeEach(() => vi.stubGlobal('Capacitor', undefined))

  it('takes maintenance for a closed service', async () => {
    // The reply itself has status 200; the rejection must carry 503 all the same. On the login
    // page the same reply counts as being online.
    answer = () => json('MaintenanceMode')
    await expect(getAjaxPublicP('IsConnectionAlive', { value: 'test' })).rejects.toMatchObject({
      textStatus: 'MaintenanceMode',
      reply: { status: 503 },
    })
    expect(await isOnline('test')).toBe(false)
    cloudAsks.onLoginPage.answer(() => true)
    expect(await isOnline('test')).toBe(true)
    expect(told).not.toHaveBeenCalled()
  })

  it('logs a run of failures once', async () => {
    // Starts from online, so the first of the three failures is a change and gives the one log
    // entry; the other two find the state already offline.
    setStore('userIsOnline', true)
    answer = (_, request) => {
      // Cuts the connection without a reply, so `fetch` fails as it does without a network.
      request.socket.destroy()
      return {}
    }
    for (let probe = 0; probe < 3; probe++) expect(await isOnline('test')).toBe(false)
    expect(logged()).toBe(1)
    expect(getLocalStore('userIsOnline')).toBe(false)
  })
})

it('keeps passwords and tokens out of the log', async () => {
  const spies = (['log', 'info', 'warn', 'error', 'time'] as const).map((level) =>
    vi.spyOn(console, level).mockImplementation(() => {}),
  )
  answer = () => ({ status: 400, body: '{"authenticationToken":"t0ken-value"}' })
  await settled(getAjaxP('ChangePassword', { newPassword: 'hunter2' }))
  // Taken before the spies are restored, since restoring them may also drop the recorded calls.
  const printed = JSON.stringify([spies.map((spy) => spy.mock.calls), getLocalStore('inspectionLog')])
  for (const spy of spies) spy.mockRestore()
  // Shows that something was printed at all; without it the next check would also pass on an empty
  // log.
  expect(printed).toContain('ChangePassword')
  expect(printed).not.toMatch(/hunter|t0ken/)
})

it('lets a report go on without a section that failed to start', async () => {
  // Only `setTimeout` is faked, so sockets and `setImmediate` keep running. The server's own
  // delayed reply uses the faked timer too.
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  answer = () => ({ status: 500 })
  const section = getAjaxReportP('CreateSection')
  // Time may be moved on only when a timer is waiting, or the jump of 61 seconds would pass before
  // there is anything to fire.
  await vi.waitFor(() => expect(vi.getTimerCount()).toBeGreaterThan(0))
  await new Promise((resolve) => setImmediate(resolve))
  await vi.advanceTimersByTimeAsync(61_000)
  vi.useRealTimers()
  expect(await section).toEqual({ sType: 'WS', result: 'Timed out' })
  expect(told).not.toHaveBeenCalled()
})

describe('a task of the service', () => {
  const states = (...list: unknown[]) => {
    // Hands out the replies in turn and repeats the last one: with three states, the third answers
    // every poll from then on.
    answer = () => (list.length > 1 ? list.shift() : list[0]) as Answer
  }
  const poll = () => pollTaskFinished('id', 'getAjaxP', 'PollUploadFinished', 'syncStatus', 'board')
  const lines: string[] = []
  beforeEach(() => {
    lines.length = 0
    cloudAsks.updateParaOnModal.answer((_id, _store, _span, text) => lines.push(text))
  })

  it('is asked for until it has finished, through lost polls', async () => {
    // Still running, a lost poll, then finished. The lost poll writes no progress line, and the
    // `Result` text arrives parsed as an object.
    states(json({ Passed: null, Progress: 'half' }), { status: 500 }, json({ Passed: true, Result: '{"tickCount":3}' }))
    expect(await poll()).toMatchObject({ Result: { tickCount: 3 } })
    expect(lines).toEqual([' half', ''])
    expect(seen[0]?.body).toMatchObject({ TaskID: 'id', apiName: 'PollUploadFinished', companyID: null })
  })

  it.each([
    [{ Passed: false }, 'Fail'],
    [{ Passed: null, Exception: 'No space' }, 'No space'],
    [{ Progress: 'odd' }, 'Fail'],
    [null, 'Fail'],
    [{ Passed: true, Result: 'no JSON' }, 'Fail'],
  ])('fails for %j with "%s"', async (state, reason) => {
    states(json(state))
    // The rejection is the bare text, not an Error, hence `toBe`. A null `Passed` means running,
    // yet an `Exception` beside it ends the task with that text.
    await expect(poll()).rejects.toBe(reason)
    expect(logged()).toBe(1)
  })
})

describe('checks of a form', () => {
  const nothing = { checkRequired: [], checkMatch: [], checkLength: [], checkAjax: [] }
  const ask = (...results: unknown[]) => {
    // Each call takes the next result, so what a check is told depends on how many were asked
    // before it.
    const ajaxFunction = vi.fn(async () => ({ sType: 'WS' as const, result: results.shift() }))
    const item = (message: string) => ({ ajaxFunction, ajaxRoutine: 'EmailValidate', jsonParams: {}, message })
    return { ajaxFunction, item }
  }

  // The text "0" is a value while the number 0 counts as missing. Matching minds the case, and
  // `length` is a minimum: six characters pass for 6, five do not.
  it.each([
    [nothing, undefined],
    [
      {
        ...nothing,
        checkRequired: [
          { value: '0', message: 'a' },
          { value: 0, message: 'b' },
        ],
      },
      'b',
    ],
    [{ ...nothing, checkMatch: [{ value1: 'abc', value2: 'ABC', message: 'c' }] }, 'c'],
    [{ ...nothing, checkLength: [{ value: '123456', length: 6, message: 'd' }] }, undefined],
    [{ ...nothing, checkLength: [{ value: '12345', length: 6, message: 'e' }] }, 'e'],
  ])('%j end with %s', async (checks, message) => expect(await cloud.validateParameters(checks)).toBe(message))

  it('ask the service one after the other and only when all else passed', async () => {
    const { ajaxFunction, item } = ask('free', false, true)
    const checkAjax = [item('first'), item('second'), item('third')]
    const blank = [{ value: '', message: 'blank' }]
    expect(await cloud.validateParameters({ ...nothing, checkRequired: blank, checkAjax })).toBe('blank')
    expect(ajaxFunction).not.toHaveBeenCalled()
    // "free" passes, false stops at the second check, and the third is never asked, which is why
    // two calls are counted.
    expect(await cloud.validateParameters({ ...nothing, checkAjax })).toBe('second')
    expect(ajaxFunction).toHaveBeenCalledTimes(2)
  })
})

/** The one way to the cloud service: a POST of one JSON object, answered by one JSON value. */

import { wait } from '#base'
import { ciLogMonitor, consoleLogType, page } from '#config'
import { CreateMessageLogLocal, getLocalStore, type LogParams, maskedText, type ServiceAnswer, setStore } from '#store'
import { isLong, longBody } from './body.ts'
import { errorHandler } from './error-handler.ts'
import { ServiceFailure } from './failure.ts'
import { appCall, type Kind, publicCall, reportCall } from './kinds.ts'
import { decode } from './long-text.ts'
import { post, type Reply } from './transport.ts'

type Params = Record<string, unknown>

/** `told`: the gateway has told the user or taken him elsewhere. */
export type Outcome<Result> =
  | { answer: ServiceAnswer<Result>; failure?: undefined }
  | { answer?: undefined; failure: ServiceFailure; told: boolean }

interface Call {
  kind: Kind
  method: string
  params?: Params
  timeout?: number
  /** Replaces the kind's own route prefix. */
  prefix?: string
  /** A failure changes nothing and is not told: for a call that is repeated by itself. */
  quiet?: boolean
  /** Others tell of a failure: the caller, or the line that tells what is still to be sent. */
  background?: boolean
  /** The page goes before the answer comes. */
  isLast?: boolean
}

const trace = (params: LogParams): void =>
  void CreateMessageLogLocal({ iLogType: ciLogMonitor, bOnlyInConsoleLogs: true, ...params })

/** Tells the console timers of like requests apart. */
let count = 0

const maintenance = { status: 503, statusText: 'Service Unavailable' }

const beginningOf = (body: string | Blob): string =>
  typeof body === 'string' ? maskedText(body.slice(0, 200)).slice(0, 25) : `${body.size} bytes`

/** The service reports some failures in an answer of status 200. */
const isFlagged = (result: unknown): boolean => {
  const { isCallbackError, iscallbackerror } = (result ?? {}) as Params
  return Boolean(isCallbackError || iscallbackerror)
}

function read(method: string, reply: Reply): { result: unknown } | ServiceFailure {
  if (!reply.answered || reply.status < 200 || reply.status > 299)
    return new ServiceFailure(method, reply, reply.answered ? 'error' : reply.statusText, reply.statusText)
  let result: unknown
  try {
    result = reply.status === 204 ? null : decode({ text: reply.responseText, ...reply.taken })
  } catch (error) {
    return new ServiceFailure(method, reply, 'parsererror', error)
  }
  if (isFlagged(result))
    return new ServiceFailure(method, reply, `Success Error: ${maskedText(reply.responseText)}`, result)
  if (method === 'IsConnectionAlive' && result === 'MaintenanceMode')
    return new ServiceFailure(method, { ...reply, ...maintenance }, 'MaintenanceMode', '')
  return { result }
}

/** Sends a request. Always settles, so whoever must tidy up afterwards uses this one. */
export async function request<Result = unknown>(call: Call): Promise<Outcome<Result>> {
  const { kind, method, timeout, prefix } = call
  const params = { ...call.params, ...kind.added(method) }
  const body = isLong(params) ? await longBody(params) : JSON.stringify(params)
  const address = `${prefix || kind.prefix}${method}`
  const timer = `${method} ${++count} ${beginningOf(body)} time taken`
  const { ciLogInfo, ciLogTime, ciLogTimeEnd } = consoleLogType
  trace({
    iConsoleLogType: ciLogInfo,
    sDetails: kind.name,
    sDetails2: `Accessing WS Url: ${address} with parameters: `,
    logObject: params,
  })
  trace({ iConsoleLogType: ciLogTime, sDetails: kind.name, sDetails2: timer })
  const reply = await post({
    address,
    body,
    headers: {
      'Content-Type': 'application/json; charset=UTF-8',
      'ZUMO-API-VERSION': '2.0.0',
      ...(kind.session ? { 'X-ZUMO-AUTH': getLocalStore('authToken') ?? '' } : {}),
    },
    timeout: kind.timeout(timeout),
    outlivesPage: (page.setSync || call.isLast === true) && kind.session,
  })
  trace({ iConsoleLogType: ciLogTimeEnd, sDetails: kind.name, sDetails2: timer })

  const found = read(method, reply)
  if (found instanceof ServiceFailure) return { failure: found, told: await isTold(found, call) }
  if (kind === appCall) setStore('userIsOnline', true)
  const answer: ServiceAnswer<Result> = { sType: 'WS', result: found.result as Result }
  trace({ iConsoleLogType: ciLogInfo, sDetails: 'successResult', sDetails2: method, logObject: answer })
  return { answer }
}

async function isTold(failure: ServiceFailure, { quiet, background }: Call): Promise<boolean> {
  if (quiet) return false
  try {
    return !(await errorHandler(failure, !background))
  } catch (error) {
    // A login or an alert that breaks must not leave the caller waiting.
    console.error(error)
    return false
  }
}

/**
 * Resolves with the answer or rejects with a ServiceFailure. It does neither when the gateway itself has told the
 * user or taken him to another page: the caller's chain ends there.
 */
async function send<Result>(call: Call): Promise<ServiceAnswer<Result>> {
  const outcome = await request<Result>(call)
  if (outcome.answer) return outcome.answer
  if (outcome.told) return new Promise(() => {})
  throw outcome.failure
}

/** Calls that need no session. */
export const getAjaxPublicP = <Result = unknown>(method: string, params?: Params, timeout?: number) =>
  send<Result>({ kind: publicCall, method, params, timeout })

/** The app's calls. `prefix` replaces the usual route. */
export const getAjaxP = <Result = unknown>(method: string, params?: Params, timeout?: number, prefix?: string) =>
  send<Result>({ kind: appCall, method, params, timeout, prefix })

/** How long a report section that failed to start gets before the report goes on without it, in ms. */
const sectionGrace = 60_000

/** Calls of the report service, which have a time-out of their own: 15 minutes. */
export async function getAjaxReportP<Result = unknown>(
  method: string,
  params?: Params,
  _timeout?: number,
): Promise<ServiceAnswer<Result | 'Timed out'>> {
  if (method !== 'CreateSection') return send<Result>({ kind: reportCall, method, params })
  const { answer } = await request<Result>({ kind: reportCall, method, params, quiet: true })
  if (answer) return answer
  trace({ sDetails: 'getAjaxReportP', sDetails2: `${method} timed out` })
  await wait(sectionGrace)
  return { sType: 'WS', result: 'Timed out' }
}

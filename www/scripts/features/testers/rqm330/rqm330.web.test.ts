/*
 * Plays whole safety tests of an appliance through the real page, with a simulated tester at the
 * other end of a simulated radio. Each test starts from fresh records, a linked tester that has
 * accepted remote control, and the open dialog with its first step ready. The clock is fake and
 * moves on by pass, while the record database needs real time between its steps. What the tester
 * received gathers in commands, which the tests compare with the states of the rows, the message
 * shown and the stored results.
 */
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest'
import { joinAppliance } from '#appliance'
import { asset, masterCompanyAtomicTest, masterCompanyTestGroup, test as newTest } from '#records'
import { screensAsks } from '#screens'
import { closeEmptyModal, joinShell } from '#shell'
import { createIDBStores, getIDBStoreFromPrimaryKeyP, setStore } from '#store'
import { phrases } from '#texts'
import { install, RQM, radioIn, World } from '../../../../../standin/testers/index.ts'
import { joinApplianceTester } from './join.ts'

const tester = new RQM()
const world = new World(tester)
const commands: string[] = []

/**
 * The cast hides that an element may be missing, so callers that can meet a closed dialog use ?.
 * on the result.
 */
const byId = (id: string) => document.getElementById(id) as HTMLInputElement

/**
 * Kept before the fake clock replaces setTimeout; pass would otherwise wait on a timer that nobody
 * advances.
 */
const realTimeout = setTimeout
/** The record database answers in real time. */
async function pass(seconds: number): Promise<void> {
  for (let i = 0; i < seconds; i++) {
    await vi.advanceTimersByTimeAsync(1000)
    // Twelve real milliseconds after each fake second let database requests finish before the next
    // second's timers run.
    await new Promise((resolve) => realTimeout(resolve, 12))
  }
}
const step = (row: number) => byId(`RUN_VIEW*PATTESTCONTROLS***${row}`)
/**
 * Row 2 is the bond test and row 3 the leakage test, in the order in which beforeEach stores them.
 */
const states = () => [2, 3].map((row) => step(row)?.className.match(/show-(\w+)/)?.[1])
const click = (selector: string) => (document.querySelector(selector) as HTMLElement).click()
const go = (row: number) => (step(row).querySelector('.goButton') as HTMLElement).click()
const ids = { assetID: 'a', assetType: 'CLASS1', companyTestGroupID: 'g', statusCode: 'O' }

/** From the bytes that the tester gets: the texts of its commands, without the closing braces between runs. */
function listen(): void {
  // The method must be taken before it is replaced, or the wrapper would call itself. Bound, it
  // still works on the tester.
  const received = tester.received.bind(tester)
  tester.received = (bytes) => {
    // Drops the header of 12 bytes and the closing zero. Byte 4 is the lowest byte of the command,
    // and 16 marks a text, so heartbeat replies and the app's id are not recorded.
    const text = String.fromCharCode(...bytes.slice(12, -1))
    if (bytes[4] === 16 && text !== '}') commands.push(text)
    received(bytes)
  }
}

beforeAll(async () => {
  document.body.innerHTML = `<div id="mainForm"><span id="status-msg"></span><div id="JsPlaceHolder"></div>
    <button id="connectPATbt2"></button><button id="btnPATTestModal" class="hide"></button></div><div id="wait-mask"></div>`
  await createIDBStores()
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('No signal')))
  install(radioIn(world), 'android')
  joinShell()
  joinAppliance()
  joinApplianceTester()
  listen()
  // Modules and dialogs are loaded in real time.
  await Promise.all([import('./connect.ts'), import('./link.ts'), import('../../appliance/dialog-bodies.ts')])
  const { appBluetooth } = await import('#platform')
  await appBluetooth.scan({ services: [tester.advertised], seconds: 0, found: () => {} })
})

beforeEach(async () => {
  // With the visual checks already passed, the two measurements are what is left to decide the
  // status of the test.
  const checks = ['Socket', 'Plug', 'Switch', 'Flex', 'Body', 'Environment', 'ContinuedUse']
  const resultsJSON = JSON.stringify(Object.fromEntries(checks.map((check) => [`visual${check}`, 'P'])))
  const bond = { testType: 'BOND', testSubtype: '25A', testLimit: '<0,1', duration: 2 }
  const leakage = { testType: 'LEAKAGE', testSubtype: 'DIFFERENTIAL', testLimit: '0.75', duration: 2 }
  await setStore('asset', [asset({ ...ids, assetNo: 'K1' })])
  await setStore('test', [newTest({ ...ids, testID: 't', testName: 'PAT', resultsJSON })])
  await setStore('companyTestGroup', [masterCompanyTestGroup({ ...ids, class: 'CLASS1', testGroupShortname: 'SC1' })])
  await setStore(
    'companyAtomicTest',
    [bond, leakage].map((each, i) => masterCompanyAtomicTest({ ...ids, ...each, companyAtomicTestID: `x${i}` })),
  )
  void setStore('assetID', 'a')
  void setStore('testID', 't')
  void setStore('deviceID', 'd4-71x9')
  // Emptied in place, because listen keeps pushing to this same array through all tests.
  commands.length = 0
  // From here until afterEach only pass, or the polling of vi.waitFor, moves these timers on.
  // beforeAll ran on the real clock.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date'] })
  tester.switchOn()
  click('#connectPATbt2')
  await vi.waitFor(async () => {
    await pass(1)
    expect(document.querySelector('.connect-rqm330')).toBeTruthy()
  })
  click('.connect-rqm330')
  await vi.waitFor(async () => {
    await pass(1)
    // The digits of the stored deviceID: 'd4-71x9' is shown as 4719.
    expect(byId('rqm330OrvantaId')?.textContent).toBe('4719')
  })
  tester.keys['Accept remote control']()
  await pass(2)
  click('.cancel-preview-report-modal-button')
  await pass(2)
  click('#btnPATTestModal')
  await vi.waitFor(() => expect(states()[0]).toBe('go'))
})

afterEach(async () => {
  // The tester is shared by all tests, so a fault left on would reach into the next one.
  for (const fault of Object.keys(tester.faults)) (tester.faults as Record<string, boolean>)[fault] = false
  await (await import('./link.ts')).letGo()
  tester.switchOff()
  void closeEmptyModal()
  // Runs out what the closing has left in timers. It has to come before the real timers return,
  // since pass can advance only fake ones.
  await pass(30)
  vi.useRealTimers()
})

/**
 * Value and result of the bond test, the same for the leakage test, then the status of the whole
 * test, with '-' for what is missing or empty.
 */
const stored = async () => {
  const test = await getIDBStoreFromPrimaryKeyP('test', 't')
  const { class1Bond, class1BondResult, class1Leak, class1LeakResult } = JSON.parse(test?.resultsJSON ?? '{}')
  return [class1Bond, class1BondResult, class1Leak, class1LeakResult, test?.testStatus]
    .map((value) => value || '-')
    .join(' ')
}

async function slide(): Promise<void> {
  await vi.waitFor(() => expect(byId('powerOnslidecontainer').classList.contains('hide')).toBe(false))
  // One leap to the end, then back to 10 and up in steps, each with its own input event.
  for (const value of [100, 10, 30, 50, 70, 100]) {
    byId('powerOn').value = String(value)
    byId('powerOn').dispatchEvent(new Event('input', { bubbles: true }))
  }
}

it('one GO and one slide run the whole group, and its results are stored', async () => {
  expect((await getIDBStoreFromPrimaryKeyP('test', 't'))?.instrumentID).toBeTruthy()
  go(2)
  await vi.waitFor(async () => {
    await pass(1)
    expect(commands.at(-1)).toBe('L200,D2,YM;')
  })
  await slide()
  await vi.waitFor(async () => {
    await pass(1)
    expect(states()).toEqual(['tick', 'tick'])
  })
  // The limits and durations of the records return here: '<0,1' with duration 2 is sent as
  // L0.10,D2. The last two texts follow the slide without a second GO, which shows that the group
  // runs on by itself.
  expect(commands).toEqual(['{1,L0.10,D2,Yr;', 'Ya;', 'L200,D2,YM;', 'Yl;', 'L0.75,D2,YD;'])
  await vi.waitFor(async () => expect(await stored()).toBe('0.08 P 0.25 P P'))
})

/**
 * Returns a function, so that the fault is set when its case runs and not while the table is
 * built.
 */
const fault = (name: keyof RQM['faults']) => () => {
  tester.faults[name] = true
}
const hide = () => {
  // The page counts as hidden only during the event; a handler that looks at document.hidden later
  // finds the real value again.
  const hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true)
  document.dispatchEvent(new Event('visibilitychange'))
  hidden.mockRestore()
}

const nothing = '- - - - -'
const lose = () => {
  tester.switchOff()
  tester.switchOn()
}

// Each row names what is done before GO, what is done a second after it, the stored results and
// the message. A closed dialog expects '', which any text contains, so that row rests on the
// commands and the results.
it.each<[string, () => void, () => void, string, () => string]>([
  ['the appliance fails', fault('Fails the tests'), () => {}, '- F - S F', () => phrases.PATResistanceTooHigh],
  ['it cannot be measured', fault('Cannot measure'), () => {}, '- S - S S', () => phrases.PATLiveNeutralDiffer],
  ['the tester is silent', fault('Stays silent'), () => {}, nothing, () => phrases.PATTesterSilent],
  ['the user taps STOP', () => {}, () => click('#btnPATTestAbort'), nothing, () => phrases.PATTestAborted],
  [
    'the tester is stopped',
    () => {},
    () => tester.keys['Abort the test'](),
    nothing,
    () => phrases.PATTestAbortedbyInstrument,
  ],
  ['the page is hidden', () => {}, hide, nothing, () => phrases.PATTestAborted],
  ['the dialog is closed', () => {}, () => click('#btnPATTestClose'), nothing, () => ''],
  ['the tester is lost, and comes back', () => {}, lose, nothing, () => phrases.PATLostWhileTesting],
])('nothing more is tested when %s', async (_what, before, during, results, message) => {
  before()
  go(2)
  await pass(1)
  during()
  await pass(15)
  expect(byId('PATMessage')?.textContent ?? '').toContain(message())
  await pass(60)
  tester.keys['Accept remote control']()
  await pass(10)
  // A stop may be sent, but no further test, even after another minute and a renewed acceptance of
  // remote control. Where the first test fails or cannot be measured, the second is stored as S
  // without having been sent.
  expect(commands.filter((text) => text !== 'A;')).toEqual(['{1,L0.10,D2,Yr;'])
  expect(await stored()).toBe(results)
})

const lastWritten = () => {
  // Looks at the radio's writes because commands leaves out the closing brace. A heartbeat reply
  // has one byte of payload, so it reads as '' here, as does a radio without any write.
  const { bytes = [] } = world.calls.findLast(({ call }) => call === 'write') ?? {}
  return String.fromCharCode(...bytes.slice(12, -1))
}

it('who closes the dialog while the tester waits for him ends its sequence of tests', async () => {
  go(2)
  await vi.waitFor(async () => {
    await pass(1)
    expect(byId('powerOnslidecontainer').classList.contains('hide')).toBe(false)
  })
  click('#btnPATTestClose')
  await vi.waitFor(() => expect(lastWritten()).toBe('}'))
})

it('Enter closes the idle dialog, and leaves a button to itself', async () => {
  // A keydown made by a script presses no button, so the first one cannot start a test; it only
  // shows that the dialog ignores Enter on a button.
  const press = (on: Element) =>
    on.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true, cancelable: true }))
  press(step(2).querySelector('.goButton') as HTMLElement)
  await pass(1)
  expect(byId('empty-modal').checkVisibility()).toBe(true)
  press(byId('patTestModal'))
  await vi.waitFor(() => expect(byId('empty-modal').checkVisibility()).toBe(false))
})

it('a page that was loaded anew takes the tester up again, without a word', async () => {
  click('#btnPATTestClose')
  await pass(2)
  // Drops the link while the tester stays on, so the stored id is what leads back to it.
  await (await import('./link.ts')).letGo()
  // As the former document has left it.
  await setStore('macPAT', tester.id)
  screensAsks.checkDeviceConnected()
  await vi.waitFor(async () => {
    await pass(1)
    expect(tester.line).toBeTruthy()
  })
  tester.keys['Accept remote control']()
  await pass(3)
  expect(byId('empty-modal').checkVisibility()).toBe(false)
  expect(byId('btnPATTestModal').checkVisibility()).toBe(true)
})

it('only the user lets an appliance without a load be tested', async () => {
  // The click in the loop throws while the button is missing, and vi.waitFor takes that as a
  // reason to try again.
  tester.faults['Finds no load'] = true
  go(2)
  await vi.waitFor(async () => {
    await pass(1)
    // Taken once the failure is stored.
    click('.go-without-load')
    // Two commands and a second row still at 'go' mean that the group has halted: accepting the
    // missing load ticks the first step but does not start the next.
    expect([states(), commands.length]).toEqual([['tick', 'go'], 2])
  })
  go(3)
  await vi.waitFor(async () => {
    await pass(1)
    expect(commands.slice(2)).toEqual(['L200,D2,YM;'])
  })
})

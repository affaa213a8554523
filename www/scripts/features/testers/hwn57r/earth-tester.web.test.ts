import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest'
import { appBluetooth } from '#platform'
import { closeEmptyModal, joinShell } from '#shell'
import { createIDBStores, getLocalStore } from '#store'
import { joinTestRecords } from '#test-records'
import { phrases } from '#texts'
import { HWN, install, radioIn, World } from '../../../../../standin/testers/index.ts'
import { joinTesters } from '../join.ts'
import { chooseTester } from '../link/app.ts'
import { hwn57r } from './link.ts'

const tester = new HWN()
const world = new World(tester)
const realTimeout = setTimeout
async function pass(seconds: number): Promise<void> {
  for (let i = 0; i < seconds * 4; i++) {
    await vi.advanceTimersByTimeAsync(250)
    await new Promise((resolve) => realTimeout(resolve, 4))
  }
}

const dialog = () => document.getElementById('empty-modal')?.textContent ?? ''
const click = (selector: string) => document.querySelector<HTMLElement>(selector)?.click()
const received = () => (getLocalStore('TEST_INSTRUMENT_RESULTS') ?? []).map(({ TestType }) => TestType)

beforeAll(async () => {
  document.body.innerHTML = '<div id="mainForm"><span id="status-msg"></span></div><div id="wait-mask"></div>'
  await createIDBStores()
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('No signal')))
  install(radioIn(world), 'android')
  joinShell()
  joinTestRecords()
  joinTesters()
  // Modules and dialogs are loaded in real time.
  await Promise.all([import('../dialog-bodies.ts'), import('../../test-records/dialog-bodies.ts')])
  await appBluetooth.scan({ services: [tester.advertised], seconds: 0, found: () => {} })
})

beforeEach(async () => {
  localStorage.clear()
  world.calls.length = 0
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'] })
  tester.switchOn()
  void chooseTester(hwn57r, tester.id, '')
  await pass(5)
})

afterEach(async () => {
  for (const fault of Object.keys(tester.faults)) (tester.faults as Record<string, boolean>)[fault] = false
  tester.switchOff()
  void closeEmptyModal()
  await pass(10)
  vi.useRealTimers()
})

const both = ['Ohms', 'Amps']

it.each<[string, keyof HWN['faults'] | undefined, unknown[], (() => string) | undefined, boolean]>([
  ['as it should', undefined, both, undefined, true],
  ['with CR LF', 'Ends lines with CR LF', both, undefined, true],
  ['without a result', 'Has no results', [], () => phrases.EarthTesterEmpty, true],
  ['without its end', 'Never ends', both, () => phrases.TIDeviceConnectionDataMissing, false],
])('the memory of an earth tester arrives %s', async (_how, fault, results, told, isLetGo) => {
  if (fault) tester.faults[fault] = true
  click('.HWN57R-download')
  await pass(10)
  expect(world.calls.filter(({ call }) => call === 'write').map(({ bytes }) => bytes)).toEqual([[0x74]])
  if (told) {
    expect(dialog()).toContain(told())
    click('#btnAlertOK')
    await pass(2)
  }
  expect(received()).toEqual(results)
  expect(dialog()).toContain(phrases.HVTestAvailable)
  expect(world.calls.some(({ call }) => call === 'disconnect')).toBe(isLetGo)
})

it('a tester that answers nothing is reported', async () => {
  tester.received = () => {}
  click('.HWN57R-download')
  await pass(10)
  expect(dialog()).toContain(phrases.TIDeviceConnDataNotBeingReceived)
})

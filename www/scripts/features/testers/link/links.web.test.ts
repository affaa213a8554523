import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest'
import { appBluetooth } from '#platform'
import { closeEmptyModal, joinShell, openAnnounced } from '#shell'
import { createIDBStores, getLocalStore } from '#store'
import { KZRBLEconstants as texts } from '#texts'
import { install, radioIn, W3, World } from '../../../../../standin/testers/index.ts'
import { drawTesterButtons } from '../menu/button.ts'
import { endAttempt } from './app.ts'
import { checkConnection } from './connection.ts'
import { chooseW3, disconnect } from './controls.ts'
import { bluetoothLowEnergy } from './low-energy.ts'
import { confirmAction, output } from './messages.ts'
import { w3 } from './w3.ts'
import { writeBackDeviceBrowser } from './write-back.ts'

const mine = new W3('KZR5300-1234567', 'mine')
const other = new W3('KZR5300-7654321', 'other')
const world = new World(mine, other)
const frames = vi.fn()
const endStorageMode = vi.fn(async () => {})

const shown = (id: string): string => document.getElementById(id)?.textContent?.trim() ?? ''
const state = (): string => document.querySelector('#KZRbtnBrowserSmall')?.className.match(/\S+-KZR\S*/)?.[0] ?? ''
const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000)

beforeAll(async () => {
  document.body.innerHTML = `<div class="masthead-mobile"><div class="dropdown tester-menu"></div></div>
    <div id="mainForm"><span id="status-msg"></span></div><div id="wait-mask"></div>`
  await createIDBStores()
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('No signal')))
  install(radioIn(world), 'android')
  joinShell()
  drawTesterButtons()
  Object.assign(bluetoothLowEnergy, { output, confirmAction, onDataW3: frames, endStorageMode })
  // The plugin is loaded at the first call, in real time.
  await appBluetooth.scan({ services: [w3.advertised], seconds: 0, found: () => {} })
})

beforeEach(() => {
  localStorage.clear()
  frames.mockClear()
  vi.useFakeTimers()
  mine.switchOn()
  other.switchOn()
})

afterEach(async () => {
  for (const tester of world.testers) for (const fault of Object.keys(tester.faults)) tester.faults[fault] = false
  world.switchBluetooth('on')
  await disconnect()
  void closeEmptyModal()
  await pass(60)
  document.getElementById('pAlertMessage')?.replaceChildren()
  // Whatever happened, nothing goes on by itself.
  expect(vi.getTimerCount()).toBe(0)
  vi.useRealTimers()
})

async function choose(tester: W3): Promise<void> {
  void chooseW3(tester.id)
  await pass(12)
}

it('a chosen tester is looked for, given time to wake, and heard', async () => {
  void chooseW3(mine.id)
  await pass(5)
  expect(checkConnection()).toBe(false)
  await pass(6)
  expect(state()).toBe('active-KZR')
  expect([getLocalStore('macKZR'), getLocalStore('KZRserialNo')]).toEqual(['mine', '1234567'])
  mine.keys.Test()
  expect(frames).toHaveBeenCalledExactlyOnceWith(expect.any(Uint8Array))
})

it('a lost tester comes back by itself, however long it was away', async () => {
  await choose(mine)
  mine.switchOff()
  expect(endStorageMode).toHaveBeenCalledExactlyOnceWith(true)
  expect([state(), getLocalStore('macKZR'), shown('status-msg')]).toEqual(['inactive-KZR', '', texts.disconnected])
  await pass(200)
  expect(checkConnection()).toBe(false)
  mine.switchOn()
  await pass(30)
  expect(state()).toBe('active-KZR')
  mine.keys.Test()
  expect(frames).toHaveBeenCalledOnce()
})

it('another tester takes the place of the linked one, which does not come back', async () => {
  await choose(mine)
  void chooseW3(other.id)
  await pass(1)
  expect(getLocalStore('macKZR')).toBe('other')
  await pass(60)
  mine.keys.Test()
  expect([frames.mock.calls.length, getLocalStore('macKZR')]).toEqual([0, 'other'])
})

it.each<[string, () => void, string, number]>([
  ['Bluetooth is off', () => world.switchBluetooth('off'), texts.noBTerror, 2],
  ['the tester is out of reach', () => mine.switchOff(), texts.troubleshooting1, 20],
  [
    'it was switched off while it woke up',
    () => void setTimeout(() => mine.switchOff(), 4000),
    texts.troubleshooting1,
    25,
  ],
  [
    'results do not fit into its packets',
    () => Object.assign(mine.faults, { 'Refuses large packets': true }),
    texts.resizeMTUError,
    15,
  ],
  [
    'half of its services stay away twice, once he is at work again',
    () => Object.assign(mine.faults, { 'Offers 4 characteristics': true }),
    texts.troubleshooting1,
    40,
  ],
])('the user learns that %s', async (_what, breakIt, message, seconds) => {
  breakIt()
  void chooseW3(mine.id)
  await pass(seconds)
  void openAnnounced()
  await pass(1)
  expect(shown('pAlertMessage')).toContain(message)
  expect([state(), getLocalStore('macKZR') ?? '', checkConnection(mine.id)]).toEqual(['inactive-KZR', '', false])
})

it('a tester with one channel for everything is a whole one', async () => {
  mine.faults['Offers 1 characteristic'] = true
  await choose(mine)
  expect(state()).toBe('active-KZR')
  endAttempt(w3)
})

it('bytes go back to the linked tester', async () => {
  await choose(mine)
  await writeBackDeviceBrowser(Uint8Array.of(7, 255))
  expect(world.calls.at(-1)).toMatchObject({ call: 'write', tester: mine.name, bytes: [7, 255] })
})

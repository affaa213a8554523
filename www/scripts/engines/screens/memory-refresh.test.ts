import { afterEach, expect, it, vi } from 'vitest'
import { appBluetooth, browserBluetooth, classicSerial, usbSerial } from '#platform'
import { announce } from '#shell'
import { setStore } from '#store'
import { install, Q9, radioIn, World } from '../../../../standin/testers/index.ts'
import { doHeapRefreshCheck } from './memory-refresh.ts'

const q9 = new Q9()
const radio = radioIn(new World(q9))
install(radio, 'browser')
install(radio, 'android')

afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

it.each<[string, () => Promise<unknown>]>([
  ['in the app', () => appBluetooth.connect(q9.id, () => {})],
  [
    'in a browser',
    async () => browserBluetooth.connect((await browserBluetooth.choose({ filters: [], services: [] })).id, () => {}),
  ],
  ['on the classic link', () => classicSerial.connect(q9.id, () => {})],
  ['on a cable', () => usbSerial.open(38_400)],
])('a page is not left for its memory while it holds a tester %s, nor with news unread', async (_where, link) => {
  const assign = vi.fn()
  vi.stubGlobal('location', { assign })
  vi.stubGlobal('document', { getElementById: () => null })
  q9.switchOn()
  await link()
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 4, 6, 12) })
  await setStore('heapLastRefreshed', new Date(2026, 4, 6, 10).toISOString())
  doHeapRefreshCheck(60)
  expect(assign).not.toHaveBeenCalled()
  q9.switchOff()
  // What the tester has sent may still wait for its user.
  announce({ title: 'KZR', open: () => {} }, q9)
  doHeapRefreshCheck(60)
  expect(assign).not.toHaveBeenCalled()
  announce(undefined, q9)
  doHeapRefreshCheck(60)
  expect(assign).toHaveBeenCalledOnce()
})

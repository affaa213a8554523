import { afterEach, expect, it, vi } from 'vitest'
import { iOSversion, keyValue, runWithLock, whichDevice } from './index.ts'

afterEach(() => vi.useRealTimers())

it.each([
  ['Mozilla (IPAD; CPU OS 17)', 'ipad'],
  ['Mozilla (Linux; Android 14)', 'android'],
  ['Android webOS', 'webos'],
  ['Mozilla (X11; Linux x86_64)', ''],
])('takes "%s" for "%s"', (agent, device) => expect(whichDevice(agent)).toBe(device))

it.each([
  ['iPad', 'CPU OS 17_4 like Mac', [17, 4, 0]],
  ['iPhone', 'CPU iPhone OS 16_3_1 like Mac', [16, 3, 1]],
  ['Linux', 'OS 17_4', null],
])('reads the system version of an %s', (platform, appVersion, version) =>
  expect(iOSversion({ platform, appVersion })).toEqual(version),
)

it('lets one page at a time act', () => {
  vi.useFakeTimers()
  const done: string[] = []
  const act = (name: string) => () => void done.push(name)
  runWithLock('lock', act('first'))
  runWithLock('lock', act('never'), { retry: false })
  runWithLock('lock', act('second'))
  vi.advanceTimersByTime(50)
  expect(done).toEqual(['first'])
  vi.advanceTimersByTime(100)
  expect(done).toEqual(['first', 'second'])
  const failing = () => {
    throw new Error('failed')
  }
  runWithLock('lock', failing)
  expect(() => vi.advanceTimersByTime(50)).toThrow('failed')
  expect(keyValue.get('lock')).toBeNull()
})

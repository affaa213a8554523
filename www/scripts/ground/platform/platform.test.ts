/*
 * Checks what the platform helpers read from browser strings, and that runWithLock lets the
 * actions of one key run one after another. The lock test runs on fake timers, which the hook
 * after each test turns back to real ones.
 */
import { afterEach, expect, it, vi } from 'vitest'
import { detectIE, iOSversion, keyValue, runWithLock, whichDevice } from './index.ts'

afterEach(() => vi.useRealTimers())

it.each([
  ['Mozilla (IPAD; CPU OS 17)', 'ipad'],
  ['Mozilla (Linux; Android 14)', 'android'],
  ['Android webOS', 'webos'],
  ['Mozilla (X11; Linux x86_64)', ''],
])('takes "%s" for "%s"', (agent, device) => expect(whichDevice(agent)).toBe(device))

// Where MSIE and Trident both stand in the text, the MSIE number counts: 7, not 5.
it.each([
  ['Mozilla/5.0 (Windows NT 6.1; Trident/7.0; rv:11.0) like Gecko', 11],
  ['Mozilla/4.0 (compatible; MSIE 7.0; Windows NT 6.0; Trident/5.0)', 7],
  ['Mozilla/5.0 Chrome/64.0 Safari/537.36 Edge/17.17134', 17],
  ['Mozilla/5.0 Chrome/120.0 Safari/537.36 Edg/120.0', false],
])('reads the version of "%s"', (agent, version) => expect(detectIE(agent)).toBe(version))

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
  // The second caller has retried every 10 ms: at 50 it found the key free and wrote its record,
  // so it acts at 100.
  vi.advanceTimersByTime(100)
  expect(done).toEqual(['first', 'second'])
  const failing = () => {
    throw new Error('failed')
  }
  runWithLock('lock', failing)
  expect(() => vi.advanceTimersByTime(50)).toThrow('failed')
  // The record goes even when the action throws; otherwise later callers would wait until it timed
  // out.
  expect(keyValue.get('lock')).toBeNull()
})

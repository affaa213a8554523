/** Results as testers hand them over. The figures are made up. */
import { twoDigits } from '#base'

const fourDigits = (value: number): number => Number(value.toPrecision(4))

/** Ten minutes at 5 kV, one reading a second, on a winding whose resistance rises towards `gigohms` as it polarises. */
export function polarisationTest(gigohms: number, day: string) {
  const seconds = Array.from({ length: 601 }, (_, second) => second)
  const ohmsAt = (second: number) => gigohms * 1e9 * (1 - 0.82 * Math.exp(-second / 190))
  const voltsAt = (second: number) => 5080 + (second % 3)
  const resistance = (unit: number) => seconds.map((second) => fourDigits(ohmsAt(second) / unit))
  const current = (unit: number) => seconds.map((second) => fourDigits(voltsAt(second) / ohmsAt(second) / unit))
  return {
    Date: day,
    Time: '09:42',
    Instrument: 'Q9-568',
    SerialNumber: '101554873',
    TestType: 'PI',
    ts: seconds.map((second) => `${twoDigits(Math.floor(second / 60))}:${twoDigits(second % 60)}`),
    v: seconds.map((second) => String(voltsAt(second))),
    a: current(1),
    ua: current(1e-6),
    mohm: resistance(1e6),
    gohm: resistance(1e9),
    tohm: resistance(1e12),
    YNQ: seconds.map((second) => (second < 5 ? 'Q' : 'Y')),
    filter: seconds.map(() => '2'),
    DAR: (ohmsAt(60) / ohmsAt(30)).toFixed(2),
    PI: (ohmsAt(600) / ohmsAt(60)).toFixed(2),
    CAP: '0.21',
    TerminationReason: 'Normal',
  }
}

/** The ohmmeter on one winding, in both directions. */
export function windingResistance(day: string) {
  const forward = [74.78, 74.52, 74.33, 74.19, 74.1, 74.04, 74.01]
  const each = <T>(value: T): T[] => forward.map(() => value)
  return {
    Date: day,
    Time: '10:15:00',
    Instrument: 'ZYQU7W',
    SerialNumber: '123456789',
    TestType: 'BIDIRECTIONAL',
    measurementFirmware: '00.01.04',
    subTestDate: each(day),
    ts: forward.map((_, i) => `10:15:${twoDigits(i * 3)}`),
    testCurrent: each('1.0'),
    a: each(1.03),
    a2: each(1.01),
    a3: each(1.02),
    mohm: forward,
    mohm2: forward.map((milliohms) => fourDigits(milliohms - 0.2)),
    mohm3: forward.map((milliohms) => fourDigits(milliohms - 0.1)),
    upperLimit: each(0.08),
    lowerLimit: each(0.07),
    noisy: each('N'),
    passFail: each('Pass'),
  }
}

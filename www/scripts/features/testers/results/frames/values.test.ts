import { expect, test } from 'vitest'
import { getBTResultStatus, getBTresult, getBTresultUnitType } from './block.ts'
import { getBTresultFromComparison } from './compare.ts'
import { getBTresultForSpecificTest } from './special-values.ts'
import { resultCalcTypeTestSpecific as kinds, type ResultCalcType, type TestSpecific } from './types.ts'
import { inUnit } from './units.ts'

const bytes = (...values: number[]) => Uint8Array.from(values)

test.each([
  [[3, 210, 4, 0, 0, 0, 5, 2], 'OK', '12.34', 'ohms'],
  [[1, 43, 1, 0, 0, 6, 5, 0], '>', '299', 'MΩ'],
  [[3, 176, 4, 0, 0, 0, 1, 2], 'OK', '12', 'volts'],
  [[3, 5, 0, 0, 0, 253, 7, 2], 'OK', '0.05', 'ms'],
  [[7, 255, 255, 255, 255, 3, 5, 0], '', '4294967295', 'Kiloohms'],
  [[0, 1, 0, 0, 0, 0, 0, 7], 'invalid', '1e-7', ''],
  [[], 'invalid', '0', ''],
])('the block %j is %s %s %s', (block, status, value, unit) => {
  const given = bytes(...block)
  expect([getBTResultStatus(given), getBTresult(given).resultAsString, getBTresultUnitType(given)]).toEqual([
    status,
    value,
    unit,
  ])
})

test.each([
  ['500 kΩ', [3, 244, 1, 0, 0, 3, 5, 0], 'MΩ', '0.5'],
  ['299 MΩ', [1, 43, 1, 0, 0, 6, 5, 0], 'MΩ', '299'],
  ['850 A', [3, 82, 3, 0, 0, 0, 4, 0], 'kA', '0.85'],
  ['0.66 kA', [3, 66, 0, 0, 0, 3, 4, 2], 'A', '660'],
  ['0.024 s', [3, 24, 0, 0, 0, 0, 7, 3], 'ms', '24'],
  ['1.2 µA', [3, 12, 0, 0, 0, 250, 4, 1], 'mA', '0.0012'],
  // With an exponent it would be read as 1.
  ['0.1 Ω', [3, 1, 0, 0, 0, 0, 5, 1], 'MΩ', '0.0000001'],
  ['0 Ω', [3, 0, 0, 0, 0, 0, 5, 2], 'MΩ', '0'],
  ['230 V, which is no resistance', [3, 230, 0, 0, 0, 0, 2, 0], 'Ω', undefined],
  ['230 of nothing', [3, 230, 0, 0, 0, 0, 0, 0], 'Ω', undefined],
])('%s for a field in its own unit', (_, block, unit, stored) => {
  expect(inUnit(bytes(...block), unit)).toBe(stored)
})

/** Status and hundredths */
const ohms = (...blocks: [status: number, value: number][]) =>
  bytes(...blocks.flatMap(([status, value]) => [status, value, 0, 0, 0, 0, 5, 2]))
const smallest = 'returnSmallestResult'
const largest = 'returnLargestResult'
const trips = 'returnLargestResultOrNoTripIfOverrange'
const half = 'returnTripOrNoTrip'

test.each<[ResultCalcType, [number, number][], string, string]>([
  [
    smallest,
    [
      [0, 9],
      [3, 45],
      [3, 38],
    ],
    '0.38',
    'OK',
  ],
  [
    smallest,
    [
      [3, 38],
      [1, 45],
    ],
    '0.38',
    'OK',
  ],
  [
    smallest,
    [
      [3, 0],
      [3, 45],
    ],
    '0.45',
    'OK',
  ],
  [
    largest,
    [
      [3, 0],
      [3, 0],
    ],
    '0',
    'OK',
  ],
  [
    largest,
    [
      [7, 30],
      [3, 20],
    ],
    '0.3',
    '',
  ],
  [
    largest,
    [
      [0, 3],
      [0, 4],
    ],
    '',
    'invalid',
  ],
  [largest, [], '', ''],
  [
    trips,
    [
      [3, 24],
      [3, 31],
    ],
    '0.31',
    'OK',
  ],
  [
    trips,
    [
      [3, 24],
      [1, 30],
    ],
    'No trip',
    '>',
  ],
  // The half-wave that did not trip may come without a time.
  [
    trips,
    [
      [1, 0],
      [3, 24],
    ],
    'No trip',
    '>',
  ],
  [
    half,
    [
      [0, 0],
      [1, 99],
    ],
    'No trip',
    '>',
  ],
  [
    half,
    [
      [2, 18],
      [1, 99],
    ],
    'Fail',
    '<',
  ],
  [
    half,
    [
      [3, 18],
      [2, 99],
    ],
    '',
    'OK',
  ],
])('%s of %j is "%s"', (rule, blocks, text, status) => {
  const starts = blocks.map((_, i) => i * 8)
  expect(getBTresultFromComparison(ohms(...blocks), starts, rule)).toMatchObject({
    resultAsString: text,
    endStatusType: status,
  })
})

test.each<[TestSpecific, number[], string | number, string | number]>([
  [kinds.contintuityLowResThreshold, [1], '0.5Ohms', '0.5Ohms'],
  [kinds.earthSpikeStatus, [4], 'Error - not connected', 'Error - not connected'],
  [kinds.earthSpikeStatus, [6], '', ''],
  [kinds.insulationTestVoltage, [244, 1], '500V', '500V'],
  [kinds.insulationTimedDuration, [60], 60, '60Seconds'],
  [kinds.insulationHighResThreshold, [14], '1000 MegaOhms', '1000 MegaOhms'],
  [kinds.insulationHighResThreshold, [15], '', ''],
  [kinds.loopVoltageDropCurrent, [16, 0], '16Amps', '16Amps'],
  [kinds.rcdRating, [244, 1], 500, '500mA'],
  [kinds.rcdPolarity, [1], 180, '180°'],
  [kinds.rcdHalfI, [1, 99, 0, 0, 0, 253, 7, 0], 'No trip', 'No trip'],
  [kinds.rcd5I, [3, 24, 0, 0, 0, 253, 7, 0], '24', '24'],
  [kinds.voltagePhaseSequence, [], '', ''],
])('%s of %j', (kind, given, plain, withUnit) => {
  expect(getBTresultForSpecificTest(bytes(...given), kind)).toBe(plain)
  expect(getBTresultForSpecificTest(bytes(...given), kind, true)).toBe(withUnit)
})

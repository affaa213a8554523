/*
 * Builds result frames from known readings or from pseudo-random bytes and checks what the decoder
 * makes of them. Modes are looked up in the app's own table, so a change to their codes, tags or
 * layout shows here. The selection is tested alone with plain numbers; the field tests pass all
 * result types of a mode straight to `resultsOf`, where the tag and connection bytes of the frame
 * still decide which fields fill.
 */
import { expect, test } from 'vitest'
import { block, codes, frame } from '../../../../../../standin/testers/index.ts'
import { connectionByte, modeByte, testByte, typeByte } from '../frame.ts'
import {
  isWhole,
  resultsOf,
  selectResults,
  translateBTDataGetTestType,
  translateBTDataGetTestTypeModeType,
} from './decode.ts'
import { testTypes } from './test-types.ts'
import type { TestMode } from './types.ts'

/**
 * The cast hides a missing mode: a wrong code gives undefined, which fails only where the mode is
 * used.
 */
const modeOf = (type: string, code: number): TestMode =>
  testTypes.find((each) => each.type === type)?.testModes.find(({ modeVal }) => modeVal === code) as TestMode

const drop = modeOf('Loop', 6)
const alternating = modeOf('Voltage', 4)

// Ids are places in the mode's `resultTypes`. Tag 0 without `mustBeTagged` finds the entry
// numbered -1, hence "No test selected".
test.each<[string, TestMode, [tag: number, connection: number, mustBeTagged: boolean], number[], object]>([
  ['tag and connection', drop, [11, 1, true], [0, 1, 2, 3, 4], { tagName: 'Zs', connectionTagName: 'LPE' }],
  ['no connection', drop, [11, 0, true], [], { lacks: 'connection' }],
  ['an unknown connection', drop, [11, 9, true], [], { tagName: 'Zs', connectionTagName: null }],
  ['no tag where the results have a place', drop, [0, 1, true], [], { lacks: 'tag' }],
  ['no tag where they have none', alternating, [0, 200, false], [0, 1, 2, 3], { tagName: 'No test selected' }],
  ['a tag that takes two of four', alternating, [3, 200, true], [1, 3], { tagName: 'L-N', connectionTagName: null }],
  ['an unknown tag', alternating, [7, 0, false], [], { lacks: 'tag' }],
  ['a mode without tags', modeOf('RCD', 5), [0, 0, true], [0, 1, 2], { tagName: null }],
])('%s', (_, mode, [tag, connection, mustBeTagged], ids, expected) => {
  const selection = selectResults(mode, tag, connection, mustBeTagged)
  expect(selection.testObjects.map(({ typeID }) => typeID)).toEqual(ids)
  expect(selection).toMatchObject(expected)
})

test('of a loop of all conductors the higher fault current counts, and each pair of them has its own readings', () => {
  const fields = ['0.25 Ω', '920 A', '0.04 Ω', '5.75 kA', '0.23 Ω', '1 kA'].map(block)
  const measured = frame({ type: codes.loop.type, mode: codes.loop.threeWire, fields })
  const mode = modeOf('Loop', codes.loop.threeWire)
  const filled = resultsOf(measured, mode, mode.resultTypes).flatMap(({ storageDataTypes = [] }) => storageDataTypes)
  // One field may be a target in several tables; the set folds equal values, so a second, lower
  // current would still show.
  const valuesOf = (field: string) => [
    ...new Set(filled.filter(({ storageDataType }) => storageDataType === field).map(({ value }) => value)),
  ]
  // Compared in amperes, 920, 5750 and 1000, so the second pair wins and is written in kA.
  expect(['installationProsFaultCurr', 'supplyProsFaultCurr', 'boardTestI'].map(valuesOf)).toEqual(
    Array(3).fill(['5.75']),
  )
  expect(['boardTestL1NZ', 'boardTestL1NI', 'boardTestL1EZ', 'boardTestL1EI', 'boardTestL1L2Z'].map(valuesOf)).toEqual([
    ['0.04'],
    ['5.75'],
    ['0.25'],
    ['0.92'],
    [],
  ])
})

test.each([
  [2, true],
  [17, false],
])('whether a voltage with the tag %i is that to earth: %s', (tag, isToEarth) => {
  // Four values of eight bytes, then a single byte.
  const fields = [...['401 V', '230 V', '1 V', '50.0 Hz'].map(block), [1]]
  const measured = frame({ type: codes.voltage.type, mode: codes.voltage.TRMSmV, tag, fields })
  const [first] = resultsOf(measured, alternating, alternating.resultTypes)
  expect(first?.storageDataTypes?.some(({ storageDataType }) => storageDataType === 'supplyNomVoltU0')).toBe(isToEarth)
})

/** The same bytes in every run */
function* bytes(seed: number): Generator<number> {
  // The product stays below 2^53, so it is exact. A seed of 0 would yield zeros for ever.
  for (let last = seed; ; last = (last * 48271) % 2147483647) yield last % 256
}

test('no bytes make the decoder throw, and every value for a field is a number or a word', () => {
  const source = bytes(7)
  const next = (): number => source.next().value as number
  let read = 0
  for (let i = 0; i < 3000; i++) {
    // Lengths run from 0 to 149, so some frames end before their mode byte. Three of four bytes
    // stay below 8, where status and unit codes lie.
    const frame = Uint8Array.from({ length: next() % 150 }, () => next() % (next() % 4 ? 8 : 256))
    // Most frames get past the first checks, and most values have a unit.
    for (const [at, most] of [
      [typeByte, 9],
      [modeByte, 8],
      [testByte, 20],
      [connectionByte, 8],
    ] as const)
      if (i % 5 && at < frame.length) frame[at] = next() % most
    const { testTypeObject } = translateBTDataGetTestType(frame)
    const { testModeResults: mode } = testTypeObject ? translateBTDataGetTestTypeModeType(frame, testTypeObject) : {}
    if (!mode || !isWhole(frame, mode)) continue
    const { testObjects } = selectResults(mode, frame[testByte] ?? 0, frame[connectionByte] ?? 0, false)
    for (const { storageDataTypes = [] } of resultsOf(frame, mode, testObjects))
      for (const { value } of storageDataTypes) {
        // Rules out an empty text, NaN, a minus sign and exponents such as 1e-7.
        expect(value).toMatch(/^(No trip|Fail|[<>]?\d+(\.\d+)?)$/)
        read += 1
      }
  }
  // Without this the test would pass even if no frame got as far as a value.
  expect(read).toBeGreaterThan(100)
})

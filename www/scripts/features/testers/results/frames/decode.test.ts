import { expect, test } from 'vitest'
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

const modeOf = (type: string, code: number): TestMode =>
  testTypes.find((each) => each.type === type)?.testModes.find(({ modeVal }) => modeVal === code) as TestMode

const drop = modeOf('Loop', 6)
const alternating = modeOf('Voltage', 4)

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

/** The same bytes in every run */
function* bytes(seed: number): Generator<number> {
  for (let last = seed; ; last = (last * 48271) % 2147483647) yield last % 256
}

test('no bytes make the decoder throw, and every value for a field is a number or a word', () => {
  const source = bytes(7)
  const next = (): number => source.next().value as number
  let read = 0
  for (let i = 0; i < 3000; i++) {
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
        expect(value).toMatch(/^(No trip|Fail|[<>]?\d+(\.\d+)?)$/)
        read += 1
      }
  }
  expect(read).toBeGreaterThan(100)
})

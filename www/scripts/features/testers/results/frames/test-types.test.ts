import { expect, test } from 'vitest'
import { recordFields } from '#records'
import { testTypes } from './test-types.ts'
import type { TestMode } from './types.ts'
import { unitOfField } from './units.ts'

const allModes = testTypes.flatMap(({ type, testModes }) => testModes.map((mode) => ({ type, mode })))
const modeOf = (type: string, code: number): TestMode =>
  allModes.find((each) => each.type === type && each.mode.modeVal === code)?.mode as TestMode

const starts = (mode: TestMode) => mode.resultTypes.map(({ bufferStartIndex }) => bufferStartIndex)
const tagged = (mode: TestMode) => mode.tagLookup?.map(({ tagNo, includeResultTypes }) => [tagNo, includeResultTypes])

test('the modes that the maker has told lie where he says', () => {
  const drop = modeOf('Loop', 6)
  expect([drop.modeName, starts(drop), drop.frameLength]).toEqual(['Voltage drop', [47, 55, 63, 71, 81], 89])
  expect(drop.additionalData).toMatchObject([{ bufferStartIndex: 79, resultBufferLength: 2 }])
  expect(drop.connectionTagLookup?.map(({ includeResultTypes }) => includeResultTypes)).toEqual(
    Array(6).fill([0, 1, 2, 3, 4]),
  )
  expect(drop.resultTypes[0]?.storageDataTypes?.slice(0, 4)).toEqual([
    { tableName: 'circuit', storageDataType: 'circuitMaxMeasEarthFaultLoopImp' },
    { tableName: 'board', storageDataType: 'boardTestZ' },
    { tableName: 'board', storageDataType: 'boardTestZ', UIpointer: 'ZSM' },
    { tableName: 'board', storageDataType: 'boardTestL1L2Z', UIpointer: 'TREL1L2' },
  ])

  const alternating = modeOf('Voltage', 4)
  expect([starts(alternating), alternating.frameLength]).toEqual([[43, 51, 59, 67], 76])
  expect(tagged(alternating)?.slice(0, 4)).toEqual([
    [-1, [0, 1, 2, 3]],
    [1, [0, 1, 2, 3]],
    [2, [0, 3]],
    [3, [1, 3]],
  ])
  expect(tagged(modeOf('Voltage', 5))).toEqual([-1, 1, 2, 3, 15, 16, 17, 18, 19].map((tag) => [tag, [0]]))
})

test('all 36 modes are there, each found by its codes and filling fields that their records have', () => {
  expect(allModes).toHaveLength(36)
  const codes = new Set(allModes.map(({ type, mode }) => `${type} ${mode.modeVal}`))
  expect(codes.size).toBe(36)
  expect(new Set(testTypes.map(({ typeVal }) => typeVal)).size).toBe(8)

  const targets = allModes.flatMap(({ mode }) => mode.resultTypes.flatMap((type) => type.storageDataTypes ?? []))
  const lost = targets.filter(({ tableName, storageDataType }) => !(storageDataType in recordFields[tableName]))
  expect(lost).toEqual([])
  const withoutUnit = new Set(targets.filter((target) => !unitOfField(target)).map((target) => target.storageDataType))
  expect([...withoutUnit], 'only what holds words has no unit').toEqual(['rcdopTimesAtHalfl'])
})

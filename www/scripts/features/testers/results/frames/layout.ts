/** Works out where the fields of a mode lie: they follow each other without a gap. */
import { firstResult, firstResultAfterConnection } from '../frame.ts'
import type { Conductors } from './conductors.ts'
import type {
  AdditionalData,
  ResultCalcType,
  ResultTable,
  ResultType,
  StorageTarget,
  Tag,
  TestMode,
  TestSpecific,
  TestType,
  TestTypeName,
} from './types.ts'

/** A measured value: blocks of eight bytes. */
interface ValueField {
  value: string
  fills?: readonly StorageTarget[]
  /** What it fills depends on what the user tagged the test as, by the number of the tag. */
  fillsByTag?: Readonly<Record<number, readonly StorageTarget[]>>
  addPrefix?: true
  between?: Conductors
  /** It was measured on both half-waves, and one of the two blocks counts. */
  ofTwo?: ResultCalcType
}

/** A setting or state of the test, sent in a form of its own. */
interface ExtraField {
  extra: string
  as: TestSpecific
  bytes?: 2
  fills?: readonly StorageTarget[]
}

interface TagRow {
  no: number
  name: string
  between?: Conductors
  of?: readonly ResultTable[]
  /** Places of the fields that it shows; without them all. */
  shows?: readonly number[]
}

export interface ModeRow {
  code: number
  name: string
  tags?: readonly TagRow[]
  connections?: readonly TagRow[]
  fields: readonly (ValueField | ExtraField)[]
}

const blockLength = 8

interface Placed {
  /** Number of the result type by tag; under 0 the one for every other tag. */
  ids: Readonly<Record<number, number>>
}

function place({ fields, connections }: ModeRow) {
  const resultTypes: ResultType[] = []
  const additionalData: AdditionalData[] = []
  const placed: Placed[] = []
  let at = connections ? firstResultAfterConnection : firstResult
  for (const field of fields) {
    if ('extra' in field) {
      additionalData.push({
        dataType: field.extra,
        bufferStartIndex: at,
        ...(field.bytes && { resultBufferLength: field.bytes }),
        dataCalcFunction: field.as,
        ...(field.fills && { storageDataTypes: field.fills }),
      })
      at += field.bytes ?? 1
      continue
    }
    const { value, fills, fillsByTag = {}, addPrefix, between, ofTwo } = field
    const starts = ofTwo ? [at, at + blockLength] : [at]
    const add = (targets: readonly StorageTarget[] | undefined): number =>
      resultTypes.push({
        type: value,
        typeID: resultTypes.length,
        bufferStartIndex: at,
        ...(targets && { storageDataTypes: targets }),
        ...(addPrefix && { addPrefix }),
        ...(between && { between }),
        ...(ofTwo && { compareAlternativeResults: { bufferResultsChunkArray: starts, resultCalcType: ofTwo } }),
      }) - 1
    placed.push({
      ids: {
        0: add(fills),
        ...Object.fromEntries(Object.entries(fillsByTag).map(([tag, targets]) => [tag, add(targets)])),
      },
    })
    at += starts.length * blockLength
  }
  return { resultTypes, additionalData, placed, frameLength: at }
}

const choiceOf = ({ no, name, between, of }: TagRow) => ({
  tagNo: no,
  tagName: name,
  ...(between && { between }),
  ...(of && { of }),
})

function layOut(row: ModeRow, noTag: string): TestMode {
  const { resultTypes, additionalData, placed, frameLength } = place(row)
  const idsFor = ({ no, shows }: TagRow): number[] =>
    placed.filter((_, i) => !shows || shows.includes(i)).map(({ ids }) => ids[no] ?? ids[0] ?? 0)
  const tags: Tag[] | undefined =
    row.tags &&
    [{ no: -1, name: noTag }, ...row.tags].map((tag) => ({
      ...choiceOf(tag),
      ...(row.connections ? { checkConnectionTagForResultTypes: true } : { includeResultTypes: idsFor(tag) }),
    }))
  return {
    modeVal: row.code,
    modeName: row.name,
    ...(tags && { checkTagLookup: true, tagLookup: tags }),
    ...(row.connections && {
      connectionTagLookup: row.connections.map((tag) => ({
        ...choiceOf(tag),
        includeResultTypes: idsFor({ ...tag, no: 0 }),
      })),
    }),
    resultTypes,
    ...(additionalData.length > 0 && { additionalData }),
    frameLength,
  }
}

/** `noTag` names the choice that stands for none. */
export const testType = (typeVal: number, type: TestTypeName, noTag: string, modes: readonly ModeRow[]): TestType => ({
  typeVal,
  type,
  testModes: modes.map((row) => layOut(row, noTag)),
})

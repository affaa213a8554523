/** From the bytes of a frame to results: nothing here asks, shows or stores, and no bytes make it throw. */
import { html, type Markup } from '#base'
import { commonTestResultOutcomesLookup as outcomes, KZRBLEconstantsLookup as texts } from '#texts'
import { connectionByte, modeByte, testByte, typeByte } from '../frame.ts'
import {
  decimalsOf,
  getBTResultStatus,
  getBTresult,
  getBTresultUnitType,
  magnitudeOf,
  prefixOf,
  type ValuePair,
} from './block.ts'
import { blockAt, getBTresultFromComparison } from './compare.ts'
import { takesFrom } from './conductors.ts'
import { getBTresultForSpecificTest } from './special-values.ts'
import { prospectiveFault, testTypes } from './test-types.ts'
import type { AdditionalData, ResultType, StorageTarget, TestMode, TestType } from './types.ts'
import { inUnit, symbolOf, unitOfField } from './units.ts'

/** A field with the value that it would hold. */
export interface FilledTarget extends StorageTarget {
  value: string
}

export interface translatedBTResult {
  type: string
  result: string
  /** As the user reads it. */
  resultStringWithPrePostFix: string
  storageDataTypes?: readonly FilledTarget[]
  /** How the test was made, not what it found. */
  isSetting?: true
}

export function translateBTDataGetTestType(frame: Uint8Array, testType = frame[typeByte]) {
  const testTypeObject: TestType | undefined = testTypes.find(({ typeVal }) => typeVal === testType)
  const modalResultString = testTypeObject
    ? html`<p>[${typeByte}]: ${frame[typeByte]} = test type ${frame[typeByte]}: ${testTypeObject.type}</p>`
    : html``
  return { modalResultString, testTypeObject }
}

export function translateBTDataGetTestTypeModeType(frame: Uint8Array, { testModes }: TestType) {
  const testModeResults = testModes.find(({ modeVal }) => modeVal === frame[modeByte])
  const connection = testModeResults?.connectionTagLookup?.find(({ tagNo }) => tagNo === frame[connectionByte])
  const modalResultString = testModeResults
    ? html`<p>[${modeByte}]: ${frame[modeByte]} = ${testModeResults.modeName}</p>${
        connection && html`<p>[${connectionByte}]: ${frame[connectionByte]} = ${connection.tagName}</p>`
      }`
    : html``
  return { modalResultString, testModeResults }
}

export interface Selection {
  tagName: string | null
  connectionTagName: string | null
  getTestModeResultsString: Markup
  testObjects: readonly ResultType[]
  /** What the user did not choose on the tester, without which the results cannot be told. */
  lacks?: 'tag' | 'connection'
}

const nothingSelected: Selection = {
  tagName: null,
  connectionTagName: null,
  getTestModeResultsString: html``,
  testObjects: [],
}

/**
 * The results that the choices on the tester single out. Without a choice all of them are taken where nobody could
 * place them anyway; `mustBeTagged` says that somebody could.
 */
export function selectResults(mode: TestMode, tag: number, connection: number, mustBeTagged: boolean): Selection {
  if (!mode.checkTagLookup) return { ...nothingSelected, testObjects: mode.resultTypes }
  if (tag === 0 && mustBeTagged) return { ...nothingSelected, lacks: 'tag' }
  const entry = mode.tagLookup?.find(({ tagNo }) => tagNo === (tag || -1))
  if (!entry) return tag === 0 ? nothingSelected : { ...nothingSelected, lacks: 'tag' }
  const { tagName } = entry
  const line = tag === 0 ? html`<p>No test tag: ${tagName}</p>` : html`<p>Test tag ${tag}: ${tagName}</p>`
  const selection = { ...nothingSelected, tagName, getTestModeResultsString: line }
  const found = entry.checkConnectionTagForResultTypes
    ? mode.connectionTagLookup?.find(({ tagNo }) => tagNo === connection)
    : entry
  if (entry.checkConnectionTagForResultTypes && connection === 0) return { ...selection, lacks: 'connection' }
  return {
    ...selection,
    connectionTagName: entry.checkConnectionTagForResultTypes ? (found?.tagName ?? null) : null,
    testObjects: (found?.includeResultTypes ?? []).flatMap((id) =>
      mode.resultTypes.filter(({ typeID }) => typeID === id),
    ),
  }
}

/** Records hold these in English, which other rules and the service compare. */
const words: Readonly<Record<string, string>> = { [outcomes.rcdNotrip]: 'No trip', [outcomes.rcdTripFail]: 'Fail' }

/** Blocks of one value may name different units, such as ms and s. */
const inBaseUnit = (block: Uint8Array): ValuePair => {
  const resultAsInt = Number(`${magnitudeOf(block)}e${prefixOf(block) - decimalsOf(block)}`)
  return { resultAsInt, resultAsString: String(resultAsInt) }
}

interface Reading {
  status: string
  block?: Uint8Array | undefined
  /** Stands in place of a number. */
  word?: string
}

/** Of several blocks the first may decide alone: a device that has tripped on any half-wave has not held. */
const tripsFirst = (frame: Uint8Array, starts: readonly number[]): number[] =>
  starts.toSorted((a, b) => Number(hasTripped(frame, b)) - Number(hasTripped(frame, a)))
const hasTripped = (frame: Uint8Array, at: number): boolean => getBTResultStatus(blockAt(frame, at)) === '<'

function read(frame: Uint8Array, { bufferStartIndex, compareAlternativeResults: compared }: ResultType): Reading {
  if (!compared) {
    const block = blockAt(frame, bufferStartIndex)
    return { block, status: getBTResultStatus(block) }
  }
  const { bufferResultsChunkArray, resultCalcType } = compared
  const starts =
    resultCalcType === 'returnTripOrNoTrip' ? tripsFirst(frame, bufferResultsChunkArray) : bufferResultsChunkArray
  const taken = getBTresultFromComparison(frame, starts, resultCalcType, inBaseUnit)
  const word = taken.resultAsString in words || !taken.block ? { word: taken.resultAsString } : {}
  return { status: taken.endStatusType, block: taken.block, ...word }
}

const signs: Readonly<Record<string, string>> = { '>': '>', '<': '<' }

function translate(
  frame: Uint8Array,
  type: ResultType,
  mayFill: (target: StorageTarget) => boolean,
): translatedBTResult {
  const { status, block, word } = read(frame, type)
  const nothing = status === 'invalid' ? texts.testInvalid : word === '' ? texts.noResult : undefined
  if (nothing) return { type: type.type, result: '', resultStringWithPrePostFix: nothing }
  const sign = signs[status] ?? ''
  const valueFor = (target: StorageTarget): string | undefined => {
    if (word) return words[word]
    const value = block && inUnit(block, unitOfField(target))
    return value === undefined ? undefined : sign + value
  }
  const result = word ?? `${sign}${block ? getBTresult(block).resultAsString : ''}`
  const unit = word || !block ? '' : ((type.addPrefix && symbolOf(block)) ?? getBTresultUnitType(block))
  return {
    type: type.type,
    result,
    resultStringWithPrePostFix: unit ? `${result} ${unit}` : result,
    ...(type.storageDataTypes && {
      storageDataTypes: type.storageDataTypes.filter(mayFill).flatMap((target) => {
        const value = valueFor(target)
        return value === undefined ? [] : { ...target, value }
      }),
    }),
  }
}

/** Of the results of the frame that have this field. */
function isHighest(frame: Uint8Array, { resultTypes }: TestMode, type: ResultType, field: string): boolean {
  const currentOf = ({ bufferStartIndex }: ResultType): number => {
    const block = blockAt(frame, bufferStartIndex)
    return getBTResultStatus(block) === 'invalid' ? -1 : inBaseUnit(block).resultAsInt
  }
  return resultTypes
    .filter(({ storageDataTypes }) => storageDataTypes?.some(({ storageDataType }) => storageDataType === field))
    .every((other) => currentOf(other) <= currentOf(type))
}

/** A reading fills the fields of its own place and conductors alone. */
function mayFillWith(mode: TestMode, frame: Uint8Array, type: ResultType): (target: StorageTarget) => boolean {
  const tag = mode.tagLookup?.find(({ tagNo }) => tagNo === frame[testByte])
  const connection = mode.connectionTagLookup?.find(({ tagNo }) => tagNo === frame[connectionByte])
  const between = tag?.between ?? connection?.between ?? type.between
  return ({ tableName, storageDataType: field }) =>
    (tag?.of?.includes(tableName) ?? true) &&
    takesFrom(field, between) &&
    (!prospectiveFault.includes(field) || isHighest(frame, mode, type, field))
}

/** `isBeside`: the frame has a reading for a record. Without one its settings say nothing of it. */
function setting(frame: Uint8Array, data: AdditionalData, isBeside: boolean): translatedBTResult {
  const { dataType, bufferStartIndex: at, resultBufferLength = 1, dataCalcFunction, storageDataTypes = [] } = data
  const text = String(getBTresultForSpecificTest(frame.subarray(at, at + resultBufferLength), dataCalcFunction, true))
  const number = Number.parseInt(text, 10)
  const isKept = isBeside && number > 0
  return {
    type: dataType,
    result: text,
    resultStringWithPrePostFix: text,
    storageDataTypes: isKept ? storageDataTypes.map((target) => ({ ...target, value: String(number) })) : [],
    isSetting: true,
  }
}

export const isWhole = (frame: Uint8Array, mode: TestMode): boolean => frame.length >= mode.frameLength

/** The results of a whole frame, followed by the settings of the test. */
export function resultsOf(frame: Uint8Array, mode: TestMode, chosen: readonly ResultType[]): translatedBTResult[] {
  const readings = chosen.map((type) => translate(frame, type, mayFillWith(mode, frame, type)))
  const isAnyKept = readings.some(({ storageDataTypes }) => storageDataTypes?.length)
  return [...readings, ...(mode.additionalData ?? []).map((data) => setting(frame, data, isAnyKept))]
}

/** Lines the results of a frame up with the fields of one record. */
import { decodeHTML } from '#base'
import { defectIn, defectWord, liftsFail, mostOf } from '#content'
import { isBeingTyped, storedText } from '#forms'
import type { Values } from '#records'
import { getDetailsInputID, getTableCellID } from '#shell'
import { KZRBLEconstants as texts } from '#texts'
import type { FilledTarget, translatedBTResult } from '../frames/decode.ts'
import type { ResultTable } from '../frames/types.ts'
import type { PagePlace } from '../page-place.ts'
import { type ProcessedResult, records } from './write.ts'

interface MatchingRequest {
  resultsArray: readonly translatedBTResult[]
  table: ResultTable
  /** Results from the tester's memory have no record yet. */
  target?: Values | null
  targetID?: string | null
  testResultUItarget?: PagePlace['testResultUItarget']
  /** Button on the page that chooses among the fields of a board. */
  pointer?: string | undefined
}

export interface StoredResult {
  resultType: string
  oldResult: string
  newResultWithPrePostFix: string
  savedResult: string
  /** Why it is not in order. */
  defect?: string
}

export interface Matched {
  isTargetEdited: boolean
  previousResultsToOverwrite: boolean
  processedResults: ProcessedResult[]
  resultsReceived: string[]
  resultsInStorage: StoredResult[]
  resultsNotInStorage: string[]
  resultsOnUI: string[]
  resultsNotOnUI: string[]
}

const lineOf = ({ type, resultStringWithPrePostFix }: translatedBTResult): string =>
  `${type}: ${resultStringWithPrePostFix}`

function takes({ UIpointer }: FilledTarget, pointer: string | undefined): boolean {
  return UIpointer === undefined || UIpointer === pointer
}

function controlOf({ testResultUItarget, targetID }: MatchingRequest, field: string): string {
  if (testResultUItarget === 'TABLE') return getTableCellID(targetID, `*${field}*`)
  return testResultUItarget === 'DETAILS' ? getDetailsInputID(`*${field}*`) : ''
}

/** What the field held and what became of it, in words that the questions and the log understand. */
function previously(old: unknown, value: string): string {
  if (!old) return texts.resultNone
  return old === storedText(value) ? texts.resultNotChanged : decodeHTML(String(old))
}

function defectOf(fields: readonly FilledTarget[], record: Values): string | undefined {
  const wrong = fields.map((one) => one.storageDataType).find((field) => defectIn(field, record) === 'fails')
  return wrong && defectWord(wrong, 'fails', mostOf(wrong, record))
}

/** Reads the record and the page, and changes neither. */
export function processTranslatedBTResults(request: MatchingRequest): Matched {
  const { resultsArray, table, target, targetID: recordID = null, pointer } = request
  const { iTable } = records[table]
  const matched: Matched = {
    isTargetEdited: false,
    previousResultsToOverwrite: false,
    processedResults: [],
    resultsReceived: resultsArray.map(lineOf),
    resultsInStorage: [],
    resultsNotInStorage: [],
    resultsOnUI: [],
    resultsNotOnUI: [],
  }
  const offered = ({ storageDataTypes = [] }: translatedBTResult): FilledTarget[] =>
    storageDataTypes.filter((one) => one.tableName === table && takes(one, pointer))
  const valuesOf = (results: readonly translatedBTResult[]): Values =>
    Object.fromEntries(results.flatMap(offered).map((one) => [one.storageDataType, storedText(one.value)]))
  const all = valuesOf(resultsArray)
  const isLifting = liftsFail({ ...target }, all)
  const isTaken = ({ isSetting }: translatedBTResult): boolean => !(isSetting && isLifting)
  const fieldsOf = (result: translatedBTResult): FilledTarget[] => (isTaken(result) ? offered(result) : [])
  const record = { ...target, ...valuesOf(resultsArray.filter(isTaken)) }
  for (const result of resultsArray) {
    const line = lineOf(result)
    const fields = fieldsOf(result)
    const [first] = fields
    if (!first) {
      if (!result.isSetting || offered(result).length > 0) matched.resultsNotInStorage.push(line)
      continue
    }
    const found = fields.map(({ storageDataType, value }) => {
      const targetCell = target ? controlOf(request, storageDataType) : ''
      const { isSetting } = result
      return { result: value, storageDataType, ...(targetCell && { targetCell }), ...(isSetting && { isSetting }) }
    })
    const held = fields.findLast(({ storageDataType }) => target?.[storageDataType])
    const oldResult = previously(held && target?.[held.storageDataType], held?.value ?? first.value)
    matched.processedResults.push(...found)
    matched.isTargetEdited ||= Boolean(target)
    matched.previousResultsToOverwrite ||= fields.some(
      ({ storageDataType: field, value }) =>
        (target?.[field] && target[field] !== storedText(value)) || isBeingTyped({ table: iTable, field, recordID }),
    )
    const defect = defectOf(fields, record)
    matched.resultsInStorage.push({
      resultType: result.type,
      oldResult,
      newResultWithPrePostFix: result.resultStringWithPrePostFix,
      savedResult: first.value,
      ...(defect && { defect }),
    })
    const shown = found.some(({ targetCell }) => targetCell)
    matched[shown ? 'resultsOnUI' : 'resultsNotOnUI'].push(line)
  }
  return matched
}

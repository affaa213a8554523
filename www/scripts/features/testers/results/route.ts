/** Finds the record that the open page has for the results of a frame. */
import { findBlock } from '#content'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, logError, type RecordOf, type StoreName } from '#store'
import { fill, KZRBLEconstants as texts } from '#texts'
import { setBTResultsLog } from '../log/write.ts'
import { type ResultReport, setBTResultsUserFeedback, type WayThere } from './feedback.ts'
import { phaseLabel } from './frame.ts'
import type { ResultTable } from './frames/types.ts'
import { wayFor } from './notice.ts'
import { isInJob, type ProcessType, tableOf } from './page-place.ts'
import type { translatedBTFrame } from './translated-frame.ts'
import { leaveOpen } from './waiting.ts'
import { reasonNotKept, type Whereabouts } from './whereabouts.ts'
import { setTranslatedBTCircuitBlobbingDataToStore } from './writers/circuit-writer.ts'
import type { Afterwards } from './writers/deliver.ts'
import { findCircuit, findRcd, lookAround, type Place } from './writers/find-record.ts'
import {
  setTranslatedBTBoardBlobbingDataToStore,
  setTranslatedBTInspectionBlobbingDataToStore,
  setTranslatedBTSupplyBlobbingDataToStore,
} from './writers/form-writers.ts'
import { processTranslatedBTResults } from './writers/match.ts'
import { setTranslatedBTRCDBlobbingDataToStore } from './writers/rcd-writer.ts'
import { inTurn } from './writers/turns.ts'

/** The record that was open when the reading came. */
async function openRecord<Name extends StoreName>(store: Name, id: string | null): Promise<RecordOf<Name>> {
  const record = await getIDBStoreFromPrimaryKeyP(store, id)
  if (!record) throw new Error(`There is no open ${store}`)
  return record
}

/** A job that was opened again brings its tables one by one: a reading that waited for an answer waits for them, too. */
const mayCome = ({ isAsked }: translatedBTFrame): boolean => Boolean(isAsked && getLocalStore('newinspection'))

type Route = (frame: translatedBTFrame, place: Place) => Promise<Afterwards>

const toTable: Route = async (frame, place) => {
  const circuit = await findCircuit(place)
  if (!circuit && mayCome(frame) && (await lookAround()).length === 0) throw new Error('There are no circuits yet')
  if (frame.testResultProcessType !== 'RCD')
    return setTranslatedBTCircuitBlobbingDataToStore({ frame, circuit, ...place })
  const currentRcd = findRcd(circuit?.rcdid)
  return setTranslatedBTRCDBlobbingDataToStore({ frame, circuit, currentRcd, ...place })
}

/** On a form the open record takes the results, whatever was chosen on the tester. */
const toForm: Readonly<Record<ProcessType, Route>> = {
  CIRCUIT: async (frame) => {
    const circuit = await openRecord('circuit', frame.at.circuitID)
    const { boardID, circuitNo, circuitPhase: phase } = circuit
    return setTranslatedBTCircuitBlobbingDataToStore({ frame, circuit, boardID, circuitNo, phase })
  },
  RCD: async (frame, { boardID }) => {
    const currentRcd = findRcd(frame.at.rcdid)
    if (!currentRcd) throw new Error('There is no open RCD')
    const none = { circuit: undefined, circuitNo: null, phase: null }
    return setTranslatedBTRCDBlobbingDataToStore({ frame, currentRcd, boardID, ...none })
  },
  BOARD: async (frame) =>
    setTranslatedBTBoardBlobbingDataToStore({ frame, board: await openRecord('board', frame.at.boardID) }),
  SUPPLY: async (frame) =>
    setTranslatedBTSupplyBlobbingDataToStore({ frame, supply: await openRecord('supply', frame.at.supplyID) }),
  INSPECTION: async (frame) => {
    const inspectionJobData = await openRecord('inspectionJobData', frame.at.inspectionJobDataID)
    return setTranslatedBTInspectionBlobbingDataToStore({ frame, inspectionJobData })
  },
}

/** None of the results was kept: they are logged and shown, with the reason. */
async function keepInLog(
  frame: translatedBTFrame,
  phase: string | null,
  why: Partial<ResultReport>,
  wayThere?: WayThere,
): Promise<void> {
  const process = frame.circuitNo === 0 ? 'BOARD' : frame.testTypeName === 'RCD' ? 'RCD' : 'CIRCUIT'
  const { resultsReceived } = processTranslatedBTResults({ resultsArray: frame.paramsArray, table: tableOf[process] })
  const report: ResultReport = {
    bufferArray: frame.bufferArray,
    testResultProcessType: process,
    currentBlock: frame.at.currentBlock,
    testTypeName: frame.testTypeName,
    testModeName: frame.testModeName,
    resultsTagName: frame.resultsTagName,
    resultsConnectionTagName: frame.resultsConnectionTagName,
    resultsReceived,
    resultsNotInStorage: resultsReceived,
    circuitNumber: frame.circuitNo || null,
    circuitPhase: phase,
    errorCode: frame.errorCode,
    noResultsOnPage: true,
    ...why,
  }
  await setBTResultsLog(frame.id, report)
  setBTResultsUserFeedback(report, wayThere)
}

function placeless({ currentBlock, sPage }: Whereabouts): Partial<ResultReport> {
  const name = currentBlock === null ? undefined : findBlock(currentBlock)?.sName
  const block = name ? `${name}/${currentBlock}` : currentBlock
  return {
    nothingSavedReason: fill(texts.KZRW3noSaveResultIncorrectPage, String(sPage ?? ''), block),
  }
}

/** Of a test that the job has fields for, the tag may have singled out a reading without one. */
function isLeftOut({ paramsArray }: translatedBTFrame, table: ResultTable): boolean {
  const targets = paramsArray.flatMap(({ storageDataTypes = [], isSetting }) => (isSetting ? [] : storageDataTypes))
  const fields = targets.filter(({ tableName }) => tableName === table).map(({ storageDataType }) => storageDataType)
  return fields.length > 0 && !fields.some((field) => isInJob(table, field))
}

/** Settles when the user knows what has become of the results; a reading that is not asked for yet waits in the log. */
export async function setTranslatedBTBlobbingDataToStore(frame: translatedBTFrame): Promise<void> {
  const { testResultProcessType: process, testResultUItarget, circuitNo, at } = frame
  const place: Place = { boardID: at.boardID, circuitNo, phase: phaseLabel(frame.phase) }
  if (!frame.bTestCanBeRunOnPage || !process) return keepInLog(frame, place.phase, placeless(at), wayFor(frame.mode))
  if (isLeftOut(frame, tableOf[process])) return keepInLog(frame, place.phase, placeless(at))
  const route = testResultUItarget === 'TABLE' ? toTable : toForm[process]
  let goOn: Afterwards
  try {
    goOn = await inTurn(() => route(frame, place))
  } catch (error) {
    logError('setTranslatedBTBlobbingDataToStore', `Error: ${error}`)
    if (mayCome(frame)) return leaveOpen(frame)
    return keepInLog(frame, place.phase, { nothingSavedReason: reasonNotKept() })
  }
  await goOn?.()
}

/** Finds the record that the open page has for the results of a frame. */
import { findBlock } from '#content'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, type KeyOf, logError, type RecordOf, type StoreName } from '#store'
import { fill, phrases, KZRBLEconstants as texts } from '#texts'
import { setBTResultsLog } from '../log/write.ts'
import { type ResultReport, setBTResultsUserFeedback } from './feedback.ts'
import { phaseLabel } from './frame.ts'
import { resultsPlace } from './notice.ts'
import { type ProcessType, tableOf } from './page-place.ts'
import type { translatedBTFrame } from './translated-frame.ts'
import { setTranslatedBTCircuitBlobbingDataToStore } from './writers/circuit-writer.ts'
import { findCircuit, findRcd, type Place } from './writers/find-record.ts'
import {
  setTranslatedBTBoardBlobbingDataToStore,
  setTranslatedBTInspectionBlobbingDataToStore,
  setTranslatedBTSupplyBlobbingDataToStore,
} from './writers/form-writers.ts'
import { processTranslatedBTResults } from './writers/match.ts'
import { choosesByPointer } from './writers/pointers.ts'
import { setTranslatedBTRCDBlobbingDataToStore } from './writers/rcd-writer.ts'
import { inTurn } from './writers/turns.ts'

/** The record that a key of the store names. */
async function openRecord<Name extends StoreName>(store: Name, key: KeyOf<string>): Promise<RecordOf<Name>> {
  const record = await getIDBStoreFromPrimaryKeyP(store, getLocalStore(key))
  if (!record) throw new Error(`There is no open ${store}`)
  return record
}

type Route = (frame: translatedBTFrame, currentBlock: number | null, place: Place) => Promise<void>

const toTable: Route = async (frame, currentBlock, place) => {
  const circuit = await findCircuit(place)
  if (frame.testResultProcessType !== 'RCD')
    return setTranslatedBTCircuitBlobbingDataToStore({ frame, currentBlock, circuit, ...place })
  const currentRcd = findRcd(place.boardID, circuit?.rcdid)
  return setTranslatedBTRCDBlobbingDataToStore({ frame, currentBlock, circuit, currentRcd, ...place })
}

/** On a form the open record takes the results, whatever was chosen on the tester. */
const toForm: Readonly<Record<ProcessType, Route>> = {
  CIRCUIT: async (frame, currentBlock) => {
    const circuit = await openRecord('circuit', 'circuitID')
    const { boardID, circuitNo, circuitPhase: phase } = circuit
    await setTranslatedBTCircuitBlobbingDataToStore({ frame, currentBlock, circuit, boardID, circuitNo, phase })
  },
  RCD: async (frame, currentBlock, { boardID }) => {
    const currentRcd = findRcd(boardID, getLocalStore('rcdid'))
    if (!currentRcd) throw new Error('There is no open RCD')
    const none = { circuit: undefined, circuitNo: null, phase: null }
    await setTranslatedBTRCDBlobbingDataToStore({ frame, currentBlock, currentRcd, boardID, ...none })
  },
  BOARD: async (frame, currentBlock) => {
    const board = await openRecord('board', 'boardID')
    const checkUIpointer = choosesByPointer(currentBlock)
    await setTranslatedBTBoardBlobbingDataToStore({ frame, currentBlock, board, checkUIpointer })
  },
  SUPPLY: async (frame, currentBlock) => {
    const supply = await openRecord('supply', 'supplyID')
    await setTranslatedBTSupplyBlobbingDataToStore({ frame, currentBlock, supply })
  },
  INSPECTION: async (frame, currentBlock) => {
    const inspectionJobData = await openRecord('inspectionJobData', 'inspectionJobDataID')
    await setTranslatedBTInspectionBlobbingDataToStore({ frame, currentBlock, inspectionJobData })
  },
}

/** None of the results was kept: they are logged and shown, with the reason. */
async function keepInLog(frame: translatedBTFrame, phase: string | null, why: Partial<ResultReport>): Promise<void> {
  const process = frame.circuitNo === 0 ? 'BOARD' : frame.testTypeName === 'RCD' ? 'RCD' : 'CIRCUIT'
  const { resultsReceived } = processTranslatedBTResults({ resultsArray: frame.paramsArray, table: tableOf[process] })
  const report: ResultReport = {
    bufferArray: frame.bufferArray,
    testResultProcessType: process,
    currentBlock: getLocalStore('currentBlock'),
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
  await setBTResultsLog(report)
  setBTResultsUserFeedback(report)
}

function placeless(currentBlock: number | null): Partial<ResultReport> {
  const name = currentBlock === null ? undefined : findBlock(currentBlock)?.sName
  const block = name ? `${name}/${currentBlock}` : currentBlock
  return {
    nothingSavedReason: fill(texts.KZRW3noSaveResultIncorrectPage, getLocalStore('sPage'), block),
    addToModalID: resultsPlace,
  }
}

/** Settles when the results are stored, or wait for an answer. */
export async function setTranslatedBTBlobbingDataToStore(frame: translatedBTFrame): Promise<void> {
  const currentBlock = getLocalStore('currentBlock')
  const { testResultProcessType: process, testResultUItarget, circuitNo } = frame
  const place: Place = { boardID: getLocalStore('boardID'), circuitNo, phase: phaseLabel(frame.phase) }
  if (!frame.bTestCanBeRunOnPage || !process) return keepInLog(frame, place.phase, placeless(currentBlock))
  const route = testResultUItarget === 'TABLE' ? toTable : toForm[process]
  try {
    await inTurn(() => route(frame, currentBlock, place))
  } catch (error) {
    logError('setTranslatedBTBlobbingDataToStore', `Error: ${error}`)
    await keepInLog(frame, place.phase, { nothingSavedReason: phrases.TesterResultNotKept })
  }
}

/** Which record the open page gives to a test. */
import { blockID } from '#config'
import type { ResultTable, TestMode, TestTypeName } from './types.ts'

export type ProcessType = 'CIRCUIT' | 'RCD' | 'BOARD' | 'SUPPLY' | 'INSPECTION'

export interface PagePlace {
  bTestCanBeRunOnPage: boolean
  testResultProcessType: ProcessType | ''
  /** A row of a table, or the form of one record. */
  testResultUItarget: 'TABLE' | 'DETAILS' | ''
}

export const tableOf: Readonly<Record<ProcessType, ResultTable>> = {
  CIRCUIT: 'circuit',
  RCD: 'rcd',
  BOARD: 'board',
  SUPPLY: 'supply',
  INSPECTION: 'inspectionJobData',
}

const details: Readonly<Record<number, ProcessType>> = {
  [blockID.iCircuitDetailsTestResultsRFCWorkDoneDetails]: 'CIRCUIT',
  [blockID.iCircuitDetailsPellmarLighting]: 'CIRCUIT',
  [blockID.iCircuitDetailsPellmarAncillarySupplies]: 'CIRCUIT',
  [blockID.iCircuitDetailsPellmarConnection]: 'CIRCUIT',
  [blockID.iCircuitDetailsEVChargingPoint]: 'CIRCUIT',
  [blockID.iRCDDetails]: 'RCD',
  [blockID.iBoardDetailsandTestResults]: 'BOARD',
  [blockID.iUnitDetails]: 'BOARD',
  [blockID.iSupplyEarthingAdditional]: 'SUPPLY',
  [blockID.iSupplyEarthingTEIC]: 'SUPPLY',
  // The main supply is described in the details of the job.
  [blockID.iSupplyEarthingMain]: 'INSPECTION',
}
const circuitTables: readonly number[] = [
  blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary,
  blockID.iCircuitSummaryTEIC,
]
const rcdTables: readonly number[] = [blockID.iRcdDetSummary, blockID.iRCDSummaryTEIC]

export const fills = (mode: TestMode, table: ResultTable): boolean =>
  mode.resultTypes.some(({ storageDataTypes }) => storageDataTypes?.some(({ tableName }) => tableName === table))

const nowhere: PagePlace = { bTestCanBeRunOnPage: false, testResultProcessType: '', testResultUItarget: '' }

export function placeOnPage(block: number | null, type: TestTypeName, mode: TestMode): PagePlace {
  const isRcdTest = type === 'RCD'
  const isTable = block !== null && [...circuitTables, ...rcdTables].includes(block)
  const ofTable = isRcdTest ? 'RCD' : rcdTables.includes(block ?? -1) ? undefined : 'CIRCUIT'
  const process = isTable ? ofTable : details[block ?? -1]
  if (!process || !fills(mode, tableOf[process])) return nowhere
  return {
    bTestCanBeRunOnPage: true,
    testResultProcessType: process,
    testResultUItarget: isTable ? 'TABLE' : 'DETAILS',
  }
}

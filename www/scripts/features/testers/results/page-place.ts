/** Which record the open page gives to a test. */
import { blockID } from '#config'
import { blockData, printedColumns } from '#content'
import { getLocalStore } from '#store'
import { checkShowColumn } from '#tables'
import type { ResultTable, TestMode, TestTypeName } from './frames/types.ts'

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

/** The form and the table of a kind of record whose readings depend on the job: what neither shows nobody would find. */
const readingsOf: Readonly<Partial<Record<ResultTable, readonly [form: number, table: number]>>> = {
  circuit: [blockID.iCircuitDetailsTestResultsRFCWorkDoneDetails, blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary],
  rcd: [blockID.iRCDDetails, blockID.iRcdDetSummary],
}

export function isInJob(kind: ResultTable, field: string): boolean {
  const [form, table] = readingsOf[kind] ?? []
  if (form === undefined || table === undefined) return true
  const columns = blockData.find((block) => block.blockID === table)?.controls
  const column = columns?.find(({ entryField }) => entryField === field)
  if (column && !checkShowColumn(column)) return true
  return printedColumns(form, getLocalStore('filterID') ?? -1).some(({ name }) => name === field)
}

/** Fields that a button has to choose count only where the page has such buttons. */
export const fills = (mode: TestMode, table: ResultTable, hasPointers = false): boolean =>
  mode.resultTypes.some(({ storageDataTypes }) =>
    storageDataTypes?.some(
      ({ tableName, UIpointer, storageDataType: field }) =>
        tableName === table && (hasPointers || !UIpointer) && isInJob(table, field),
    ),
  )

export const nowhere: PagePlace = { bTestCanBeRunOnPage: false, testResultProcessType: '', testResultUItarget: '' }

export function placeOnPage(block: number | null, type: TestTypeName, mode: TestMode, hasPointers = false): PagePlace {
  const isOnRcds = rcdTables.includes(block ?? -1)
  const isOnTable = isOnRcds || circuitTables.includes(block ?? -1)
  const ofTable = type === 'RCD' ? 'RCD' : isOnRcds ? undefined : 'CIRCUIT'
  const process = isOnTable ? ofTable : details[block ?? -1]
  if (!process || !fills(mode, tableOf[process], hasPointers)) return nowhere
  return {
    bTestCanBeRunOnPage: true,
    testResultProcessType: process,
    testResultUItarget: isOnTable ? 'TABLE' : 'DETAILS',
  }
}

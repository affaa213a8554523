import { type TableRow, tableIdent } from '#config'
import type { CounterRow } from '#store'
import type { Row } from '../answers.ts'

/** Stamp of a record that changed while its table was being synchronised. */
export const held = -1

const ticker = (row: Row, field: 'updateTicker' | 'additionTicker'): number => Number(row[field] ?? 0)
export const isHeld = (row: Row): boolean =>
  ticker(row, 'updateTicker') === held || ticker(row, 'additionTicker') === held
const isChanged = (row: Row, serverTicker: number): boolean =>
  ticker(row, 'updateTicker') > serverTicker || ticker(row, 'additionTicker') > serverTicker

/** Whether the service lacks this row's latest change. */
export const isUnsent = (row: Row, serverTicker: number): boolean => isHeld(row) || isChanged(row, serverTicker)

/** Made and deleted on the device: the service never hears of it. */
const neverLived = (row: Row): boolean =>
  row.statusCode === 'D' && ('observationID' in row ? row.observationID : row.clusterID) === -1

/** A job made on a device gets its id with the first run: what names it before then would name nothing. */
const isForeign = (iTable: TableRow['iTable'], row: Row): boolean =>
  iTable === tableIdent.ciInspectionGroupTable && Number(row.inspectionID) < 0

/** Of the jobs that only this device has, a run takes the open one: the others follow when they are opened. */
export const isOfRun = (table: TableRow, row: Row, iInspection: number | null): boolean =>
  table.iTable !== tableIdent.ciInspectionTable || Number(row.inspectionID) >= 0 || row.inspectionID === iInspection

export interface Selection {
  rows: Row[]
  /** Changed rows without a field that the service needs: they stay on the device until it is filled. */
  incomplete: Row[]
}

/** The rows that changed since the service last saw the table, in stored order. */
export function selectRows(
  table: TableRow,
  rows: readonly Row[],
  counter: CounterRow,
  iInspection: number | null,
): Selection {
  if (counter.browserTicker < counter.serverTicker) return { rows: [], incomplete: [] }
  const isJob = table.iTable === tableIdent.ciInspectionTable
  const due = rows.filter((row) => {
    if (isJob && Number(row.inspectionID) < 0) return isOfRun(table, row, iInspection)
    return isChanged(row, counter.serverTicker) && !neverLived(row) && !isForeign(table.iTable, row)
  })
  if (table.iTable !== tableIdent.ciCircuitTable) return { rows: due, incomplete: [] }
  const isComplete = (row: Row): boolean => (table.lNotNullIDs ?? []).every((field) => row[field])
  return { rows: due.filter(isComplete), incomplete: due.filter((row) => !isComplete(row)) }
}

/** Assets and tests go in parts, as their results can be long. */
const chunkSize = 100
const chunked = new Set<TableRow['iTable']>([tableIdent.ciAssetTable, tableIdent.ciTestTable])

/** What goes in this request, and what waits for the next run. */
export const splitRows = (iTable: TableRow['iTable'], rows: readonly Row[]): [Row[], Row[]] =>
  chunked.has(iTable) ? [rows.slice(0, chunkSize), rows.slice(chunkSize)] : [[...rows], []]

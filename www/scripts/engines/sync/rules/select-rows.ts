import { inspStatus, type TableRow, tableIdent } from '#config'
import { changedFields } from '#records'
import type { CounterRow } from '#store'
import type { Row } from '../answers.ts'

/** Stamp of a record that changed while its table was being synchronised. */
export const held = -1

const ticker = (row: Row, field: 'updateTicker' | 'additionTicker'): number => Number(row[field] ?? 0)
export const isHeld = (row: Row): boolean =>
  ticker(row, 'updateTicker') === held || ticker(row, 'additionTicker') === held
const isChanged = (row: Row, serverTicker: number): boolean =>
  ticker(row, 'updateTicker') > serverTicker || ticker(row, 'additionTicker') > serverTicker

/** A job that has got its id from the service stays under its old one, as deleted. */
const isReplacedJob = (row: Row): boolean =>
  Number(row.inspectionID) < 0 && row.inspectionStatus === inspStatus.csDeletedinspection

/** The user's own changes are named on a row until the service's copy takes its place, whatever stamp they got. */
const isEdited = (row: Row): boolean =>
  Boolean((row[changedFields] as string[] | undefined)?.length) && !isReplacedJob(row)

/** Changed, but stamped as if the service had it: no run would find the row. */
export const isPassedOver = (row: Row, serverTicker: number): boolean =>
  isEdited(row) && !isHeld(row) && !isChanged(row, serverTicker)

/** Whether the service lacks this row's latest change. */
export const isUnsent = (row: Row, serverTicker: number): boolean =>
  isHeld(row) || isChanged(row, serverTicker) || isEdited(row)

/** Made and deleted on the device: the service never hears of it. */
const neverLived = (row: Row): boolean =>
  row.statusCode === 'D' && ('observationID' in row ? row.observationID : row.clusterID) === -1

/** A job made on a device gets its id with the first run: what names it before then would name nothing. */
const isForeign = (iTable: TableRow['iTable'], row: Row): boolean =>
  iTable === tableIdent.ciInspectionGroupTable && Number(row.inspectionID) < 0

/** Of the jobs that only this device has, a run takes the open one: the others follow when they are opened. */
export const isOfRun = (table: TableRow, row: Row, iInspection: number | null): boolean =>
  table.iTable !== tableIdent.ciInspectionTable || Number(row.inspectionID) >= 0 || row.inspectionID === iInspection

/** A row without a field that the service needs stays on the device until it is filled. */
const isComplete = (table: TableRow, row: Row): boolean =>
  table.iTable !== tableIdent.ciCircuitTable || (table.lNotNullIDs ?? []).every((field) => row[field])

/** Whether the service is to have the row at all. */
const isWanted = (table: TableRow, row: Row): boolean =>
  !neverLived(row) && !isReplacedJob(row) && !isForeign(table.iTable, row) && isComplete(table, row)

const isNewJob = (table: TableRow, row: Row): boolean =>
  table.iTable === tableIdent.ciInspectionTable && Number(row.inspectionID) < 0

/** The rows whose latest change the service has not confirmed and is to have. */
export const unsentRows = (table: TableRow, rows: readonly Row[], serverTicker: number): Row[] =>
  rows.filter((row) => isWanted(table, row) && (isNewJob(table, row) || isUnsent(row, serverTicker)))

/** Whether an upload leaves the row to the next one. `isStored`: its answer held the service's copy. */
export const isLeft = (table: TableRow, row: Row, serverTicker: number, isStored: boolean): boolean =>
  isStored ? isWanted(table, row) && (isHeld(row) || isEdited(row)) : unsentRows(table, [row], serverTicker).length > 0

/** Records without a number of the service's are known as new by their empty `updateTicker`. */
export const stampedAt = (row: Row, ticker: number): Row => ({
  ...row,
  ...(row.updateTicker ? { updateTicker: ticker } : { additionTicker: ticker }),
  ...(row.additionTicker === held && { additionTicker: ticker }),
})

interface Selection {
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
  return {
    rows: due.filter((row) => isComplete(table, row)),
    incomplete: due.filter((row) => !isComplete(table, row)),
  }
}

/** Assets and tests go in parts, as their results can be long. */
const chunkSize = 100
const chunked = new Set<TableRow['iTable']>([tableIdent.ciAssetTable, tableIdent.ciTestTable])

/** What goes in this request, and what waits for the next run. */
export const splitChunkFromArray = (iTable: TableRow['iTable'], rows: readonly Row[]): [Row[], Row[]] =>
  chunked.has(iTable) ? [rows.slice(0, chunkSize), rows.slice(chunkSize)] : [[...rows], []]

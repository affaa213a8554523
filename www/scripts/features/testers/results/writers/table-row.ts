/** Shows the row that the tester has filled: the next key or tap is meant for the cell that the user has chosen. */
import { blockID } from '#config'
import { getTableRowID, refreshBlock } from '#shell'
import { getLocalStore } from '#store'
import { setCurrentActiveRowToStore, setCurrentFocusedCellToStore } from '#tables'
import { KZRsetTableRowActive } from '../../link/rows.ts'
import { isStillThere, type Whereabouts } from '../whereabouts.ts'
import type { ProcessedResult } from './write.ts'

const {
  iCircuitSummaryTEIC,
  iRCDSummaryTEIC,
  iRcdDetSummary,
  iCircuitDetailsTestResultsRFCWorkDoneSummary: iCircuitSummary,
} = blockID

/** The tables of the open job's kind. */
export function tablesOfJob(block: number | null): { circuits: number; rcds: number } {
  return block === iCircuitSummaryTEIC || block === iRCDSummaryTEIC
    ? { circuits: iCircuitSummaryTEIC, rcds: iRCDSummaryTEIC }
    : { circuits: iCircuitSummary, rcds: iRcdDetSummary }
}

/** A cell that is not on the page yet, by field and record. */
export const cellOf = (results: readonly ProcessedResult[], recordID: string): string =>
  `${(results[1] ?? results[0])?.storageDataType}*${recordID}`

/** Where its user comes to a table next. Whoever has it before him keeps the row and the cell that he has chosen. */
export function keepRow(table: number, recordID: string, cell: string): void {
  if (getLocalStore('currentBlock') === table) return
  setCurrentActiveRowToStore(table, recordID, false, true)
  setCurrentFocusedCellToStore(table, cell)
}

/** The row gets its colour, and appears when it was added or reinstated. Neither the focus nor the page moves. */
export async function showRow(table: number, recordID: string, at: Whereabouts, isNew: boolean): Promise<void> {
  if (isNew && isStillThere(at)) await refreshBlock()
  if (!isStillThere(at) || at.currentBlock !== table) return
  const row = document.getElementById(getTableRowID(recordID, at.boardID))
  if (row instanceof HTMLTableRowElement) KZRsetTableRowActive(row)
}

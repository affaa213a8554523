/** The row that the multifunction tester has filled last, in the colour of its link. */
import { blockID } from '#config'
import { getLocalStore } from '#store'
import { checkConnection } from './connection.ts'
import { isLowEnergy } from './keys.ts'

const marks = ['rowActive', 'active-KZR', 'inactive-KZR']

const readingTables: readonly (number | null)[] = [
  blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary,
  blockID.iCircuitSummaryTEIC,
  blockID.iRcdDetSummary,
]

export function KZRunsetTableRows(): void {
  for (const cell of document.querySelectorAll(marks.map((mark) => `td.${mark}`).join()))
    cell.classList.remove(...marks)
}

export function KZRsetTableRowActive(row: HTMLTableRowElement): void {
  if (!readingTables.includes(getLocalStore('currentBlock'))) return
  KZRunsetTableRows()
  if (!isLowEnergy()) return
  const mark = checkConnection() ? 'active-KZR' : 'inactive-KZR'
  for (const cell of row.cells) cell.classList.add(mark)
}

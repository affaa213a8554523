/** The active row and the focused cell on the page. */
import { blockID } from '#config'
import { getTableCellID } from '#shell'
import { getLocalStore, removeLocalStore, setStore } from '#store'
import { asks } from '../asks.ts'
import {
  getCurrentActiveRowFromStore,
  getCurrentFocusedCellFromStore,
  setCurrentActiveRowToStore,
  setCurrentFocusedCellToStore,
} from './memory.ts'

/** What scrolls: the appliance page has a frame of its own. */
export const area = (): HTMLElement | null => document.querySelector('#simpleBlock, .pat .main')

const bodyRows = (): HTMLTableRowElement[] => [
  ...document.querySelectorAll<HTMLTableRowElement>('tbody > tr:not(.title)'),
]
const rowWith = (id: string): HTMLTableRowElement | undefined =>
  id ? (document.querySelector<HTMLTableRowElement>(`tbody > tr[id*="${CSS.escape(id)}"]`) ?? undefined) : undefined

function highlight(row: HTMLTableRowElement | null | undefined): void {
  for (const cell of document.querySelectorAll('.rowActive')) cell.classList.remove('rowActive')
  for (const cell of row?.cells ?? []) cell.classList.add('rowActive')
}

/** Rows that were written anew have lost their mark. */
export function markActiveRow(block: number): void {
  const stored = getCurrentActiveRowFromStore(block)
  highlight(stored && rowWith(stored.rowID))
}

export function setTableRowActive(selectedRowID: string): void {
  const row = document.getElementById(selectedRowID)
  highlight(row instanceof HTMLTableRowElement ? row : null)
  if (row) setCurrentActiveRowToStore(getLocalStore('currentBlock'), selectedRowID)
}

export function setFirstRowToActive(): void {
  const [first] = bodyRows()
  if (first?.id) setTableRowActive(first.id)
  else highlight(null)
}

const controlOf = (cell: Element): Element | null =>
  cell.firstElementChild?.id ? cell.firstElementChild : (cell.querySelector('[id]') ?? null)

/** Of all cells the Tab key reaches the one that the user was on last. */
export function followFocus(event: Event, cell: HTMLElement): void {
  if (event.target !== cell || cell.tabIndex === 0) return
  for (const other of cell.closest('table')?.querySelectorAll('td[tabindex="0"]') ?? [])
    other.setAttribute('tabindex', '-1')
  cell.tabIndex = 0
  // Test instruments have no pages to open on a click: the row follows the cell.
  if (cell.closest('table[data-kind="ti"]')) {
    setTableRowActive(cell.closest('tr')?.id ?? '')
    setCurrentFocusedCellToStore(getLocalStore('currentBlock'), controlOf(cell)?.id ?? '')
  }
}

export function setFirstCellToFocus(rowID?: string): void {
  const rows = bodyRows()
  const cell = (rowID ? rows.filter(({ id }) => id.includes(rowID)) : rows)
    // In a schedule the outcomes are what is entered.
    .map((row) => row.querySelector<HTMLElement>('td.kitecell, td select'))
    .find((found) => found !== null)
  if (!cell) return
  cell.focus({ preventScroll: true })
  setCurrentFocusedCellToStore(getLocalStore('currentBlock'), controlOf(cell)?.id ?? '')
}

/** Tables that find back to their cell. */
const returning: readonly (number | null)[] = [
  blockID.iStringDetails,
  blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary,
  blockID.iCircuitSummaryTEIC,
  blockID.iCircuitMasterSummary,
  blockID.iRcdDetSummary,
  blockID.iRCDSummaryTEIC,
  blockID.iObservationTable,
  blockID.iTestInstrumentSummary,
  blockID.iTestInstrumentSummaryArchived,
  blockID.iPersonSummary,
  blockID.iBoardList,
  blockID.ijobsList,
  blockID.iJobsArchived,
  blockID.iJobsForApproval,
]

/** The tester names a cell by record and field alone. */
function findControl(cellID: string): HTMLElement | null {
  const found = document.getElementById(cellID)
  if (found) return found
  const [first, second] = cellID.split('*')
  return first && second ? document.getElementById(getTableCellID(first, second)) : null
}

/** The browser brings only what is wholly out of sight into the window. */
export function focusWhole(element: HTMLElement): void {
  element.focus()
  element.scrollIntoView({ block: 'nearest', inline: 'nearest' })
}

/** Puts the focus back on the cell that last had it; false when the table has none. */
export function addCellFocus(noScroll = false): boolean {
  const block = getLocalStore('currentBlock')
  const stored = returning.includes(block) ? getCurrentFocusedCellFromStore(block) : undefined
  const control = stored?.cellID ? findControl(stored.cellID) : null
  if (!control) return false
  const cell = control.closest<HTMLElement>('td') ?? control
  if (noScroll) cell.focus({ preventScroll: true })
  else focusWhole(cell)
  setCurrentFocusedCellToStore(block, control.id)
  return true
}

/** A table that was drawn behind a dialog gets the focus when the dialog has gone and nothing else has it. */
export function takeFocusAfterDialog(): void {
  const active = document.activeElement
  // The button that closed the dialog counts as focused until the page is painted.
  const isFree = active === document.body || active?.closest('[hidden]')
  if (!isFree || document.querySelector('td.kitecell[tabindex="0"]')) return
  if (document.querySelector('td.kitecell')) positionTableToActiveRow(getLocalStore('currentBlock') ?? -1)
}

const liesIn = (row: Element, block: number): boolean => {
  const stored = getCurrentFocusedCellFromStore(block)
  return Boolean(stored?.cellID && findControl(stored.cellID)?.closest('tr') === row)
}

/** Lowest edge of what stays above the rows while they scroll, in px of the window. */
function headBottom(table: HTMLTableElement | null): number {
  const rows = [...(table?.tHead?.rows ?? [])].map((each) => each.getBoundingClientRect().bottom)
  return Math.max(area()?.getBoundingClientRect().top ?? 0, ...rows)
}

function scrollTo(row: HTMLTableRowElement): void {
  const scrolled = area()
  if (!scrolled) return
  scrolled.scrollTop = 0
  const { top, bottom, height } = row.getBoundingClientRect()
  if (bottom <= scrolled.getBoundingClientRect().top + scrolled.clientHeight) return
  scrolled.scrollTop = Math.max(0, top - headBottom(row.closest('table')) - height)
}

/** Before a list gets other columns: gives back what puts the row that the user reads where it was. */
export function holdPlace(table: HTMLTableElement): () => void {
  const edge = headBottom(table)
  const read = [...(table.tBodies[0]?.rows ?? [])].find((row) => row.getBoundingClientRect().bottom > edge)
  const top = read?.getBoundingClientRect().top ?? 0
  return () => {
    const [scrolled, row] = [area(), read && document.getElementById(read.id)]
    if (scrolled && row) scrolled.scrollTop += row.getBoundingClientRect().top - top
  }
}

/** After a table was drawn: the row, the cell and the place where the user was. */
export function positionTableToActiveRow(block: number, maintainTablePosition?: number | null): void {
  const scrolled = area()
  const stored = getCurrentActiveRowFromStore(block)
  const row = stored && rowWith(stored.rowID)
  if (!stored || !row) {
    if (scrolled) scrolled.scrollTop = 0
    setFirstRowToActive()
    setFirstCellToFocus()
    return
  }
  setCurrentActiveRowToStore(block, row.id, false, stored.KZRrow)
  const moves = getLocalStore('bMoveToTableFocusedCell')
  const focused = addCellFocus(!moves)
  if (moves) removeLocalStore('bMoveToTableFocusedCell')
  if (stored.KZRrow && asks.KZRsetTableRowActive.answered) asks.KZRsetTableRowActive(row)
  else if (!focused || stored.newRow || !liesIn(row, block)) setFirstCellToFocus(row.id)
  highlight(row)
  if (typeof maintainTablePosition !== 'number') scrollTo(row)
  else if (scrolled) scrolled.scrollTop = maintainTablePosition
}

/** Before the row of a deleted record goes: its neighbour takes over, and the table stays where it is. */
export function setActiveRowWhenItemDelete(currentBlock: number | null, currentID: string | number): void {
  const rows = [...document.querySelectorAll<HTMLTableRowElement>('tr')]
  const at = rows.findIndex(({ id }) => id.includes(String(currentID)))
  const next = at < 0 ? undefined : (rows[at - 1] ?? rows[at + 1])
  if (!next?.id) return
  setCurrentActiveRowToStore(currentBlock, next.id)
  void setStore('maintainTablePosition', area()?.scrollTop ?? 0)
  const cell = next.cells[1]
  const control = cell && controlOf(cell)
  if (control) setCurrentFocusedCellToStore(currentBlock, control.id)
}

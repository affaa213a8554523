/** Tables from the keyboard, as in a spreadsheet: the arrow keys and Tab go from cell to cell, Enter opens one. */
import { isCommand, tabStops } from '#base'
import { getLocalStore } from '#store'
import { completeTables } from './draw/rest.ts'
import { focusWhole, setTableRowActive } from './focus/active.ts'
import { setCurrentFocusedCellToStore } from './focus/memory.ts'
import { typeAhead } from './key-buffer.ts'
import { recordLists } from './kind.ts'

type Cell = HTMLTableCellElement
type Row = HTMLTableRowElement

const control = 'a[href], button, input:not([type="hidden"], .hide), select, textarea'
const isStop = (cell: Cell): boolean => cell.matches('.kitecell') || Boolean(cell.firstElementChild?.matches('.ainfo'))

const isShown = (element: HTMLElement): boolean => element.offsetParent !== null

/** What the focus goes to in a cell: the cell, or a control that is typed in. */
const targetsOf = (cell: Cell): HTMLElement[] => {
  const typed = [...cell.querySelectorAll<HTMLElement>('input:not([type="hidden"], .hide), select, textarea')]
  if (typed.length > 0) return [...cell.querySelectorAll<HTMLElement>(control)]
  return isStop(cell) ? [cell] : [...cell.querySelectorAll<HTMLElement>(control)]
}

const stopsOf = (row: Row): HTMLElement[] => [...row.cells].flatMap(targetsOf).filter(isShown)

const rowBeside = (row: Row, step: 1 | -1): Row | null => {
  let next = step > 0 ? row.nextElementSibling : row.previousElementSibling
  while (next instanceof HTMLTableRowElement && (next.matches('.title') || next.cells.length === 0))
    next = step > 0 ? next.nextElementSibling : next.previousElementSibling
  return next as Row | null
}

function go(to: HTMLElement, from: Row): void {
  const row = to.closest('tr')
  if (row && row !== from) setTableRowActive(row.id)
  focusWhole(to)
  const id = (to.matches('td') ? to.querySelector('[id]') : to)?.id
  if (id) setCurrentFocusedCellToStore(getLocalStore('currentBlock'), id)
}

function sideways(cell: Cell, step: 1 | -1): HTMLElement | undefined {
  const cells = [...(cell.parentElement as Row).cells].filter((each) => isStop(each) && isShown(each))
  return cells[cells.indexOf(cell) + step]
}

function upOrDown(cell: Cell, step: 1 | -1): HTMLElement | undefined {
  const next = rowBeside(cell.parentElement as Row, step)?.cells[cell.cellIndex]
  return next && (targetsOf(next)[0] ?? next)
}

/** Tables whose cells are typed into, as in a spreadsheet. */
const sheets = 'table:is([data-kind="circuit"], [data-kind="rcd"], [data-kind="circuitDefault"], [data-kind="ti"])'
/** Lists of records: after a row the Tab key leaves them, the arrow keys go to the others. */
const lists = `table:is(${recordLists.map((kind) => `[data-kind="${kind}"]`)})`

/** The next place along the row, then in the next row; none where the focus leaves the table. */
function alongRows(from: HTMLElement, row: Row, step: 1 | -1): HTMLElement | undefined {
  const stops = stopsOf(row)
  const next = stops[stops.indexOf(from) + step]
  if (next || row.closest(lists)) return next
  const beside = rowBeside(row, step)
  return beside ? stopsOf(beside).at(step > 0 ? 0 : -1) : undefined
}

/** What the Tab key reaches beyond the rows, whose own buttons it would walk through one by one; the page is a ring. */
function beyond(rows: Element, step: 1 | -1): HTMLElement | undefined {
  const stops = tabStops().filter((stop) => !rows.contains(stop))
  const after = stops.findIndex((stop) => rows.compareDocumentPosition(stop) & Node.DOCUMENT_POSITION_FOLLOWING)
  const next = after < 0 ? stops.length : after
  return step > 0 ? stops[next % stops.length] : stops.at(next - 1)
}

/** Enter acts on what the cell holds: a link is followed, a value edited, a control entered. Text replaces a value. */
function triggerClickOnCellBtnOrLink(cell: Cell, text?: string): boolean {
  const [target] = cell.querySelectorAll<HTMLElement>(`.kitepara, ${control}`)
  const isValue = target?.matches('.kitepara') && cell.closest(sheets) !== null
  if (!target || (text && !isValue)) return false
  if (isValue) typeAhead(text)
  if (target.matches('input:not([type="checkbox"]), select, textarea:not([readonly])')) target.focus()
  else target.click()
  return true
}

const arrows: Readonly<Record<string, (cell: Cell) => HTMLElement | undefined>> = {
  ArrowRight: (cell) => sideways(cell, 1),
  ArrowLeft: (cell) => sideways(cell, -1),
  ArrowDown: (cell) => upOrDown(cell, 1),
  ArrowUp: (cell) => upOrDown(cell, -1),
}

/** After Escape the next Tab leaves the table instead of walking through it. */
let leaving = false

export function changeTableActiveRowandCellOnKeyPress(event: Event): void {
  const { key, shiftKey } = event as KeyboardEvent
  const from = event.target
  const row = from instanceof HTMLElement ? from.closest<Row>('tbody > tr') : null
  if (!(from instanceof HTMLElement) || !row || isCommand(event as KeyboardEvent)) return
  if (from.closest('.dropdown.open')) return
  completeTables()

  if (key === 'Tab') {
    const step = shiftKey ? -1 : 1
    const next = leaving ? undefined : alongRows(from, row, step)
    const outside = next ? undefined : beyond(row.parentElement as Element, step)
    leaving = false
    if (next) go(next, row)
    else outside?.focus()
    if (next || outside) event.preventDefault()
    return
  }
  // Shift belongs to the Tab that follows.
  if (key !== 'Shift') leaving = key === 'Escape'
  if (!(from instanceof HTMLTableCellElement)) return
  const isText = key.length === 1 && key !== ' '
  if (isText || key === 'Enter' || key === 'F2') {
    if (triggerClickOnCellBtnOrLink(from, isText ? key : undefined)) event.preventDefault()
    return
  }
  const move = arrows[key]
  if (!move) return
  event.preventDefault()
  const next = move(from)
  if (next) go(next, row)
}

/** Heads are one stop for the Tab key; the arrows go along them, Enter sorts, the arrow down enters the table. */
export function onHeadKey(event: Event, element: HTMLElement): void {
  const head = element as Cell
  const { key } = event as KeyboardEvent
  if (key === 'Enter' || key === ' ') {
    event.preventDefault()
    head.click()
    return
  }
  const heads = [...(head.parentElement?.querySelectorAll<HTMLElement>('th.sorts') ?? [])]
  const step = { ArrowRight: 1, ArrowLeft: -1 }[key]
  const next = step
    ? heads[heads.indexOf(head) + step]
    : key === 'ArrowDown'
      ? head.closest('table')?.querySelector<HTMLElement>('td.kitecell')
      : undefined
  if (!next) return
  event.preventDefault()
  if (next.matches('th')) {
    head.tabIndex = -1
    next.tabIndex = 0
  }
  next.focus()
}

import { setPageLoaded } from '#shell'
import type { Sorting } from '../compose/table.ts'
import { type DrawnTable, drawnTables } from './drawn.ts'
import { completeTables } from './rest.ts'

/** What a cell sorts by: its hidden text where it has one. */
function keyOf(row: HTMLTableRowElement, column: number): string {
  const cell = row.cells[column]
  return (cell?.querySelector('.hidden-table-span, .valuespan') ?? cell)?.textContent?.trim() ?? ''
}

const dayFirst = /^(\d\d)\/(\d\d)\/(\d{4})$/

const reading = /^([<>]?)\s*(-?\d*[.,]?\d+)$/
const beside: Readonly<Record<string, number>> = { '<': -1, '>': 1 }

/** A tester's ">999" follows 999, its "<0.05" stands before 0.05. */
function measured(text: string): { number: number; side: number } | undefined {
  const [, sign = '', number] = reading.exec(text) ?? []
  return number === undefined ? undefined : { number: Number(number.replace(',', '.')), side: beside[sign] ?? 0 }
}

/** Numbers by value, days as they follow each other, the rest by the alphabet; empty cells last. */
export function compareKeys(a: string, b: string): number {
  if (!a || !b) return Number(!a) - Number(!b)
  const [x, y] = [measured(a), measured(b)]
  if (x && y) return x.number - y.number || x.side - y.side
  return comparable(a).localeCompare(comparable(b), undefined, { numeric: true, sensitivity: 'base' })
}
const comparable = (text: string): string => text.replace(dayFirst, '$3-$2-$1')

/** Shows on the column's head how the table is sorted. The hidden first column is the loader's order. */
function markHead(table: HTMLTableElement, sorting: Sorting | undefined): void {
  for (const head of table.tHead?.rows[table.tHead.rows.length - 1]?.cells ?? []) {
    const isIt = sorting !== undefined && head.cellIndex === sorting.column
    head.classList.toggle('headerSortUp', isIt && !sorting.descending)
    head.classList.toggle('headerSortDown', isIt && sorting.descending)
    if (isIt) head.setAttribute('aria-sort', sorting.descending ? 'descending' : 'ascending')
    else head.removeAttribute('aria-sort')
  }
}

export function sortRows({ element, sorting }: Pick<DrawnTable, 'element' | 'sorting'>): void {
  const body = element.tBodies[0]
  if (!body) return
  const column = sorting?.column ?? 0
  const direction = sorting?.descending ? -1 : 1
  const keyed = [...body.rows].map((row) => ({ row, key: keyOf(row, column) }))
  const sorted = [...keyed].sort((a, b) => compareKeys(a.key, b.key) * direction)
  // Rows that are in their place stay there, and the user with them.
  let next = body.firstElementChild
  for (const { row } of sorted)
    if (row === next) next = row.nextElementSibling
    else body.insertBefore(row, next)
  if (sorting) markHead(element, sorting)
}

/** Every table of the page by its first column. False: the clicked link leads nowhere. */
export function sortByIDClick(): false {
  completeTables()
  for (const drawn of drawnTables()) {
    drawn.sorting = { column: 0, descending: false }
    sortRows(drawn)
  }
  setPageLoaded()
  return false
}

/** A click on a head sorts by its column, a second one the other way round. */
export function sortByHead(drawn: DrawnTable, head: HTMLTableCellElement): void {
  const column = head.cellIndex
  const descending = drawn.sorting?.column === column && !drawn.sorting.descending
  completeTables()
  drawn.sorting = { column, descending }
  sortRows(drawn)
}

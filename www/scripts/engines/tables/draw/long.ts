/**
 * Long tables. A browser lays a table out as a whole, so one changed cell of a thousand rows costs as much as all of
 * them. From a certain length on each row lays itself out, and only when it comes into sight; the columns get the
 * widths that the browser gives a table of the longest texts.
 */
import type { DrawnRow } from '../compose/rows.ts'
import type { Table } from '../compose/table.ts'
import { rowMarkup, widthOf } from './write.ts'

/** Rows */
const longFrom = 120

/** Schedules have rows of any height and no columns to measure on a phone. */
export const isLong = ({ rows, plan }: Table): boolean =>
  rows.length >= longFrom && plan.request.tableType !== 'scheduleItem'

/** For each column the row with the longest cell. */
export function longestRows(rows: readonly DrawnRow[]): DrawnRow[] {
  const longest = new Map<number, { length: number; row: DrawnRow }>()
  for (const row of rows)
    row.cells.forEach(({ body }, column) => {
      if (body.length > (longest.get(column)?.length ?? -1)) longest.set(column, { length: body.length, row })
    })
  return [...new Set([...longest.values()].map(({ row }) => row))]
}

/** In px: one job with a whole sentence for a name does not push the columns of all others to the edge. */
const widest = 480

/** Fills a table that so far has only its longest rows. Readings keep their widths, lists share the page's. */
export function fillLongTable(element: HTMLTableElement, table: Table, rows: readonly DrawnRow[]): void {
  // With the columns that a small screen leaves out: the device may be turned.
  element.classList.add('measured')
  const heads = [...(element.tHead?.rows[element.tHead.rows.length - 1]?.cells ?? [])].slice(1)
  const isReading = element.matches('.newTable')
  const measure = (): number[] => heads.map((head) => Math.ceil(head.getBoundingClientRect().width))
  const widths = measure()
  // No date or number breaks when the window gets narrower.
  Object.assign(element.style, { width: 'min-content', minWidth: '0' })
  const least = measure()
  Object.assign(element.style, { width: '', minWidth: '' })
  const track = (width: number, i: number): string =>
    isReading ? `${width}px` : `minmax(${least[i]}px, ${Math.min(width, widest)}fr)`
  const columns = heads.map((head, i) => ({
    width: track(widths[i] ?? 0, i),
    onSmallScreens: !head.matches('.mobile-hide'),
  }))
  const template = (shown: typeof columns): string => shown.map(({ width }) => width).join(' ')
  element.style.setProperty('--columns', template(columns))
  element.style.setProperty('--few-columns', template(columns.filter(({ onSmallScreens }) => onSmallScreens)))
  element.classList.replace('measured', 'long')
  const width = widthOf(table)
  const body = element.tBodies[0]
  if (body) body.innerHTML = rows.map((row) => rowMarkup(row, width)).join('')
}

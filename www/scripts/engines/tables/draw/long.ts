/**
 * Long tables. A browser lays a table out as a whole, so one changed cell of a thousand rows costs as much as all of
 * them. From a certain length on each row lays itself out, and only when it comes into sight; the columns get the
 * widths that the browser gives a table of the longest texts.
 */
import { lengthOf, lengths } from '../cells/lengths.ts'
import type { DrawnRow } from '../compose/rows.ts'
import type { Table } from '../compose/table.ts'
import { recordLists } from '../kind.ts'
import { rowMarkup, widthOf } from './write.ts'

/** Rows */
const longFrom = 120

/** Schedules have rows of any height and no columns to measure on a phone. */
export const isLong = ({ rows, plan }: Table): boolean =>
  rows.length >= longFrom && plan.request.tableType !== 'scheduleItem'

/** For each column the row with the longest cell. */
export function longestRows({ rows, plan: { columns, table } }: Table): DrawnRow[] {
  const lengthsOf: ((row: DrawnRow) => number)[] = [
    ({ row }) => lengthOf(row[table.kind.nameField]),
    ...columns.map(({ definition }, i) => {
      const length = lengths[definition.cell]
      return length
        ? ({ row }: DrawnRow) => length(row, definition)
        : ({ cells }: DrawnRow) => cells[i + 2]?.body.length ?? 0
    }),
  ]
  const longest = lengthsOf.map((length) => {
    let found = { row: rows[0], length: -1 }
    for (const row of rows) {
      const here = length(row)
      if (here > found.length) found = { row, length: here }
    }
    return found.row
  })
  return [...new Set(longest)].filter((row) => row !== undefined)
}

/** In px: one job with a whole sentence for a name does not push the columns of all others to the edge. */
const widest = 480

/** In px: no row is lower. On a phone a record of a list takes several lines. */
const leastHeight = (): number => (innerWidth > 600 ? 36 : 60)
/** Rows that stand above the active one. Even, as stripes count from the first row. */
const firstAbove = 14

/** The rows that fill the room. A table that is typed into stands whole: testers and editors write into any cell. */
function firstRows({ rows, plan, sorting }: Table, active: string | undefined, room: number): DrawnRow[] {
  if (!recordLists.includes(plan.request.tableType) || sorting) return rows
  const at = active ? rows.findIndex(({ tag }) => tag.includes(active)) : 0
  const seen = Math.ceil(room / leastHeight())
  // An active row of the first screenful leaves the list at its top.
  const from = at < seen ? 0 : Math.max(0, Math.min(at - firstAbove, rows.length - seen))
  return rows.slice(from - (from % 2), Math.max(at, 0) + seen)
}

/**
 * Fills a table that so far has only its longest rows. Readings keep their widths, lists share the page's. Answers the
 * rows that stand.
 */
export function fillLongTable(element: HTMLTableElement, table: Table, active: string | undefined): DrawnRow[] {
  // With the columns that a small screen leaves out: the device may be turned.
  element.classList.add('measured')
  const heads = [...(element.tHead?.rows[element.tHead.rows.length - 1]?.cells ?? [])].slice(1)
  const isReading = element.matches('.newTable')
  const measure = (): number[] => heads.map((head) => Math.ceil(head.getBoundingClientRect().width))
  const widths = measure()
  const rows = firstRows(table, active, innerHeight - element.getBoundingClientRect().top)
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
  return rows
}

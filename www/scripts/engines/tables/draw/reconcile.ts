import type { DrawnRow } from '../compose/rows.ts'
import type { Table } from '../compose/table.ts'
import type { DrawnTable } from './drawn.ts'
import { rowElements, updateCell, widthOf } from './write.ts'

/** Writes what differs into the cells of a row that stays. */
export function updateRow(element: HTMLTableRowElement, before: DrawnRow, now: DrawnRow): void {
  if (now.tag !== before.tag) element.id = now.tag
  if (now.look !== before.look) element.className = now.look
  now.cells.forEach((cell, i) => {
    const old = before.cells[i]
    const place = element.cells[i + (now.isTitle ? 1 : 0)]
    if (old && place && (cell.look !== old.look || cell.body !== old.body)) updateCell(place, cell, old)
  })
}

/**
 * Brings a table on the page to a newer state: rows that stay keep their elements, and with them the focus, an open menu
 * and the place where the user reads.
 */
export function reconcile(drawn: DrawnTable, table: Table): void {
  const body = drawn.element.tBodies[0]
  if (!body) return
  const known = new Map(drawn.table.rows.map((row) => [row.key, row]))
  const fresh = table.rows.filter((row) => !known.has(row.key))
  const made = rowElements(fresh, widthOf(table))
  const elements = new Map(fresh.map((row, i) => [row, made[i] as HTMLTableRowElement]))

  for (const now of table.rows) {
    const before = known.get(now.key)
    const element = before && drawn.elements.get(before)
    if (!before || !element) continue
    updateRow(element, before, now)
    elements.set(now, element)
    known.delete(now.key)
  }
  for (const gone of known.values()) drawn.elements.get(gone)?.remove()

  drawn.elements = elements
  drawn.table = table
  // A table that the user has sorted is put in its order by the sorter.
  if (drawn.sorting) {
    body.append(...made)
    return
  }
  let next = body.rows[0] ?? null
  for (const row of table.rows) {
    const element = elements.get(row)
    if (!element) continue
    if (element === next) next = element.nextElementSibling as HTMLTableRowElement | null
    else body.insertBefore(element, next)
  }
}

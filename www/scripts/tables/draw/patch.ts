import type { TableIdent } from '../../config/index.ts'
import { drawRow } from '../build/rows.ts'
import type { NamedLink, Row } from '../kind.ts'
import { type DrawnTable, drawnTable, drawnTables } from './drawn.ts'
import { updateRow } from './reconcile.ts'

function redrawRow(drawn: DrawnTable, at: number, changes: Row): void {
  const { table, elements } = drawn
  const before = table.rows[at]
  const element = before && elements.get(before)
  if (!before || !element) return
  const order = Number(before.cells[0]?.body)
  const now = drawRow(table.plan, { ...before.row, ...changes }, before.place, order)
  updateRow(element, before, now)
  table.rows[at] = now
  elements.delete(before)
  elements.set(now, element)
}

/** One record has changed: its cells on the page follow at once, and nothing else is drawn. */
export function patchTableRow(records: TableIdent, recordID: string | number, changes: Row): void {
  for (const drawn of drawnTables()) {
    const { kind } = drawn.table.plan.table
    if (kind.records !== records) continue
    const at = drawn.table.rows.findIndex((row) => row.recordID === String(recordID))
    // What the loader joined from other records cannot be told from this one.
    const own = Object.entries(changes).filter(([field]) => !kind.joined?.includes(field))
    if (at >= 0) redrawRow(drawn, at, Object.fromEntries(own))
  }
}

/** The value that a cell shows, as the row holds it: links keep the id of their record at the end of the cell's own. */
function shownValue(cell: Element, isLink: boolean): string | NamedLink {
  const name = cell.textContent ?? ''
  if (!isLink) return name
  const sValue = cell.firstElementChild?.id.split('*')[10] ?? ''
  return { sValue: sValue === 'null' ? '' : sValue, name }
}

/**
 * The editor, a fill-down and the testers write into cells themselves. The table then looks again whether a reading of
 * the row fails.
 */
export function followCells(block: number, then: () => void): void {
  const drawn = drawnTable(block)
  const body = drawn?.element.tBodies[0]
  if (!drawn || !body) return
  new MutationObserver((changes) => {
    const cells = new Set(
      changes.map(({ target }) => (target instanceof Element ? target : target.parentElement)?.closest('td')),
    )
    let changed = false
    for (const cell of cells) {
      const row = cell?.parentElement
      const at = row ? drawn.table.rows.findIndex(({ tag }) => tag === row.id) : -1
      const column = cell && drawn.table.plan.columns[cell.cellIndex - 2]?.definition
      const known = at >= 0 && column ? drawn.table.rows[at]?.cells[cell.cellIndex] : undefined
      if (!cell || !column || !known || known.body === cell.innerHTML) continue
      const isLink = drawn.table.plan.table.kind.joined?.includes(column.entryField) ?? false
      redrawRow(drawn, at, { [column.entryField]: shownValue(cell, isLink) })
      changed = true
    }
    if (changed) then()
  }).observe(body, { childList: true, characterData: true, subtree: true })
}

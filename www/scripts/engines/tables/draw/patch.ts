import { decodeHTML, partOf } from '#base'
import { valueOfCell } from '#forms'
import { drawRow } from '../compose/rows.ts'
import type { NamedLink, Row } from '../kind.ts'
import { type DrawnTable, drawnTable } from './drawn.ts'
import { updateRow } from './reconcile.ts'

/** `written` is the place of the cell that shows its new value already: whoever wrote it may still hold its element. */
function redrawRow(drawn: DrawnTable, at: number, changes: Row, written: number): void {
  const { table, elements } = drawn
  const before = table.rows[at]
  const element = before && elements.get(before)
  if (!before || !element) return
  const order = Number(before.cells[0]?.body)
  const now = drawRow(table.plan, { ...before.row, ...changes }, before.place, order)
  const cells = before.cells.map((cell, i) => (i === written ? { ...cell, body: now.cells[i]?.body ?? '' } : cell))
  updateRow(element, { ...before, cells }, now)
  table.rows[at] = now
  elements.delete(before)
  elements.set(now, element)
}

const textOf = (value: unknown): string => decodeHTML(String((value as NamedLink | undefined)?.name ?? value ?? ''))

/** Links keep the id of their record at the end of the cell's own. */
function linkIn(cell: Element, name: string): NamedLink {
  const sValue = partOf(cell.firstElementChild?.id ?? '', 'listValue') ?? ''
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
      const record = drawn.table.rows[at]?.row
      if (!cell || !column || !record) continue
      const { entryField } = column
      const value = valueOfCell(cell.querySelector<HTMLElement>('[data-value]') ?? cell)
      if (textOf(record[entryField]) === value) continue
      const isLink = drawn.table.plan.table.kind.joined?.includes(entryField)
      redrawRow(drawn, at, { [entryField]: isLink ? linkIn(cell, value) : value }, cell.cellIndex)
      changed = true
    }
    if (changed) then()
  }).observe(body, { childList: true, characterData: true, subtree: true })
}

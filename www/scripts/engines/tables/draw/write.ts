/** The markup of a table. Everything in it was escaped where its cells were made. */
import { html, type Markup, raw } from '#base'
import type { DrawnCell, DrawnRow } from '../compose/rows.ts'
import type { Table } from '../compose/table.ts'

/** Cells that take the focus hold it themselves, not their links: the arrow keys walk from cell to cell. */
const focusable = (look: string): boolean => look.includes('kitecell')

/** A link in such a cell is followed with Enter and is no stop of its own. */
const bodyOf = ({ look, body }: DrawnCell): string =>
  focusable(look) ? body.replaceAll('<a href="#"', '<a href="#" tabindex="-1"') : body

const cellMarkup = (cell: DrawnCell): string =>
  `<td${cell.look && ` class="${cell.look}"`}${focusable(cell.look) ? ' tabindex="-1"' : ''}>${bodyOf(cell)}</td>`

const attribute = (text: string): string => html`${text}`.toString()

export function rowMarkup({ tag, look, isTitle, cells }: DrawnRow, width: number): string {
  const content = isTitle
    ? `<td></td><td colspan="${width - 1}">${cells[0]?.body}</td>`
    : cells.map(cellMarkup).join('')
  return `<tr id="${attribute(tag)}" class="${look}">${content}</tr>`
}

export const widthOf = ({ plan }: Table): number => plan.columns.length + 2

export function BuildTableWithHeaderRows(table: Table, rows = table.rows): Markup {
  const { id, plan, head } = table
  const width = widthOf(table)
  const { request, look } = plan
  return raw(
    `<table id="${id}" class="${look}" data-kind="${request.tableType}">${head}<tbody>${rows
      .map((row) => rowMarkup(row, width))
      .join('')}</tbody></table>`,
  )
}

/** Elements of new rows, in their order. */
export function rowElements(rows: readonly DrawnRow[], width: number): HTMLTableRowElement[] {
  const body = document.createElement('tbody')
  body.innerHTML = rows.map((row) => rowMarkup(row, width)).join('')
  return [...body.rows]
}

/** A control that is written anew keeps the focus: whoever has chosen an outcome goes on from there. */
function rewrite(element: HTMLElement, body: string): void {
  const controls = () => [...element.querySelectorAll<HTMLElement>('a, button, input, select, textarea')]
  const focused = controls().indexOf(document.activeElement as HTMLElement)
  element.innerHTML = body
  if (focused >= 0) controls()[focused]?.focus({ preventScroll: true })
}

export function updateCell(element: HTMLTableCellElement, { look, body }: DrawnCell, before: DrawnCell): void {
  if (look !== before.look) {
    const marks = [...element.classList].filter((mark) => stateMarks.includes(mark))
    element.className = [look, ...marks].join(' ')
  }
  if (body !== before.body) rewrite(element, bodyOf({ look, body }))
}

/** Marks that others put on cells: they say nothing of the cell's value. */
const stateMarks: readonly string[] = ['rowActive', 'active-KZR', 'inactive-KZR']

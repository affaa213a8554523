import { html, setMarkup, sort_by } from '#base'
import { TestInstrumentlogResultTableheaders as titles } from '#texts'
import { cellMarkup, cellsOf, type LogRow } from './rows.ts'

/** Test, time and place can be sorted; the readings cannot. */
const sortable = 3
const createdColumn = 1

interface Shown {
  row: LogRow
  keys: string[]
  cells: ReturnType<typeof cellsOf>
}

let shown: Shown[] = []

/** Shows the entries that the service found, the newest first. */
export function fillTIlogHistoryPageHTMLTable(rows: LogRow[]): void {
  shown = [...rows].sort(sort_by('createDateTime', true)).map((row) => {
    const cells = cellsOf(row)
    return { row, cells, keys: [cells[0], [row.createDateTime ?? ''], cells[2]].map((cell) => (cell ?? []).join(' ')) }
  })
  draw(createdColumn, true)
}

export function sortResultLog(column: number, reverse: boolean): void {
  const way = reverse ? -1 : 1
  shown.sort((a, b) => (a.keys[column] ?? '').localeCompare(b.keys[column] ?? '', undefined, { numeric: true }) * way)
  draw(column, reverse)
}

function draw(sorted: number, reverse: boolean): void {
  const wrapper = document.getElementById('testInstrResultLogTableWrapper')
  if (!wrapper) return
  const mark = (column: number) => column === sorted && (reverse ? 'headerSortDown' : 'headerSortUp')
  const order = (column: number) => column === sorted && (reverse ? 'descending' : 'ascending')
  const head = titles.map((title, column) =>
    column < sortable
      ? html`<th class="header centered ${mark(column)}" aria-sort="${order(column) || 'none'}"><button type="button" class="sort-result-log" value="${column}">${title}</button></th>`
      : html`<th class="header centered">${title}</th>`,
  )
  setMarkup(
    wrapper,
    html`<table id="testInstResultLogHistoryTable" class="table plain-table full-width-table tablesorter">
      <thead><tr>${head}</tr></thead>
      <tbody>${shown.map(({ cells }) => html`<tr>${cells.map((cell, column) => html`<td data-th="${titles[column]}">${cellMarkup(cell)}</td>`)}</tr>`)}</tbody></table>`,
  )
}

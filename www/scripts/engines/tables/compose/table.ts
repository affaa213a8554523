/*
 * Turns a request and its loaded rows into a Table value: plan, head markup, column groups, drawn
 * rows and the sort to start with. Nothing here writes to the page; the drawing modules take the
 * value and place or reconcile it. buildTable reads the setting, narrows the columns and makes one
 * plan, which both the head and the rows follow. The rows of the drawing before come in as well,
 * because their places carry over to the new ones.
 */
import { html, type Markup, raw } from '#base'
import { type CellKind, findBlock } from '#content'
import type { TableContext } from '../cells/cell.ts'
import { unsortable } from '../cells/index.ts'
import type { Loaded, Request } from '../kind.ts'
import { tableKinds } from '../rows/index.ts'
import { readSetting } from '../setting.ts'
import { type ColumnGroup, columnGroups, titleMarkup, titlesOf, visibleColumns } from './columns.ts'
import { addSubHeaderRow, type DrawnRow, drawRow, keyOf, type Plan, setUpTable, tableNameOf } from './rows.ts'

/** Column and direction by which a table is sorted; none keeps the loader's order. */
export interface Sorting {
  column: number
  descending: boolean
}

export interface Table {
  id: string
  plan: Plan
  /**
   * Text rather than Markup, because isSameTable compares the heads of two drawings with ===.
   */
  head: string
  groups: readonly ColumnGroup[]
  rows: DrawnRow[]
  /**
   * Where a fresh table starts; DrawnTable has its own field to go on from. When it is set, a long
   * table is written with all its rows.
   */
  sorting: Sorting | undefined
}

const header = (look: string, content: Markup, more: Markup = html``): Markup =>
  html`<th scope="col" class="header ${look}"${more}>${content}</th>`

/** Looks that a column's head shares with its cells. */
const headMarks: readonly string[] = ['num', 'g', 'count', 'centered', 'narrow', 'act', 'mobile-hide']

const canSort = (cell: CellKind, plan: Plan): boolean =>
  plan.request.tableType !== 'scheduleItem' && !unsortable.includes(cell)

function groupRow(groups: readonly ColumnGroup[]): Markup {
  // A group without a title still gets its cell, so that the spans add up. breadcrumb.ts finds the
  // head by its id: the link breadcrumb*X leads to breadcrumbHdrX.
  const titles = groups.map(
    ({ group, title, span }, i) =>
      html`<th ${!title && html`role="cell"`} id="breadcrumbHdr${group}" class="${i > 0 && 'g'}" colspan="${span}" style="grid-column: span ${span}"><span>${raw(title)}</span></th>`,
  )
  return html`<tr><th role="cell"></th><th role="cell" id="firstHeaderColumn" class="sticky"></th>${titles}</tr>`
}

function createTitleList(plan: Plan, groups: readonly ColumnGroup[]): Markup {
  const { setting, kind } = plan.table
  const name = kind.name()
  const isSorted = plan.request.tableType !== 'scheduleItem' && name !== ''
  // One stop for the Tab key, from which the arrow keys lead to the other heads.
  const stop = isSorted ? undefined : plan.columns.find(({ definition }) => canSort(definition.cell, plan))
  const columns = plan.columns.map((column) => {
    const { definition, look } = column
    const marks = look.split(' ').filter((mark) => headMarks.includes(mark))
    const { cell } = definition
    return header(
      [...marks, canSort(cell, plan) ? 'sorts' : ''].filter(Boolean).join(' '),
      titleMarkup(definition, setting),
      html` title="${titlesOf(definition, setting).long}"${canSort(cell, plan) && html` tabindex="${column === stop ? 0 : -1}"`}`,
    )
  })
  // The hidden head and the name head come first, so the cell of plan column 0 has index 2. The
  // titles must stay the last row of the head, since fillLongTable measures that one.
  return html`<thead>${groups.length > 0 && groupRow(groups)}<tr>${header('hide', html``)}${header(
    `sticky SortByID${isSorted ? ' sorts' : ''}`,
    html`${name}`,
    isSorted ? html` tabindex="0"` : html` role="cell"`,
  )}${columns}</tr></thead>`
}

/** Rows that were on the page keep their place in the ids, so that a redraw changes only what differs. */
function buildRows(plan: Plan, { rows }: Loaded, before: readonly DrawnRow[]): DrawnRow[] {
  const drawn: DrawnRow[] = []
  const places = new Map(before.map(({ key, place }) => [key, place]))
  let section: unknown = 0
  // One above the highest place so far: places 0, 1 and 4 give 5, and no earlier rows give 0. Gaps
  // are not filled.
  let free = before.reduce((highest, { place }) => Math.max(highest, place + 1), 0)
  rows.forEach((row, order) => {
    if (plan.request.tableType === 'scheduleItem') section = addSubHeaderRow(row, drawn, section)
    // A kept place of 0 counts, hence ?? and not ||. The order is the index among the loaded rows,
    // so whatever addSubHeaderRow puts into the list does not shift it.
    const place = places.get(keyOf(plan.table.kind, row)) ?? free++
    drawn.push(drawRow(plan, row, place, order))
  })
  return drawn
}

export function buildTable(
  request: Request,
  loaded: Loaded,
  offers: TableContext['offers'],
  before: readonly DrawnRow[] = [],
): Table {
  const setting = readSetting()
  const kind = tableKinds[request.tableType]
  const columns = visibleColumns(request.iBlock, setting).filter(
    // Buttons that nobody answers would leave an empty column.
    ({ definition: { cell, buttonRoutine } }) => cell !== 'button' || offers(buttonRoutine),
  )
  // The line for another observation needs the column that it is written in.
  const takesMore =
    request.tableType === 'scheduleItem' &&
    setting.flags.includes('bSITableWithObs') &&
    columns.some(({ definition }) => definition.cell === 'observationText')
  const plan = setUpTable(request, { kind, loaded, setting, block: request.iBlock, offers, takesMore }, columns)
  const grouped = findBlock(request.iBlock)?.groupTableHeaderAndTitles
  const groups = grouped ? columnGroups(request.iBlock, columns, setting.jobType) : []
  return {
    id: `${tableNameOf(plan)}${request.iBlock}-list`,
    plan,
    head: createTitleList(plan, groups).toString(),
    groups,
    rows: buildRows(plan, loaded, before),
    sorting: request.tableType === 'person' ? { column: 5, descending: false } : undefined,
  }
}

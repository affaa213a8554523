/** Makes the rows of a table as they are drawn: ids, looks and the markup of every cell. */
import { controlId, html, stored } from '#base'
import { controlTemplate } from '#config'
import { type ControlDefinition, defectIn, scheduleItemGroups, zsFails } from '#content'
import type { Cell, CellClasses, Renderer, TableContext } from '../cells/cell.ts'
import { idPart } from '../cells/cell.ts'
import { renderers } from '../cells/index.ts'
import { inSchedule, scheduleLooks } from '../cells/schedule.ts'
import type { Outcomes, Request, Row, TableKind } from '../kind.ts'
import { type Column, classesOf } from './columns.ts'
import { nameCell, opensFromName } from './name-cell.ts'

export interface DrawnCell {
  look: string
  body: string
}

export interface DrawnRow {
  readonly tag: string
  /** Tells the rows of a table apart: an appliance has a row for each of its tests. */
  key: string
  readonly look: string
  /** Title rows have one cell over the whole width. */
  isTitle?: true
  readonly cells: readonly DrawnCell[]
  /** A circuit whose earth fault loop would not trip its device in time. */
  zsFails: boolean
  /** What the row was made from: a single change is drawn from it. */
  row: Row
  /** Its number in the ids of its controls, which it keeps for as long as it is on the page. */
  place: number
}

interface ColumnPlan extends Column {
  classes: CellClasses
  controlClass: string
  render: Renderer
  /** The id of its controls before and after the record's own parts. */
  idStart: string
  idEnd: string
}

export interface Plan {
  request: Request
  table: TableContext
  rowWord: string
  rowLook: string
  nameLook: string
  /** Classes of the table's element. */
  look: string
  columns: readonly ColumnPlan[]
}

/** Classes of a cell's control. "kitepara" opens the editor, "saveControl" is saved at once. */
export function createControlClass(rowClass: string | undefined, column: ControlDefinition): string {
  const { controlCssClass, controlTempID, jsIdentifier } = column
  const part = { [controlTemplate.checkBoxTemp]: 'saveControl', [controlTemplate.nothingTemp]: '' }[controlTempID]
  return [rowClass, controlCssClass.includes('date') && 'date input-small', part ?? 'kitepara', jsIdentifier]
    .filter(Boolean)
    .join(' ')
}

const given = (value: string | ((request: Request) => string), request: Request): string =>
  typeof value === 'function' ? value(request) : value

export const tableNameOf = ({ table: { kind }, request }: Pick<Plan, 'table' | 'request'>): string =>
  given(kind.table, request)

export function setUpTable(request: Request, table: TableContext, columns: readonly Column[]): Plan {
  const { kind, block } = table
  const rowWord = given(kind.row, request)
  const isSchedule = request.tableType === 'scheduleItem'
  const name = given(kind.table, request)
  return {
    request,
    table,
    rowWord,
    look: [`table${request.tableClass}`, kind.look, table.takesMore && 'with-add'].filter(Boolean).join(' '),
    rowLook: `${request.tableType === 'pattesttable' ? 'pat' : ''}${name}-link hoverable`,
    nameLook: isSchedule ? 'help' : `hoverable kitecell sticky${opensFromName(table) ? ' detailLink' : ''}`,
    columns: columns.map((column) => {
      const { updateRow, dbTableID, entryField, entryFieldTypeID, blockEntrySequence, cell } = column.definition
      return {
        ...column,
        look: (isSchedule && scheduleLooks[cell]) || column.look,
        classes: classesOf(column.definition),
        controlClass: createControlClass(kind.rowClass, column.definition),
        render: (isSchedule && inSchedule[cell]) || renderers[cell],
        idStart: `${controlId({
          updateRow,
          table: dbTableID,
          field: entryField,
          entry: entryFieldTypeID,
          block,
          sequence: blockEntrySequence,
        })}*`,
        idEnd: `*${blockEntrySequence}`,
      }
    }),
  }
}

const nothingFound: Outcomes = { obsList: [], si: null }
/** Marks of the phases, in the colours of their conductors. */
const phaseLooks: Readonly<Record<string, string>> = {
  L1: ' phase-L1',
  L2: ' phase-L2',
  L3: ' phase-L3',
  TP: ' phase-TP',
  'L1.2.3': ' phase-TP',
}

export const keyOf = ({ idField, idField2 }: TableKind, row: Row): string =>
  [idField, idField2].map((field) => (field && row[field]) ?? '').join('*')

interface RowConfig {
  recordID: string
  name: string
  tag: string
  outcomes: Outcomes
}

/** What the row is called, in the table and in its id, and what was found on it. */
function createRowConfigData({ request, table, rowWord }: Plan, row: Row): RowConfig {
  const { kind, loaded } = table
  const recordID = String(row[kind.idField] ?? '')
  const name = kind.rowName?.(row) ?? String(row[kind.nameField] ?? '')
  const parts = kind.tag?.(row, name, request, loaded) ?? [recordID, name, request.iDetailBlock]
  return {
    recordID,
    name,
    tag: [rowWord, ...parts].map(idPart).join('*'),
    outcomes: loaded.outcomes?.(row) ?? nothingFound,
  }
}

function drawCells(
  { request, table, rowWord, nameLook, columns }: Plan,
  row: Row,
  { recordID, name, outcomes }: RowConfig,
  place: number,
  order: number,
): DrawnCell[] {
  const common = { table, row, recordID, outcomes }
  const cells: DrawnCell[] = [
    { look: '', body: String(order) },
    {
      look: `${nameLook}${phaseLooks[String(row.circuitPhase ?? '')] ?? ''}`,
      body: nameCell(request.tableType, row, recordID, name, table).toString(),
    },
  ]
  for (const { definition, classes, controlClass, render, idStart, idEnd, look } of columns) {
    const id = `${idStart}${recordID}*${rowWord}*${place}${idEnd}`
    const cell: Cell = { ...common, column: definition, classes, controlClass, id }
    cells.push({
      look: defectIn(definition.entryField, row) ? `${look} reading-fail` : look,
      body: render(cell).toString(),
    })
  }
  return cells
}

/** Made when somebody first asks: a long list stands before its last rows are drawn. */
function lazily<T>(make: () => T): () => T {
  let made: { value: T } | undefined
  return () => {
    made ??= { value: make() }
    return made.value
  }
}

export function drawRow(plan: Plan, row: Row, place: number, order = place): DrawnRow {
  const config = lazily(() => createRowConfigData(plan, row))
  const cells = lazily(() => drawCells(plan, row, config(), place, order))
  return {
    key: keyOf(plan.table.kind, row),
    get tag() {
      return config().tag
    },
    get look() {
      const showsText = plan.columns.some(({ look }) => look === 'text')
      return showsText && config().outcomes.obsList.length > 0 ? `${plan.rowLook} with-obs` : plan.rowLook
    },
    get cells() {
      return cells()
    },
    zsFails: Boolean(row.circuitID) && zsFails(row),
    row,
    place,
  }
}

/** The title that stands above the first item of a section. */
function sectionTitle(section: unknown): DrawnRow {
  const found = scheduleItemGroups().find(({ scheduleItemGroupID }) => scheduleItemGroupID === section)
  const number = found?.scheduleItemGroupNo?.trim()
  const title = found ? html`${number && `${number} `}${stored(found.scheduleItemGroupName)}` : html``
  const tag = `SI**ObsTitle*rowsiGp${section}`
  return {
    tag,
    key: tag,
    look: 'title',
    isTitle: true,
    cells: [{ look: '', body: title.toString() }],
    zsFails: false,
    row: {},
    place: -1,
  }
}

/** Adds the title of the item's section unless the item before it is of the same one. Gives back the item's section. */
export function addSubHeaderRow(item: Row, rows: DrawnRow[], section: unknown): unknown {
  if (item.scheduleItemGroupID !== section) rows.push(sectionTitle(item.scheduleItemGroupID))
  return item.scheduleItemGroupID
}

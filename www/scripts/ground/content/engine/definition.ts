import { controlTemplate } from '#config'
import { phrases } from '#texts'
import { isInWords, type OptionList } from '../options.ts'
import type { CellKind, Column, ColumnGroup, Table } from './column.ts'
import { layout, numberer, rowType, tableOf } from './control.ts'
import type { Field } from './field.ts'
import { applies } from './job-types.ts'
import { type Kind, kindOf, kinds, labelOf } from './kinds.ts'
import type { Form } from './part.ts'

/** A control of a form or a column of a table, as the forms and the tables read it. */
export interface ControlDefinition {
  updateRow: number
  dbTableID: number
  entryField: string
  entryFieldTypeID: number
  blockEntrySequence: number
  displayText: string
  displayTextShort: string
  unitText: string
  controlTempID: number
  controlCssClass: string
  /** JSON text: classes of the parts of a cell. */
  tableCssClass: string
  jsIdentifier: string
  buttonRoutine: string
  buttonText: string
  placeHolderText: string
  /** How a table cell shows the value. */
  cell: CellKind
  /** The list in whose words it shows the stored choice. */
  words: OptionList | undefined
  /** Readings stand right-aligned below their unit. */
  num: boolean
  /** Number of the group of columns that it belongs to. */
  group: number
}

const cellOfKind: Record<Kind, CellKind> = {
  text: 'value',
  area: 'value',
  number: 'value',
  date: 'date',
  tick: 'tick',
  list: 'value',
  filled: 'value',
  outcome: 'outcome',
  radio: 'value',
  ticks: 'value',
  image: 'photo',
  file: 'label',
  hidden: 'label',
  shown: 'label',
}

const linkedRecord: Record<string, CellKind> = { rcdid: 'rcd', circuitMasterID: 'template' }

/** Templates of cells that show something else than the field's own control. */
const templateOfCell: Partial<Record<CellKind, keyof typeof controlTemplate>> = {
  button: 'narrowTableCol',
  actions: 'narrowTableCol',
  photo: 'siPara',
  location: 'siDetailCol',
  observationText: 'siPara',
  scheduleItem: 'narrowTableCol',
  count: 'nothingTemp',
  applianceImage: 'narrowTableCol',
}

/** A member ends in a blank where the renderer adds a class to it. */
const partsOfCell: Partial<Record<CellKind, Record<string, string>>> = {
  outcome: { div: 'kitepara lozenge ', hideSpan: 'valuespan', kiteSpan: 'kite-loc' },
  location: { div: 'add-link ', a: 'cell-link ', td: 'where' },
  photo: { div: 'add-link ', img: 'thumb', td: 'pic' },
  scheduleItem: { div: 'add-link ', a: 'cell-link info-pop ', td: 'no' },
  observationText: { form: 'form-search', textarea: 'textAreaExpand', td: 'text' },
  button: { btn: 'on-table-button', td: 'narrow' },
  actions: { td: 'narrow' },
  applianceImage: { td: 'narrow' },
  order: { tableCssClass: 'input-mini' },
}

/** Classes that make a rule act on a form's control; in a table the editor carries them, not the cell. */
const onControlsOnly = /^(dup|refresh|ddl)/
const marksOfCell = ({ marks = [], marker }: Column): string =>
  [...[marks].flat().filter((mark) => !onControlsOnly.test(mark)), marker].filter(Boolean).join(' ')

const captionOf = ({ caption }: Column): string =>
  caption?.startsWith('icon-') ? caption : caption ? phrases[caption as keyof typeof phrases] : ''

export const unitOf = (field: Field): string => (field.unitWord ? phrases[field.unitWord] : (field.unit ?? ''))

function define(name: string, column: Column, table: number, sequence: number, group: number): ControlDefinition {
  const kind = kindOf(column)
  const cell = column.cell ?? linkedRecord[name] ?? cellOfKind[kind]
  const parts = partsOfCell[cell]
  return {
    updateRow: rowType(column),
    dbTableID: table,
    entryField: name,
    entryFieldTypeID: column.int ? 1 : kinds[kind].entry,
    blockEntrySequence: sequence,
    displayText: phrases[labelOf(column)],
    displayTextShort: phrases[column.head ?? labelOf(column)],
    unitText: unitOf(column),
    controlTempID: controlTemplate[templateOfCell[cell] ?? kinds[kind].template],
    controlCssClass: kind === 'date' ? 'date' : '',
    tableCssClass: parts ? JSON.stringify(parts) : '',
    jsIdentifier: marksOfCell(column),
    buttonRoutine: column.routine ?? '',
    buttonText: captionOf(column),
    placeHolderText: column.hint ? phrases[column.hint] : '',
    cell,
    words: 'list' in column && isInWords(column.of) ? column.of : undefined,
    num: Boolean(column.unit) && cell === 'value',
    group,
  }
}

export const formDefinitions = (block: number, form: Form): ControlDefinition[] =>
  layout(block, form).flatMap(({ controls }, group) =>
    controls.map(({ name, field, table, sequence }) => define(name, field, table, sequence, group)),
  )

interface PlacedColumn {
  name: string
  column: Column
  sequence: number
  table: number
  group: number
}

/** The columns of a table at their places, which are also their places among the cell editors. */
export function columnsOf({ tables, places, groups }: Table): PlacedColumn[] {
  const place = numberer(places)
  return groups().flatMap((group, number) =>
    Object.entries(group.fields as Record<string, Column>)
      .filter(([, column]) => !column.formOnly)
      .map(([key, column]) => [column.shows ?? key, column, place(key)] as const)
      .map(([name, column, sequence]) => ({
        name,
        column,
        sequence,
        // A field that a table adds to its rows belongs to no record; the column names the table itself.
        table: column.table ?? tableOf(name, tables),
        group: number,
      })),
  )
}

export const columnDefinitions = (table: Table): ControlDefinition[] =>
  columnsOf(table).map(({ name, column, table: id, sequence, group }) => define(name, column, id, sequence, group))

/** Titles above the groups of columns that a job type shows. */
export const groupTitles = (groups: readonly ColumnGroup[], jobType: number): { group: number; title: string }[] =>
  groups.flatMap((group, number) =>
    applies(group, jobType) ? [{ group: number, title: group.title ? phrases[group.title] : '' }] : [],
  )

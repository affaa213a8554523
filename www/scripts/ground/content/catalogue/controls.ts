import {
  type ControlDefinition,
  columnDefinitions,
  columnsOf,
  formDefinitions,
  groupTitles,
} from '../engine/definition.ts'
import { type CellEditor, editorOf } from '../engine/editor.ts'
import { forms } from '../forms.ts'
import { onFirstUse } from '../table-text.ts'
import { tables } from '../tables.ts'

/** A block's list, made when it is first read and then kept. */
const lazily = <Item>(blockID: number, make: () => Item[]): { blockID: number; readonly controls: Item[] } => {
  const controls = onFirstUse(make)
  return {
    blockID,
    get controls() {
      return controls()
    },
  }
}

/** Every bound control of every form and every column of every table. */
export const blockData: readonly { blockID: number; readonly controls: readonly ControlDefinition[] }[] = [
  ...Object.entries(forms).map(([id, form]) => lazily(Number(id), () => formDefinitions(Number(id), form))),
  ...Object.entries(tables).map(([id, table]) => lazily(Number(id), () => columnDefinitions(table))),
]

/** The cell editors of the tables that are edited in place; a column's editor stands at its `blockEntrySequence`. */
export const ruvoControls: readonly { blockID: number; readonly controls: readonly CellEditor[] }[] = Object.entries(
  tables,
).flatMap(([id, table]) =>
  table.edited
    ? lazily(Number(id), () => {
        const editors: CellEditor[] = []
        for (const { column, sequence } of columnsOf(table)) editors[sequence] = editorOf(column)
        return editors
      })
    : [],
)

/** Titles of the column groups that a table shows for a job type; a column names its group by number. */
export const tableGroupHeaders = (block: number, jobType: number): { group: number; title: string }[] => {
  const table = tables[block]
  return table ? groupTitles(table.groups(), jobType) : []
}

import { hidesColumn, tableIdent } from '#config'
import { defectIn, type PrintedColumn, printedColumns } from '#content'
import type { Row } from '#engines/sync/answers.ts'
import { phrases } from '#texts'
import type { Cell, Column, Part } from '../parts.ts'
import { named, type Source } from './source.ts'

/** How records are told apart in a table. */
interface Identity {
  /** Of the first table, and of those that go on with further columns. */
  titles: readonly [string, string]
  /** The columns that name a record; the last one takes the room that is left. */
  columns: { head: string; text(row: Row): string }[]
  /** Fields that these columns show. */
  fields: readonly string[]
}

interface Drawn {
  column: PrintedColumn
  cells: (string | Cell)[]
  /** Points that its longest word takes, at the size of a table with many columns. */
  width: number
}

const empty = '–'
const pointsOfLetter = 4
/** What a page on its side leaves for readings. */
const roomForReadings = 600

function draw(source: Source, column: PrintedColumn, rows: readonly Row[]): Drawn {
  const cells = rows.map((row) => {
    const value = named(source, row[column.name])
    const text = column.text(value)
    return defectIn(column.name, row) ? { lines: [{ text }], tone: 'bad' as const } : text || empty
  })
  const words = [column.head, column.unit, ...rows.map((row) => column.text(row[column.name]))].join(' ').split(/\s/)
  return { column, cells, width: Math.max(...words.map(({ length }) => Math.min(length, 18))) * pointsOfLetter + 6 }
}

const widthOf = (drawn: readonly Drawn[]): number => drawn.reduce((sum, { width }) => sum + width, 0)

/** Cuts the columns into tables of about the same width, none wider than the page. A group stays whole. */
function share(drawn: readonly Drawn[]): Drawn[][] {
  const total = widthOf(drawn)
  const each = total / Math.ceil(total / roomForReadings)
  const tables: Drawn[][] = []
  let before = 0
  for (const title of new Set(drawn.map(({ column }) => column.group))) {
    const group = drawn.filter(({ column }) => column.group === title)
    const [table, width] = [tables.at(-1), widthOf(group)]
    const hasRoom = before + width / 3 < each * tables.length && widthOf(table ?? []) + width <= roomForReadings
    if (table && hasRoom) table.push(...group)
    else tables.push(group)
    before += width
  }
  return tables
}

/** Says in words what a cell shows in red. */
function failures(drawn: readonly Drawn[], rows: readonly Row[], [name]: Identity['columns']): string[] {
  return rows.flatMap((row, i) =>
    drawn.flatMap(({ column, cells }) => {
      const cell = cells[i]
      if (typeof cell !== 'object') return []
      const limit =
        column.name === 'circuitMaxMeasEarthFaultLoopImp' ? ` (${phrases.PATAtMost} ${row.circuitMaxZsPerm})` : ''
      return [`${name?.text(row)}: ${column.head} ${cell.lines[0]?.text} ${column.unit}`.trim() + limit]
    }),
  )
}

/** Records as tables: the columns that the app's own table shows, and any other that holds something. */
export function recordTables(source: Source, block: number, rows: readonly Row[], identity: Identity): Part[] {
  if (rows.length === 0) return []
  const { job, regionID } = source
  const setting = {
    filterID: job.filterID,
    regionID,
    regCompliedWith: job.regCompliedWith,
    boardNoPhases: source.record(tableIdent.ciBoardTable, String(rows[0]?.boardID))?.boardNoOfPhases,
    inApp: false,
    bAddGroupingColumn: false,
  }
  const drawn = printedColumns(block, source.jobType)
    .filter(({ name }) => !identity.fields.includes(name))
    .filter(
      ({ name, marks, text }) =>
        !hidesColumn({ entryField: name, jsIdentifier: marks }, setting) || rows.some((row) => text(row[name])),
    )
    .map((column) => draw(source, column, rows))
  const failed = failures(drawn, rows, identity.columns)
  const names = identity.columns.map(({ head }, i): Column => ({ head, isWide: i === identity.columns.length - 1 }))
  return [
    ...(failed.length > 0 ? [{ note: `Not in order – ${failed.join('; ')}`, tone: 'bad' } as const] : []),
    ...share(drawn).map((columns, at) => ({
      table: {
        title: identity.titles[at === 0 ? 0 : 1],
        columns: [...names, ...columns.map(({ column: { head, unit, group } }) => ({ head, unit, group }))],
        rows: rows.map((row, i) => [
          ...identity.columns.map(({ text }) => text(row)),
          ...columns.map(({ cells }) => cells[i] ?? empty),
        ]),
      },
    })),
  ]
}

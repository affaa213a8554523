/** Which records a block shows, told from the first of its tables. */
import { tableIdent } from '#config'

export type Row = Record<string, unknown>
/** Records by table. */
export type RecordSet = Readonly<Record<number, Row>>

export interface BlockTables {
  /** What was read of each table, in the block's order: a list, or for some tables one record. */
  contents: readonly { table: number; rows: readonly Row[] | Row }[]
  /** The record on screen, and the field that must hold this id. */
  id: unknown
  field: string
}

const { ciCircuitTable, ciRCDTable, ciInspectionTable, ciBoardTable } = tableIdent

const isList = (rows: readonly Row[] | Row): rows is readonly Row[] => Array.isArray(rows)
const rowsOf = ({ contents }: BlockTables, table: number): readonly Row[] => {
  const rows = contents.find((each) => each.table === table)?.rows
  return rows === undefined ? [] : isList(rows) ? rows : [rows]
}
const find = (rows: readonly Row[], field: string, value: unknown): Row | undefined =>
  rows.find((row) => row[field] === value)

function withBoard(tables: BlockTables): RecordSet[] {
  const circuit = find(rowsOf(tables, ciCircuitTable), tables.field, tables.id)
  if (!circuit) return []
  const board = find(rowsOf(tables, ciBoardTable), 'boardID', circuit.boardID)
  return [board ? { [ciCircuitTable]: circuit, [ciBoardTable]: board } : { [ciCircuitTable]: circuit }]
}

function withJobData(tables: BlockTables): RecordSet[] {
  const job = find(rowsOf(tables, ciInspectionTable), tables.field, Number(tables.id))
  if (!job) return []
  const [, second] = tables.contents
  if (!second) return [{ [ciInspectionTable]: job }]
  const data = find(rowsOf(tables, second.table), 'inspectionJobDataID', job.inspectionJobDataID)
  return data ? [{ [ciInspectionTable]: job, [second.table]: data }] : []
}

/** Every table adds its record to what the earlier ones gave; each step is filled in by itself. */
function oneByOne({ contents, id, field }: BlockTables): RecordSet[] {
  const sets: RecordSet[] = []
  let set: RecordSet = {}
  for (const { table, rows } of contents) {
    const records = isList(rows) ? rows.filter((row) => row[field] === id) : [rows]
    for (const record of records) {
      set = { ...set, [table]: record }
      sets.push(set)
    }
  }
  return sets
}

/** The sets of records to fill the block with; none when its record is not on the device. */
export function pickRecords(tables: BlockTables): RecordSet[] {
  const first = tables.contents[0]?.table
  if (first === ciCircuitTable) return withBoard(tables)
  if (first === ciInspectionTable) return withJobData(tables)
  if (first !== ciRCDTable) return oneByOne(tables)
  const rcd = find(rowsOf(tables, ciRCDTable), tables.field, tables.id)
  return rcd ? [{ [ciRCDTable]: rcd }] : []
}

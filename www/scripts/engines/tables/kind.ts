import type { Observation, ScheduleInspection } from '#records'
import type { TableParams } from '#screens'

/** A copy of a stored record with what the table adds to it. */
export type Row = Record<string, unknown>

/** The kinds of tables, as the pages name them in `tableType`. */
export type TableType =
  | 'inspection'
  | 'board'
  | 'circuit'
  | 'rcd'
  | 'observation'
  | 'scheduleItem'
  | 'person'
  | 'ti'
  | 'circuitDefault'
  | 'test'
  | 'asset'
  | 'allassets'
  | 'pattesttable'
  | 'pattestgrouptable'

/** Lists of records, which open from their rows. The cells of all other tables are typed into. */
export const recordLists: readonly TableType[] = [
  'inspection',
  'board',
  'person',
  'asset',
  'allassets',
  'pattesttable',
  'pattestgrouptable',
]

/** What one drawing of a table is made from. */
export type Request = TableParams & { tableType: TableType }

/** A link to another record: the id that is stored and the name that is shown. */
export interface NamedLink {
  sValue: string
  name: string
}
export const noLink: NamedLink = { sValue: '', name: '' }

/** What is known of a row's verdict: its live observations, or without any the outcome kept for the item itself. */
export interface Outcomes {
  obsList: readonly Observation[]
  si: ScheduleInspection | null
}

export interface Loaded {
  rows: Row[]
  /** Schedules: where an observation was made. */
  locationOf?: (observation: Partial<Observation>) => string
  outcomes?: (row: Row) => Outcomes
  /** Circuits, RCDs: name of their board. */
  bdName?: string
  /** Jobs: names of the files on the device, and whether the service can be reached. */
  fileNames?: readonly string[]
  /** Jobs whose work the service lacks until they are opened. */
  leftUnsent?: readonly unknown[]
  online?: boolean
}

export interface TableKind {
  /** Names the table's element and, with "-link", the class of its rows. */
  table: string | ((request: Request) => string)
  /** First part of every row's id. */
  row: string | ((request: Request) => string)
  /** Class of every control in a cell. */
  rowClass?: string
  /** Title of the name column. */
  name: () => string
  nameField: string
  /** Characters of a name that are shown; without it the name is never cut. */
  nameMaxLength?: number
  idField: string
  /** Second id, last part of a row's id. */
  idField2?: string
  /** Class that gives the table its look: `list` folds on a phone. */
  look?: string
  /** Fields that the loader joined from other records. */
  joined?: readonly string[]
  load: (request: Request) => Promise<Loaded>
  rowName?: (row: Row) => string
  /** Parts of the row's id after the first; the id and the name in this order when left out. */
  tag?: (row: Row, name: string, request: Request, loaded: Loaded) => readonly unknown[]
}

/** Ids come as numbers or as their texts. */
export const sameId = (a: unknown, b: unknown): boolean =>
  a !== null && a !== undefined && a !== '' && String(a) === String(b ?? '')

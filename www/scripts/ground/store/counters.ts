/**
 * Change counters: one row per table, the device's counter beside the service's as last seen. The sync
 * compares these numbers, never records, so a record with a wrong ticker never reaches the service.
 */
import { setValueNC, updateValueNC } from '#base'
import { readEntry, writeEntry } from './entries.ts'

export interface CounterRow {
  dbTableID: number
  browserTicker: number
  serverTicker: number
  synchInProgress: boolean
  /** A record was stamped -1 while the table was being synchronised; the next sync stamps it again. */
  dataAddedDuringSync: boolean
  /** Rows that the running upload sends, and rows it had to send at its start. */
  dataRecordsBeingSynced: number | false
  dataTotalRecordsStillToSync: number | false
}

declare module './keys.ts' {
  interface PlainKeys {
    tickCountTable: CounterRow[]
  }
}

type Given = { [Field in keyof CounterRow]?: CounterRow[Field] | '' | null }

const defaults: CounterRow = {
  dbTableID: null as unknown as number,
  browserTicker: 0,
  serverTicker: 0,
  synchInProgress: false,
  dataAddedDuringSync: false,
  dataRecordsBeingSynced: false,
  dataTotalRecordsStillToSync: false,
}
const fields = Object.keys(defaults) as (keyof CounterRow)[]

const listKey = 'tickCountTable'
const readRows = (): CounterRow[] => (readEntry(listKey) as CounterRow[] | null) ?? []
/** Job files hold table ids as texts. */
const sameTable = (row: CounterRow, iTable: unknown): boolean => Number(row.dbTableID) === Number(iTable)

export const tickCountTable = (params: Given): CounterRow =>
  Object.fromEntries(
    fields.map((field) => [field, setValueNC(params[field], defaults[field])]),
  ) as unknown as CounterRow

export function changeTickCountTable(row: CounterRow, params: Given): CounterRow {
  return Object.assign(
    row,
    Object.fromEntries(fields.map((field) => [field, updateValueNC(params[field], row[field])])),
  )
}

export function addTickCountTable(params: Given): CounterRow {
  const row = tickCountTable(params)
  writeEntry(listKey, [...readRows(), row])
  return row
}

/**
 * Tables that this page is bringing into step: another page that starts meanwhile takes all flags away. The browser ends
 * the lock of each with the page, however that goes, while its flag stays.
 */
const inHand = new Map<number, () => void>()
const lockOf = (iTable: number): string => `table ${iTable}`
const locks = (): LockManager | undefined => globalThis.navigator?.locks

function hold(iTable: number): void {
  if (inHand.has(iTable)) return
  const done = new Promise<void>((letGo) => inHand.set(iTable, letGo))
  void locks()?.request(lockOf(iTable), { mode: 'shared' }, () => done)
}

function letGo(iTable: number): void {
  inHand.get(iTable)?.()
  inHand.delete(iTable)
}

/** Changes the given fields of a table's row; a table without a row gets one. */
export function editTickCountTable(params: Given): CounterRow {
  if (params.synchInProgress === true) hold(Number(params.dbTableID))
  if (params.synchInProgress === false) letGo(Number(params.dbTableID))
  const rows = readRows()
  const row = rows.find((one) => sameTable(one, params.dbTableID))
  if (!row) return addTickCountTable(params)
  changeTickCountTable(row, params)
  writeEntry(listKey, rows)
  return row
}

/** The flags of a page that has gone would keep its tables from every other one. */
export async function clearLeftFlags(): Promise<void> {
  const flagged = readRows().flatMap((row) => (row.synchInProgress ? Number(row.dbTableID) : []))
  const held = (await locks()?.query())?.held
  if (!held) return
  for (const dbTableID of flagged)
    if (!inHand.has(dbTableID) && !held.some(({ name }) => name === lockOf(dbTableID)))
      editTickCountTable({ dbTableID, synchInProgress: false })
}

/** A copy of the table's row: change it through `editTickCountTable`. */
export const getTickCountTable = (iTable: number): CounterRow =>
  readRows().find((row) => sameTable(row, iTable)) ?? editTickCountTable({ dbTableID: iTable })

/** The ticker for a record that changes now, with the row as it was before. */
export function drawTicker(iTable: number): { ticker: number; before: CounterRow } {
  const before = getTickCountTable(iTable)
  const { browserTicker, serverTicker, synchInProgress } = before
  if (synchInProgress || inHand.has(iTable)) {
    editTickCountTable({ dbTableID: iTable, dataAddedDuringSync: true })
    return { ticker: -1, before }
  }
  // All changes between two syncs share one ticker.
  if (browserTicker > serverTicker) return { ticker: browserTicker, before }
  const ticker = serverTicker + 1
  editTickCountTable({ dbTableID: iTable, browserTicker: ticker })
  return { ticker, before }
}

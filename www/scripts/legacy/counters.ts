/** The older edition's change counters: rows of four members, in which edits during an upload leave no mark. */
import { setValueNC, updateValueNC } from '#base'
import { ciLogMonitor, tableIdent } from '#config'
import { writeEntry } from '#store'
import { say } from './log.ts'
import { getStore, same } from './store.ts'

export interface Counter {
  dbTableID: number
  browserTicker: number
  serverTicker: number
  synchInProgress: boolean
}
export type CounterChanges = Partial<Counter>

/**
 * The keys of this object decide what a counter row holds: made walks them and nothing else, so a
 * further member in the parameters is dropped.
 */
const blank = { dbTableID: null, browserTicker: null, serverTicker: null, synchInProgress: false }
const fields = Object.keys(blank) as (keyof Counter)[]

const key = 'tickCountTable'
/**
 * A device with no counters yet reads as an empty list.
 */
const readRows = (): Counter[] => getStore<Counter[]>(key) ?? []

const made = (read: (field: keyof Counter) => unknown): Counter =>
  Object.fromEntries(fields.map((field) => [field, read(field)])) as unknown as Counter

export const tickCountTable = (params: CounterChanges): Counter =>
  made((field) => setValueNC<unknown>(params[field], blank[field]))

/**
 * Changes the given row itself and returns that same object. editTickCountTable depends on this,
 * as it writes back the list in which it found the row.
 */
export const changeTickCountTable = (row: Counter, changes: CounterChanges): Counter =>
  Object.assign(
    row,
    made((field) => updateValueNC<unknown>(changes[field], row[field])),
  )

export function addTickCountTable(params: CounterChanges): Counter {
  const row = tickCountTable(params)
  writeEntry(key, [...readRows(), row])
  return row
}

/**
 * Adds a row when none has this table number, so a caller need not know whether the table was
 * counted before.
 */
export function editTickCountTable(params: CounterChanges): Counter {
  const rows = readRows()
  const row = rows.find(({ dbTableID }) => same(dbTableID, params.dbTableID))
  if (!row) return addTickCountTable(params)
  changeTickCountTable(row, params)
  writeEntry(key, rows)
  return row
}

/**
 * This read can write: a table without a row gets one with both counters at 0, which is stored at
 * once.
 */
export const getTickCountTable = (iTable: number): Counter =>
  readRows().find(({ dbTableID }) => same(dbTableID, iTable)) ??
  editTickCountTable({ dbTableID: iTable, browserTicker: 0, serverTicker: 0, synchInProgress: false })

/**
 * Gives the stamp for an edit. With browser 5 and server 5 it stores and returns 6; the next call
 * finds 6 above 5 and returns 6 again, so edits between two uploads share one stamp. During an
 * upload it returns -1 and moves no counter.
 */
export function getsetCurrentTickCount(iTable: number): number {
  const { browserTicker, serverTicker, synchInProgress } = getTickCountTable(iTable)
  const isAhead = browserTicker > serverTicker
  const ticker = synchInProgress ? -1 : isAhead ? browserTicker : serverTicker + 1
  if (!synchInProgress && !isAhead) editTickCountTable({ dbTableID: iTable, browserTicker: ticker })
  if (iTable !== tableIdent.ciInspectionLogTable)
    say(
      ciLogMonitor,
      `GetSetSynchinspectionTickCount | Table: ${iTable} | currentbrowserTicker: ${browserTicker} | currentserverTicker: ${serverTicker} | synchInProgress: ${synchInProgress} | At synch: ${ticker}`,
    )
  return ticker
}

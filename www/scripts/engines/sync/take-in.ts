/** Brings rows of the service into a table, beside the edits that the user makes meanwhile. */
import { isLive, recordFields } from '#records'
import { arriving, editTickCountTable, getLocalStore, mergeIDBStoreP, setStore } from '#store'
import type { Row } from './answers.ts'
import { type Judge, judgeOf } from './judges.ts'
import { lastSeen, looksSame, mergeRow, whatIsKept } from './rules/merge-row.ts'
import { held, isUnsent } from './rules/select-rows.ts'
import { keyOf, readRows, type SyncTable } from './tables.ts'

interface Arrival {
  rows: readonly Row[]
  /** The service's counter as the device knew it when it asked: rows with higher tickers are the user's own changes. */
  serverTicker: number
  /** The rows that the device had sent, by key. */
  sent?: ReadonlyMap<unknown, Row>
  /** Rows that the service did not store, as others had changed them since: by key, what it had taken of them before. */
  conflicts?: ReadonlyMap<unknown, Row | undefined>
  /**
   * These are all rows that the table had when the service's counter stood here: others go, unless they are younger or
   * the service does not have them yet.
   */
  wholeAt?: number | undefined
}

interface Merge {
  (local: Row | undefined, online: Row, key: unknown): Row
  /** The screen may show something that is no longer so. */
  changed: boolean
  /** The device keeps a row that the service lacks. */
  kept: boolean
}

function merging({ sent, serverTicker, conflicts }: Arrival, judge: Judge<Row>): Merge {
  const merge = ((local, online, key) => {
    const exchange = {
      sent: sent?.get(key),
      serverTicker,
      isConflict: conflicts?.has(key) ?? false,
      taken: conflicts?.get(key),
    }
    const merged = mergeRow(local, online, exchange)
    const judged =
      merged === online || !local ? merged : judge({ online, merged, local, seen: lastSeen(local, exchange) })
    const taken = whatIsKept(judged, online)
    merge.kept ||= taken !== online
    merge.changed ||= !looksSame(local, taken)
    return taken
  }) as Merge
  merge.changed = false
  merge.kept = false
  return merge
}

/** A change that the answer does not know of: the next run stamps it anew and sends it. */
const hold = (row: Row): Row => ({ ...row, updateTicker: held })

/** What becomes of a row that the service's whole table does not hold; nothing: it goes. */
function leftOver(local: Row, { serverTicker, wholeAt = 0 }: Arrival, merge: Merge): Row | undefined {
  if (isUnsent(local, serverTicker)) {
    merge.kept = true
    return hold(local)
  }
  // The answer is older than the row, or the row stands for a job that has another id by now.
  if (isUnsent(local, wholeAt) || Number(local.inspectionID) < 0) return local
  merge.changed = true
  return undefined
}

/** Nothing is awaited between reading the list and writing it back: an edit in between would vanish. */
function intoList(table: SyncTable, arrival: Arrival, merge: Merge): Promise<void> {
  const list = getLocalStore(table.sStore) ?? []
  const online = new Map(arrival.rows.map((row) => [keyOf(table, row), row]))
  const merged = list.flatMap<Row>((local) => {
    const key = keyOf(table, local)
    const row = online.get(key)
    online.delete(key)
    if (row) return merge(local, row, key)
    if (arrival.wholeAt === undefined) return local
    return leftOver(local, arrival, merge) ?? []
  })
  // A record that came and went between two runs is no news.
  const added = [...online].filter(([, row]) => isLive(row)).map(([key, row]) => merge(undefined, row, key))
  return arriving(() => setStore(table.sStore, [...merged, ...added]))
}

async function intoDatabase(table: SyncTable, arrival: Arrival, merge: Merge): Promise<void> {
  const { sStore } = table
  const isWhole = arrival.wholeAt !== undefined
  const local = isWhole ? await readRows(table) : []
  if (isWhole && local.length === 0) {
    // The first download of a table: there is nothing to compare with.
    merge.changed = arrival.rows.length > 0
    return arriving(() => setStore(sStore, arrival.rows))
  }
  const online = new Map<IDBValidKey, Row>(arrival.rows.map((row) => [keyOf(table, row), row]))
  await arriving(() =>
    mergeIDBStoreP(sStore, [...online.keys()], (stored, key) => merge(stored, online.get(key) as Row, key)),
  )
  const others = local.map((row) => keyOf(table, row)).filter((key) => !online.has(key))
  await mergeIDBStoreP(sStore, others, (stored) => stored && (leftOver(stored, arrival, merge) ?? null))
}

/** Storing a link removes the one of the same item and group. */
async function intoLinks(table: SyncTable, arrival: Arrival, merge: Merge): Promise<void> {
  const stored = new Map((await readRows(table)).map((row) => [keyOf(table, row), row]))
  await setStore(
    table.sStore,
    arrival.rows.map((row) => merge(stored.get(keyOf(table, row)), row, keyOf(table, row))),
  )
}

const ways = { record: intoList, recordIDB: intoDatabase, groupIDB: intoLinks, noAdd: undefined }

export interface TakenIn {
  /** The table holds other values for the user than before. */
  changed: boolean
  /** The device kept changes of the user's own. */
  kept: boolean
}

/**
 * Contacts travel without the fields that were never set, and a search finds every record that lacks its field: they are
 * there again when the row arrives.
 */
function whole({ sStore }: SyncTable, rows: readonly Row[]): readonly Row[] {
  const fields: Row = recordFields[sStore as keyof typeof recordFields] ?? {}
  if (!Object.values(fields).includes(undefined)) return rows
  const blank = Object.fromEntries(Object.keys(fields).map((name) => [name, undefined]))
  return rows.map((row) => ({ ...blank, ...row }))
}

/** Rejects when the rows could not be stored. */
export async function takeIn(table: SyncTable, given: Arrival): Promise<TakenIn> {
  const arrival = { ...given, rows: whole(table, given.rows) }
  const merge = merging(arrival, await judgeOf(table.iTable))
  await ways[table.sAddType ?? 'noAdd']?.(table, arrival, merge)
  // The next run stamps what the device kept again, so that it reaches the service.
  if (merge.kept) editTickCountTable({ dbTableID: table.iTable, dataAddedDuringSync: true })
  return { changed: merge.changed, kept: merge.kept }
}

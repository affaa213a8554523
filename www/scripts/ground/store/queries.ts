/**
 * Reads of the record database. None looks at `statusCode`: soft-deleted records ("D") come back with the
 * others, and a caller that hides them filters them out.
 */

import { readRows } from './batches.ts'
import { answer, DatabaseClosed, hasStore, isDatabaseOpen, transact } from './connection.ts'
import { readEntry } from './entries.ts'
import { StoreFailure } from './failure.ts'
import type { RecordOf, StoreName } from './keys.ts'
import { trace } from './log-entry.ts'
import { listedRows, movedTable } from './moved.ts'

/** Runs a read; whatever ends it is logged for the console and reaches the caller as a StoreFailure. */
async function read<T>(
  routine: string,
  sStore: string,
  more: { data?: unknown; searchValue?: unknown },
  work: (store: IDBObjectStore) => Promise<T>,
): Promise<T> {
  try {
    return await transact(sStore, 'readonly', work)
  } catch (cause) {
    const why = cause instanceof DatabaseClosed ? 'no db: ' : 'onerror: '
    trace(routine, `${why}error getting value from store: ${sStore}`)
    throw new StoreFailure(sStore, { ...more, cause })
  }
}

/** A search value that is nothing, 0 or empty is a caller's mistake, never a search. */
function refuseEmpty(routine: string, sStore: string, searchValue: unknown, more: { data?: unknown }): void {
  if (searchValue) return
  trace(routine, `no searchValue: error getting value from store: ${sStore}`)
  throw new StoreFailure(sStore, { searchValue, ...more })
}

/** Every record in key order. Rejects for an empty store too: an empty table counts as never downloaded. */
export async function getIDBStoreP<Name extends StoreName>(sStore: Name, limit?: number): Promise<RecordOf<Name>[]> {
  if (isDatabaseOpen() && !hasStore(sStore)) {
    const listed = readEntry(sStore) as RecordOf<Name>[] | null
    if (!listed) throw new StoreFailure(sStore)
    return listed
  }
  if (!isDatabaseOpen()) throw new StoreFailure(sStore, { cause: new DatabaseClosed() })
  const rows = await read('getIDBStore', sStore, { data: [] }, (store) => readRows<RecordOf<Name>>(store, limit))
  trace('getIDBStore', `${rows.length} records read from store: ${sStore}${limit ? ` | limit ${limit}` : ''}`)
  if (rows.length === 0) throw new StoreFailure(sStore, { data: [] })
  return rows
}

/** Every record in key order; an empty store gives an empty list. */
export async function getIDBStoreInclEmptyP<Name extends StoreName>(
  sStore: Name,
  limit?: number,
): Promise<RecordOf<Name>[]> {
  if (isDatabaseOpen() && !hasStore(sStore)) return (listedRows(sStore) as RecordOf<Name>[] | null) ?? []
  return read('getIDBStoreInclEmpty', sStore, {}, (store) => readRows<RecordOf<Name>>(store, limit))
}

/** Records whose indexed value is exactly this one, in key order. */
export async function getIDBStoreFromIndexP<Name extends StoreName>(
  sStore: Name,
  searchValue: IDBValidKey | null | undefined,
  searchIndex: string,
): Promise<RecordOf<Name>[]> {
  refuseEmpty('getIDBStoreFromIndexP', sStore, searchValue, { data: [] })
  return read('getIDBStoreFromIndexP', sStore, { data: [] }, (store) =>
    answer<RecordOf<Name>[]>(store.index(searchIndex).getAll(searchValue)),
  )
}

/** Every record that the index holds, in index order; records without an indexed value are not in it. */
export const getIDBStoreFromIndexPInclAll = <Name extends StoreName>(
  sStore: Name,
  searchIndex: string,
): Promise<RecordOf<Name>[]> =>
  read('getIDBStoreFromIndexPInclAll', sStore, { data: [] }, (store) =>
    answer<RecordOf<Name>[]>(store.index(searchIndex).getAll()),
  )

/** The record with this key, or `undefined`. */
export async function getIDBStoreFromPrimaryKeyP<Name extends StoreName>(
  sStore: Name,
  searchValue: IDBValidKey | null | undefined,
): Promise<RecordOf<Name> | undefined> {
  const moved = isDatabaseOpen() && !hasStore(sStore) ? movedTable(sStore) : undefined
  if (moved) {
    const listed = searchValue ? listedRows(sStore)?.find((row) => row[moved.refUniqueID] === searchValue) : undefined
    return (listed ?? {}) as RecordOf<Name>
  }
  refuseEmpty('getIDBStoreFromPrimaryKeyP', sStore, searchValue, {})
  return read('getIDBStoreFromPrimaryKeyP', sStore, { searchValue }, (store) =>
    answer<RecordOf<Name> | undefined>(store.get(searchValue as IDBValidKey)),
  )
}

export async function countIDBStoreP(sStore: StoreName): Promise<number> {
  if (isDatabaseOpen() && !hasStore(sStore)) return listedRows(sStore)?.length ?? 0
  return read('countIDBStoreP', sStore, {}, (store) => answer(store.count()))
}

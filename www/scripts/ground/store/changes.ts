/** Changes of single records and deletions in the record database. */
import { ciLogMonitor, consoleLogType } from '#config'
import { answer, DatabaseClosed, hasStore, isDatabaseOpen, transact } from './connection.ts'
import { StoreFailure, tellNotSaved } from './failure.ts'
import type { StoreName, Tables } from './keys.ts'
import { CreateMessageLogLocal } from './log.ts'
import { trace } from './log-entry.ts'
import { refuseOtherJob } from './own.ts'
import { indexable, type StoredRow } from './put.ts'
import { registryRow } from './registry.ts'
import { writeRows } from './rules.ts'

/**
 * Changes one record in place: read, changed and written in one transaction, so that two quick edits never
 * undo each other. Resolves with the changed record, or with nothing when there is no such record and none to
 * begin with. Rejects when the change was not kept, after telling the user.
 */
export async function updateIDBStoreRecord<Name extends StoreName, Params>(
  sStore: Name,
  changeFunction: (record: Tables[Name], params: Params) => Tables[Name],
  recordID: IDBValidKey,
  params: Params,
  beginning?: Tables[Name],
): Promise<Tables[Name] | undefined> {
  const table = registryRow(sStore)
  try {
    refuseOtherJob(sStore, true)
    return await writeRows(sStore, async (store, note) => {
      const known: Tables[Name] | undefined = await answer(store.get(recordID))
      // It may run again.
      const record = known ?? (beginning && { ...beginning })
      if (!record) return undefined
      const [held, before] = [{ ...record }, JSON.stringify(record)]
      const changed = changeFunction(record, params)
      // A field that is left gives again what was stored letter by letter.
      if (known && JSON.stringify(changed) === before) return changed
      await answer(store.put(table ? indexable(table, changed as StoredRow) : changed))
      note?.(held, changed as StoredRow)
      return changed
    })
  } catch (cause) {
    CreateMessageLogLocal({
      iLogType: ciLogMonitor,
      iConsoleLogType: consoleLogType.ciLogInfo,
      sDetails: 'updateIDBStoreRecord',
      sDetails2: `Update failed for ${recordID} for store: ${sStore} | ${cause}`,
    })
    throw tellNotSaved(sStore, cause)
  }
}

async function remove(
  routine: string,
  sStore: string,
  searchValue: IDBValidKey | null | undefined,
  work: (store: IDBObjectStore, value: IDBValidKey) => Promise<unknown>,
): Promise<true> {
  if (!searchValue) {
    trace(routine, `no searchValue: error deleting from store: ${sStore}`)
    throw new StoreFailure(sStore, { data: [] })
  }
  try {
    await transact(sStore, 'readwrite', (store) => work(store, searchValue))
    return true
  } catch (cause) {
    const why = cause instanceof DatabaseClosed ? 'no db: ' : 'onerror: '
    trace(routine, `${why}error deleting from store: ${sStore} | ${cause}`)
    throw new StoreFailure(sStore, { data: searchValue, cause })
  }
}

/** Resolves with true also when no record had the key. */
export const deleteIDBStoreFromPrimaryKeyP = (sStore: StoreName, searchValue: IDBValidKey | null | undefined) =>
  remove('deleteIDBStoreFromPrimaryKeyP', sStore, searchValue, (store, key) => answer(store.delete(key)))

export async function deleteIDBStoreRecord(sStore: StoreName, recordID: IDBValidKey): Promise<void> {
  await remove('deleteIDBStoreRecord', sStore, recordID, (store, key) => answer(store.delete(key)))
}

/** Deletes every record whose indexed value is exactly this one. The index comes before the value. */
export const deleteIDBStoreFromIndexP = (
  sStore: StoreName,
  searchIndex: string,
  searchValue: IDBValidKey | null | undefined,
) =>
  remove('deleteIDBStoreFromIndexP', sStore, searchValue, async (store, value) => {
    const keys = await answer(store.index(searchIndex).getAllKeys(value))
    await Promise.all(keys.map((key) => answer(store.delete(key))))
  })

/** Removes every record; a store that is not there counts as clear. Rejects with the store's name. */
export async function clearIDBStoreP(sStore: StoreName): Promise<void> {
  if (!isDatabaseOpen() || !hasStore(sStore)) {
    trace('clearIDBStore', `Error clearing store - ${isDatabaseOpen() ? 'no store' : 'no database'}: ${sStore}`)
    return
  }
  try {
    await transact(sStore, 'readwrite', (store) => answer(store.clear()))
    trace('clearIDBStore', `Cleared store: ${sStore}`)
  } catch (cause) {
    trace('clearIDBStore', `Error clearing store: ${sStore} | ${cause}`)
    throw sStore
  }
}

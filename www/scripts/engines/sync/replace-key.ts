/** The service may know a record by another key than the one that the device had made for it. */
import { mergeIDBStoreP } from '#store'
import type { Row, SynchResult } from './answers.ts'
import { noteID } from './job-id.ts'
import { changeRows, keyOf, type SyncTable } from './tables.ts'

/** The rows of an upload, by key. */
export type Sent = Map<unknown, Row>

/** The stored record and the copy as it was sent go under the new key, where the service's row finds both. */
async function rename(table: SyncTable, oldKey: unknown, newKey: unknown, sent: Sent): Promise<void> {
  const renamed = (row: Row): Row => ({ ...row, [table.sID]: newKey })
  const asSent = sent.get(oldKey)
  if (asSent) sent.set(newKey, renamed(asSent))
  if (table.sStorageType !== 'database') return changeRows(table, (row) => row[table.sID] === oldKey, renamed)
  // The record database keeps a record under its key: it goes there, and comes again.
  let old: Row | undefined
  await mergeIDBStoreP(table.sStore, [oldKey, newKey] as IDBValidKey[], (stored, key) => {
    if (key === newKey) return stored ?? (old && renamed(old))
    old = stored
    return stored && null
  })
}

export async function replaceKey(table: SyncTable, result: SynchResult, sent: Sent): Promise<void> {
  const { KeyValue: offlineID, KeyOther, onlineRow } = result
  if (!onlineRow || offlineID === null) return
  const newKey = keyOf(table, onlineRow)
  noteID({ iTable: table.iTable, offlineID, onlineID: KeyOther ?? newKey })
  // Links are found by what they join, and have no key of their own.
  if (table.sAddType !== 'groupIDB' && newKey !== offlineID) await rename(table, offlineID, newKey, sent)
}

/** Writing many records in one transaction without holding up the page. */
import type { TableRow } from '#config'
import { issue } from './issue.ts'
import { type Note, writeRows } from './rules.ts'
import { compoundIndex } from './schema.ts'

export type StoredRow = Record<string, unknown>
export interface FailedPut {
  record: StoredRow
  cause: unknown
}

/** A link replaces any stored link between the same item and group, whatever its generated key. */
function removeLinks(store: IDBObjectStore, row: TableRow, links: readonly StoredRow[]): Promise<void> {
  const index = store.index(compoundIndex(row))
  const fields = index.keyPath as string[]
  return issue(links, (link) => {
    const pair = fields.map((field) => link[field])
    // A pair with an empty half stands in no index.
    if (pair.some((value) => typeof value !== 'string' && typeof value !== 'number')) return undefined
    const request = index.getAllKeys(pair as IDBValidKey)
    request.onsuccess = () => {
      for (const key of request.result) store.delete(key)
    }
    return request
  })
}

/** The empty text counts as a value in a unique index: two ordinary contacts would collide there. */
export function indexable(row: TableRow, record: StoredRow): StoredRow {
  const empty = (row.lstIndexes ?? []).filter(({ indexField, unique }) => unique && record[indexField] === '')
  if (empty.length === 0) return record
  return { ...record, ...Object.fromEntries(empty.map(({ indexField }) => [indexField, null])) }
}

/** Asked for before the record is put, the answer is what it replaces. */
function noteStored(store: IDBObjectStore, record: StoredRow, note: Note | undefined): void {
  const key = note && (record[store.keyPath as string] as IDBValidKey | undefined)
  if (!key) return
  const held = store.get(key)
  held.onsuccess = () => note(held.result, record)
}

/** Puts every record; one that the database refuses does not hold back the others. */
export function putRows(row: TableRow, records: readonly StoredRow[]): Promise<FailedPut[]> {
  return writeRows(row.sStore, async (store, note) => {
    const failed: FailedPut[] = []
    if (row.sAddType === 'groupIDB') await removeLinks(store, row, records)
    await issue(records, (record) => {
      try {
        noteStored(store, record, note)
        const request = store.put(indexable(row, record))
        request.onerror = (event) => {
          // Unprevented, one refused record undoes the whole transaction.
          event.preventDefault()
          event.stopPropagation()
          failed.push({ record, cause: request.error })
        }
        return request
      } catch (cause) {
        failed.push({ record, cause })
        return undefined
      }
    })
    return failed
  })
}

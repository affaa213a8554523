import { ciLogMonitor, consoleLogType } from '#config'
import { lookUp, readInBatches } from './batches.ts'
import { tellNotSaved } from './failure.ts'
import { issue } from './issue.ts'
import type { RecordOf, StoreName } from './keys.ts'
import { CreateMessageLogLocal } from './log.ts'
import { indexable, type StoredRow } from './put.ts'
import { registryRow } from './registry.ts'
import { writeRows } from './rules.ts'

const log = (text: string): void =>
  void CreateMessageLogLocal({
    iLogType: ciLogMonitor,
    iConsoleLogType: consoleLogType.ciLogInfo,
    sDetails: 'mergeIDBStore',
    sDetails2: text,
  })

/**
 * Brings records from elsewhere in beside the user's own edits: `decide` sees each record as it is stored at that
 * moment and gives the one to store, null to remove it, or nothing to leave it. No edit can come between. Resolves with the keys that
 * the database refused; rejects when nothing was kept, after telling the user.
 */
export async function mergeIDBStoreP<Name extends StoreName>(
  sStore: Name,
  keys: readonly IDBValidKey[],
  decide: (stored: RecordOf<Name> | undefined, key: IDBValidKey) => RecordOf<Name> | null | undefined,
): Promise<IDBValidKey[]> {
  const table = registryRow(sStore)
  const refused: IDBValidKey[] = []
  if (keys.length === 0) return refused
  try {
    await writeRows(sStore, (store, note) =>
      lookUp<RecordOf<Name>>(store, keys, (stored, key) => {
        const held = note && stored && { ...stored }
        const row = decide(stored, key)
        if (row === null) return store.delete(key)
        if (!row) return undefined
        note?.(held as StoredRow | undefined, row as StoredRow)
        const put = store.put(table ? indexable(table, row as StoredRow) : row)
        put.onerror = (event) => {
          // Unprevented, one refused record undoes the whole transaction.
          event.preventDefault()
          event.stopPropagation()
          refused.push(key)
          log(`onerror: error merging into store: ${sStore} | ${key} | ${put.error}`)
        }
        return put
      }),
    )
  } catch (cause) {
    log(`onerror: error merging into store: ${sStore} | ${cause}`)
    throw tellNotSaved(sStore, cause)
  }
  return refused
}

/**
 * Goes through every record in one transaction: `decide` returns the one to store in its place, or nothing to leave it.
 * `end` runs while the table is still held, so that no edit of any page falls between the last look and what it writes
 * down. Rejects when the changes were not kept; `end` may have run by then.
 */
export const reviseIDBStoreP = <Name extends StoreName>(
  sStore: Name,
  decide: (stored: RecordOf<Name>) => RecordOf<Name> | undefined,
  end: () => void,
): Promise<void> =>
  writeRows(sStore, async (store, note) => {
    const changed: RecordOf<Name>[] = []
    await readInBatches<RecordOf<Name>>(store, (row) => {
      const held = note && { ...row }
      const revised = decide(row)
      if (!revised) return true
      changed.push(revised)
      note?.(held as StoredRow, revised as StoredRow)
      return true
    })
    await issue(changed, (row) => store.put(row))
    end()
  })

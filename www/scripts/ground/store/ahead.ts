/**
 * Records that are read before somebody asks for them: while the user types what he looks for, or while his finger is
 * still on the link to their list. On a phone the reading takes longer than all the rest.
 */
import { readRows } from './batches.ts'
import { answer, countWrites, transact } from './connection.ts'
import type { RecordOf, StoreName } from './keys.ts'

/** How long they are good for, in ms: another page may change them. */
const freshness = { typing: 20_000, press: 1000 }

/** Only the records whose indexed value is this one. */
type IndexedValue = readonly [searchIndex: string, searchValue: IDBValidKey]

interface Ahead {
  writes: number
  rows: Promise<unknown[]>
}

const reads = new Map<string, Ahead>()
const nameOf = (sStore: StoreName, only?: IndexedValue): string => JSON.stringify([sStore, only])

/** Costs nothing while what was read before is still good: call it with every letter. */
export function readAhead(sStore: StoreName, during: keyof typeof freshness, only?: IndexedValue): void {
  const name = nameOf(sStore, only)
  const writes = countWrites(sStore)
  if (reads.get(name)?.writes === writes) return
  const rows = transact<unknown[]>(sStore, 'readonly', (store) =>
    only ? answer(store.index(only[0]).getAll(only[1])) : readRows(store),
  )
  rows.catch(() => {})
  const made = { writes, rows }
  reads.set(name, made)
  setTimeout(() => {
    if (reads.get(name) === made) reads.delete(name)
  }, freshness[during])
}

/**
 * What was read ahead serves once; nothing when it may be out of date. For what is shown, never for what is written:
 * another page may have changed the records meanwhile.
 */
export function takeAhead<Name extends StoreName>(
  sStore: Name,
  only?: IndexedValue,
): Promise<RecordOf<Name>[] | undefined> | undefined {
  const name = nameOf(sStore, only)
  const read = reads.get(name)
  reads.delete(name)
  if (read?.writes !== countWrites(sStore)) return undefined
  return read.rows.catch(() => undefined) as Promise<RecordOf<Name>[] | undefined>
}

/**
 * What has arrived and waits for the other tables before the rules see it. The user may go on with the records
 * meanwhile, and the page may go: so only the former values are kept, and outlive it.
 */

import type { Change } from './change.ts'
import { answer, type StoreOf } from './connection.ts'
import { readEntry, tryWriteText, writeEntry } from './entries.ts'
import { registryRow } from './registry.ts'

type Row = Record<string, unknown>

interface Arrival {
  sStore: Change['sStore']
  id: IDBValidKey
  /** The fields that had other values before; nothing for a new record. */
  was?: Row | undefined
}

const key = 'arrivedNotSettled'
const keyField = (sStore: string): string => registryRow(sStore)?.sID ?? ''

let waiting: Arrival[] | undefined
function all(): Arrival[] {
  waiting ??= (readEntry(key) as Arrival[] | null) ?? []
  return waiting
}

function arrivalOf({ sStore, before, after }: Change): Arrival {
  const changed = before && Object.keys(after).filter((field) => after[field] !== before[field])
  const was = changed && Object.fromEntries(changed.map((field) => [field, before[field] ?? null]))
  return { sStore, id: after[keyField(sStore)] as IDBValidKey, was }
}

/** The results of a test can fill the key-value store, and decide on no other record. */
const withoutLong = (_name: string, value: unknown): unknown =>
  typeof value === 'string' && value.length > 1000 ? undefined : value

export function keepArrived(changes: readonly Change[]): void {
  if (changes.length === 0) return
  all().push(...changes.map(arrivalOf))
  // On a full device they last as long as the page.
  tryWriteText(key, () => JSON.stringify(all(), withoutLong))
}

/** Another kind of page may have left changes for which this one has no rules. */
export function takeArrived(hasRule: (sStore: string) => boolean): readonly Arrival[] {
  const taken = all().filter(({ sStore }) => hasRule(sStore))
  if (taken.length === 0) return taken
  waiting = all().filter(({ sStore }) => !hasRule(sStore))
  writeEntry(key, waiting.length > 0 ? waiting : undefined)
  return taken
}

/** The changes of the records as they are now; one that has gone has none. */
export async function changesOf(arrivals: readonly Arrival[], storeOf: StoreOf): Promise<Change[]> {
  const lists = new Map<string, Map<unknown, Row>>()
  const listed = (sStore: string): Map<unknown, Row> => {
    const rows = (readEntry(sStore) as Row[] | null) ?? []
    const found = lists.get(sStore) ?? new Map(rows.map((row) => [row[keyField(sStore)], row]))
    lists.set(sStore, found)
    return found
  }
  const now = ({ sStore, id }: Arrival): Row | undefined | Promise<Row | undefined> =>
    registryRow(sStore)?.sStorageType === 'keyValue' ? listed(sStore).get(id) : answer(storeOf(sStore).get(id))
  const records = await Promise.all(arrivals.map(now))
  return arrivals.flatMap(({ sStore, was }, i): Change[] => {
    const after = records[i]
    return after ? [{ sStore, before: was && { ...after, ...was }, after, arrived: true }] : []
  })
}

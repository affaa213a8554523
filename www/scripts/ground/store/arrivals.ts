/**
 * What has arrived and waits for the other tables before the rules see it. The user may go on with the records
 * meanwhile, and the page may go: so only the former values are kept, and outlive it.
 */
import { keyValue } from '#platform'
import type { Change } from './change.ts'
import { answer, type StoreOf } from './connection.ts'
import { readEntry, writeEntry } from './entries.ts'
import { registryRow } from './registry.ts'

type Row = Record<string, unknown>

/**
 * Names of the fields that were changed since the service last gave its copy of the record. They let the sync put two
 * people's work on one record together. Kept on the device, never sent.
 */
export const changedFields = 'changedFields'

interface Arrival {
  sStore: Change['sStore']
  id: IDBValidKey
  /** The fields that had other values before; nothing for a new record. */
  was?: Row | undefined
  own?: Change['own']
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
  return { sStore, id: after[keyField(sStore)] as IDBValidKey, was, own: after[changedFields] as Change['own'] }
}

/** They share their space with findings and RCDs: a company's whole list of tests would leave none for these. */
const mostKept = 1000
/** Long texts, such as the results of a test, decide on no other record. */
const withoutLong = (_name: string, value: unknown): unknown =>
  typeof value === 'string' && value.length > 200 ? undefined : value

export function keepArrived(changes: readonly Change[]): void {
  if (changes.length === 0) return
  all().push(...changes.map(arrivalOf))
  if (all().length > mostKept) return
  try {
    keyValue.set(key, JSON.stringify(all(), withoutLong))
  } catch {
    // On a full device they last as long as the page.
  }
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
    const known = lists.get(sStore)
    if (known) return known
    const rows = (readEntry(sStore) as Row[] | null) ?? []
    const found = new Map<unknown, Row>(rows.map((row) => [row[keyField(sStore)], row]))
    lists.set(sStore, found)
    return found
  }
  const now = ({ sStore, id }: Arrival): Row | undefined | Promise<Row | undefined> =>
    registryRow(sStore)?.sStorageType === 'keyValue' ? listed(sStore).get(id) : answer(storeOf(sStore).get(id))
  const records = await Promise.all(arrivals.map(now))
  return arrivals.flatMap(({ sStore, was, own }, i): Change[] => {
    const after = records[i]
    return after ? [{ sStore, before: was && { ...after, ...was }, after, arrived: true, own }] : []
  })
}

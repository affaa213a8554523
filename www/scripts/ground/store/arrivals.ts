/**
 * What has arrived and waits for the other tables before the rules see it. The user may go on with the records
 * meanwhile, and the page may go: so only the former values are kept, and outlive it.
 */
import { keyValue } from '#platform'
import { lookUp } from './batches.ts'
import type { Change } from './change.ts'
import type { StoreOf } from './connection.ts'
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

function formerValuesOf(before: Row, after: Row): Row {
  const was: Row = {}
  for (const field in after) if (after[field] !== before[field]) was[field] = before[field] ?? null
  // What tells of unsent changes is gone from a record that the service has taken.
  for (const field in before) if (!(field in after)) was[field] = before[field]
  return was
}

const arrivalOf = ({ sStore, before, after }: Change): Arrival => ({
  sStore,
  id: after[keyField(sStore)] as IDBValidKey,
  was: before && formerValuesOf(before, after),
  own: after[changedFields] as Change['own'],
})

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

/** The records of a table that have arrived, by key, as they are now. */
async function present(sStore: string, arrivals: readonly Arrival[], storeOf: StoreOf): Promise<Map<unknown, Row>> {
  const rows = new Map<unknown, Row>()
  const take = (row: Row | undefined, key: unknown): undefined => void (row && rows.set(key, row))
  if (registryRow(sStore)?.sStorageType === 'keyValue')
    for (const row of (readEntry(sStore) as Row[] | null) ?? []) take(row, row[keyField(sStore)])
  else
    await lookUp(
      storeOf(sStore),
      arrivals.flatMap((one) => (one.sStore === sStore ? one.id : [])),
      take,
    )
  return rows
}

/** The changes of the records as they are now; one that has gone has none. */
export async function changesOf(arrivals: readonly Arrival[], storeOf: StoreOf): Promise<Change[]> {
  const tables = new Map<string, Map<unknown, Row>>()
  for (const { sStore } of arrivals)
    if (!tables.has(sStore)) tables.set(sStore, await present(sStore, arrivals, storeOf))
  return arrivals.flatMap(({ sStore, id, was, own }): Change[] => {
    const after = tables.get(sStore)?.get(id)
    return after ? [{ sStore, before: was && { ...after, ...was }, after, arrived: true, own }] : []
  })
}

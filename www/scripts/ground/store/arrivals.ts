/** What has arrived outlives a page that goes before the rules have seen it, while other tables are on their way. */
import { readEntry, tryWriteText, writeEntry } from './entries.ts'
import { registryRow } from './registry.ts'
import type { Change } from './rules.ts'

type Row = Record<string, unknown>
type Store = Change['sStore']

interface Arrival {
  sStore: Store
  id: unknown
  /** The fields that had other values before. */
  was: Row
}

export type Arrivals = readonly Arrival[]

const key = 'arrivedNotSettled'
const idOf = (sStore: Store, row: Row): unknown => row[registryRow(sStore)?.sID ?? '']

let ofFormerPage: Arrivals | undefined
function left(): Arrivals {
  ofFormerPage ??= (readEntry(key) as Arrival[] | null) ?? []
  return ofFormerPage
}

function arrivalOf({ sStore, before, after }: Change): Arrival[] {
  if (!before) return []
  const changed = Object.keys(after).filter((field) => after[field] !== before[field])
  const was = Object.fromEntries(changed.map((field) => [field, before[field] ?? null]))
  return [{ sStore, id: idOf(sStore, after), was }]
}

/** On a full device the changes last as long as the page. */
export function noteArrived(changes: readonly Change[]): void {
  const former = left()
  tryWriteText(key, () => JSON.stringify([...former, ...changes.flatMap(arrivalOf)]))
}

/** Forgets what was noted, and gives what a former page has left of it. */
export function takeArrivals(): Arrivals {
  const former = left()
  ofFormerPage = []
  writeEntry(key, undefined)
  return former
}

/** The changes as they are to be seen now: the user may have gone on with the records. */
export async function changesFrom(arrivals: Arrivals, read: (sStore: Store) => Promise<object[]>): Promise<Change[]> {
  const changes: Change[] = []
  for (const sStore of new Set(arrivals.map((one) => one.sStore))) {
    const rows = new Map(((await read(sStore)) as Row[]).map((row) => [idOf(sStore, row), row]))
    for (const { id, was } of arrivals.filter((one) => one.sStore === sStore)) {
      const after = rows.get(id)
      if (after) changes.push({ sStore, before: { ...after, ...was }, after, arrived: true })
    }
  }
  return changes
}

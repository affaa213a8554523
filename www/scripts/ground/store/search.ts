/** Free-text search over the records of one store, as the contact searches and the long tables use it. */

import { html, htmlReplace, setMarkup } from '#base'
import { takeAhead } from './ahead.ts'
import { readInBatches } from './batches.ts'
import { transact } from './connection.ts'
import { StoreFailure } from './failure.ts'
import type { RecordOf, SearchTerm, StoreName } from './keys.ts'
import { trace } from './log-entry.ts'
import { setStore } from './set-store.ts'

/** Drops records whose field contains the value. */
export interface Exclusion {
  column: string
  value: unknown
}

type Row = Record<string, unknown>

const lower = (value: unknown): string => String(value).toLowerCase()

const dropped = (row: Row, exclusions: readonly Exclusion[]): boolean =>
  exclusions.some(({ column, value }) => row[column] && lower(row[column]).includes(lower(value)))

const met = (row: Row, { column, value }: SearchTerm): boolean =>
  column.some((field) => !(field in row) || (row[field] && htmlReplace(lower(row[field])).includes(lower(value))))

const matches = (row: Row, terms: readonly SearchTerm[], exclusions: readonly Exclusion[]): boolean =>
  !dropped(row, exclusions) && terms.every((term) => met(row, term))

function showCount(counterSection: string | null | undefined, count: number): void {
  const element = counterSection ? document.getElementById(counterSection) : null
  if (element) setMarkup(element, html`<br><br><h3>Results found : ${count}</h3>`)
}

/** In the order of an index, whose values may repeat: one record at a time. Returns whether that was the whole index. */
async function walk(index: IDBIndex, take: (row: Row) => boolean): Promise<boolean> {
  const request = index.openCursor()
  return new Promise((resolve, reject) => {
    request.onerror = () => reject(request.error)
    request.onsuccess = () => {
      const cursor = request.result
      if (!cursor) resolve(true)
      else if (take(cursor.value)) cursor.continue()
      else resolve(false)
    }
  })
}

/**
 * The records that pass every condition, in key order or in the order of the index `sortColumn`.
 * Rejects without any condition: a search never lists a whole store.
 */
export async function getIDBStoreFromKeyP<Name extends StoreName>(
  sStore: Name,
  includeColVals: readonly SearchTerm[],
  excludeColVals: readonly Exclusion[],
  counterSection?: string | null,
  limit?: number,
  includeTally = false,
  sortColumn?: string | null,
): Promise<RecordOf<Name>[]> {
  if (includeColVals.length + excludeColVals.length === 0) throw new StoreFailure(sStore, { data: [] })
  const found: Row[] = []
  const take = (row: Row): boolean => {
    if (matches(row, includeColVals, excludeColVals)) {
      found.push(row)
      showCount(counterSection, found.length)
    }
    return !limit || found.length < limit
  }
  let ended: boolean
  try {
    const read = sortColumn ? undefined : takeAhead(sStore)
    const rows = read && (await read)
    ended = rows
      ? rows.every((row) => take(row as Row))
      : await transact(sStore, 'readonly', (store) =>
          sortColumn ? walk(store.index(sortColumn), take) : readInBatches(store, take),
        )
  } catch (cause) {
    trace('getIDBStoreFromKeyP', `The search could not read the store: ${sStore} | ${cause}`)
    throw new StoreFailure(sStore, { data: found, cause })
  }
  if (ended || includeTally) setStore('resultTally', found.length)
  return found as RecordOf<Name>[]
}

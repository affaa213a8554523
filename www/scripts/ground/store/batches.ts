import { answer } from './connection.ts'
import { issue } from './issue.ts'

/**
 * Characters read at a time. Decoding a whole large table at once would hold up the page, and Chromium hands over a
 * long answer several times slower than the same records in short ones.
 */
const batchLength = 100_000

const batchFor = (row: unknown): number =>
  Math.min(500, Math.max(25, Math.round(batchLength / JSON.stringify(row).length)))

/**
 * Hands over the records of a store in key order until `take` wants no more. Answers whether that was the whole store.
 */
export async function readInBatches<Row>(source: IDBObjectStore, take: (row: Row) => boolean): Promise<boolean> {
  const read = (range: IDBKeyRange | null): Promise<Row[]> => {
    const reading: Promise<Row[]> = answer(source.getAll(range, batch))
    // Nobody waits for what was read beyond the last record that is taken.
    reading.catch(() => {})
    return reading
  }
  let batch = 25
  let reading = read(null)
  for (;;) {
    const rows = await reading
    const last = rows.at(-1)
    const isEnd = rows.length < batch || !last
    if (!isEnd) {
      batch = batchFor(last)
      // The database goes on while these are looked at.
      reading = read(IDBKeyRange.lowerBound((last as Record<string, IDBValidKey>)[source.keyPath as string], true))
    }
    for (const row of rows) if (!take(row)) return false
    if (isEnd) return true
  }
}

/** The records of a store in key order, as many as are wanted. */
export async function readRows<Row>(source: IDBObjectStore, limit?: number): Promise<Row[]> {
  const rows: Row[] = []
  await readInBatches<Row>(source, (row) => rows.push(row) !== limit)
  return rows
}

/** Keys that are looked up one by one, however small the table. */
const few = 50

/**
 * Hands over what is stored under each key, or nothing. A request for each record takes longer than reading the table:
 * where the keys make up most of it, `take` sees them in its order, then those without a record.
 */
export async function lookUp<Row>(
  store: IDBObjectStore,
  keys: readonly IDBValidKey[],
  take: (stored: Row | undefined, key: IDBValidKey) => IDBRequest | undefined,
): Promise<void> {
  if (keys.length <= few || keys.length * 2 < (await answer(store.count())))
    return issue(keys, (key) => {
      const found = store.get(key)
      found.onsuccess = () => take(found.result, key)
      return found
    })
  const left = new Set(keys)
  await readInBatches<Row>(store, (row) => {
    const key = (row as Record<string, IDBValidKey>)[store.keyPath as string] as IDBValidKey
    if (left.delete(key)) take(row, key)
    return left.size > 0
  })
  await issue([...left], (key) => take(undefined, key))
}

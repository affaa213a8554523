import { answer } from './connection.ts'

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

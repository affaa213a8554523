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
  let range: IDBKeyRange | null = null
  let batch = 25
  for (;;) {
    const rows: Row[] = await answer(source.getAll(range, batch))
    for (const row of rows) if (!take(row)) return false
    const last = rows.at(-1)
    if (rows.length < batch || !last) return true
    range = IDBKeyRange.lowerBound((last as Record<string, IDBValidKey>)[source.keyPath as string], true)
    batch = batchFor(last)
  }
}

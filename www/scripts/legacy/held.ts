/** An edit that is made while its table is being uploaded is unknown to the answer: it is held, then sent by the next run. */
import { writeEntry } from '#store'
import type { Rules } from './rules.ts'
import { getStore, type Row, same } from './store.ts'

/** The stamp of such an edit. */
export const held = -1
export const tickers = ['additionTicker', 'updateTicker'] as const

export const isHeld = (row: Row): boolean => tickers.some((ticker) => same(row[ticker], held))

/** The rows of a list, or the one record of the job. */
export const rowsOf = (value: Row | Row[] | null): Row[] => (Array.isArray(value) ? value : value ? [value] : [])

/** Not every upload raises the table's flag, so the rows are compared with those that were read for it. */
export function holdChanges(key: string, read: readonly Row[]): void {
  const known = new Set(read.map((row) => JSON.stringify(row)))
  const stored = getStore<Row | Row[]>(key)
  const changed = rowsOf(stored).filter((row) => !known.has(JSON.stringify(row)))
  // Links have one stamp.
  for (const row of changed) row['updateTicker' in row ? 'updateTicker' : 'additionTicker'] = held
  if (changed.length > 0) writeEntry(key, stored)
}

/** Brings what was held above the service's counter. */
export function releaseChanges({ getsetCurrentTickCount }: Rules, iTable: number, key: string): void {
  const stored = getStore<Row | Row[]>(key)
  const waiting = rowsOf(stored).filter(isHeld)
  if (waiting.length === 0) return
  const ticker = getsetCurrentTickCount(iTable)
  for (const row of waiting) for (const field of tickers) if (same(row[field], held)) row[field] = ticker
  writeEntry(key, stored)
}

/** What devices send is read only through these: a request can hold anything. */
import type { Row } from '#engines/sync/answers.ts'

/** A request that no device of ours makes. */
export class Malformed extends Error {}

/** Empty for what is no text, number or yes or no. An object can have a "toString" of its own that fails. */
export const textOf = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean' ? String(value) : ''

/** Ids and counters have 32 bits. One counter beyond that would stop the synchronisation of the whole company. */
const highest = 2 ** 31 - 1

/** A whole number, or null for anything else. */
export function idOf(value: unknown): number | null {
  const text = textOf(value).trim()
  return /^-?\d+$/.test(text) && Math.abs(Number(text)) <= highest ? Number(text) : null
}

const isRecord = (value: unknown): value is Row => typeof value === 'object' && value !== null && !Array.isArray(value)

/** A record's values are texts, numbers, yes or no: anything else would break whoever reads it later. */
export const isStorable = (row: Row): boolean =>
  Object.values(row).every((value) => value === null || value === undefined || typeof value !== 'object')

export const recordOf = (value: unknown): Row => (isRecord(value) ? value : {})

/** Nothing is an empty list. */
export function recordsOf(value: unknown): Row[] {
  const list = value ?? []
  if (Array.isArray(list) && list.every(isRecord)) return list
  throw new Malformed('A list of records was expected.')
}

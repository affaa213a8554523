import type { Row } from '../answers.ts'
import { held, isUnsent } from './select-rows.ts'

function sameValue(a: unknown, b: unknown): boolean {
  if (a === b || (a ?? null) === (b ?? null)) return true
  // Dates, lists and results documents: a copy from the database is never the same object.
  return typeof a === 'object' && typeof b === 'object' && JSON.stringify(a) === JSON.stringify(b)
}

const sameFields = (a: Row, b: Row, ignored: ReadonlySet<string>): boolean =>
  Object.keys({ ...a, ...b }).every((field) => ignored.has(field) || sameValue(a[field], b[field]))

const nothing: ReadonlySet<string> = new Set()
/** Fields that the service sets or that tell who wrote last: no screen shows them. */
const bookkeeping: ReadonlySet<string> = new Set([
  'id',
  'updateTicker',
  'additionTicker',
  'deviceID',
  'clusterID',
  'observationID',
])

export const isSameRow = (a: Row, b: Row): boolean => sameFields(a, b, nothing)
export const looksSame = (a: Row | undefined, b: Row): boolean => a !== undefined && sameFields(a, b, bookkeeping)

/**
 * Whether the user changed the row since it was sent, or since the service last saw it. Compared by content, not by
 * stamps: an edit must not vanish because another page reset the table's flag.
 */
export const isNewer = (local: Row | undefined, sent: Row | undefined, serverTicker: number): local is Row =>
  local !== undefined && (sent ? !isSameRow(local, sent) : isUnsent(local, serverTicker))

/** The service's copy takes the place of the device's, unless that is newer: then only the service's numbers come over. */
export function mergeRow(local: Row | undefined, online: Row, sent: Row | undefined, serverTicker: number): Row {
  if (!isNewer(local, sent, serverTicker)) return online
  const numbers = ['clusterID', 'observationID'].filter((field) => field in local && online[field] !== undefined)
  return { ...local, ...Object.fromEntries(numbers.map((field) => [field, online[field]])), updateTicker: held }
}

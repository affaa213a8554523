import type { Row } from './field-names.ts'
import { legacyTables } from './legacy-tables.ts'

export interface Target {
  record: Row
  /** The device had no such record. */
  isNew: boolean
}

interface Counters {
  dbTableID: number
  browserTicker: number
  serverTicker: number
}

/**
 * Fills the records of today from the old entries. A record that the device has takes only what the service lacks; a
 * new one takes all, for it would reach the service empty.
 */
export function copyLegacy(
  entries: Readonly<Record<string, Row | null | undefined>>,
  counters: readonly Counters[],
  targets: Readonly<Record<'inspection' | 'inspectionJobData', Target>>,
): void {
  for (const table of legacyTables) {
    const entry = Object.hasOwn(entries, table.key) ? entries[table.key] : undefined
    const counter = counters.find((row) => Number(row.dbTableID) === table.iTable)
    const isUnsent = counter !== undefined && counter.browserTicker > counter.serverTicker
    for (const name of ['inspection', 'inspectionJobData'] as const) {
      const { record, isNew } = targets[name]
      if (entry && (isNew || isUnsent)) for (const field of table[name]) record[field] = entry[field]
    }
  }
}

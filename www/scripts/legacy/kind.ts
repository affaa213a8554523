import { setValue } from '#records'
import type { Rules } from './rules.ts'
import { getStore, type Row, same } from './store.ts'

export interface Options {
  /** What a new record holds in fields that were not given, where that is not null. */
  defaults?: Row
  /** Fields that were never given hold nothing at all, so that they are left out of what is sent. */
  leavesOut?: boolean
  /** No change touches the key. */
  keepKey?: boolean
  /** Rows of the service are built without a stamp of their own. */
  takesRows?: boolean
  /** Fields that cannot be emptied, with what they hold then. */
  fallback?: Record<string, string>
  /** Names under which the values of some fields arrive. */
  aliases?: Record<string, string>
  /** Fields that a change can add and no new record has. */
  changeOnly?: readonly string[]
  /** A change that leaves all values as they are leaves the stamp too. */
  onlyChanged?: boolean
}

export interface Kind {
  create(params?: Row, bRecordFromServer?: boolean): Row
  /** Changes the record itself, stamps it for the next upload and gives it back. */
  change(record: Row, params: Row): Row
}

const usual: Row = { clusterID: -1, statusCode: 'A', obsOutOfScope: false }

/** The key is the first field of every kind whose key is kept. */
export function createKind(rules: Rules, table: number, fields: readonly string[], options: Options = {}): Kind {
  const { leavesOut, keepKey, takesRows, fallback = {}, aliases = {}, changeOnly = [], onlyChanged } = options
  const defaults: Row = { ...usual, ...options.defaults }
  const initial = (field: string): unknown => (field in defaults ? defaults[field] : leavesOut ? undefined : null)
  const given = (params: Row, field: string): unknown => params[aliases[field] ?? field]
  const changeable = [...fields.slice(keepKey ? 1 : 0), ...changeOnly, 'additionTicker']

  return {
    create(params = {}, bRecordFromServer = false) {
      const record: Row = {}
      for (const field of [...fields, 'updateTicker']) record[field] = setValue(given(params, field), initial(field))
      record.deviceID = setValue(params.deviceID, getStore('deviceID'))
      if (!(takesRows && bRecordFromServer)) record.additionTicker = rules.getsetCurrentTickCount(table)
      return record
    },

    change(record, params) {
      let changed = !onlyChanged
      for (const field of changeable) {
        const value = rules.updateValue(given(params, field), record[field], fallback[field])
        if (onlyChanged && same(value, record[field])) continue
        record[field] = value
        changed = true
      }
      record.deviceID = rules.updateValue(params.deviceID, getStore('deviceID'))
      if (changed) record.updateTicker = rules.getsetCurrentTickCount(table)
      return record
    },
  }
}

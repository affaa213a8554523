/** One kit makes every kind of record from its field list and a few options. */
import { setValueNC, updateValueNC } from '#base'
import { changedFields, getLocalStore, getsetCurrentTickCount, getTickCountTable } from '#store'
import { documentKey } from './document-keys.ts'
import { type Id, jobFields, jobID } from './job-id.ts'
import { changedValue, type clearMarker, differs, markUnsaved } from './values.ts'

/**
 * A field that a form adds to the list of a kind: its name begins so. Every record keeps such fields, and they go to
 * the service with the others.
 */
export const isExtraField = (name: string): boolean => name.startsWith('extra')

/** Named values for any of a kind's fields; the marker clears a field. */
export type Values<T = Record<string, unknown>> = { [K in keyof T]?: T[K] | typeof clearMarker | null | undefined }

/**
 * What the changed fields held before, in kinds that keep it: so the sync knows which of them others have changed, too.
 * Kept on the device, never sent.
 */
export const formerValues = 'formerValues'

/**
 * On a job that came here in a file before the service knew it, or that was made before its device had a number: the
 * device that made it and the id that it had there, joined by "*". The service gets the job under these, so that it is
 * one job when that device sends it, too. Never sent as a field.
 */
export const madeAs = 'madeAs'

interface Stamped {
  updateTicker: number | null | undefined
  additionTicker: number | null
  deviceID: string | null
}

interface Options<T> {
  /** Table id, whose change counter stamps the records. */
  table: number
  /** The key field, for the kinds whose changes never touch it: their callers pass whole records. */
  keepKey?: keyof T & string
  /** A row from the service keeps its own `additionTicker`; others take the table's service counter. */
  rowTicker?: boolean
  /** Second names under which values of a field arrive. */
  aliases?: Partial<Record<keyof T, string>>
  /** A change keeps the former values, of all fields or of these, until the service has the new ones. */
  keepsFormer?: true | readonly (keyof T & string)[]
  /** Adds what the given values make of other fields. */
  complete?: (given: Values, record?: Values) => Values
  afterCreate?: (record: T) => void
  afterChange?: (record: T) => void
}

interface Kind<T> {
  create(params?: Values<T>, bRecordFromServer?: boolean): T
  /** Changes the record itself, stamps it for the next upload and gives it back. */
  change(record: T, params: Values<T>): T
}

/** A record of the given values and the defaults of its field list: no counters, no device, nothing stored. */
export function fillRecord<T extends object>(fields: T, params: Values<T> = {}): T {
  const record: Record<string, unknown> = {}
  for (const [name, initial] of Object.entries(fields))
    record[name] = setValueNC((params as Values)[name], Array.isArray(initial) ? [] : initial)
  for (const [name, value] of Object.entries(params)) if (isExtraField(name)) record[name] = value
  return record as T
}

export function kind<T extends Stamped>(fields: T, options: Options<T>): Kind<T> {
  const { table, keepKey, rowTicker, aliases = {}, keepsFormer, afterCreate, afterChange } = options
  const { complete = (given) => given } = options
  const stamps = ['deviceID', 'updateTicker', keepKey]
  const changeable = Object.keys(fields).filter((name) => !stamps.includes(name))
  const isKept = (name: string): boolean =>
    keepsFormer === true || Boolean((keepsFormer as readonly string[] | undefined)?.includes(name))
  const secondNames = Object.entries(aliases) as [string, string][]
  const ofJob = jobFields.filter((name) => name in fields && name !== keepKey)

  const named = (params: Values): Values => {
    if (secondNames.length === 0) return params
    const all = { ...params }
    for (const [name, alias] of secondNames) all[name] = updateValueNC(params[name], params[alias])
    return all
  }

  return {
    create(params = {}, bRecordFromServer = false) {
      const record = fillRecord(fields, complete(named(params)) as Values<T>)
      for (const name of ofJob) Object.assign(record, { [name]: jobID(record[name as keyof T] as Id) })
      record.deviceID ??= getLocalStore('deviceID')
      if (!bRecordFromServer) record.additionTicker = getsetCurrentTickCount(table)
      else if (!rowTicker) record.additionTicker = getTickCountTable(table).serverTicker
      markUnsaved()
      afterCreate?.(record)
      return record
    },

    change(record, params) {
      const stored = record as unknown as Values
      const given = complete(named(params), stored)
      const touched = new Set(stored[changedFields] as string[] | undefined)
      const former = touched.size > 0 ? { ...(stored[formerValues] as Values | undefined) } : {}
      // Of a document its changed keys may stand there.
      const isTouched = (name: string): boolean =>
        touched.has(name) || [...touched].some((one) => one.startsWith(documentKey(name, '')))
      let changed = false
      for (const name of [...changeable, ...Object.keys(given).filter(isExtraField)]) {
        changed ||= differs(given[name], stored[name])
        const value = changedValue(given[name], stored[name])
        if (value !== stored[name]) {
          if (isKept(name) && !isTouched(name)) former[name] = stored[name]
          touched.add(name)
        }
        stored[name] = value
      }
      if (touched.size > 0) stored[changedFields] = [...touched]
      if (keepsFormer && touched.size > 0) stored[formerValues] = former
      record.deviceID = changedValue(given.deviceID, getLocalStore('deviceID')) as string | null
      record.updateTicker = getsetCurrentTickCount(table)
      if (changed) markUnsaved()
      afterChange?.(record)
      return record
    },
  }
}

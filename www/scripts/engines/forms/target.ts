import { isCellId, isRecordPart, numberOf, partOf } from '#base'
import { filterObject, tableIdent, tableLookup } from '#config'
import { jobID } from '#records'
import { getAnyStore, getLocalStore, type KeyOf, type PlainKeys } from '#store'

export interface Target {
  table: number
  field: string
  recordID: string | number | null
}

/** A new job may have got its number since. */
export const isSameRecord = (a: Target, b: Target): boolean =>
  a.recordID === b.recordID || jobID(a.recordID) === jobID(b.recordID)

/** The record field that a control's id leads to: the row's own record in a table, else the one that the block shows. */
export function targetOf(id: string): Target {
  const table = numberOf(id, 'table')
  const record = partOf(id, 'record')
  const field = partOf(id, 'field') ?? ''
  if (table === tableIdent.ciCompanyAtomicTestTable) return { table, field, recordID: record || null }
  if (isRecordPart(record)) return { table, field, recordID: record }
  const key = filterObject(tableLookup, 'iTable', table)?.sID
  return { table, field, recordID: key ? (getAnyStore(key) as string | number | null) : null }
}

/** The record of a cell, or the one that a key of the store names. */
export const recordOr = <Key extends KeyOf<string | number>>(id: string, key: Key): string | PlainKeys[Key] | null =>
  (isCellId(id) && partOf(id, 'record')) || getLocalStore(key)

import { filterObject, tableIdent, tableLookup } from '#config'
import { getAnyStore, getLocalStore, type KeyOf, type PlainKeys } from '#store'

/** Fields of an id of a bound control, joined by "*". Cells of a table have four or five more than controls of a form. */
const place = {
  updateRow: 0,
  table: 1,
  field: 2,
  entry: 3,
  block: 4,
  sequence: 5,
  record: 6,
  rowTag: 7,
  row: 8,
  column: 9,
  listValue: 10,
} as const
type Place = keyof typeof place

const formFields = 6

export const partOf = (id: string, part: Place): string | undefined => id.split('*')[place[part]]
export const numberOf = (id: string, part: Place): number => Number.parseInt(partOf(id, part) ?? '', 10)

const named = (record: string | undefined): record is string =>
  record !== undefined && !['other', 'mod'].includes(record)

/** Whether the id belongs to a table: to a cell, or to the control of the dialog that edits it. */
export const isCellId = (id: string): boolean => named(partOf(id, 'record'))
export const isFormId = (id: string): boolean => id.split('*').length === formFields

export const withField = (id: string, field: string): string => withPart(id, 'field', field)

function withPart(id: string, part: Place, value: string): string {
  const parts = id.split('*')
  parts[place[part]] = value
  return parts.join('*')
}

/** The control or cell whose dialog control ends in "*mod" or "*other". */
export const ownerOf = (id: string): string => id.slice(0, id.lastIndexOf('*'))

/** The id under which a typed text takes the place of an entry of the list. */
export const otherId = (listID: string): string => `${ownerOf(listID)}*other`

/** Radio buttons have one field more than their set. */
export const setId = (id: string): string => id.split('*').slice(0, formFields).join('*')

export interface Target {
  table: number
  field: string
  recordID: string | number | null
}

/** The record field that an id leads to: the row's own record in a table, else the one that the block shows. */
export function targetOf(id: string): Target {
  const parts = id.split('*')
  const table = Number.parseInt(parts[place.table] ?? '', 10)
  const record = parts[place.record]
  const field = parts[place.field] ?? ''
  if (table === tableIdent.ciCompanyAtomicTestTable) return { table, field, recordID: record || null }
  if (named(record)) return { table, field, recordID: record }
  const key = filterObject(tableLookup, 'iTable', table)?.sID
  return { table, field, recordID: key ? (getAnyStore(key) as string | number | null) : null }
}

/** The record of a cell, or the one that a key of the store names. */
export const recordOr = <Key extends KeyOf<string | number>>(id: string, key: Key): string | PlainKeys[Key] | null =>
  (isCellId(id) && partOf(id, 'record')) || getLocalStore(key)

/** Tables that a schema version moved from the key-value store into the record database. */
import { readEntry, writeEntry } from './entries.ts'

export const IDBReferenceTypes = { iStore: 1, iIndex: 2 } as const

export const IDBReferenceTypesAddedToCurrentVersion = [
  { refName: 'board', refUniqueID: 'boardID', refType: IDBReferenceTypes.iStore },
] as const

type Row = Record<string, unknown>

/** Until the database has the store of such a table, its list in the key-value store is the table. */
export const movedTable = (sStore: string) =>
  IDBReferenceTypesAddedToCurrentVersion.find(({ refName }) => refName === sStore)

export const listedRows = (sStore: string): Row[] | null => readEntry(sStore) as Row[] | null

export function putListedRows(sStore: string, refUniqueID: string, given: readonly Row[]): void {
  if (given.length === 0) return
  let list = listedRows(sStore) ?? []
  for (const row of given) {
    const known = list.some((one) => one[refUniqueID] === row[refUniqueID])
    list = known ? list.map((one) => (one[refUniqueID] === row[refUniqueID] ? row : one)) : [...list, row]
  }
  writeEntry(sStore, list)
}

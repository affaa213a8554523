/** Tables as the sync reads and writes them, wherever they live. */
import { type TableRow, tableLookup } from '#config'
import { getIDBStoreInclEmptyP, getLocalStore, mergeIDBStoreP, setStore } from '#store'
import type { Row } from './answers.ts'

/** A table that is exchanged with the service. */
export type SyncTable = TableRow & { iTable: NonNullable<TableRow['iTable']>; sWSRoutine: string }

const isExchanged = (row: TableRow): row is SyncTable =>
  row.iTable !== undefined &&
  row.sWSRoutine !== undefined &&
  (row.sType === 'table' || row.sType === 'tableLocalFormat')

export const syncTable = (iTable: number): SyncTable | undefined =>
  tableLookup.find((row): row is SyncTable => row.iTable === iTable && isExchanged(row))

export const scopeOf = (iTable: number): TableRow['sTableType'] =>
  tableLookup.find((row) => row.iTable === iTable)?.sTableType

/** An empty list for an empty table; rejects when it cannot be read, which must never pass for an empty one. */
export async function readRows(table: TableRow): Promise<Row[]> {
  if (table.sStorageType === 'database') return getIDBStoreInclEmptyP(table.sStore)
  return getLocalStore(table.sStore) ?? []
}

/**
 * Changes the rows that are due, each as it is stored at that moment; those for which `change` gives null go. A table
 * without such rows is only read: it may be that of another job by now, which this page must not write.
 */
export async function changeRows(
  table: TableRow,
  isDue: (row: Row) => boolean,
  change: (row: Row) => Row | null,
): Promise<void> {
  const { sStore, sStorageType, sKey, sID } = table
  if (sStorageType === 'database') {
    const keyField = sKey === 'autoincrement' ? 'id' : sID
    const keys = (await readRows(table)).filter(isDue).map((row) => row[keyField] as IDBValidKey)
    await mergeIDBStoreP(sStore, keys, (row: Row | undefined) => (row && isDue(row) ? change(row) : undefined))
    return
  }
  // Nothing is awaited between reading the list and writing it back: an edit in between would vanish.
  const list: Row[] = getLocalStore(sStore) ?? []
  if (!list.some(isDue)) return
  const changed = list.flatMap<Row>((row) => (isDue(row) ? (change(row) ?? []) : row))
  await setStore(sStore, changed)
}

/** The id of a row, for a group link that of the linked item. */
export function idOf(table: TableRow, row: Row): string | number {
  const id = row[table.sID] as string | number
  return table.sIDType === 'integer' ? Number.parseInt(String(id), 10) : id
}

/** Rows of one table compare by this: a link by its item and group. */
export const keyOf = (table: TableRow, row: Row): string | number =>
  table.sAddType === 'groupIDB' ? `${row[table.sID]} ${row.groupID}` : idOf(table, row)

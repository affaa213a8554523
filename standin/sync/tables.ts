import { type TableIdent, type TableRow, tableIdent, tableLookup } from '#config'
import type { Row } from '#engines/sync/answers.ts'
import { idOf, Malformed } from '../sent.ts'

/** A table that devices and the service exchange. */
export type Table = TableRow & { iTable: TableIdent; sWSRoutine: string; sTableType: 'company' | 'inspection' }

export const tables = tableLookup.filter((row): row is Table => row.sWSRoutine !== undefined)
export const companyTables = tables.filter((table) => table.sTableType === 'company')
export const jobTables = tables.filter((table) => table.sTableType === 'inspection')

export function tableOf(id: unknown): Table {
  const table = tables.find(({ iTable }) => iTable === idOf(id))
  if (!table) throw new Malformed('No table has this id.')
  return table
}

export const jobTable = tableOf(tableIdent.ciInspectionTable)
export const isLog = (table: Table): boolean => table.iTable === tableIdent.ciInspectionLogTable

/** The table that links this one's items to user groups, or nothing. */
export const linkTableOf = (table: Table): Table | undefined => tables.find((link) => link.iItemStore === table.iTable)

/** A link is known by its pair: an item is in a group once. */
export const keyOf = (table: Table, row: Row): string =>
  table.iItemStore ? `${row[table.sID]} ${row.groupID}` : String(row[table.sID])

export const isLive = (row: Row): boolean => row.statusCode !== 'D' && row.inspectionStatus !== 'D'

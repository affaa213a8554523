import { tableIdent } from '../../www/scripts/config/index.ts'
import type { Books } from '../sync/books.ts'
import { tableOf } from '../sync/tables.ts'

/** Records that a company may share by user group. */
export const groupable = [
  tableIdent.ciInspectionTable,
  tableIdent.ciMasterTestInstrumentTable,
  tableIdent.ciCircuitMasterTable,
  tableIdent.ciMasterPersonTable,
]

export const groupedTables = (books: Books): { dbTableID: number; useGroups: boolean }[] =>
  groupable.map((dbTableID) => ({ dbTableID, useGroups: books.isGrouped(tableOf(dbTableID)) }))

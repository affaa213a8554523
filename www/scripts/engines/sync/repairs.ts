/** Stamps that would keep a changed record from the service are put right before every run. */
import { tableIdent } from '#config'
import { editTickCountTable, getLocalStore, getsetCurrentTickCount, getTickCountTable, logError } from '#store'
import type { Row } from './answers.ts'
import { held, isPassedOver } from './rules/select-rows.ts'
import { changeRows, type SyncTable, syncTable } from './tables.ts'

/** Gives the rows that no run would find a stamp that the next one finds. Answers whether there were any. */
async function repairRows(table: SyncTable): Promise<boolean> {
  const { browserTicker, serverTicker } = getTickCountTable(table.iTable)
  // Above the table's counter: another page has written over that.
  const isLost = (ticker: unknown): boolean => ticker === held || Number(ticker) > browserTicker
  const isChangeLost = (row: Row): boolean => isLost(row.updateTicker) || isPassedOver(row, serverTicker)
  let stamp: number | undefined
  await changeRows(
    table,
    (row) => isChangeLost(row) || isLost(row.additionTicker),
    (row) => {
      stamp ??= getsetCurrentTickCount(table.iTable)
      return {
        ...row,
        ...(isChangeLost(row) && { updateTicker: stamp }),
        ...(isLost(row.additionTicker) && { additionTicker: stamp }),
      }
    },
  )
  return stamp !== undefined
}

const groupTables = [
  tableIdent.ciInspectionGroupTable,
  tableIdent.ciMasterTestInstrumentGroupTable,
  tableIdent.ciCircuitMasterGroupTable,
  tableIdent.ciMasterPersonGroupTable,
  tableIdent.ciAssetGroupTable,
]

/** Links whose stamps lie above their table's counter count as changed for ever. */
export async function checkGroupTableTickCounts(): Promise<void> {
  for (const iTable of groupTables) {
    const table = syncTable(iTable)
    try {
      if (table && (await repairRows(table)))
        logError('checkGroupTableTickCounts', `Group tick counts reset for ${table.sStore}`)
    } catch (error) {
      logError('checkGroupTableTickCounts', `Group tick count check failed for ${table?.sStore} | ${error}`)
    }
  }
}

/**
 * Records that changed while their table was being synchronised, or whose counter another page has written over, get
 * a stamp that the next run finds. A table's mark goes only when a look at it finds none: the page may close in the middle.
 */
export async function checkTablesForNegativeTickCounts(): Promise<void> {
  const rows = getLocalStore('tickCountTable') ?? []
  for (const { dbTableID, dataAddedDuringSync } of rows) {
    const table = dataAddedDuringSync ? syncTable(dbTableID) : undefined
    if (!table) continue
    try {
      const isRepaired = await repairRows(table)
      const isQuiet = !getTickCountTable(dbTableID).synchInProgress
      if (!isRepaired && isQuiet) editTickCountTable({ dbTableID, dataAddedDuringSync: false })
      if (isRepaired && dbTableID !== tableIdent.ciInspectionLogTable)
        logError('checkTablesForNegativeTickCounts', `Tick counts replaced for ${table.sStore}`)
    } catch (error) {
      logError('checkTablesForNegativeTickCounts', `Negative tick count check failed for ${table.sStore} | ${error}`)
    }
  }
}

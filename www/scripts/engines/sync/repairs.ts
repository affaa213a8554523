/** Stamps that would keep a changed record from the service are put right before every run. */
import { tableIdent } from '#config'
import {
  editTickCountTable,
  getLocalStore,
  getsetCurrentTickCount,
  getTickCountTable,
  logError,
  mergeIDBStoreP,
  setStore,
} from '#store'
import type { Row } from './answers.ts'
import { held, isHeld } from './rules/select-rows.ts'
import { keyOf, readRows, type SyncTable, syncTable } from './tables.ts'

const groupTables = [
  tableIdent.ciInspectionGroupTable,
  tableIdent.ciMasterTestInstrumentGroupTable,
  tableIdent.ciCircuitMasterGroupTable,
  tableIdent.ciMasterPersonGroupTable,
  tableIdent.ciAssetGroupTable,
]

const stampWhere = (row: Row, isWrong: (ticker: unknown) => boolean, ticker: number): Row => ({
  ...row,
  ...(isWrong(row.updateTicker) ? { updateTicker: ticker } : {}),
  ...(isWrong(row.additionTicker) ? { additionTicker: ticker } : {}),
})

async function repairGroupTable(table: SyncTable): Promise<void> {
  const { browserTicker } = getTickCountTable(table.iTable)
  const isAhead = (ticker: unknown): boolean => Number(ticker) > browserTicker
  const rows = (await readRows(table)).filter((row) => isAhead(row.updateTicker) || isAhead(row.additionTicker))
  if (rows.length === 0) return
  const ticker = getsetCurrentTickCount(table.iTable)
  await setStore(
    table.sStore,
    rows.map((row) => stampWhere(row, isAhead, ticker)),
  )
  logError('checkGroupTableTickCounts', `Group tick counts reset for ${table.sStore}`)
}

/** Links whose stamps lie above their table's counter count as changed for ever. */
export async function checkGroupTableTickCounts(): Promise<void> {
  for (const iTable of groupTables) {
    const table = syncTable(iTable)
    try {
      if (table) await repairGroupTable(table)
    } catch (error) {
      logError('checkGroupTableTickCounts', `Group tick count check failed for ${table?.sStore} | ${error}`)
    }
  }
}

const isHeldTicker = (ticker: unknown): boolean => ticker === held

/** Returns how many rows were held. */
async function repairHeldRows(table: SyncTable): Promise<number> {
  const { iTable, sStore, sStorageType, sAddType } = table
  const stamp = (ticker: number) => (row: Row) => (isHeld(row) ? stampWhere(row, isHeldTicker, ticker) : row)
  const rows = sStorageType === 'database' ? await readRows(table) : (getLocalStore(sStore) ?? [])
  const due = rows.filter(isHeld)
  if (due.length === 0) return 0
  const stamped = stamp(getsetCurrentTickCount(iTable))
  if (sStorageType !== 'database') await setStore(sStore, rows.map(stamped))
  else if (sAddType === 'groupIDB') await setStore(sStore, due.map(stamped))
  else
    await mergeIDBStoreP(
      sStore,
      due.map((row) => keyOf(table, row)),
      (row) => row && stamped(row),
    )
  if (iTable !== tableIdent.ciInspectionLogTable)
    logError('checkTablesForNegativeTickCounts', `Negative tick counts replaced for ${sStore}`)
  return due.length
}

/**
 * Records that changed while their table was being synchronised get a stamp that the next run finds. A table's mark
 * goes only when a look at it finds none: the page may close in the middle of this.
 */
export async function checkTablesForNegativeTickCounts(): Promise<void> {
  const rows = getLocalStore('tickCountTable') ?? []
  for (const { dbTableID, dataAddedDuringSync } of rows) {
    const table = dataAddedDuringSync ? syncTable(dbTableID) : undefined
    if (!table) continue
    try {
      const held = await repairHeldRows(table)
      const isQuiet = !getTickCountTable(dbTableID).synchInProgress
      if (held === 0 && isQuiet) editTickCountTable({ dbTableID, dataAddedDuringSync: false })
    } catch (error) {
      logError('checkTablesForNegativeTickCounts', `Negative tick count check failed for ${table.sStore} | ${error}`)
    }
  }
}

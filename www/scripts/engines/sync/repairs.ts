/** Stamps that would keep a changed record from the service are put right before every run. */
import { tableIdent } from '#config'
import {
  type CounterRow,
  editTickCountTable,
  getLocalStore,
  getsetCurrentTickCount,
  getTickCountTable,
  logError,
  mergeIDBStoreP,
  setStore,
} from '#store'
import type { Row } from './answers.ts'
import { held, isPassedOver } from './rules/select-rows.ts'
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

/** A stamp that no run would find: held, or above the table's counter, which the browser had no time to write down. */
const isLost =
  ({ browserTicker }: CounterRow) =>
  (ticker: unknown): boolean =>
    ticker === held || Number(ticker) > browserTicker

/** Returns how many rows had such stamps. */
async function repairRows(table: SyncTable): Promise<number> {
  const { iTable, sStore, sStorageType, sAddType } = table
  const counter = getTickCountTable(iTable)
  const isWrong = isLost(counter)
  const isDue = (row: Row): boolean =>
    isWrong(row.updateTicker) || isWrong(row.additionTicker) || isPassedOver(row, counter.serverTicker)
  const rows = sStorageType === 'database' ? await readRows(table) : (getLocalStore(sStore) ?? [])
  const due = rows.filter(isDue)
  if (due.length === 0) return 0
  const ticker = getsetCurrentTickCount(iTable)
  const stamped = (row: Row): Row => {
    if (!isDue(row)) return row
    return {
      ...stampWhere(row, isWrong, ticker),
      ...(isPassedOver(row, counter.serverTicker) && { updateTicker: ticker }),
    }
  }
  if (sStorageType !== 'database') await setStore(sStore, rows.map(stamped))
  else if (sAddType === 'groupIDB') await setStore(sStore, due.map(stamped))
  else
    await mergeIDBStoreP(
      sStore,
      due.map((row) => keyOf(table, row)),
      (row) => row && stamped(row),
    )
  if (iTable !== tableIdent.ciInspectionLogTable)
    logError('checkTablesForNegativeTickCounts', `Tick counts replaced for ${sStore}`)
  return due.length
}

/**
 * Records that changed while their table was being synchronised, or shortly before the browser was ended, get a stamp
 * that the next run finds. A table's mark goes only when a look at it finds none: the page may close in the middle.
 */
export async function checkTablesForNegativeTickCounts(): Promise<void> {
  const rows = getLocalStore('tickCountTable') ?? []
  for (const { dbTableID, dataAddedDuringSync } of rows) {
    const table = dataAddedDuringSync ? syncTable(dbTableID) : undefined
    if (!table) continue
    try {
      const repaired = await repairRows(table)
      const isQuiet = !getTickCountTable(dbTableID).synchInProgress
      if (repaired === 0 && isQuiet) editTickCountTable({ dbTableID, dataAddedDuringSync: false })
    } catch (error) {
      logError('checkTablesForNegativeTickCounts', `Negative tick count check failed for ${table.sStore} | ${error}`)
    }
  }
}

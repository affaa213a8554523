/** What the service made of a table's rows becomes the device's copy of the table. */
import { ciLogConflict, ciLogCreate, ciLogError, ciLogModify, ciLogMonitor, ciLogUpload, tableIdent } from '#config'
import { CreateMessageLogLocal, type LogParams, writeEntry } from '#store'
import { type Applier, describe, guarded, idsOf, inOrder, kindOf, onlineRow, type Result } from './answers.ts'
import { isHeld, releaseChanges } from './held.ts'
import { say } from './log.ts'
import { isRefusal, tellRefusals } from './refusals.ts'
import { endSync, type Rules } from './rules.ts'
import { getStore, type Row, same } from './store.ts'
import { type TableStrings, tableStringLookup } from './tables.ts'

const { ciCircuitTable, ciInspectionLogTable, ciObservationTable, ciScheduleInspectionTable } = tableIdent

/** Rows without a number of their own on the service: every one that it adds is new. */
const unnumbered: readonly number[] = [ciScheduleInspectionTable, ciInspectionLogTable]
/** 21: addresses */
const unlogged: readonly number[] = [...unnumbered, ciObservationTable, ciCircuitTable, 21]

const logTypes = new Map([
  ['Add', ciLogCreate],
  ['ReplaceID', ciLogCreate],
  ['Update', ciLogModify],
  ['Conflict', ciLogConflict],
])

/** The number that the service gave an observation replaces the negative one of the device, wherever that stands. */
function renumber(rows: readonly Row[], { offlineID, onlineID }: ReturnType<typeof idsOf>): void {
  const row = rows.find(({ observationID }) => observationID === offlineID)
  if (row) row.observationID = onlineID
  if (same(getStore('observationID'), offlineID)) writeEntry('observationID', onlineID)
  writeEntry('deviceOfflineIDs', [...(getStore<Row[]>('deviceOfflineIDs') ?? []), { offlineID, onlineID }])
}

/** An edit that the service's copy does not know of is newer. */
const merge = (row: Row, online: Row): Row => {
  if (!isHeld(row)) return online
  return 'clusterID' in row ? { ...row, clusterID: online.clusterID } : row
}

/** Changes the list itself. Answers what was done, for the log. An answer without a row changes nothing. */
function take({ iTable, sID }: TableStrings, rows: Row[], result: Result, online: Row | undefined): string {
  const kind = kindOf(result)
  const isMeant = (row: Row): boolean => same(row[sID], result.keyValue)
  if (kind === 'Add' && online) {
    if (!unnumbered.includes(iTable) && rows.some(isMeant)) return 'NoAdd'
    rows.push(online)
  }
  if (kind === 'Update' && online)
    for (const [at, row] of rows.entries()) if (isMeant(row)) rows[at] = merge(row, online)
  if (kind === 'RemoveLog') {
    const at = rows.findIndex(({ inspectionLogID }) => same(inspectionLogID, result.keyValue))
    if (at >= 0) rows.splice(at, 1)
  }
  if (kind === 'ReplaceID' && iTable === ciObservationTable) renumber(rows, idsOf(result))
  else if (kind === 'ReplaceID' && !unnumbered.includes(iTable)) {
    const row = rows.find((one) => one[sID] === result.keyValue)
    if (row) row.clusterID = idsOf(result).onlineID
  }
  return result.synchType
}

export const createRowsApplier = (rules: Rules, redraw: (iTable: number) => Promise<void>): Applier =>
  guarded('onUploadTableOfflineData', ({ tableID, tickCount, synchList = [] }) => {
    const table = tableStringLookup(tableID) as TableStrings
    const { sStore, sTable, sLinkStore } = table
    const rows = getStore(sStore) as Row[]
    const entries: LogParams[] = []
    for (const result of inOrder(synchList)) {
      const online = onlineRow(result)
      const done = take(table, rows, result, online)
      if (!unlogged.includes(tableID))
        entries.push({
          iLogType: isRefusal(result) && done !== 'NoAdd' ? ciLogError : (logTypes.get(kindOf(result)) ?? ciLogMonitor),
          sDetails: 'onUploadTableOfflineData - Log',
          sDetails2: `${done}${describe(table, online)} | Table: ${tableID} | At synch: ${tickCount}`,
        })
    }
    writeEntry(sStore, rows)
    endSync(rules, tableID, tickCount)
    for (const key of [sStore, sLinkStore]) if (key) releaseChanges(rules, tableID, key)
    // The log is a table too: what is written to it before its rows are stored would be lost.
    for (const entry of entries) CreateMessageLogLocal(entry)
    tellRefusals(
      sTable,
      synchList.filter(({ synchType }) => synchType !== 'NoAdd'),
    )
    void redraw(tableID)
    say(ciLogUpload, `onUploadTableOfflineData | Synched | Table: ${tableID} | At synch: ${tickCount}`)
  })

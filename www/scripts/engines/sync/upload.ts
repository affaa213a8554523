/** One table's part of a run: its changed rows go up, what the service made of them and what others changed come back. */
import { highTimeout } from '#cloud'
import { ciLogSync } from '#config'
import { changedFields, formerValues, madeAs } from '#records'
import { type CounterRow, editTickCountTable, getLocalStore, getTickCountTable, logEntry, logError } from '#store'
import type { Row, UploadAccepted, UploadRequest } from './answers.ts'
import { onUploadTableOfflineData } from './apply.ts'
import { makerOf, withOwnIDs } from './job-id.ts'
import { noteWork } from './patience.ts'
import {
  createStringsForSyncModal,
  replaceFieldOnModal,
  updateParaOnModal,
  updateProgressBarOnModal,
} from './progress/lines.ts'
import type { Counters } from './rules/next-counters.ts'
import { isOfRun, selectRows, splitChunkFromArray } from './rules/select-rows.ts'
import { askService, finishedUpload } from './service.ts'
import { hasLeftJob } from './settle.ts'
import { readRows, type SyncTable } from './tables.ts'
import { beginUpload, endUpload, isCurrent, isUploading, type Run } from './uploads.ts'

export interface TableEnd {
  iTable: number
  /** Changed rows that wait for the next run. */
  left: number
  /** Rows that others had changed too were put together: they go with the next pass, whatever the run wants. */
  hasMerged?: boolean
  /** The service did not take some of the rows: they stay on the device alone. */
  hasRefused?: boolean
  /** Another run has the table in hand. */
  busy?: boolean
}

/** JSON text leaves out what is undefined. Taking the fields out of each copy would hold up the page. */
const asSent = (row: Row): Row => ({
  ...row,
  ...makerOf(row),
  [changedFields]: undefined,
  [formerValues]: undefined,
  [madeAs]: undefined,
})

async function send(run: Run, table: SyncTable, rows: Row[], counter: CounterRow): Promise<string | number> {
  const maker = rows.map(makerOf).find(Boolean)
  const body: UploadRequest = {
    companyID: getLocalStore('companyID'),
    oUploadIDs: {
      inspectionID: run.iInspection as number,
      userName: run.sUserName as string,
      tableID: table.iTable,
      groupID: null,
      deviceID: getLocalStore('deviceID'),
      taskDescription: `Sync table ${table.sTable}`,
      ...maker,
    },
    offlineRows: rows.map(asSent),
    offlineTickCount: counter,
  }
  const accepted = await askService<UploadAccepted | null>(table.sWSRoutine, { ...body }, highTimeout)
  if (!accepted?.TaskID) throw new Error('The service gave no task for the upload')
  return accepted.TaskID
}

function waitForOther(table: SyncTable, counter: CounterRow): TableEnd {
  const sending = counter.dataRecordsBeingSynced || 0
  const all = counter.dataTotalRecordsStillToSync || 0
  updateParaOnModal('', table.sStore, 'syncStage', createStringsForSyncModal(table.sTable, sending, all).sUploadString)
  return { iTable: table.iTable, left: all - sending, busy: true }
}

function choose(run: Run, table: SyncTable, rows: Row[], counter: CounterRow, bAddAll: boolean): Row[] {
  if (bAddAll) return rows.filter((row) => isOfRun(table, row, run.iInspection))
  const { rows: selected, incomplete } = selectRows(table, rows, counter, run.iInspection)
  for (const row of incomplete)
    logError('uploadStore', `Not null IDs in ${table.sStore} were null | Record: ${JSON.stringify(row)}`)
  if (selected.length > 0) {
    const ids = selected
      .slice(0, 20)
      .map((row) => `${row[table.sID]} | AT: ${row.additionTicker} | UT: ${row.updateTicker}`)
    logEntry('uploadStore', ` IDs: ${ids.join(', ')} | Rows: ${selected.length} | Table: ${table.iTable}`, ciLogSync)
  }
  return selected
}

/** Rejects when the table was not brought into step; its rows are then selected again by the next run. */
export async function uploadTableData(run: Run, table: SyncTable, bAddAll: boolean): Promise<TableEnd> {
  const { iTable, sStore } = table
  const counter = getTickCountTable(iTable)
  if (counter.synchInProgress || isUploading(iTable)) return waitForOther(table, counter)
  const upload = beginUpload(table, run)
  try {
    const stored = await readRows(table)
    // The user has opened another job since the run began: its records must not go to the one that he left.
    if (hasLeftJob(table, run.iInspection)) {
      endUpload(upload)
      return { iTable, left: 0 }
    }
    const selected = choose(run, table, stored, counter, bAddAll)
    const [rows, later] = splitChunkFromArray(iTable, selected)
    editTickCountTable({
      dbTableID: iTable,
      dataRecordsBeingSynced: rows.length,
      dataTotalRecordsStillToSync: selected.length,
    })
    const texts = createStringsForSyncModal(table.sTable, rows.length, selected.length)
    const note = texts.sSyncInBatchesMessage
    if (note) replaceFieldOnModal('syncMessage', '', note, note)
    updateParaOnModal('', sStore, 'syncStage', texts.sUploadString)
    const expectAnswer = (): void => noteWork(upload, rows.length)
    expectAnswer()
    const answer = await finishedUpload(await send(run, table, rows, counter), sStore, expectAnswer)
    const result = withOwnIDs(answer, rows)
    if (!isCurrent(upload)) throw new Error('The answer came too late')
    updateParaOnModal('', sStore, 'syncStage', texts.sUpdateString)
    const end = (counters?: Counters): void => endUpload(upload, counters)
    const { hasMerged, hasRefused } = await onUploadTableOfflineData({ run, table, counter, rows, result, end })
    updateParaOnModal('', sStore, 'syncStage', texts.sCompleteString)
    updateProgressBarOnModal('syncProgressBar')
    return { iTable, left: later.length, ...(hasMerged && { hasMerged }), ...(hasRefused && { hasRefused }) }
  } catch (error) {
    logError('uploadStore', `It has not been possible to synch ${sStore} data | ${error}`, error)
    endUpload(upload)
    throw error
  }
}

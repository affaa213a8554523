/** One request per table: the changed rows go up, and an applier takes in what the service answers. */
import { getAjaxP } from '#cloud'
import { ciLogError, ciLogModify, ciLogMonitor, ciLogUpload, csDeleted, tableIdent } from '#config'
import { CreateMessageLogLocal } from '#store'
import type { Applier, Appliers, UploadAnswer } from './answers.ts'
import { held, holdChanges, rowsOf, tickers } from './held.ts'
import { say, timed } from './log.ts'
import type { Rules } from './rules.ts'
import { getStore, type Row, same } from './store.ts'
import { isOfJob, type TableStrings, tableStringLookup } from './tables.ts'

/** Deleted before the service had it. */
const isGone = ({ statusCode, observationID, clusterID }: Row): boolean =>
  statusCode === csDeleted && (Number(observationID) < 0 || same(clusterID, -1))

function isComplete({ sStore, sID, lNotNullIDs = [] }: TableStrings, row: Row): boolean {
  if (lNotNullIDs.every((field) => row[field])) return true
  CreateMessageLogLocal({
    iLogType: ciLogError,
    sDetails: 'uploadTableDataP',
    sDetails2: `Not null IDs in ${sStore} were null | Record: ${row[sID]} | Page: ${getStore('sPage')}`,
  })
  return false
}

/** Time in ms after which the activity log no longer counts as being sent. */
const logTimeout = 600_000

export function createUploads(older: boolean, { getTickCountTable, editTickCountTable }: Rules) {
  const timers = new Map<number, ReturnType<typeof setTimeout>>()

  /** The flag of a table, which falls by itself when no answer lowers it. */
  function setSynchInProgress(iTable: unknown, bSet: boolean): void {
    if (typeof iTable !== 'number') return
    editTickCountTable({ dbTableID: iTable, synchInProgress: bSet })
    clearTimeout(timers.get(iTable))
    timers.delete(iTable)
    if (!bSet) return
    timers.set(
      iTable,
      setTimeout(() => setSynchInProgress(iTable, false), logTimeout),
    )
  }

  /** The changed rows of a table as they are sent: held ones with its counter. From here on its edits are held. */
  function choose(table: TableStrings, ...lists: (readonly Row[])[]): Row[][] {
    const { browserTicker, serverTicker } = getTickCountTable(table.iTable)
    if (!(browserTicker > serverTicker)) return lists.map(() => [])
    editTickCountTable({ dbTableID: table.iTable, synchInProgress: true })
    const release = (row: Row): Row => {
      const released = { ...row }
      for (const field of tickers) if (same(row[field], held)) released[field] = browserTicker
      return released
    }
    return lists.map((rows) =>
      rows
        .map(release)
        .filter((row) => tickers.some((field) => Number(row[field]) > serverTicker))
        .filter((row) => !isGone(row) && isComplete(table, row)),
    )
  }

  /** Called in one turn with the reading of the rows: an edit in between would be lost. */
  async function send(table: TableStrings, iInspection: unknown, userName: unknown, content: Row, apply: Applier) {
    const { iTable, sStore, sLinkStore, sWSRoutine, scope } = table
    // The activity log always goes whole.
    const read = (scope === 'log' ? [] : [sStore, sLinkStore]).flatMap((key) =>
      key ? [[key, rowsOf(getStore(key))] as const] : [],
    )
    const oUploadIDs = {
      inspectionID: iInspection,
      userName,
      tableID: iTable,
      groupID: null,
      deviceID: getStore('deviceID'),
    }
    say(ciLogUpload, `Synch of ${sStore}s table starting`)
    let result: UploadAnswer
    try {
      const request = getAjaxP<UploadAnswer>(sWSRoutine, { oUploadIDs, ...content })
      result = (await timed(`${sStore} uploadTableDataP getAjaxP time took`, request)).result
    } catch (failure) {
      CreateMessageLogLocal({
        iLogType: ciLogMonitor,
        sDetails: scope === 'record' ? 'uploadRecordDataP' : 'uploadTableDataP',
        sDetails2: `It has not been possible to synch ${sStore} data | Page: ${getStore('sPage')}`,
      })
      console.error(`KorrantLogType: ${ciLogError}`, failure)
      throw failure
    }
    const isOtherJob = isOfJob(table) && !same(getStore('inspectionID'), iInspection)
    // The answer is for a job that has left the device, or for data that was cleared.
    if (isOtherJob || !getStore(sStore)) editTickCountTable({ dbTableID: iTable, synchInProgress: false })
    else {
      for (const [key, rows] of read) holdChanges(key, rows)
      apply(result)
    }
    return result
  }

  function skip(iTable: number, routine: string): true {
    if (!older && iTable === tableIdent.ciInspectionLogTable) setSynchInProgress(iTable, false)
    say(ciLogModify, `${routine} | Synch of ${tableStringLookup(iTable)?.sStore}s table skipped`)
    return true
  }

  /** Sends the changed rows of a list, or with `bAddAll` every row. Resolves when the answer was applied. */
  async function uploadStore(
    rows: readonly Row[],
    iInspection: unknown,
    sUserName: unknown,
    table: TableStrings,
    fWSCallback: Applier,
    bAddAll: boolean,
  ): Promise<UploadAnswer> {
    const links = (table.sLinkStore && getStore<Row[]>(table.sLinkStore)) || []
    const offlineTickCount = getTickCountTable(table.iTable)
    const [offlineRows, offlineLinks] = bAddAll ? [rows, links] : choose(table, rows, links)
    return send(table, iInspection, sUserName, { offlineRows, offlineTickCount, offlineLinks }, fWSCallback)
  }

  return {
    setSynchInProgress,
    uploadStore,

    /** Resolves with true when the device does not have the table. */
    async uploadTableDataP(
      iInspection: unknown,
      sUserName: unknown,
      iTable: number,
      fWSCallback: Applier,
      bAddAll = false,
    ): Promise<UploadAnswer | true> {
      const table = tableStringLookup(iTable)
      const rows = table && getStore<Row[]>(table.sStore)
      return table && rows
        ? uploadStore(rows, iInspection, sUserName, table, fWSCallback, bAddAll)
        : skip(iTable, 'uploadTableDataP')
    },

    /** The same for a record of the job. That of a job which the service does not have yet goes in any case. */
    async uploadRecordDataP(
      iInspection: unknown,
      iTable: number,
      fWSCallback: Applier,
      bAddAll = false,
    ): Promise<UploadAnswer | true> {
      const table = tableStringLookup(iTable)
      const record = table && getStore<Row>(table.sStore)
      if (!table || !record) return skip(iTable, 'uploadRecordDataP')
      const offlineTickCount = getTickCountTable(iTable)
      const goes = bAddAll || Number(iInspection) < -1
      const offlineRow = (goes ? record : choose(table, [record])[0]?.[0]) ?? null
      return send(table, iInspection, null, { offlineRow, offlineTickCount }, fWSCallback)
    },
  }
}
export type Uploads = ReturnType<typeof createUploads>

/** A list or the job's one record, whichever the table is. */
export const uploadTable = (
  { uploadRecordDataP, uploadTableDataP }: Uploads,
  { onUploadRecordOfflineData, onUploadTableOfflineData }: Appliers,
  { iInspection, sUserName }: { iInspection: unknown; sUserName: unknown },
  iTable: number,
  bAddAll = false,
): Promise<UploadAnswer | true> =>
  tableStringLookup(iTable)?.scope === 'record'
    ? uploadRecordDataP(iInspection, iTable, onUploadRecordOfflineData, bAddAll)
    : uploadTableDataP(iInspection, sUserName, iTable, onUploadTableOfflineData, bAddAll)

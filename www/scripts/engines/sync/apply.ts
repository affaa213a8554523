/** What a table's upload task gave back becomes the device's copy of the table. */
import { ciLogSync, tableIdent } from '#config'
import { type CounterRow, getLocalStore, getTickCountTable, logEntry, mergeIDBStoreP, setStore } from '#store'
import type { Row, SynchResult, UploadResult } from './answers.ts'
import { asks } from './asks.ts'
import { removeItems, requestItemsFromServer } from './items.ts'
import { adoptJobID } from './job-id.ts'
import { rebuild } from './rebuild.ts'
import { forgetRefusals, isRefusal, tellRefusals } from './refusals.ts'
import { followLinks } from './rules/memberships.ts'
import { mergeRow } from './rules/merge-row.ts'
import { type Counters, nextCounters } from './rules/next-counters.ts'
import { idOf, keyOf, readRows, type SyncTable, syncTable } from './tables.ts'
import { type TakenIn, takeIn } from './take-in.ts'
import type { Run } from './uploads.ts'

export interface Applied {
  run: Run
  table: SyncTable
  /** The table's counters when its rows were read. */
  counter: CounterRow
  rows: readonly Row[]
  /** Changed rows that did not fit into this request. */
  later: readonly Row[]
  result: UploadResult
}

function removeLogs(stored: readonly SynchResult[]): void {
  const ids = new Set(stored.map(({ KeyValue }) => KeyValue))
  const list = getLocalStore('inspectionLog')
  if (list && ids.size > 0)
    void setStore(
      'inspectionLog',
      list.filter((row) => !ids.has(row.inspectionLogID as string)),
    )
}

async function followGroups(table: SyncTable, before: readonly Row[], answer: readonly Row[]): Promise<void> {
  const items = table.iItemStore === undefined ? undefined : syncTable(table.iItemStore)
  if (!items) return
  const ids = followLinks(
    before,
    answer,
    (link) => idOf(table, link),
    (link) => keyOf(table, link),
  )
  await removeItems(items, ids.gone)
  if (ids.wanted.length === 0) return
  const [lstIntKey, lstGuidKey] = table.sIDType === 'integer' ? [ids.wanted, []] : [[], ids.wanted]
  void requestItemsFromServer({ iTable: items.iTable, lstIntKey, lstGuidKey }, items.sStore)
}

/** Rows that the service still lacks come above its counter, as they are stored now. */
async function stampAgain(table: SyncTable, rows: readonly Row[], updateTicker: number): Promise<void> {
  const keys = new Set<unknown>(rows.map((row) => keyOf(table, row)))
  const stamp = (row: Row): Row => (keys.has(keyOf(table, row)) ? { ...row, updateTicker } : row)
  if (table.sStorageType !== 'database') {
    const list = getLocalStore(table.sStore)
    if (list) await setStore(table.sStore, list.map(stamp))
  } else if (table.sAddType === 'groupIDB') {
    const links = await readRows(table)
    await setStore(table.sStore, links.filter((link) => keys.has(keyOf(table, link))).map(stamp))
  } else await mergeIDBStoreP(table.sStore, [...keys] as IDBValidKey[], (row) => row && stamp(row))
}

const isConflict = ({ SynchType }: SynchResult): boolean => SynchType === 'Conflict'

/** `kept`: rows that others had changed too are put together and have to be sent again. */
async function takeResults({ table, counter, rows }: Applied, results: readonly SynchResult[]): Promise<TakenIn> {
  const isJobs = table.iTable === tableIdent.ciInspectionTable
  const sent = new Map<unknown, Row>(rows.map((row) => [keyOf(table, row), row]))
  const { serverTicker } = counter
  for (const { SynchType, KeyValue, onlineRow } of results) {
    if (SynchType !== 'ReplaceID' || !onlineRow) continue
    const pair = { offlineID: Number(KeyValue), onlineID: Number(onlineRow.inspectionID) }
    const { onlineID: inspectionID } = pair
    // Compared under the new id, so that only the user's own edits count as newer.
    const under = (row: Row | undefined) => row && { ...row, inspectionID }
    const [job = onlineRow] = await rebuild(table, [onlineRow])
    await adoptJobID(pair, (old) => mergeRow(under(old), job, { sent: under(sent.get(pair.offlineID)), serverTicker }))
  }
  const arrived: Row[] = results.flatMap<Row>(({ SynchType, onlineRow }) =>
    onlineRow && SynchType !== 'ReplaceID' ? onlineRow : [],
  )
  const before = table.sAddType === 'groupIDB' ? await readRows(table) : []
  const conflicts = new Map(
    results.filter(isConflict).map(({ onlineRow, offlineRow }) => [keyOf(table, onlineRow as Row), offlineRow]),
  )
  const rebuilt = isJobs ? await rebuild(table, arrived) : arrived
  const { changed, kept } = await takeIn(table, { rows: rebuilt, sent, serverTicker, conflicts })
  await followGroups(table, before, arrived)
  return { changed: changed || arrived.length < results.length, kept: kept && conflicts.size > 0 }
}

export interface Outcome {
  /** Where the table's counters end; nothing when they stay. */
  counters?: Counters
  /** Rows were put together with what others had made of them: another run sends them. */
  hasMerged?: boolean
  /** The service did not take some of the rows. */
  hasRefused?: boolean
}

/**
 * Rejects when the answer could not be stored whole: the counters must not pass over rows that the device does not
 * have.
 */
export async function onUploadTableOfflineData(applied: Applied): Promise<Outcome> {
  const { run, table, later, result } = applied
  // The user opened another job meanwhile: its tables must not fill with this one's records.
  if (table.sTableType === 'inspection' && getLocalStore('inspectionID') !== run.iInspection) return {}
  const { tickCount, synchList = [] } = result
  const refused = synchList.filter(isRefusal)
  logEntry(
    'onUploadTableOfflineData',
    `Table: ${table.iTable} | At synch: ${tickCount} | Results: ${synchList.length}`,
    ciLogSync,
  )

  removeLogs(synchList.filter(({ SynchType }) => SynchType === 'RemoveLog'))
  const { changed, kept } = await takeResults(
    applied,
    synchList.filter((one) => !isRefusal(one) && one.onlineRow !== undefined),
  )
  if (changed && asks.tableChanged.answered) asks.tableChanged(table.iTable)
  if (refused.length > 0) tellRefusals(table, refused)
  else forgetRefusals(table)

  const refusedIDs = new Set(refused.map(({ KeyValue }) => String(KeyValue)))
  // Without a new counter refused rows are above the old one as they are.
  const again = tickCount === -1 ? [] : applied.rows.filter((row) => refusedIDs.has(String(row[table.sID])))
  const waiting = [...later, ...again]
  const counters = nextCounters(getTickCountTable(table.iTable), tickCount, waiting.length)
  if (waiting.length > 0) await stampAgain(table, waiting, counters.browserTicker)
  return { counters, hasMerged: kept, hasRefused: refused.length > 0 }
}

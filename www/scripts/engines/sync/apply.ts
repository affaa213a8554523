/** What a table's upload task gave back becomes the device's copy of the table. */
import { ciLogSync, tableIdent } from '#config'
import { type CounterRow, getLocalStore, logEntry, setStore } from '#store'
import type { Row, SynchResult, SynchType, UploadResult } from './answers.ts'
import { asks } from './asks.ts'
import { removeItems, requestItemsFromServer } from './items.ts'
import { adoptJobID } from './job-id.ts'
import { rebuild } from './rebuild.ts'
import { forgetRefusals, isRefusal, tellLimits, tellRefusals } from './refusals.ts'
import { replaceKey, type Sent } from './replace-key.ts'
import { followLinks } from './rules/memberships.ts'
import { mergeRow } from './rules/merge-row.ts'
import type { Counters } from './rules/next-counters.ts'
import { held } from './rules/select-rows.ts'
import { finaliseSync, hasLeftJob } from './settle.ts'
import { idOf, keyOf, readRows, type SyncTable, syncTable } from './tables.ts'
import { type TakenIn, takeIn } from './take-in.ts'
import type { Run } from './uploads.ts'

interface Applied {
  run: Run
  table: SyncTable
  /** The table's counters when its rows were read. */
  counter: CounterRow
  rows: readonly Row[]
  result: UploadResult
  /** Ends the upload: flag and counters change in one step. */
  end: (counters?: Counters) => void
}

function removeLog(stored: readonly SynchResult[]): void {
  const ids = new Set(stored.map(({ KeyValue }) => KeyValue))
  const list = getLocalStore('inspectionLog')
  if (list && ids.size > 0)
    void setStore(
      'inspectionLog',
      list.filter((row) => !ids.has(row.inspectionLogID as string)),
    )
}

/** What links that came mean for the items that they link. */
async function followGroups(table: SyncTable, answer: readonly Row[]) {
  const items = table.iItemStore === undefined ? undefined : syncTable(table.iItemStore)
  if (!items) return undefined
  const { gone, wanted } = followLinks(
    await readRows(table),
    answer,
    (link) => idOf(table, link),
    (link) => keyOf(table, link),
  )
  const [lstIntKey, lstGuidKey] = table.sIDType === 'integer' ? [wanted, []] : [[], wanted]
  return {
    fetch: async () =>
      wanted.length === 0 || requestItemsFromServer({ iTable: items.iTable, lstIntKey, lstGuidKey }, items.sStore),
    remove: () => removeItems(items, gone),
  }
}

/** These say without a row that all is well. */
const wellWithoutRow: readonly SynchType[] = ['NoAdd', 'ReplaceID', 'RemoveLog']
const isWithoutRow = ({ SynchType, onlineRow }: SynchResult): boolean =>
  !onlineRow && !wellWithoutRow.includes(SynchType)

const isConflict = ({ SynchType }: SynchResult): boolean => SynchType === 'Conflict'

/** Only a job's id runs through other tables. */
async function adoptJobIDs(table: SyncTable, sent: Sent, serverTicker: number, results: readonly SynchResult[]) {
  for (const result of results) {
    const { onlineRow } = result
    const pair = { offlineID: Number(result.KeyValue), onlineID: Number(onlineRow?.inspectionID ?? result.KeyOther) }
    // Without an id of the service's the job is still to be sent.
    if (!(pair.onlineID > 0)) continue
    const { onlineID: inspectionID } = pair
    // Compared under the new id, so that only the user's own edits count as newer.
    const under = (row: Row | undefined) => row && { ...row, inspectionID }
    const [job] = onlineRow ? await rebuild(table, [onlineRow]) : []
    await adoptJobID(pair, (old) =>
      job
        ? mergeRow(under(old), job, { sent: under(sent.get(pair.offlineID)), serverTicker })
        : { ...old, inspectionID, updateTicker: held },
    )
  }
}

/**
 * `kept`: rows that others had changed too are put together and have to be sent again. Nothing when links have to wait
 * for their items.
 */
async function takeResults(
  { table, counter }: Applied,
  sent: Sent,
  results: readonly SynchResult[],
): Promise<TakenIn | undefined> {
  const isJobs = table.iTable === tableIdent.ciInspectionTable
  const { serverTicker } = counter
  const replaced = results.filter(({ SynchType }) => SynchType === 'ReplaceID')
  if (isJobs) await adoptJobIDs(table, sent, serverTicker, replaced)
  else for (const result of replaced) await replaceKey(table, result, sent)
  const arrived = results.flatMap<Row>(({ SynchType, onlineRow }) =>
    onlineRow && !(isJobs && SynchType === 'ReplaceID') ? onlineRow : [],
  )
  const items = await followGroups(table, arrived)
  if (items && !(await items.fetch())) return undefined
  const conflicts = new Map(
    results.filter(isConflict).map(({ onlineRow, offlineRow }) => [keyOf(table, onlineRow as Row), offlineRow]),
  )
  const rebuilt = isJobs ? await rebuild(table, arrived) : arrived
  const { changed, kept } = await takeIn(table, { rows: rebuilt, sent, serverTicker, conflicts })
  await items?.remove()
  return { changed: changed || arrived.length < results.length, kept: kept && conflicts.size > 0 }
}

export interface Outcome {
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
  const { run, table, counter, rows, result, end } = applied
  if (hasLeftJob(table, run.iInspection)) {
    end()
    return {}
  }
  const { tickCount, synchList = [] } = result
  const refused = synchList.filter(isRefusal)
  logEntry(
    'onUploadTableOfflineData',
    `Table: ${table.iTable} | At synch: ${tickCount} | Results: ${synchList.length}`,
    ciLogSync,
  )

  removeLog(synchList.filter(({ SynchType }) => SynchType === 'RemoveLog'))
  // A row that the service did not take may come back as others have changed it: the user's own change is still to go.
  const notTaken = new Set(synchList.filter(isWithoutRow).map(({ KeyValue }) => String(KeyValue)))
  const sent: Sent = new Map(
    rows.filter((row) => !notTaken.has(String(row[table.sID]))).map((row) => [keyOf(table, row), row]),
  )
  const taken = synchList.filter((one) => !isRefusal(one) && (one.onlineRow || one.SynchType === 'ReplaceID'))
  const takenIn = await takeResults(applied, sent, taken)
  // The next run gets them again. The user's own work does not wait for what a colleague shares with him.
  if (!takenIn) {
    end()
    return {}
  }
  const { changed, kept } = takenIn
  if (changed && asks.tableChanged.answered) asks.tableChanged(table.iTable)
  if (refused.length > 0) tellRefusals(table, refused)
  else forgetRefusals(table)
  tellLimits(table, taken)
  const nothingToDo = new Set(synchList.flatMap((one) => (one.SynchType === 'NoAdd' ? String(one.KeyValue) : [])))
  await finaliseSync({
    table,
    iInspection: run.iInspection,
    serverTicker: counter.serverTicker,
    tickCount,
    arrived: taken.flatMap<Row>(({ onlineRow }) => onlineRow ?? []),
    known: new Map([...sent].filter(([, row]) => nothingToDo.has(String(row[table.sID])))),
    end,
  })
  return { hasMerged: kept, hasRefused: refused.length > 0 }
}

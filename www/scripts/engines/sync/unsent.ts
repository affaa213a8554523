/**
 * What this device holds that the service has not confirmed. Whoever is about to say "sent", to hand a job on or to
 * empty a table asks here.
 */
import { tableIdent, tableLookup } from '#config'
import { filesUnderWay, type UnsentWork } from '#shell'
import {
  type CounterRow,
  editTickCountTable,
  getLocalStore,
  jobsLeftUnsent,
  markJobFromSavedFileDataAsSynced,
  savedFiles,
  tickCountTable,
} from '#store'
import type { Row } from './answers.ts'
import { isHeld, unsentRows } from './rules/select-rows.ts'
import { readRows, type SyncTable, syncTable } from './tables.ts'

const { ciInspectionTable, ciInspectionLogTable } = tableIdent

/** The activity log is no work of the user's. */
const tablesOfWork = (): SyncTable[] =>
  tableLookup.flatMap(({ iTable }) =>
    iTable === undefined || iTable === ciInspectionLogTable ? [] : (syncTable(iTable) ?? []),
  )

/** Looks only: a counter row that is made for a table changes which tables a run takes. */
const counterOf = ({ iTable }: SyncTable): CounterRow =>
  getLocalStore('tickCountTable')?.find(({ dbTableID }) => Number(dbTableID) === iTable) ?? tickCountTable({})

/** Whether the table's counters tell the next run that it has something to send. */
function isAnnounced(table: SyncTable): boolean {
  const { browserTicker, serverTicker, dataAddedDuringSync } = counterOf(table)
  return browserTicker > serverTicker || dataAddedDuringSync
}

async function unsentIn(table: SyncTable): Promise<Row[]> {
  // Read first: an answer that arrives meanwhile makes a row look unsent, never sent.
  const { serverTicker } = counterOf(table)
  const rows = unsentRows(table, await readRows(table), serverTicker)
  // Another page has written over the table's counter: the next run would pass it over.
  if (rows.length > 0 && (!isAnnounced(table) || rows.some(isHeld)))
    editTickCountTable({ dbTableID: table.iTable, dataAddedDuringSync: true })
  return rows
}

const idOf = (job: Row): number => Number(job.inspectionID)

/**
 * Looks at the rows of every table, or of the given ones. Rejects when a table cannot be read: nobody knows then what
 * it holds.
 */
export async function unsentWork(tables: readonly SyncTable[] = tablesOfWork()): Promise<UnsentWork> {
  const openJob = getLocalStore('inspectionID')
  const [found, inFiles] = await Promise.all([
    Promise.all(tables.map(async (table) => ({ table, rows: await unsentIn(table) }))),
    jobsLeftUnsent(),
  ])
  const files = [...filesUnderWay]
  const isOfOpenJob =
    found.some(({ table, rows }) => table.sTableType === 'inspection' && rows.length > 0) ||
    files.some(({ iTable }) => syncTable(iTable)?.sTableType === 'inspection')
  const headers = found.flatMap(({ table, rows }) => (table.iTable === ciInspectionTable ? rows.map(idOf) : []))
  // Of the jobs that only this device has, a run sends the open one.
  const waiting = headers.filter((id) => id < 0 && id !== openJob)
  const ofCompany = found.filter(({ table }) => table.sTableType === 'company').flatMap(({ rows }) => rows)
  const jobs = new Set([...headers, ...inFiles])
  if (openJob !== null && (openJob < 0 || isOfOpenJob)) jobs.add(openJob)
  return {
    changes: found.reduce((sum, { rows }) => sum + rows.length, files.length) - waiting.length,
    besideJob: files.length + ofCompany.length - waiting.length - Number(openJob !== null && headers.includes(openJob)),
    jobs: [...jobs],
    jobsLeft: inFiles,
  }
}

/** For the line that follows every change: between two looks at everything the counters tell where changes are. */
export const announcedWork = (): Promise<UnsentWork> => unsentWork(tablesOfWork().filter(isAnnounced))

/** After a run: what the file of the open job holds has arrived with the rest, unless a row is still to be sent. */
export async function noteFileAsSent(): Promise<void> {
  const openJob = getLocalStore('inspectionID')
  const savedAt = () =>
    savedFiles()?.find((file) => file.inspectionID === openJob && file.jobFileHasUnsavedData)?.jobFileDate
  const before = savedAt()
  if (openJob === null || !before) return
  const { jobs } = await announcedWork()
  // A file that was written meanwhile may hold later work.
  if (!jobs.includes(openJob) && savedAt() === before) markJobFromSavedFileDataAsSynced(openJob)
}

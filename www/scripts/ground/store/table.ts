/** Reading a whole table wherever it lives; one that the device does not have is fetched from the service. */
import { ciLogDownload, ciLogMonitor, consoleLogType, page, type TableRow } from '#config'
import { asks } from './asks.ts'
import { StoreFailure } from './failure.ts'
import type { RecordOf, StoreName } from './keys.ts'
import { getLocalStore, getLocalStoreP } from './local.ts'
import { CreateMessageLogLocal } from './log.ts'
import { getIDBStoreP } from './queries.ts'
import { registryRow } from './registry.ts'

/** "local": found on the device. "downloaded": fetched now. "Noinspection": not asked for, as no job is open. */
type TableCheck = 'local' | 'downloaded' | 'Noinspection'

interface Found {
  check: TableCheck
  data: unknown
}

/** 4 minutes */
const downloadTimeout = 240_000

const needsJob = new Set<string>([
  'circuit',
  'supply',
  'previousinspection',
  'rcd',
  'inspectionLog',
  'observation',
  'scheduleInspection',
])

const routes: Record<string, string> = {
  previousinspection: 'ReturnPreviousinspectionDetails',
  inspectionLog: 'ReturnInspTableDetails',
}

const isDatabaseTable = (row: TableRow): boolean => row.sStorageType === 'database'

async function readLocal(row: TableRow, limit?: number): Promise<Found | undefined> {
  try {
    const read = isDatabaseTable(row) ? getIDBStoreP(row.sStore, limit) : getLocalStoreP(row.sStore)
    return { check: 'local', data: await read }
  } catch (failure) {
    // A table that cannot be read is not a missing one: a download would overwrite what the user has changed.
    if (failure instanceof StoreFailure && failure.cause) throw row.sStore
    return undefined
  }
}

function logFailure(sStore: string, text: string, logObject: unknown): void {
  CreateMessageLogLocal({
    iLogType: ciLogMonitor,
    iConsoleLogType: consoleLogType.ciLogError,
    sDetails: 'getStoreP',
    sDetails2: `${ciLogDownload}getStoreP | ${text} ${sStore} data`,
    logObject,
  })
}

/** Asks twice at most until the list of failed stores is emptied. */
async function download(row: TableRow, params: Record<string, unknown>): Promise<unknown> {
  const route = row.sWSDownloadRoutine ?? routes[row.sStore] ?? ''
  for (;;) {
    try {
      return (await asks.downloadTable(route, { ...params }, downloadTimeout)).result
    } catch (failure) {
      if (page.errorStoreList.includes(row.sStore)) {
        logFailure(row.sStore, 'It has not been possible to download', failure)
        throw row.sStore
      }
      page.errorStoreList.push(row.sStore)
      logFailure(row.sStore, 'The download failed and is started again:', failure)
    }
  }
}

const isOfJob = (row: TableRow): boolean => row.sTableType === 'inspection'

/**
 * The open job has all its tables on the device, so an empty one is empty: in the cellar the user adds the first board
 * of a job. While "newinspection" holds the job's id they are still on their way.
 */
const isComplete = (row: TableRow): boolean =>
  isOfJob(row) && isDatabaseTable(row) && getLocalStore('newinspection') === ''

async function fetchTable(row: TableRow): Promise<Found> {
  const iInspection = getLocalStore('inspectionID')
  if (row.bDoNotDownload || isComplete(row)) return { check: 'local', data: [] }
  if (!iInspection && needsJob.has(row.sStore)) return { check: 'Noinspection', data: [] }
  const iTable = row.iTable === undefined ? {} : { iTable: row.iTable }
  const answer = await download(row, { iInspection, ...iTable })
  // The user has opened another job: its table must not fill with this one's records.
  if (isOfJob(row) && getLocalStore('inspectionID') !== iInspection)
    return (await readLocal(row)) ?? (await fetchTable(row))
  return { check: 'downloaded', data: await asks.onReturnDetails(answer, row.sStore) }
}

/** Everybody who finds the table missing waits for the same download. */
const running = new Map<string, Promise<Found>>()

function fetchOnce(row: TableRow): Promise<Found> {
  const known = running.get(row.sStore)
  if (known) return known
  const fetching = fetchTable(row).finally(() => running.delete(row.sStore))
  running.set(row.sStore, fetching)
  return fetching
}

const outcome: Record<TableCheck, string> = {
  local: 'found locally',
  downloaded: 'has been downloaded',
  Noinspection: 'not requested because inspectionID not set',
}

/**
 * "data" resolves with the table's records (for a table stored as one value, with that value), "check" with
 * where they came from. Rejects with the store's name when the download has failed twice.
 */
export function getStoreP<Name extends StoreName>(sStore: Name, sReturnType: 'data'): Promise<RecordOf<Name>[]>
export function getStoreP(sStore: StoreName, sReturnType: 'check'): Promise<TableCheck>
export async function getStoreP(sStore: StoreName, sReturnType: 'data' | 'check'): Promise<unknown> {
  const row = registryRow(sStore)
  if (!row) throw new Error(`No table has the store name "${sStore}"`)
  const found = (await readLocal(row, sReturnType === 'check' ? 1 : undefined)) ?? (await fetchOnce(row))
  if (found.check !== 'local' && page.downloadCount > 0 && page.downloadStoreList.includes(sStore)) page.downloadCount--
  CreateMessageLogLocal({
    iLogType: ciLogDownload,
    bOnlyInConsoleLogs: true,
    sDetails: 'getStoreResult',
    sDetails2: `getStoreP | Data for table ${sStore} ${outcome[found.check]}`,
  })
  return sReturnType === 'data' ? found.data : found.check
}

/** A downloaded table becomes the device's copy of it. */
import { boardFormTypeAssocType, ciLogCreate, tableIdent, tableLookup } from '#config'
import { editTickCountTable, getLocalStore, getTickCountTable, setAnyStore, setStore, trace, traced } from '#store'
import type { DownloadAnswer, Row } from '../answers.ts'
import { asks } from '../asks.ts'
import { rowsOf } from '../items.ts'
import { rebuild } from '../rebuild.ts'
import type { Counters } from '../rules/next-counters.ts'
import { finaliseSync } from '../settle.ts'
import { readRows, type SyncTable, syncTable } from '../tables.ts'
import { takeIn } from '../take-in.ts'
import { isUploading } from '../uploads.ts'
import { setDefaultStorage } from './default-observations.ts'
import { tellDownloaded } from './progress-dialog.ts'

/** The service may send the kind of unit as text. */
function noteEVBoard(boards: readonly Row[]): void {
  if (!boards.some((board) => Number(board.boardFormTypeAssoc) === boardFormTypeAssocType.iEVChargingPoint)) return
  void setStore('jobHasEVBoard', true)
  if (asks.showEVParts.answered) asks.showEVParts()
}

/**
 * The tables of a job have a counter, but for a user who does not see the job: as empty ones they would pass for all of
 * it. The service never hands out the activity log.
 */
const isRefused = ({ sTableType, sAddType }: SyncTable, tickCount: number, rows: readonly Row[]): boolean =>
  sTableType === 'inspection' &&
  sAddType !== 'noAdd' &&
  Number(getLocalStore('inspectionID')) > 0 &&
  tickCount === -1 &&
  rows.length === 0

async function installTable(table: SyncTable, answer: DownloadAnswer): Promise<readonly Row[]> {
  const { iTable, sStore, sStorageType } = table
  const { serverTicker } = getTickCountTable(iTable)
  // An upload under way has its own use for flag and counters.
  const isFree = !isUploading(iTable)
  let isRunning = isFree
  // Once: by the second time an upload may have set the flag for itself.
  const end = (counters?: Counters): void => {
    if (isRunning) editTickCountTable({ dbTableID: iTable, synchInProgress: false, ...counters })
    isRunning = false
  }
  if (isFree) editTickCountTable({ dbTableID: iTable, synchInProgress: true })
  try {
    const iInspection = getLocalStore('inspectionID')
    const rows = await rebuild(table, rowsOf(table, answer))
    // The user opened another job meanwhile.
    if (table.sTableType === 'inspection' && getLocalStore('inspectionID') !== iInspection) return await readRows(table)
    const { tickCount = -1 } = answer
    if (isRefused(table, tickCount, rows)) {
      if (asks.refuseJob.answered) asks.refuseJob().catch(traced('installTable'))
      throw new Error(`The service does not give job ${iInspection}`)
    }
    if (sStore === 'board') noteEVBoard(rows)
    // Without a counter these are the rows as they stand now.
    const wholeAt = tickCount === -1 ? serverTicker : tickCount
    const { changed, kept } = await takeIn(table, { rows, serverTicker, wholeAt })
    if (isFree) await finaliseSync({ table, iInspection, serverTicker, tickCount, arrived: rows, end })
    if (changed && asks.tableChanged.answered) asks.tableChanged(iTable)
    return kept || sStorageType !== 'database' ? await readRows(table) : rows
  } finally {
    end()
  }
}

/**
 * Stores a download answer in the form of its table and gives the stored value. Changes that the user made and the
 * service does not have stay and are sent by the next run.
 */
export async function onReturnDetails(value: unknown, sStore: string): Promise<unknown> {
  const row = tableLookup.find((one) => one.sStore === sStore)
  if (!row) throw new Error(`No table has the store name "${sStore}"`)
  const table = row.iTable === undefined ? undefined : syncTable(row.iTable)
  let stored = value
  if (table) stored = await installTable(table, (value ?? { tickCount: -1 }) as DownloadAnswer)
  else await setAnyStore(sStore, value)
  trace(
    'onReturnDetails',
    `Table: ${sStore} | Records returned: ${Array.isArray(stored) ? stored.length : 1}`,
    ciLogCreate,
  )
  if (row.iTable === tableIdent.ciphraseTable && asks.createphraseListForSearch.answered)
    void asks.createphraseListForSearch()
  tellDownloaded(row.sTable)
  setDefaultStorage(sStore)
  return stored
}

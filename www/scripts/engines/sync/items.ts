/** Items that come to the device or leave it as the user's groups change. */
import { tableIdent, tableLookup } from '#config'
import { isLive } from '#records'
import { editTickCountTable, getLocalStore, getTickCountTable, logError, setStore } from '#store'
import { phrases } from '#texts'
import type { DownloadAnswer, Row } from './answers.ts'
import { asks } from './asks.ts'
import { isUnsent } from './rules/select-rows.ts'
import { askService } from './service.ts'
import { changeRows, idOf, readRows, type SyncTable, syncTable } from './tables.ts'
import { takeIn } from './take-in.ts'
import { unsentWork } from './unsent.ts'

export const rowsOf = (table: SyncTable, answer: DownloadAnswer | null): Row[] => {
  const rows = answer?.[table.sWebStore]
  return Array.isArray(rows) ? rows : []
}

const tellChanged = ({ iTable }: SyncTable): void => {
  if (asks.tableChanged.answered) asks.tableChanged(iTable)
}

/** Part of a table: the table's counters stay, and so do the user's own changes. */
export async function takeInSome(table: SyncTable, rows: readonly Row[]): Promise<void> {
  const { changed } = await takeIn(table, { rows, serverTicker: getTickCountTable(table.iTable).serverTicker })
  if (changed) tellChanged(table)
}

export function logFailedDownload(routine: string, sStore: string, cause: unknown): void {
  logError(routine, `${phrases.DownloadFailedFor}${sStore}`, cause)
}

/** Fetches single items by their ids. False without them. */
export async function requestItemsFromServer(
  jsonParams: { iTable: number; lstIntKey: readonly (string | number)[]; lstGuidKey: readonly (string | number)[] },
  sStore: string,
): Promise<boolean> {
  const table = syncTable(jsonParams.iTable)
  if (!table) return true
  try {
    const answer = await askService<DownloadAnswer>('ReturnCompTableDetailsByKey', { ...jsonParams })
    await takeInSome(table, rowsOf(table, answer))
    return true
  } catch (error) {
    logFailedDownload('requestItemsFromServer', sStore, error)
    return false
  }
}

/** Jobs whose work the service has go with their tables and files. Gives the others: they stay. */
async function leaveSentJobs(ids: readonly (string | number)[]): Promise<readonly (string | number)[]> {
  const { jobs } = await unsentWork()
  const sent = ids.map(Number).filter((id) => !jobs.includes(id))
  const isOpen = (id: number): boolean => id === getLocalStore('inspectionID')
  return [...jobs, ...(asks.leaveJobs.answered ? await asks.leaveJobs(sent) : sent.filter(isOpen))]
}

const isJobs = ({ iTable }: SyncTable): boolean => iTable === tableIdent.ciInspectionTable

/** Of the given items these have to stay for now. */
function noteLeaving({ iTable }: SyncTable, ids: readonly (string | number)[], staying: Iterable<string | number>) {
  const others = (getLocalStore('leavingItems') ?? []).filter(
    (item) => item.iTable !== iTable || !ids.includes(item.id),
  )
  void setStore('leavingItems', [...others, ...[...staying].map((id) => ({ iTable, id }))])
}

/** The user does not see these items any more. Those with work that the service lacks stay until a run has sent it. */
export async function removeItems(table: SyncTable, ids: readonly (string | number)[]): Promise<void> {
  if (ids.length === 0) return
  const busy = new Set(isJobs(table) ? await leaveSentJobs(ids) : [])
  const leaving = new Set(ids)
  const staying = new Set<string | number>()
  const { serverTicker } = getTickCountTable(table.iTable)
  const goes = (row: Row): boolean => {
    const id = idOf(table, row)
    if (!leaving.has(id)) return false
    const isSent = !busy.has(id) && !isUnsent(row, serverTicker)
    if (!isSent) staying.add(id)
    return isSent
  }
  let hasGone = false
  await changeRows(table, goes, () => {
    hasGone = true
    return null
  })
  noteLeaving(table, ids, staying)
  if (hasGone) tellChanged(table)
}

/** What others did in a job while the user did not see it was in no answer: the next run asks for all of it. */
async function seeAgain(jobs: readonly (string | number)[]): Promise<void> {
  const openJob = getLocalStore('inspectionID') ?? 0
  await leaveSentJobs(jobs.filter((id) => id !== openJob))
  if (!jobs.includes(openJob)) return
  for (const { iTable, sTableType } of tableLookup)
    if (iTable !== undefined && sTableType === 'inspection' && iTable !== tableIdent.ciInspectionLogTable)
      editTickCountTable({ dbTableID: iTable, serverTicker: 0 })
}

/** Items that had to stay go once their work is sent, unless somebody has shared them with the user again. */
export async function removeSentItems(): Promise<void> {
  const items = getLocalStore('leavingItems') ?? []
  for (const iTable of new Set(items.map((item) => item.iTable))) {
    const table = syncTable(iTable)
    const links = tableLookup.find(({ iItemStore }) => iItemStore === iTable)
    if (!table || !links) continue
    const ids = items.flatMap((item) => (item.iTable === iTable ? item.id : []))
    const shared = new Set((await readRows(links)).filter(isLive).map((link) => idOf(links, link)))
    const back = ids.filter((id) => shared.has(id))
    noteLeaving(table, back, [])
    if (isJobs(table) && back.length > 0) await seeAgain(back)
    await removeItems(
      table,
      ids.filter((id) => !shared.has(id)),
    )
  }
}

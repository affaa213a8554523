/** Items that come to the device or leave it as the user's groups change. */
import { getTickCountTable, logError } from '#store'
import { phrases } from '#texts'
import type { DownloadAnswer, Row } from './answers.ts'
import { isUnsent } from './rules/select-rows.ts'
import { askService } from './service.ts'
import { changeRows, idOf, type SyncTable, syncTable } from './tables.ts'
import { type TakenIn, takeIn } from './take-in.ts'

export const rowsOf = (table: SyncTable, answer: DownloadAnswer | null): Row[] => {
  const rows = answer?.[table.sWebStore]
  return Array.isArray(rows) ? rows : []
}

/** Part of a table: the table's counters stay, and so do the user's own changes. */
export const takeInSome = (table: SyncTable, rows: readonly Row[]): Promise<TakenIn> =>
  takeIn(table, { rows, serverTicker: getTickCountTable(table.iTable).serverTicker })

export function logFailedDownload(routine: string, sStore: string, cause: unknown): void {
  logError(routine, `${phrases.DownloadFailedFor}${sStore}`, cause)
}

/** Fetches single items by their ids. A failure is logged; the next full download of the table brings them. */
export async function requestItemsFromServer(
  jsonParams: { iTable: number; lstIntKey: readonly (string | number)[]; lstGuidKey: readonly (string | number)[] },
  sStore: string,
): Promise<void> {
  const table = syncTable(jsonParams.iTable)
  if (!table) return
  try {
    const answer = await askService<DownloadAnswer>('ReturnCompTableDetailsByKey', { ...jsonParams })
    await takeInSome(table, rowsOf(table, answer))
  } catch (error) {
    logFailedDownload('requestItemsFromServer', sStore, error)
  }
}

/** Items with changes that the service lacks stay: dropping them would lose the user's work. */
export async function removeItems(table: SyncTable, ids: readonly (string | number)[]): Promise<void> {
  if (ids.length === 0) return
  const { serverTicker } = getTickCountTable(table.iTable)
  const leaving = new Set(ids)
  const goes = (row: Row): boolean => leaving.has(idOf(table, row)) && !isUnsent(row, serverTicker)
  await changeRows(table, goes, () => null)
}

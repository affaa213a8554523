import { breathe } from '#base'
import { tableFunctionLookup } from '#records'
import { getLocalStore, setStore } from '#store'
import type { Row } from './answers.ts'
import type { SyncTable } from './tables.ts'

/** Rows built at a time: a large table would keep the page from answering the user. */
const piece = 200

/** Rows of some tables are built anew, so that every field of today's record exists. */
export async function rebuild(table: SyncTable, rows: readonly Row[]): Promise<readonly Row[]> {
  const make = tableFunctionLookup.find(({ sStore }) => sStore === table.sStore)?.fStore
  if (table.sType !== 'tableLocalFormat' || !make) return rows
  const built: Row[] = []
  for (let from = 0; from < rows.length; from += piece) {
    if (from > 0) await breathe()
    // Constructors mark what the service sends as unsaved work, and its edition as that of the open job.
    const [unsaved, edition] = [getLocalStore('lsDataNotSaved'), getLocalStore('regCompliedWith')]
    for (const row of rows.slice(from, from + piece)) built.push(make(row, true))
    if (!unsaved) void setStore('lsDataNotSaved', unsaved)
    if (getLocalStore('regCompliedWith') !== edition) void setStore('regCompliedWith', edition)
  }
  return built
}

/** The end of a table's upload: what the service has not confirmed stays due, whatever the counters pass over. */
import { changedFields } from '#records'
import { editTickCountTable, getLocalStore, getTickCountTable, reviseIDBStoreP, setStore } from '#store'
import type { Row, SynchResult } from './answers.ts'
import { isSameRow } from './rules/merge-row.ts'
import { type Counters, nextCounters } from './rules/next-counters.ts'
import { isLeft, isOfRun, stampedAt } from './rules/select-rows.ts'
import { keyOf, type SyncTable } from './tables.ts'
import type { Run } from './uploads.ts'

export interface Answered {
  run: Run
  table: SyncTable
  /** The service's counter as the device knew it when it asked. */
  serverTicker: number
  /** The service's counter now; -1 when it gives none. */
  tickCount: number
  sent: ReadonlyMap<unknown, Row>
  results: readonly SynchResult[]
  /** Ends the upload: flag and counters change in one step. */
  end: (counters?: Counters) => void
}

/** The user opened another job meanwhile: its tables and counters must not take what belongs to this one. */
export const hasLeftJob = ({ sTableType }: SyncTable, { iInspection }: Run): boolean =>
  sTableType === 'inspection' && getLocalStore('inspectionID') !== iInspection

/** Stamps what is still due above the new counter, so that the next run finds it, and moves the counters. */
export async function settle(answered: Answered): Promise<void> {
  const { run, table, tickCount, sent, results, end } = answered
  // The counters stay below every row that is due.
  if (tickCount === -1) return end()
  const counter = getTickCountTable(table.iTable)
  // Another page may have brought the table further.
  const serverTicker = Math.max(answered.serverTicker, counter.serverTicker)
  const above = nextCounters(counter, tickCount, 1)
  const stored = new Set(results.flatMap(({ onlineRow }) => (onlineRow ? keyOf(table, onlineRow) : [])))
  const known = new Set(results.flatMap(({ SynchType, KeyValue }) => (SynchType === 'NoAdd' ? String(KeyValue) : [])))
  let left = 0

  const revise = (row: Row): Row | undefined => {
    const key = keyOf(table, row)
    const asSent = sent.get(key)
    if (asSent && known.has(String(row[table.sID])) && isSameRow(row, asSent))
      return row[changedFields] ? { ...row, [changedFields]: undefined } : undefined
    if (!isOfRun(table, row, run.iInspection) || !isLeft(table, row, serverTicker, stored.has(key))) return undefined
    left++
    return stampedAt(row, above.browserTicker)
  }
  const finish = (): void =>
    end(hasLeftJob(table, run) ? undefined : left > 0 ? above : nextCounters(counter, tickCount, 0))

  if (table.sStorageType !== 'database') {
    const list = getLocalStore(table.sStore) ?? []
    const revised = list.map((row) => revise(row) ?? row)
    if (revised.some((row, place) => row !== list[place])) await setStore(table.sStore, revised)
    return finish()
  }
  try {
    await reviseIDBStoreP(table.sStore, revise, finish)
  } catch (error) {
    // The new stamps were not kept: the rows lie above the old counter only.
    if (!hasLeftJob(table, run)) editTickCountTable({ dbTableID: table.iTable, serverTicker })
    throw error
  }
}

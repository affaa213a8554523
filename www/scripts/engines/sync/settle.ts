/** The end of a table's upload or download: what the service has not confirmed stays due, whatever the counters pass over. */
import { changedFields } from '#records'
import { editTickCountTable, getLocalStore, getTickCountTable, reviseIDBStoreP, setStore } from '#store'
import type { Row } from './answers.ts'
import { isSameRow } from './rules/merge-row.ts'
import { type Counters, nextCounters } from './rules/next-counters.ts'
import { isLeft, isOfRun, stampedAt } from './rules/select-rows.ts'
import { keyOf, type SyncTable } from './tables.ts'

interface Answered {
  table: SyncTable
  /** The job that was open when the service was asked. */
  iInspection: number | null
  /** The service's counter as the device knew it then. */
  serverTicker: number
  /** The service's counter now; -1 when it gives none. */
  tickCount: number
  /** The rows that came from the service. */
  arrived: readonly Row[]
  /** Rows as they were sent, by key, that the service knew like that already. */
  known?: ReadonlyMap<unknown, Row>
  /** Ends upload or download: flag and counters change in one step. */
  end: (counters?: Counters) => void
}

/** The user opened another job meanwhile: its tables and counters must not take what belongs to this one. */
export const hasLeftJob = ({ sTableType }: SyncTable, iInspection: number | null): boolean =>
  sTableType === 'inspection' && getLocalStore('inspectionID') !== iInspection

/** Stamps what is still due above the new counter, so that the next run finds it, and moves the counters. */
export async function finaliseSync(answered: Answered): Promise<void> {
  const { table, iInspection, tickCount, arrived, known, end } = answered
  // The counters stay below every row that is due.
  if (tickCount === -1) return end()
  const counter = getTickCountTable(table.iTable)
  // Another page may have brought the table further.
  const serverTicker = Math.max(answered.serverTicker, counter.serverTicker)
  const above = nextCounters(counter, tickCount, 1)
  const stored = new Set(arrived.map((row) => keyOf(table, row)))
  let left = 0

  const revise = (row: Row): Row | undefined => {
    const key = keyOf(table, row)
    const asSent = known?.get(key)
    if (asSent && isSameRow(row, asSent)) return row[changedFields] ? { ...row, [changedFields]: undefined } : undefined
    if (!isOfRun(table, row, iInspection) || !isLeft(table, row, serverTicker, stored.has(key))) return undefined
    left++
    return stampedAt(row, above.browserTicker)
  }
  const finish = (): void =>
    end(hasLeftJob(table, iInspection) ? undefined : left > 0 ? above : nextCounters(counter, tickCount, 0))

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
    if (!hasLeftJob(table, iInspection)) editTickCountTable({ dbTableID: table.iTable, serverTicker })
    throw error
  }
}

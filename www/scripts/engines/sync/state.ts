/** Where the device stands with the service, for the line under the job's name. */
import { tableIdent } from '#config'
import type { SyncNews } from '#shell'
import { type CounterRow, getLocalStore, getTickCountTable, jobsLeftUnsent, setStore } from '#store'
import { isHeld, selectRows } from './rules/select-rows.ts'
import { readRows, syncTable } from './tables.ts'

/** The next page shows it too; it goes with the user's records. */
export const sentAtKey = 'lastSentAt'

let state: SyncNews = { phase: 'idle', changes: 0, jobsLeft: 0, sentAt: null }
const listeners = new Set<(state: SyncNews) => void>()

/** Calls the listener with the present state and with every new one. Answers how to end that. */
export function onSyncState(listener: (state: SyncNews) => void): () => void {
  listeners.add(listener)
  listener(state)
  return () => listeners.delete(listener)
}

export function setSyncState(news: Partial<SyncNews>): void {
  const next = { ...state, ...news }
  if (Object.entries(news).every(([name, value]) => state[name as keyof SyncNews] === value)) return
  if (next.sentAt !== state.sentAt) void setStore(sentAtKey, next.sentAt)
  state = next
  for (const listener of listeners) listener(state)
}

/** That the signal is gone or back shows before a run has found it out. */
export function followConnection(): void {
  const showConnection = (): void => setSyncState({ phase: navigator.onLine ? 'idle' : 'offline' })
  showConnection()
  window.addEventListener('online', showConnection)
  window.addEventListener('offline', showConnection)
}

/** The activity log is no work of the user's. */
const logTable = tableIdent.ciInspectionLogTable

async function unsentIn({ dbTableID }: CounterRow): Promise<number> {
  const table = syncTable(dbTableID)
  if (!table) return 0
  const rows = await readRows(table)
  const selected = selectRows(table, rows, getTickCountTable(dbTableID), getLocalStore('inspectionID')).rows
  return selected.length + rows.filter((row) => isHeld(row) && !selected.includes(row)).length
}

export async function countChanges(): Promise<void> {
  const rows = getLocalStore('tickCountTable') ?? []
  const ahead = rows.filter(
    (row) => row.dbTableID !== logTable && (row.browserTicker > row.serverTicker || row.dataAddedDuringSync),
  )
  const [counts, left] = await Promise.all([Promise.all(ahead.map(unsentIn)), jobsLeftUnsent()])
  setSyncState({
    changes: counts.reduce((sum, count) => sum + count, 0),
    jobsLeft: left.length,
    // What the last page knew says "all sent", so it waits for the first count.
    sentAt: state.sentAt ?? getLocalStore(sentAtKey),
  })
}

/** ms after the last change: counting reads the changed tables. */
const settleTime = 1000
let timer: ReturnType<typeof setTimeout> | undefined

export function noteChange(iTable: number): void {
  if (iTable === logTable) return
  // Who types without a pause is never counted, and must not read that all is sent.
  setSyncState({ changes: state.changes || 1 })
  clearTimeout(timer)
  timer = setTimeout(() => countChanges().catch(() => {}), settleTime)
}

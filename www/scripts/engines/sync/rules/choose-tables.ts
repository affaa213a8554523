import { type TableRow, tableIdent } from '#config'
import type { CounterRow } from '#store'
import type { ServiceTick, TickCountAnswer } from '../answers.ts'
import { isFarAhead } from './next-counters.ts'

interface Choice {
  iTable: number
  /** The device has no counter for this job table, or none that the service could have given it. */
  isNew?: boolean
  /** For the log. */
  why: string
}

const { ciInspectionLogTable } = tableIdent

const hasUnsent = (row: CounterRow): boolean => row.browserTicker > row.serverTicker
const isAhead = (row: CounterRow, online: ServiceTick): boolean => hasUnsent(row) || online.tickCount > row.serverTicker

const counts = (row: CounterRow): string =>
  `iOfflineServerTickCount: ${row.serverTicker} | iOfflineBrowserTickCount: ${row.browserTicker} | `

function jobTables(answer: TickCountAnswer, rows: readonly CounterRow[]): Choice[] {
  if (!answer.inspectionID) {
    const log = rows.find((row) => row.dbTableID === ciInspectionLogTable)
    return log && hasUnsent(log) ? [{ iTable: ciInspectionLogTable, why: counts(log) }] : []
  }
  // The records of a job that the service does not know yet follow once it has its id.
  if (answer.inspectionID < 0) return []
  return answer.inspectionTickCount.flatMap((online) => {
    const iTable = online.dbTableID
    const row = rows.find((one) => one.dbTableID === iTable)
    const service = `iOnlineServerTickCount: ${online.tickCount} | `
    if (!row || isFarAhead(row.serverTicker, online.tickCount))
      return [{ iTable, isNew: true, why: `No offline tickCountTable record for ${iTable} | ${service}` }]
    return isAhead(row, online) ? [{ iTable, why: `Table to synch ${iTable} | ${service}${counts(row)}` }] : []
  })
}

function companyTables(
  answer: TickCountAnswer,
  rows: readonly CounterRow[],
  scopeOf: (iTable: number) => TableRow['sTableType'],
): Choice[] {
  const listed = answer.companyTickCount
  if (!listed) return []
  const known = rows.flatMap((row) => {
    const iTable = row.dbTableID
    const online = listed.find(({ dbTableID }) => dbTableID === iTable)
    if (online ? !isAhead(row, online) : scopeOf(iTable) !== 'company') return []
    return [{ iTable, why: `iOnlineServerTickCount: ${online?.tickCount} | ${counts(row)}` }]
  })
  const unknown = listed.filter(
    ({ dbTableID }) => scopeOf(dbTableID) === 'company' && !rows.some((row) => row.dbTableID === dbTableID),
  )
  return [
    ...known,
    ...unknown.map(({ dbTableID }) => ({ iTable: dbTableID, why: `Cloud table not in tickCountTable: ${dbTableID}` })),
  ]
}

/** The tables where the device or the service is ahead, each once. */
export function chooseTables(
  answer: TickCountAnswer,
  rows: readonly CounterRow[],
  scopeOf: (iTable: number) => TableRow['sTableType'],
): Choice[] {
  const all = [...jobTables(answer, rows), ...companyTables(answer, rows, scopeOf)]
  return all.filter(({ iTable }, place) => all.findIndex((one) => one.iTable === iTable) === place)
}

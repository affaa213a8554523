import { getNextGuid } from '#base'
import type { Row } from '#engines/sync/answers.ts'
import type { Books } from './books.ts'
import { groupsOf, type Member, setLink } from './members.ts'
import { isLive, isLog, jobTable, jobTables } from './tables.ts'
import { certificateNumber } from './upload.ts'

/** Fields that hold what a tester measured, not how the installation is built. */
const measured =
  /^(circuit(Imp|InsRes(?!TestVoltage)|Polarity|MaxMeas|RCDopTimes|RCDtestButton|ZsMeas|TouchVoltage|RampI|EarthElectrRes|EarthContinuity|LeakageCurrent)|rcd(opTimes|testButton|RampI|TouchVoltage)|boardTest)/

const withoutResults = (row: Row): Row =>
  Object.fromEntries(Object.entries(row).map(([field, value]) => [field, measured.test(field) ? null : value]))

interface CopyOptions {
  name: string
  filterID: number | null
  withResults: boolean
  /** The same certificate under the next issue number. */
  reissue: boolean
}

/** Copies a job with all its records. Every record gets a new id, and whatever named the old one names the new one. */
export function copyJob(
  books: Books,
  by: Member,
  source: Row,
  { name, filterID, withResults, reissue }: CopyOptions,
): number {
  const from = Number(source.inspectionID)
  const inspectionID = books.nextJob()
  const records = jobTables
    .filter((table) => !isLog(table))
    .map((table) => ({ table, rows: [...books.shelf(table, from).rows.values()].filter(isLive) }))

  const newIDs = new Map<unknown, string>()
  for (const { table, rows } of records)
    if (table.sIDType === 'guid') for (const row of rows) newIDs.set(row[table.sID], getNextGuid())
  if (source.inspectionJobDataID && !newIDs.has(source.inspectionJobDataID))
    newIDs.set(source.inspectionJobDataID, getNextGuid())

  const jobFields = ['inspectionID', 'obsInspectionID']
  const renamed = (row: Row): Row =>
    Object.fromEntries(
      Object.entries(row).map(([field, value]) => [
        field,
        jobFields.includes(field) ? inspectionID : (newIDs.get(value) ?? value),
      ]),
    )

  books.turn(jobTable)
  books.put(jobTable, {
    ...renamed(source),
    inspectionName: name,
    filterID: filterID ?? source.filterID,
    inspectionStatus: 'O',
    inspectionUCN: reissue ? source.inspectionUCN : certificateNumber(inspectionID, filterID ?? source.filterID),
    inspectionIssueNo: reissue ? (Number(source.inspectionIssueNo) || 1) + 1 : null,
    inspectionCreateDate: new Date().toISOString(),
  })
  for (const groupID of groupsOf(books, jobTable, from)) setLink(books, jobTable, inspectionID, groupID, true, by)
  for (const { table, rows } of records) {
    if (!rows.length) continue
    books.turn(table, inspectionID)
    for (const row of rows) books.put(table, withResults ? renamed(row) : withoutResults(renamed(row)), inspectionID)
  }
  return inspectionID
}

import { getNextGuid, htmlEscape } from '#base'
import { tableIdent } from '#config'
import { resultFields, signatureFields } from '#content'
import type { Row } from '#engines/sync/answers.ts'
import { intervalsIn } from '#features/assets/copy-rules.ts'
import type { Books } from './books.ts'
import { certificateNumber, underType } from './certificate-number.ts'
import { signedBy } from './kept.ts'
import { groupsOf, type Member, setLink } from './members.ts'
import { isLive, isLog, jobTable, jobTables, type Table } from './tables.ts'

/** Each of their records is a result. */
const findings: readonly number[] = [tableIdent.ciObservationTable, tableIdent.ciScheduleInspectionTable]

interface CopyOptions {
  /** As the user typed it. */
  name: string
  filterID: number | null
  withResults: boolean
  /** The same certificate under the next issue number. */
  reissue: boolean
  /** Gives the copy a stored file of its own: the first job's goes when it is removed there. */
  copyFile?: (name: string, copy: string, job: number) => void
}

/** How often an appliance is tested is no result, though it stands among them. */
function noResult(field: string, value: unknown): string | null {
  const intervals = field === 'resultsJSON' ? intervalsIn(value) : {}
  return Object.keys(intervals).length > 0 ? JSON.stringify(intervals) : null
}

/** Nobody has signed for an installation that is still to be tested, or for another one than this. */
function cleared({ withResults, reissue }: CopyOptions): (table: Table, row: Row) => Row {
  return ({ iTable }, row) => {
    const gone = new Set([
      ...(withResults ? [] : resultFields(iTable)),
      ...(withResults && reissue ? [] : signatureFields(iTable)),
    ])
    return Object.fromEntries(
      Object.entries(row).map(([field, value]) => [field, gone.has(field) ? noResult(field, value) : value]),
    )
  }
}

/**
 * The first issue of a certificate has no number. One that was issued again twice has two later issues, whatever type
 * each of them is of.
 */
function nextIssue(books: Books, { inspectionUCN, filterID }: Row): number {
  const number = underType(inspectionUCN, filterID)
  const isIssue = (job: Row): boolean => underType(job.inspectionUCN, filterID) === number
  const issues = [...books.shelf(jobTable).rows.values()].filter(isIssue)
  return Math.max(...issues.map(({ inspectionIssueNo }) => Number(inspectionIssueNo) || 1)) + 1
}

/** Copies a job with all its records. Every record gets a new id, and whatever named the old one names the new one. */
export function copyJob(books: Books, by: Member, source: Row, options: CopyOptions): number {
  const { name, withResults, reissue, copyFile } = options
  const filterID = options.filterID ?? source.filterID
  const from = Number(source.inspectionID)
  const inspectionID = books.nextJob()
  const records = jobTables
    .filter((table) => !isLog(table) && (withResults || !findings.includes(table.iTable)))
    .map((table) => ({ table, rows: [...books.shelf(table, from).rows.values()].filter(isLive) }))

  const newIDs = new Map<unknown, string>()
  for (const { table, rows } of records)
    if (table.sIDType === 'guid') for (const row of rows) newIDs.set(row[table.sID], getNextGuid())
  if (source.inspectionJobDataID && !newIDs.has(source.inspectionJobDataID))
    newIDs.set(source.inspectionJobDataID, getNextGuid())

  const jobFields = ['inspectionID', 'obsInspectionID']
  const renamed = (field: string, value: unknown): unknown => {
    if (jobFields.includes(field)) return inspectionID
    if (typeof value !== 'string' || !value.includes('|')) return newIDs.get(value) ?? value
    // The name of a stored file begins with the record or the job that it belongs to.
    const [owner = '', ...rest] = value.split('|')
    const newOwner = newIDs.get(owner) ?? (owner === String(from) ? inspectionID : undefined)
    if (newOwner === undefined || !copyFile) return value
    const copy = [newOwner, ...rest].join('|')
    copyFile(value, copy, inspectionID)
    return copy
  }
  const clear = cleared(options)
  const copyOf = (table: Table, row: Row): Row =>
    Object.fromEntries(Object.entries(clear(table, row)).map(([field, value]) => [field, renamed(field, value)]))

  // Who issues a certificate anew answers for it: approvals of other users do not go along, strict signing or not.
  const maker = { ...by, signsStrictly: true }
  books.turn(jobTable)
  books.put(jobTable, {
    ...signedBy(books, maker, jobTable, copyOf(jobTable, source)),
    inspectionName: htmlEscape(name),
    filterID,
    inspectionStatus: 'O',
    inspectionUCN: reissue ? source.inspectionUCN : certificateNumber(inspectionID, filterID),
    inspectionIssueNo: reissue ? nextIssue(books, source) : null,
    inspectionCreateUserID: by.userID,
    // Stays when the job moves to another user, who becomes its creator.
    extraIssuerID: by.userID,
    inspectionCreateDate: new Date().toISOString(),
  })
  for (const groupID of groupsOf(books, jobTable, from)) setLink(books, jobTable, inspectionID, groupID, true, by)
  for (const { table, rows } of records) {
    if (!rows.length) continue
    books.turn(table, inspectionID)
    for (const row of rows) books.put(table, signedBy(books, maker, table, copyOf(table, row)), inspectionID)
  }
  return inspectionID
}

import { tableIdent } from '#config'
import type { DownloadAnswer, Row, TickCountAnswer } from '#engines/sync/answers.ts'
import type { Books } from './books.ts'
import { type Member, sightOf } from './members.ts'
import { companyTables, isLive, isLog, jobTable, jobTables, linkTableOf, type Table, tableOf } from './tables.ts'

/** The job's id when this user may open it. */
export function openJob(books: Books, member: Member, id: unknown): number | undefined {
  const job = books.job(id)
  return job && sightOf(books, jobTable, member)(job) ? Number(id) : undefined
}

/** The same for a device that is about to work on it. */
function enterJob(books: Books, member: Member, id: unknown): number | undefined {
  const job = openJob(books, member, id)
  if (job !== undefined) books.noteOpened(job, member.userID)
  return job
}

/** The job's id when the service takes what this user did in it, if only while it was shared with him. */
export const jobOfSender = (books: Books, member: Member, id: unknown): number | undefined =>
  openJob(books, member, id) ?? (books.wasOpenedBy(Number(id), member.userID) ? Number(id) : undefined)

/** Where the service stands with each table: all of them, for a device uploads on every run what is not listed. */
export function tickCounts(books: Books, member: Member, inspectionID: number | null): TickCountAnswer {
  const job = enterJob(books, member, inspectionID) ?? jobOfSender(books, member, inspectionID)
  const count = (table: Table) => ({
    dbTableID: table.iTable,
    // Logs are taken, never handed out: with a count of their own two devices would call each other for ever.
    tickCount: isLog(table) ? 0 : books.shelf(table, job).counter,
  })
  return {
    inspectionID: job ?? (inspectionID !== null && inspectionID < 0 ? inspectionID : 0),
    inspectionTickCount: job === undefined ? [] : jobTables.map(count),
    companyTickCount: companyTables.map(count),
  }
}

/** Leaves the device's counters as they are. */
const noCount = -1

const namesAssets = tableOf(tableIdent.ciTestTable)

/** Whoever opens a job sees its assets, also those that have left the register. */
function assetsOfJobs(books: Books): ReadonlySet<unknown> {
  const jobs = [...books.shelf(jobTable).rows.values()].filter(isLive)
  const tests = jobs.flatMap((job) => [...books.shelf(namesAssets, Number(job.inspectionID)).rows.values()])
  return new Set(tests.filter(isLive).map(({ assetID }) => assetID))
}

/** A whole table: the company's, or one of a job's. */
export function download(books: Books, member: Member, table: Table, inspectionID: number | null): DownloadAnswer {
  const job = table.sTableType === 'inspection' ? enterJob(books, member, inspectionID) : undefined
  if (isLog(table) || (table.sTableType === 'inspection' && job === undefined))
    return { tickCount: noCount, [table.sWebStore]: [] }
  const { counter, rows } = books.shelf(table, job)
  const seen = sightOf(books, table, member)
  // It takes a look into every job, which only an asset that was deleted is worth.
  let kept: ReadonlySet<unknown> | undefined
  const isKept = ({ assetID }: Row): boolean => {
    kept ??= assetsOfJobs(books)
    return kept.has(assetID)
  }
  const isWanted = (row: Row): boolean => isLive(row) || (table.iTable === tableIdent.ciAssetTable && isKept(row))
  return { tickCount: counter, [table.sWebStore]: [...rows.values()].filter((row) => isWanted(row) && seen(row)) }
}

/** The rows of a company table that a choice picks. Part of a table, so the device's counters stay. */
export function downloadSome(books: Books, member: Member, table: Table, pick: (row: Row) => boolean): DownloadAnswer {
  const { [table.sWebStore]: rows } = download(books, member, table, null)
  return { tickCount: noCount, [table.sWebStore]: (rows as Row[]).filter(pick) }
}

/** What a group shares, for a member who has just joined it: items, or their links. */
export function downloadGroup(books: Books, member: Member, table: Table, groupID: string): DownloadAnswer {
  const links = linkTableOf(table)
  if (!links) return downloadSome(books, member, table, (link) => link.groupID === groupID)
  const ofGroup = [...books.shelf(links).rows.values()].filter((link) => isLive(link) && link.groupID === groupID)
  const shared = new Set(ofGroup.map((link) => String(link[links.sID])))
  return downloadSome(books, member, table, (row) => shared.has(String(row[table.sID])))
}

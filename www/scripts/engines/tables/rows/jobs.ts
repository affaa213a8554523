import { parseLowerCase, sort_by, wait } from '#base'
import { isOnline } from '#cloud'
import { blockID, ciDefaultLengthLong, inspStatus, page } from '#config'
import { deviceFiles, isApp } from '#platform'
import type { Inspection, InspectionGroup } from '#records'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, jobsLeftUnsent, takeAhead, type UserGroup } from '#store'
import { phrases } from '#texts'
import type { Loaded, Request, Row, TableKind } from '../kind.ts'
import { type Filter, filterTableByIncludeList, readFilters } from './filters.ts'
import { readAll } from './stores.ts'

const statusOf: Readonly<Record<number, string>> = {
  [blockID.iJobsApproved]: inspStatus.csCompleteinspection,
  [blockID.iJobsForApproval]: inspStatus.csForApprovalinspection,
  [blockID.iJobsArchived]: inspStatus.csArchivedinspection,
}

export const jobFile = (inspectionID: unknown): string => `${inspectionID}.txt`

/** Whether work on the job lies in a file here until somebody opens it. */
export const isLeftUnsent = ({ inspectionID }: Row, { leftUnsent }: Pick<Loaded, 'leftUnsent'>): boolean =>
  leftUnsent?.includes(inspectionID) ?? false

type Job = Pick<Inspection, 'inspectionID' | 'inspectionStatus' | 'filterID'> & Partial<Inspection>
type Membership = Pick<InspectionGroup, 'inspectionID' | 'groupID' | 'statusCode'>
export interface JobChoice {
  status: string
  filters: readonly Filter[]
  /** Names of the user's groups, where the company works with them. */
  groups?: { of: readonly Membership[]; named: readonly UserGroup[] }
  /** Without a connection the app opens only jobs whose file is on the device, and the open one. */
  offline?: { files: readonly string[]; openJob: Job | undefined }
}

const hasStatus = ({ inspectionStatus }: Job, status: string): boolean =>
  inspectionStatus === status || (status === inspStatus.csOpeninspection && !inspectionStatus)

const groupNames = (job: Job, { of, named }: NonNullable<JobChoice['groups']>): string =>
  of
    .filter((link) => link.inspectionID === job.inspectionID && link.statusCode === 'A')
    .flatMap((link) => named.filter((group) => group.groupID === link.groupID).slice(0, 1))
    .map(({ groupName }) => groupName)
    .join(', ')

export function chooseJobs(jobs: readonly Job[], { status, filters, groups, offline }: JobChoice): Row[] {
  const typed = jobs.filter((job) => hasStatus(job, status) && job.filterID !== null && job.filterID !== undefined)
  const openable = offline ? typed.filter((job) => offline.files.includes(jobFile(job.inspectionID))) : typed
  const rows: Row[] = filterTableByIncludeList(openable, filters).map((job) =>
    groups ? { ...job, inspectionGroupList: groupNames(job, groups) } : { ...job },
  )
  const { openJob } = offline ?? {}
  const listed = openJob && openable.some((job) => job.inspectionID === openJob.inspectionID)
  if (openJob && !listed && (!openJob.inspectionStatus || openJob.inspectionStatus === status))
    rows.push({ ...openJob })
  return rows.sort(sort_by('inspectionName', false, parseLowerCase))
}

const jobFiles = async (): Promise<string[]> =>
  isApp() ? (await deviceFiles.files().catch(() => [])).filter((name) => name.includes('.txt')) : []

const openJobRecord = async (): Promise<Job | undefined> => {
  const id = getLocalStore('inspectionID')
  return id ? getIDBStoreFromPrimaryKeyP('inspection', id).catch(() => undefined) : undefined
}

/** How long a list waits to hear whether the service can be reached, in ms. */
const patience = 150

let isNear: boolean | undefined
let question = { drawnOnline: true, answer: Promise.resolve(true) }
/** What the last list of jobs was drawn for, and the answer that may say later that it was wrong. */
export const askedForJobs = (): Readonly<typeof question> => question

/**
 * Asked anew for every drawing: a list that was drawn online may be redrawn in the cellar. Until a slow line has
 * answered, its last answer counts.
 */
async function isServiceNear(): Promise<boolean> {
  const asked = { drawnOnline: true, answer: isOnline('filterTable') }
  question = asked
  void asked.answer.then((online) => {
    isNear = online
  })
  const known = wait(patience).then(() => isNear ?? getLocalStore('userIsOnline') !== false)
  asked.drawnOnline = await Promise.race([asked.answer, known])
  return asked.drawnOnline
}

const readJobs = async (): Promise<Job[]> => (await takeAhead('inspectionBrief')) ?? readAll('inspectionBrief')

async function filterJobsTable({ iBlock }: Request): Promise<Loaded> {
  const filters = readFilters()
  const reading = readJobs()
  const [online, fileNames, openJob] = await Promise.all([isServiceNear(), jobFiles(), openJobRecord()])
  // A browser keeps no job files: without a connection it has the open job and no other.
  if (!online && !isApp()) return { rows: openJob ? [{ ...openJob }] : [], fileNames, online }
  const [all, links, leftUnsent] = await Promise.all([
    reading,
    page.bAddGroupingColumn ? readAll('inspectionGroup') : [],
    jobsLeftUnsent().catch(() => []),
  ])
  const rows = chooseJobs(all, {
    status: statusOf[iBlock] ?? inspStatus.csOpeninspection,
    filters,
    ...(page.bAddGroupingColumn && { groups: { of: links, named: getLocalStore('userGroupList') ?? [] } }),
    ...(!online && { offline: { files: fileNames, openJob } }),
  })
  return { rows, fileNames, leftUnsent, online }
}

export const jobs: TableKind = {
  table: 'inspection',
  row: 'inspection',
  rowClass: 'Job-link',
  look: 'list',
  name: () => phrases.JobName,
  nameField: 'inspectionName',
  nameMaxLength: ciDefaultLengthLong,
  idField: 'inspectionID',
  tag: (row) => [row.inspectionID],
  load: filterJobsTable,
}

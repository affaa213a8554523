import { tableLookup } from '#config'
import { isApp } from '#platform'
import type { Board } from '#records'
import {
  countIDBStoreP,
  getIDBStoreInclEmptyP,
  getLocalStore,
  type KeyValues,
  logError,
  removeLocalStore,
  type SavedFile,
  savedFiles,
} from '#store'
import { finishJobID } from '#sync'
import { cutSections } from '../file/sections.ts'
import { readTextFile } from '../save/device-files.ts'
import { isAhead } from '../save/write-job-file.ts'
import { planFile } from './install-job.ts'
import { clearinspection, jobKeys, resetCounters, settleDeviceID, writeKeys } from './slot.ts'

const lists = tableLookup.filter(
  ({ sStore, sStorageType, sTableType }) =>
    sTableType === 'inspection' && sStorageType !== 'database' && sStore !== 'inspectionLog',
)

/**
 * The browser was ended while the job was being left: its keys are back, and without its records it would pass for one
 * that has none, or has the first ones of the next job. Its work had been sent or put into a file before.
 */
async function wasBeingLeft(openJob: number): Promise<boolean> {
  const isOfNext = ({ inspectionID: id }: Board): boolean => Number(id) > 0 && Number(id) !== openJob
  if ((await getIDBStoreInclEmptyP('board')).some(isOfNext)) return true
  if (getLocalStore('newinspection') !== '') return false
  const tables = tableLookup.filter((row) => row.sTableType === 'inspection' && row.sStorageType === 'database')
  const counts = await Promise.all(tables.map(({ sStore }) => countIDBStoreP(sStore)))
  const isInFile = ({ inspectionID, jobFileHasUnsavedData }: SavedFile): boolean =>
    inspectionID === openJob && jobFileHasUnsavedData
  return counts.every((count) => count === 0) && (savedFiles()?.some(isInFile) || !(await isAhead(openJob)))
}

/** The app's own file of the job may hold what the service has never had of its tables in the key-value store. */
async function listsInFile(id: number): Promise<KeyValues> {
  const text = isApp() ? await readTextFile(`${id}.txt`) : undefined
  const plan = text ? planFile(cutSections(text)) : undefined
  if (typeof plan !== 'object' || plan.inspectionID !== id) return {}
  return Object.fromEntries(plan.entries.filter(([key]) => lists.some(({ sStore }) => sStore === key)))
}

/**
 * A browser that is ended has not always written its last keys down. They may name the job before, or none, while the
 * record database holds the next one's tables: a run would send the boards of the one as the other's, and the next job
 * would take the place of work that nobody has. The tables are right.
 * Returns whether the open job is another now.
 */
export async function followTables(): Promise<boolean> {
  const kept = getLocalStore('inspectionID')
  // It may have its id from the service already. Left under the old one, its work would count as sent.
  if (kept !== null && kept < 0) await finishJobID(kept)
  const openJob = getLocalStore('inspectionID')
  // Every job has one such record, whose id its own record names.
  const details = new Set((await getIDBStoreInclEmptyP('inspectionJobData')).map((row) => row.inspectionJobDataID))
  if (details.size === 0) {
    const isLeft = openJob !== null && (await wasBeingLeft(openJob))
    if (isLeft) await clearinspection()
    return isLeft
  }
  if (details.has(getLocalStore('inspectionJobDataID'))) return false
  const jobs = await getIDBStoreInclEmptyP('inspection')
  const job = jobs.find((one) => one.inspectionStatus !== 'D' && details.has(one.inspectionJobDataID))
  if (!job || job.inspectionID === openJob) return false
  logError('followTables', `Keys of job ${openJob} | Tables of job ${job.inspectionID}`)
  for (const { sStore } of lists) removeLocalStore(sStore)
  resetCounters()
  settleDeviceID()
  await writeKeys(await listsInFile(Number(job.inspectionID)))
  // The other tables of the key-value store come from the service.
  await writeKeys({ newinspection: Number(job.inspectionID), ...jobKeys({ ...job, jobType: undefined }) })
  return true
}

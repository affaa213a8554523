import { tableLookup } from '#config'
import {
  countIDBStoreP,
  getIDBStoreInclEmptyP,
  getLocalStore,
  logError,
  removeLocalStore,
  type SavedFile,
  savedFiles,
} from '#store'
import { isAhead } from '../save/write-job-file.ts'
import { clearinspection, jobKeys, resetCounters, settleDeviceID, writeKeys } from './slot.ts'

/**
 * The browser was ended while the job was being left: its keys are back, and without its records it would pass for one
 * that has none. Its work had been sent or put into a file before.
 */
async function wasBeingLeft(openJob: number): Promise<boolean> {
  if (getLocalStore('newinspection') !== '') return false
  const tables = tableLookup.filter((row) => row.sTableType === 'inspection' && row.sStorageType === 'database')
  const counts = await Promise.all(tables.map(({ sStore }) => countIDBStoreP(sStore)))
  const isInFile = ({ inspectionID, jobFileHasUnsavedData }: SavedFile): boolean =>
    inspectionID === openJob && jobFileHasUnsavedData
  return counts.every((count) => count === 0) && (savedFiles()?.some(isInFile) || !(await isAhead(openJob)))
}

/**
 * A browser that is ended has not always written its last keys down. They may name the job before, while the record
 * database holds the next one's tables: a run would send the boards of the one as the other's. The tables are right.
 * Returns whether the open job is another now.
 */
export async function followTables(): Promise<boolean> {
  const openJob = getLocalStore('inspectionID')
  if (!openJob) return false
  // Every job has one such record, whose id its own record names.
  const details = new Set((await getIDBStoreInclEmptyP('inspectionJobData')).map((row) => row.inspectionJobDataID))
  if (details.size === 0) {
    const isLeft = await wasBeingLeft(openJob)
    if (isLeft) await clearinspection()
    return isLeft
  }
  if (details.has(getLocalStore('inspectionJobDataID'))) return false
  const jobs = await getIDBStoreInclEmptyP('inspection')
  const job = jobs.find((one) => one.inspectionStatus !== 'D' && details.has(one.inspectionJobDataID))
  if (!job || job.inspectionID === openJob) return false
  logError('followTables', `Keys of job ${openJob} | Tables of job ${job.inspectionID}`)
  for (const { sStore, sStorageType, sTableType } of tableLookup)
    if (sTableType === 'inspection' && sStorageType !== 'database' && sStore !== 'inspectionLog')
      removeLocalStore(sStore)
  resetCounters()
  settleDeviceID()
  // The tables of the key-value store come from the service.
  await writeKeys({ newinspection: Number(job.inspectionID), ...jobKeys({ ...job, jobType: undefined }) })
  return true
}

import { tableLookup } from '#config'
import { getIDBStoreInclEmptyP, getLocalStore, logError, removeLocalStore } from '#store'
import { jobKeys, resetCounters, writeKeys } from './slot.ts'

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
  if (details.size === 0 || details.has(getLocalStore('inspectionJobDataID'))) return false
  const jobs = await getIDBStoreInclEmptyP('inspection')
  const job = jobs.find((one) => one.inspectionStatus !== 'D' && details.has(one.inspectionJobDataID))
  if (!job || job.inspectionID === openJob) return false
  logError('followTables', `Keys of job ${openJob} | Tables of job ${job.inspectionID}`)
  for (const { sStore, sStorageType, sTableType } of tableLookup)
    if (sTableType === 'inspection' && sStorageType !== 'database' && sStore !== 'inspectionLog')
      removeLocalStore(sStore)
  resetCounters()
  // The tables of the key-value store come from the service.
  await writeKeys({ newinspection: Number(job.inspectionID), ...jobKeys({ ...job, jobType: undefined }) })
  return true
}

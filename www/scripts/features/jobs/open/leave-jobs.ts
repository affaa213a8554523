/** Jobs that are not shared with the user any more. */
import { stored } from '#base'
import { setStatus } from '#shell'
import { getLocalStore, jobsLeftUnsent, markJobFromSavedFileDataAsSynced, showsOpenJob } from '#store'
import { fill, phrases } from '#texts'
import { fileID } from '../manager/file-state.ts'
import { removeSentFiles } from '../manager/remove-sent-files.ts'
import { emptyDevice } from './move-to-job.ts'

/** Time to read it, in ms. */
const shown = 10_000

async function leaveOpenJob(openJob: number): Promise<void> {
  const name = getLocalStore('inspectionName')
  if (!(await emptyDevice())) return
  markJobFromSavedFileDataAsSynced(openJob)
  setStatus(fill(phrases.JobNotShared, stored(name)), shown)
}

/**
 * With nothing left to send they leave the device, tables and files. Whoever is in one goes on until he closes it: he may
 * be typing. Gives the jobs that stay.
 */
export async function leaveJobs(ids: readonly number[]): Promise<number[]> {
  const openJob = getLocalStore('inspectionID')
  if (openJob !== null && ids.includes(openJob) && !showsOpenJob()) await leaveOpenJob(openJob)
  const unsent = await jobsLeftUnsent()
  const staying = ids.filter((id) => id === getLocalStore('inspectionID') || unsent.includes(id))
  await removeSentFiles((name) => ids.includes(Number(fileID(name))) && !staying.includes(Number(fileID(name))))
  return staying
}

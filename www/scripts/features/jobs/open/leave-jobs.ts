/** Jobs that are not shared with the user any more. */
import { stored } from '#base'
import { htmlPage, page } from '#config'
import { gotoPage } from '#screens'
import { filesUnderWay, newsTime, setStatus, told } from '#shell'
import { getLocalStore, jobsLeftUnsent, markJobFromSavedFileDataAsSynced, showsOpenJob } from '#store'
import { errAlert, fill, phrases } from '#texts'
import { fileID } from '../manager/file-state.ts'
import { removeSentFiles } from '../manager/remove-sent-files.ts'
import { isAhead } from '../save/write-job-file.ts'
import { emptyDevice } from './move-to-job.ts'

const textFor = (name: string | null): string => fill(phrases.JobNotShared, stored(name))

async function leaveOpenJob(openJob: number): Promise<void> {
  const name = getLocalStore('inspectionName')
  // Before it is left: that may write another file, with changes which another page has made since.
  markJobFromSavedFileDataAsSynced(openJob)
  if (await emptyDevice()) setStatus(textFor(name), newsTime)
}

/**
 * With nothing left to send they leave the device, tables and files. Whoever is in one goes on until he closes it: he may
 * be typing. Gives the jobs that stay.
 */
export async function leaveJobs(ids: readonly number[]): Promise<number[]> {
  const openJob = getLocalStore('inspectionID')
  // Emptying the device would ask him about a file that he is sending.
  const isFree = !showsOpenJob() && filesUnderWay.size === 0
  if (openJob !== null && ids.includes(openJob) && isFree) await leaveOpenJob(openJob)
  const unsent = await jobsLeftUnsent()
  const staying = ids.filter((id) => id === getLocalStore('inspectionID') || unsent.includes(id))
  await removeSentFiles((name) => ids.includes(Number(fileID(name))) && !staying.includes(Number(fileID(name))))
  return staying
}

let isRefusing = false

/** An empty job would pass for one without boards and findings. What the user did in it stays until it is sent. */
export async function refuseJob(): Promise<void> {
  if (isRefusing) return
  isRefusing = true
  try {
    if (await isAhead(getLocalStore('inspectionID'))) return
    await told(errAlert.csAlertTitleSorry, textFor(getLocalStore('inspectionName')))
    page.bRunSyncGroups = true
    if (await emptyDevice()) await gotoPage(htmlPage.csJobs)
  } finally {
    isRefusing = false
  }
}

import { stored } from '#base'
import { type Inspection, jobID } from '#records'
import { displayAlertMessage } from '#shell'
import { getLocalStore, logError } from '#store'
import { unsentWork } from '#sync'
import { errAlert, fill, phrases } from '#texts'
import { sendOpenJob } from './send-open-job.ts'

/** Nothing when all of the job is at the service, else what the user can do about it. */
async function obstacle(id: number, sLocation: string): Promise<string | undefined> {
  const { jobs, jobsLeft } = await unsentWork()
  if (!jobs.includes(id)) return undefined
  // A run sends the records of the open job only: the work of others lies in their files.
  if (id !== getLocalStore('inspectionID') && (id < 0 || jobsLeft.includes(id))) return phrases.JobLeftUnsent
  return (await sendOpenJob(sLocation)) ? undefined : phrases.JobNotSent
}

/**
 * Before others work with a job, or the service with its copy: what this device holds of it is sent. Returns the id that
 * the job has at the service; nothing when work would be left behind, which the user has been told.
 */
export async function handOn(job: Inspection, sLocation: string): Promise<number | undefined> {
  const text = await obstacle(Number(job.inspectionID), sLocation).catch((error) => {
    logError('handOn', `${sLocation} | ${error}`)
    return phrases.JobNotSent
  })
  // A job that was made on the device has got its id by this.
  if (!text) return Number(jobID(job.inspectionID))
  displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleError, sMessage: fill(text, stored(job.inspectionName)) })
  return undefined
}

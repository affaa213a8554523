import { ciLogConnection, htmlPage, type PageName } from '#config'
import { gotoPage } from '#screens'
import { filesAreSettled, setPageLoading, told } from '#shell'
import { getLocalStore, logEntry, logError, setStore } from '#store'
import { errAlert, phrases } from '#texts'
import { saveQuietly } from '../save/save-local-storage.ts'
import { isAhead, saveFileToAppStorageIfCordova } from '../save/write-job-file.ts'
import { createJobTables, createNewLocalinspection, sendNewJob } from './seed.ts'
import { sendOpenJob } from './send-open-job.ts'
import { clearinspection, type OpenParams, setLocalValues } from './slot.ts'

/**
 * Another page, or a tester, may have written into the job after it was sent or saved. The app keeps that in its own
 * file, also when the job was still loading: a weak signal that has just failed would hold the user up once more.
 */
const isLastWorkSafe = async (): Promise<boolean> =>
  !getLocalStore('lsDataNotSaved') ||
  !(await isAhead(getLocalStore('inspectionID'))) ||
  (await saveFileToAppStorageIfCordova()) ||
  (await sendOpenJob('Job - late changes')) ||
  saveQuietly()

/** Two jobs in one set of tables are worse than none. */
export async function emptyDevice(): Promise<boolean> {
  if (!(await filesAreSettled())) return false
  try {
    if (!(await isLastWorkSafe())) throw 'with late changes'
    await clearinspection()
    return true
  } catch (store) {
    logEntry('moveToJob', `The table ${store} could not be cleared`, ciLogConnection)
    await told(errAlert.csAlertTitleError, phrases.JobNotRemoved)
    return false
  }
}

/**
 * The device did not keep the whole job, which the store has told the user. Half of it must not pass for all; the service
 * or its file still has it.
 */
export async function giveUp(inspectionID: unknown, error: unknown): Promise<void> {
  logError('moveToJob', `Job ${inspectionID} was not stored: ${error}`)
  await clearinspection().catch(() => {})
  await gotoPage('jobs')
}

/**
 * Replaces the job on the device. A listed job's tables come from the service as its first page reads them, and
 * "newinspection" holds its id until all of them are here.
 */
export async function moveToJob(openParams: OpenParams, sPage: PageName): Promise<void> {
  const { inspection: job } = openParams
  const isNew = job.jobType === 'newOfflineInsp'
  const left = getLocalStore('inspectionID')
  const details = `${left ? `Change job | inspection: ${left} |` : 'No current job |'} New inspection: ${job.inspectionID}`
  const log = (step: string): void => logEntry('moveToJob', `${step} | ${details}`, ciLogConnection)
  setPageLoading()
  if (!(await emptyDevice())) return gotoPage('jobs')
  try {
    void setStore('newinspection', Number(job.inspectionID))
    log('About to set local values')
    await setLocalValues(openParams)
    log('Local values set')
    // Of a job that only this device knew, and whose file is gone, there is nothing that the service could send.
    if (isNew) {
      await createNewLocalinspection()
      log('Creating new job')
    } else if (Number(job.inspectionID) < 0) await createJobTables()
  } catch (error) {
    return giveUp(job.inspectionID, error)
  }
  if (isNew) {
    // A listed job has its tables still to come: a file without them would pass for the whole job.
    if (await saveFileToAppStorageIfCordova()) log('File saved to device')
    // The move to the appliance tests' own document would cut the run off: such a job goes with that document's first.
    if (sPage !== htmlPage.csGeneralPAT) void sendNewJob()
  }
  log(isNew ? 'Create new offline job' : 'Existing job')
  await gotoPage(sPage)
}

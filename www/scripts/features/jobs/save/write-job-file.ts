/** Writes the open job to a file: into the app's data folder, in a browser to the user's downloads. */
import { queue } from '#base'
import { isApp, saveTextFileWeb } from '#platform'
import { addJobToSavedFileData, getLocalStore, isDatabaseOpen, logError, setStore } from '#store'
import { unsentWork } from '#sync'
import { createLocalStorage, type FileKind } from '../file/create-local-storage.ts'
import { createAndroidFileName, downloadName } from '../file/names.ts'
import { keepOnList } from '../work-stays.ts'
import { deleteFileFromDeviceP, saveTextFile } from './device-files.ts'

/** One file at a time: two writers would mix their texts. */
const inTurn = queue()

/** Whether the service lacks something that a file of the open job will hold. What cannot be read counts as lacking. */
export const isAhead = (inspectionID: number | null): Promise<boolean> =>
  unsentWork().then(
    ({ jobs }) => inspectionID !== null && jobs.includes(inspectionID),
    () => true,
  )

async function write(sType: FileKind): Promise<boolean> {
  const now = new Date()
  // Another job may be open once the file is written.
  const job = { inspectionID: getLocalStore('inspectionID'), jobName: getLocalStore('inspectionName') }
  const hasUnsavedData = isAhead(job.inspectionID)
  const name = isApp() && getLocalStore('inspectionName') ? createAndroidFileName() : downloadName(now)
  try {
    const sections = await createLocalStorage(sType, now)
    if (isApp()) {
      if (!(await saveTextFile(sections.join(''), name))) return false
    } else saveTextFileWeb(new Blob(sections, { type: 'data:attachment/text' }), name)
  } catch (error) {
    logError('makeTextFile', `The job file was not written: ${error}`)
    return false
  }
  const isUnsent = await hasUnsavedData
  addJobToSavedFileData(job, name, now, isUnsent)
  if (isUnsent) await keepOnList(job.inspectionID)
  return true
}

/** The user keeps the job as a file: from now on it counts as saved. False, and it does not, when that failed. */
export const makeTextFile = (sType: FileKind): Promise<boolean> =>
  inTurn(async () => {
    const unsaved = getLocalStore('lsDataNotSaved')
    const writing = write(sType)
    // The file's header has the flag already; an edit from here on is not in the file and sets it again.
    void setStore('lsDataNotSaved', false)
    const written = await writing
    if (!written && unsaved) void setStore('lsDataNotSaved', true)
    return written
  })

/**
 * The app's own copy of the open job, for the cellar. False when the device did not keep it. An older copy then stays
 * only while the service lacks something: opened again, it would bring back values that have been corrected since.
 */
export const makeTextFileApp = (): Promise<boolean> =>
  inTurn(async () => {
    const name = createAndroidFileName()
    if (!name || (await write('Full'))) return true
    if (!(await isAhead(getLocalStore('inspectionID')))) await deleteFileFromDeviceP(name).catch(() => {})
    return false
  })

/** Whether the app wrote its own copy; a browser has none. */
export const saveFileToAppStorageIfCordova = async (): Promise<boolean> =>
  isApp() && isDatabaseOpen() && makeTextFileApp()

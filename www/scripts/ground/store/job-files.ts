/** Which job files were written on this device, and whether they hold work that the service did not have then. */
import { isApp } from '#platform'
import type { SavedFile } from './keys.ts'
import { getLocalStore } from './local.ts'
import { getIDBStoreFromPrimaryKeyP } from './queries.ts'
import { setStore } from './set-store.ts'

const key = 'savedFileData'

/** While the last user's records are here, the session is already that of the next one. */
const owner = (): string | null => getLocalStore('dataOwnerID') || getLocalStore('userID')
/**
 * A download is its user's own. The app has one file of each job, and whoever has the phone sends what lies in it: its
 * writer may never come back.
 */
const isOwn = ({ userID }: SavedFile): boolean => isApp() || !userID || userID === owner()

/** The files of every user: each finds his own again when he comes back. */
const allFiles = (): SavedFile[] | null => getLocalStore(key)
/** Those that the user can open. Nothing when no file was ever written on this device. */
export const savedFiles = (): SavedFile[] | null => allFiles()?.filter(isOwn) ?? null
const write = (files: SavedFile[]): void => void setStore(key, files)

export const offlineIDOf = (id: number | null): number | null => (id !== null && id < 0 ? id : null)

/** A job has one row, in a browser one for each user, which names the file that was written last. */
export function addJobToSavedFileData(
  { inspectionID, jobName }: Pick<SavedFile, 'inspectionID' | 'jobName'>,
  jobFileName: string,
  date: Date,
  jobFileHasUnsavedData: boolean,
): void {
  const files = allFiles() ?? []
  const at = files.findLastIndex((file) => file.inspectionID === inspectionID && isOwn(file))
  const file: SavedFile = {
    inspectionID,
    offlineInspectionID: files[at]?.offlineInspectionID ?? offlineIDOf(inspectionID),
    jobName,
    jobFileName,
    jobFileDate: date.toISOString(),
    jobFileHasUnsavedData,
    userID: owner(),
  }
  write(at < 0 ? [...files, file] : files.map((known, i) => (i === at ? file : known)))
}

/** Whether the open job goes on without the file that holds work of it. */
export function setFileAside(inspectionID: number | null, isAside: boolean): void {
  const files = allFiles()
  const isMeant = (file: SavedFile): boolean => file.inspectionID === inspectionID && isOwn(file)
  if (files?.some((file) => isMeant(file) && Boolean(file.isAside) !== isAside))
    write(files.map((file) => (isMeant(file) ? { ...file, isAside } : file)))
}

export function markJobFromSavedFileDataAsSynced(inspectionID: number): void {
  const files = allFiles()
  const isMeant = (file: SavedFile): boolean => file.inspectionID === inspectionID && isOwn(file) && !file.isAside
  if (files?.some((file) => isMeant(file) && file.jobFileHasUnsavedData))
    write(files.map((file) => (isMeant(file) ? { ...file, jobFileHasUnsavedData: false } : file)))
}

/** A job that was left in a file gets its id from the service when a late answer arrives. */
export function renameJobOfFiles(offlineID: number, onlineID: number): void {
  const files = allFiles()
  if (files?.some((file) => file.inspectionID === offlineID))
    write(files.map((file) => (file.inspectionID === offlineID ? { ...file, inspectionID: onlineID } : file)))
}

/** Adds what the rebuild found in a file. */
export const addSavedFile = (file: SavedFile): void => write([...(allFiles() ?? []), file])

export function forgetFile(jobFileName: string): void {
  const files = allFiles()
  if (files) write(files.filter((file) => file.jobFileName !== jobFileName))
}

/** Every entry that the user has of the job goes, whichever file it names. */
export function removeJobFromSavedFileData(inspectionID: number | null): void {
  const files = allFiles()
  if (files) write(files.filter((file) => file.inspectionID !== inspectionID || !isOwn(file)))
}

/** Jobs that gave way to another without a signal. Their work is in their files alone until they are opened again. */
export async function jobsLeftUnsent(): Promise<number[]> {
  const left = (savedFiles() ?? []).filter(
    (file) => file.jobFileHasUnsavedData && file.inspectionID && file.inspectionID !== getLocalStore('inspectionID'),
  )
  const jobs = await Promise.all(left.map(({ inspectionID }) => getIDBStoreFromPrimaryKeyP('inspection', inspectionID)))
  // A job that has got its id from the service stands as deleted under the old one.
  return jobs.flatMap((job) => (job && job.inspectionStatus !== 'D' ? (job.inspectionID ?? []) : []))
}

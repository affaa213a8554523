/** Which job files were written on this device, and whether they hold work that the service did not have then. */
import type { SavedFile } from './keys.ts'
import { getLocalStore } from './local.ts'
import { getIDBStoreFromPrimaryKeyP } from './queries.ts'
import { setStore } from './set-store.ts'

const key = 'savedFileData'

/** Nothing when no file was ever written. */
export const savedFiles = (): SavedFile[] | null => getLocalStore(key)
const write = (files: SavedFile[]): void => void setStore(key, files)

export const offlineIDOf = (id: number | null): number | null => (id !== null && id < 0 ? id : null)

/** A job has one row, which names the file that was written last. */
export function addJobToSavedFileData(
  { inspectionID, jobName }: Pick<SavedFile, 'inspectionID' | 'jobName'>,
  jobFileName: string,
  date: Date,
  jobFileHasUnsavedData: boolean,
): void {
  const files = savedFiles() ?? []
  const at = files.findIndex((file) => file.inspectionID === inspectionID)
  const file: SavedFile = {
    inspectionID,
    offlineInspectionID: files[at]?.offlineInspectionID ?? offlineIDOf(inspectionID),
    jobName,
    jobFileName,
    jobFileDate: date.toISOString(),
    jobFileHasUnsavedData,
  }
  write(at < 0 ? [...files, file] : files.map((known, i) => (i === at ? file : known)))
}

export function markJobFromSavedFileDataAsSynced(inspectionID: number): void {
  const files = savedFiles()
  if (files?.some((file) => file.inspectionID === inspectionID && file.jobFileHasUnsavedData))
    write(files.map((file) => (file.inspectionID === inspectionID ? { ...file, jobFileHasUnsavedData: false } : file)))
}

/** A job that was left in a file gets its id from the service when a late answer arrives. */
export function renameJobOfFiles(offlineID: number, onlineID: number): void {
  const files = savedFiles()
  if (files?.some((file) => file.inspectionID === offlineID))
    write(files.map((file) => (file.inspectionID === offlineID ? { ...file, inspectionID: onlineID } : file)))
}

/** Adds what the rebuild found in a file. */
export const addSavedFile = (file: SavedFile): void => write([...(savedFiles() ?? []), file])

export function forgetFile(jobFileName: string): void {
  const files = savedFiles()
  if (files) write(files.filter((file) => file.jobFileName !== jobFileName))
}

/** Every entry of the job goes, whichever file it names. */
export function removeJobFromSavedFileData(inspectionID: number | null): void {
  const files = savedFiles()
  if (files) write(files.filter((file) => file.inspectionID !== inspectionID))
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

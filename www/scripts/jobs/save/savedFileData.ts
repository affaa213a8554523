/** Which job files were written on this device, and whether they hold work that the service did not have then. */
import { getLocalStore, setStore } from '../../store/index.ts'

export interface SavedFile {
  inspectionID: number | null
  /** The id that the job had before the service knew it. */
  offlineInspectionID: number | null
  jobName: string | null
  jobFileName: string
  /** ISO text. */
  jobFileDate: string | Date
  jobFileHasUnsavedData: boolean
}

const key = 'savedFileData'

/** Nothing when no file was ever written. */
export const savedFiles = (): SavedFile[] | null => getLocalStore<SavedFile[]>(key)
const write = (files: readonly SavedFile[]): void => void setStore(key, files)

export const offlineIDOf = (id: number | null): number | null => (id !== null && id < 0 ? id : null)

type OpenJob = Pick<SavedFile, 'inspectionID' | 'jobName'>

/** Taken before a file is written: another job may be open afterwards. */
export const openJob = (): OpenJob => ({
  inspectionID: getLocalStore('inspectionID'),
  jobName: getLocalStore('inspectionName'),
})

/** A job has one row, which names the file that was written last. */
export function addJobToSavedFileData(
  { inspectionID, jobName }: OpenJob,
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

/** Adds what the rebuild found in a file. */
export const addSavedFile = (file: SavedFile): void => write([...(savedFiles() ?? []), file])

export function forgetFile(jobFileName: string): void {
  const files = savedFiles()
  if (files) write(files.filter((file) => file.jobFileName !== jobFileName))
}

import type { SavedFile } from '#store'
import type { JobFileHeader } from '../file/header.ts'

/**
 * What this browser knows of a file that the user picked. "alreadySent": its job was made offline and has reached the
 * service since, `isSent` or by the list of files. "older": the job was saved again after this file.
 */
export function checkFile(
  { inspectionID, dDate }: Pick<JobFileHeader, 'inspectionID' | 'dDate'>,
  files: readonly SavedFile[],
  isSent: boolean,
): { verdict: 'load' | 'alreadySent' | 'older'; file?: SavedFile } {
  const id = Number.parseInt(inspectionID, 10)
  const file = files.find((one) => (id < 0 ? one.offlineInspectionID : one.inspectionID) === id)
  if (isSent || (id < 0 && file && !file.jobFileHasUnsavedData))
    return { verdict: 'alreadySent', ...(file && { file }) }
  if (!file) return { verdict: 'load' }
  // The header has whole seconds.
  const seconds = (date: Date | string): number => Math.floor(new Date(date).getTime() / 1000)
  return { verdict: seconds(file.jobFileDate) > seconds(dDate) ? 'older' : 'load', file }
}

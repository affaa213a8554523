import type { SavedFile } from '#store'
import type { JobFileHeader } from '../file/header.ts'
import type { LoadPlan } from '../file/plan-load.ts'
import type { KnownJob } from './offline-ids.ts'

/**
 * What this browser knows of a file that the user picked. "alreadySent": its job was made offline and has reached the
 * service since. "older": the job was saved again after this file. "again": loaded, the file would send
 * changes of which nobody knows that they are still to be sent. "leavesWork": a colleague wrote it, and unsent work on
 * the same job lies in a file of this device.
 */
export function checkFile(
  { dDate }: Pick<JobFileHeader, 'dDate'>,
  files: readonly SavedFile[],
  { inspectionID: id, isSent }: KnownJob,
  { hasChanges, isOwn }: Pick<LoadPlan, 'hasChanges' | 'isOwn'>,
): { verdict: 'load' | 'alreadySent' | 'older' | 'again' | 'leavesWork'; file?: SavedFile } {
  // A job that is not here cannot have been saved here.
  const file =
    id === undefined ? undefined : files.find((one) => (id < 0 ? one.offlineInspectionID : one.inspectionID) === id)
  // The job alone may have arrived, or a colleague has sent it: what was typed here since is still to go.
  if (!file?.jobFileHasUnsavedData && (isSent || (id && id < 0 && file)))
    return { verdict: 'alreadySent', ...(file && { file }) }
  if (!isOwn && file?.jobFileHasUnsavedData) return { verdict: 'leavesWork', file }
  // The user may have worked on without it.
  if (hasChanges && id && id > 0 && (!file?.jobFileHasUnsavedData || file.isAside)) return { verdict: 'again' }
  if (!file) return { verdict: 'load' }
  // The header has whole seconds.
  const seconds = (date: Date | string): number => Math.floor(new Date(date).getTime() / 1000)
  return { verdict: seconds(file.jobFileDate) > seconds(dDate) ? 'older' : 'load', file }
}

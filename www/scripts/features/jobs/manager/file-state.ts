import type { JobFileDetails } from '../save/device-files.ts'

export type FileState = 'open' | 'sent' | 'unsent' | 'unknown'

export interface Known {
  openJob: number | null
  /** A job made on the device is stored as deleted under its old id once the service knows it. */
  deletedJobs: readonly number[]
}

/** The job id in a file's name. */
export const fileID = (name: string): string => name.split('.')[0] ?? ''

/** Whether the service has what a file holds. */
export function fileState(
  { name, jobHasUnsavedData }: Pick<JobFileDetails, 'name' | 'jobHasUnsavedData'>,
  { openJob, deletedJobs }: Known,
): FileState {
  const id = fileID(name)
  if (openJob !== null && id === String(openJob)) return 'open'
  const isOffline = Number.parseInt(id, 10) < -1
  if (isOffline && deletedJobs.some((job) => job < -1 && String(job) === id)) return 'sent'
  if (jobHasUnsavedData === 'false') return 'sent'
  // Without a clear word a file that only this device has is taken to hold work.
  return jobHasUnsavedData === 'true' || isOffline ? 'unsent' : 'unknown'
}

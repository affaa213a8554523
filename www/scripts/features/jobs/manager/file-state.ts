import type { JobFileDetails } from '../save/device-files.ts'

export type FileState = 'open' | 'sent' | 'unsent' | 'unknown'

export interface Known {
  openJob: number | null
  /**
   * Jobs by the device that made them and their id there, joined by "*": one that was made offline is stored as deleted
   * under its old id once the service knows it.
   */
  deletedJobs: readonly string[]
}

/** The job id in a file's name. */
export const fileID = (name: string): string => name.split('.')[0] ?? ''

/** Whether the service has what a file holds. */
export function fileState(
  {
    name,
    inspectionID,
    deviceID,
    jobHasUnsavedData,
  }: Pick<JobFileDetails, 'name' | 'inspectionID' | 'deviceID' | 'jobHasUnsavedData'>,
  { openJob, deletedJobs }: Known,
): FileState {
  const id = fileID(name)
  if (openJob !== null && id === String(openJob)) return 'open'
  const isOffline = Number.parseInt(id, 10) < -1
  if (isOffline && deletedJobs.includes(`${deviceID}*${inspectionID}`)) return 'sent'
  if (jobHasUnsavedData === 'false') return 'sent'
  // Without a clear word a file that only this device has is taken to hold work.
  return jobHasUnsavedData === 'true' || isOffline ? 'unsent' : 'unknown'
}

import { inspStatus } from '#config'
import { approvalsEndedBy } from '#contacts'
import { judgeMergedJob } from '#observations'
import { changedFields, type Inspection, isDeleted } from '#records'
import type { Row } from './field-names.ts'

const asJob = (row: Row): Inspection => row as unknown as Inspection

/**
 * The job's own record stands in the list of all jobs, which no opening empties. The device's copy knows what became of
 * the job since the file was written: its type, its status, its client. The file adds what the service had not got from
 * it. Undefined when the device's copy stays as it is. Who opens the file of a deleted job wants it back.
 */
export function mergeJob(stored: Row | undefined, ofFile: Row, isOwnFile: boolean): Row | undefined {
  if (!stored) return ofFile
  const changed = ofFile[changedFields] as string[] | undefined
  if (isDeleted(stored)) {
    const named = [...new Set([...(changed ?? []), 'inspectionStatus'])]
    return { ...ofFile, inspectionStatus: inspStatus.csOpeninspection, [changedFields]: named }
  }
  // What the device wrote into its own file it has itself, or has sent since.
  const isKnown = isOwnFile && Number(stored.updateTicker) >= Number(ofFile.updateTicker)
  if (!changed || isKnown) return undefined
  const before = (stored[changedFields] as string[] | undefined) ?? []
  const ownOfFile = Object.fromEntries(changed.map((field) => [field, ofFile[field]]))
  const both = { ...stored, ...ownOfFile, [changedFields]: changed }
  const joined = judgeMergedJob({ online: asJob(stored), merged: asJob(both), local: asJob(ofFile) }) as unknown as Row
  const kept = joined[changedFields] as string[]
  const ended = approvalsEndedBy(ofFile, joined, kept)
  return { ...joined, ...ended, [changedFields]: [...new Set([...before, ...kept, ...Object.keys(ended)])] }
}

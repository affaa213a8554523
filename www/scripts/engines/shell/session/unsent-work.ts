/** Whether work is lost when the device changes hands or is emptied. Of a table that cannot be read nobody knows, so it counts. */
import { stored } from '#base'
import type { Id } from '#records'
import { getIDBStoreFromPrimaryKeyP, getIDBStoreInclEmptyP, getLocalStore } from '#store'
import { fill, phrases } from '#texts'
import { asks } from '../asks.ts'
import { ifJoined } from './if-joined.ts'

const look = () => asks.unsentWork().catch(() => undefined)

/** Jobs whose work lies in their files keep it there when the tables go. */
export async function tablesHoldUnsentWork(): Promise<boolean> {
  const work = await look()
  return !work || work.changes > 0 || work.jobs.some((job) => !work.jobsLeft.includes(job))
}

/** The file of the open job holds that job alone. */
export async function othersHoldUnsentWork(): Promise<boolean> {
  const work = await look()
  const isLost = (job: number): boolean => job !== getLocalStore('inspectionID') && !work?.jobsLeft.includes(job)
  return !work || work.besideJob > 0 || work.jobs.some(isLost)
}

const hasReadings = () =>
  getIDBStoreInclEmptyP('testDeviceResult').then(
    (logs) => logs.length > 0,
    () => true,
  )

/**
 * With the device's keys and tables go the files and readings of test instruments, and what tells that a job's file is
 * still to be sent.
 */
export async function deviceHoldsUnsentWork(): Promise<boolean> {
  const work = await look()
  if (!work || work.changes > 0 || work.jobs.length > 0) return true
  return Boolean(getLocalStore('HVStreamedfileData')?.length) || hasReadings()
}

/** Sends what no synchronisation carries. True when the service lacks nothing that the device holds. */
export async function restIsSent(): Promise<boolean> {
  await ifJoined(asks.uploadHVtestFiles)
  await ifJoined(asks.checkSaveBTResultsLog)
  return !(await deviceHoldsUnsentWork())
}

/** After all that a run sends has been sent: what the user can do about the rest. Nothing when no job waits for him. */
export async function jobsToOpen(): Promise<string | undefined> {
  const ids = (await look())?.jobs ?? []
  const jobs = await Promise.all(ids.map((id) => getIDBStoreFromPrimaryKeyP('inspection', id)))
  const names = jobs.map((job) => job?.inspectionName).join(', ')
  return names ? fill(phrases.JobLeftUnsent, stored(names)) : undefined
}

export const readingsAreSettled = async (job?: Id): Promise<boolean> =>
  (await ifJoined(asks.settleWaitingReadings, job)) ?? true

/** Whether work is lost when the device changes hands or is emptied. Of a table that cannot be read nobody knows, so it counts. */
import { getLocalStore } from '#store'
import { asks } from '../asks.ts'

const look = () => asks.unsentWork().catch(() => undefined)

/** Jobs whose work lies in their files keep it there when the tables go. */
export async function tablesHoldUnsentWork(): Promise<boolean> {
  const work = await look()
  return !work || work.changes > 0 || work.jobs.some((job) => !work.jobsLeft.includes(job))
}

/** With the device's keys go the files of test instruments, and what tells that a job's file is still to be sent. */
export async function deviceHoldsUnsentWork(): Promise<boolean> {
  const work = await look()
  return !work || work.changes > 0 || work.jobs.length > 0 || Boolean(getLocalStore('HVStreamedfileData')?.length)
}

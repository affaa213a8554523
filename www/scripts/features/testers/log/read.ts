import type { TestDeviceResultLog } from '#records'
import { getIDBStoreFromIndexP, getLocalStore } from '#store'
import type { ResultReport } from '../results/feedback.ts'

/** What the testers brought in the open job and what has not gone to the service yet. */
export const getBTResultsLogs = (): Promise<TestDeviceResultLog[]> =>
  getIDBStoreFromIndexP('testDeviceResult', getLocalStore('inspectionID'), 'inspectionIDIndex').catch(() => [])

export const waitsFor = ({ result }: TestDeviceResultLog): ResultReport['waits'] =>
  (result as Partial<ResultReport> | null)?.waits

/** Readings of the open job that wait for the user, the oldest first. */
export async function getWaitingReadings(): Promise<TestDeviceResultLog[]> {
  const since = (log: TestDeviceResultLog): number => waitsFor(log)?.at.time ?? 0
  return (await getBTResultsLogs()).filter(waitsFor).sort((a, b) => since(a) - since(b))
}

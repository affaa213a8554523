/**
 * Readings that wait for the user: their circuit or test was not chosen on the tester, or they would replace a value. The
 * log holds them, so no reload, no other page and no later reading loses one. They are taken one after the other, each
 * as if it had just come: an answer may have settled the next question, too.
 */
import { deleteIDBStoreRecord, getIDBStoreFromPrimaryKeyP, traced } from '#store'
import { phrases } from '#texts'
import { openInTurn } from '../link/messages.ts'
import { getWaitingReadings, waitsFor } from '../log/read.ts'
import { setBTResultsLog } from '../log/write.ts'
import { type ResultReport, setBTResultsUserFeedback } from './feedback.ts'
import type { Reading } from './translated-frame.ts'

/** Leads a reading into the job once more, now with its questions. */
type Road = (reading: Reading) => Promise<void>
let road: Road | undefined
export const leadWaiting = (by: Road): void => {
  road = by
}

/** Closed without an answer: asked again when the page is set up the next time. */
const left = new Set<string>()
export const leaveOpen = ({ id }: Reading): void => void left.add(id)

/** Whether nobody has answered it, in another tab for one. One that the log did not keep has only this page. */
export async function stillWaits(id: string): Promise<boolean> {
  const log = await getIDBStoreFromPrimaryKeyP('testDeviceResult', id)
  return !log || waitsFor(log) !== undefined
}

async function askNext(): Promise<boolean> {
  const next = (await getWaitingReadings()).find(({ testDeviceResultID: id }) => id && !left.has(id))
  const waits = next && waitsFor(next)
  if (!next?.testDeviceResultID || !waits || !road) return false
  const { testDeviceResultID: id, result } = next
  // What the user is typing now may be what the reading would replace.
  await openInTurn(async () => {})
  const reading = { ...waits, id, bufferArray: (result as ResultReport).bufferArray, isAsked: true }
  await road(reading).catch((error) => {
    leaveOpen(reading)
    traced('askWaiting')(error)
  })
  // Cancelled, or told why it cannot be stored.
  if (!left.has(id) && (await stillWaits(id))) await deleteIDBStoreRecord('testDeviceResult', id)
  return true
}

let isAsking = false
let isNews = false

async function askAll(): Promise<void> {
  isNews = true
  if (isAsking) return
  isAsking = true
  try {
    while (isNews) {
      isNews = false
      while (await askNext());
    }
  } finally {
    isAsking = false
  }
}

/** After each set-up of a page. */
export function askWaiting(): Promise<void> {
  left.clear()
  return askAll()
}

/** The user is asked for it as soon as the readings before it are settled. */
export async function keepWaiting(reading: Reading, report: ResultReport): Promise<void> {
  const { bTestCanBeRunOnPage, testResultProcessType, testResultUItarget, at } = reading
  const waits = { bTestCanBeRunOnPage, testResultProcessType, testResultUItarget, at }
  if (await setBTResultsLog(reading.id, { ...report, waits })) void askAll().catch(traced('askWaiting'))
  else await setBTResultsUserFeedback({ ...report, nothingSavedReason: phrases.TesterResultNotKept })
}

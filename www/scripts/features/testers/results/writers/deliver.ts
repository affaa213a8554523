/** What happens to the results of a frame once their record is known: stored or asked for, logged, told. */
import { getIDBStoreFromPrimaryKeyP, logError } from '#store'
import { phrases } from '#texts'
import { setBTResultsLog } from '../../log/write.ts'
import { askToStore, type ResultReport, setBTResultsUserFeedback } from '../feedback.ts'
import type { translatedBTFrame } from '../translated-frame.ts'
import { keepWaiting, leaveOpen, stillWaits } from '../waiting.ts'
import { reasonNotKept } from '../whereabouts.ts'
import { isDeleted } from './find-record.ts'
import type { Matched } from './match.ts'
import { inTurn } from './turns.ts'
import { records } from './write.ts'

interface Delivery {
  frame: translatedBTFrame
  matched: Matched
  /** The record, as the log and the user know it. */
  about: Partial<ResultReport>
  /** Settles when the device has kept the results, with what there is to add about the record. */
  write: () => Promise<Partial<ResultReport> | undefined>
}

const reportOf = ({ frame, matched, about }: Delivery): ResultReport => ({
  bufferArray: frame.bufferArray,
  testTypeName: frame.testTypeName,
  testModeName: frame.testModeName,
  errorCode: frame.errorCode,
  resultsTagName: frame.resultsTagName,
  resultsConnectionTagName: frame.resultsConnectionTagName,
  resultsReceived: matched.resultsReceived,
  resultsInStorage: matched.resultsInStorage,
  resultsNotInStorage: matched.resultsNotInStorage,
  resultsOnUI: matched.resultsOnUI,
  resultsNotOnUI: matched.resultsNotOnUI,
  noResultsOnPage: !matched.isTargetEdited,
  ...about,
})

/** A reading that was not stored never looks like one that was. */
const notStored = (report: ResultReport, matched: Matched, nothingSavedReason: string): ResultReport => ({
  ...report,
  resultsInStorage: [],
  resultsNotInStorage: [...matched.resultsOnUI, ...matched.resultsNotOnUI, ...matched.resultsNotInStorage],
  newCircuitAdded: false,
  nothingSavedReason,
})

/** A colleague may have deleted the board, whose page still stands here: no list would show what was measured on it. */
async function bringBack(table: 'board' | 'supply', id: string | null | undefined): Promise<void> {
  const record = id ? await getIDBStoreFromPrimaryKeyP(table, id) : undefined
  if (id && isDeleted(record)) await records[table].edit(id, { statusCode: 'A' })
}

async function store({ matched, write }: Delivery, report: ResultReport): Promise<ResultReport> {
  try {
    const stored = await write()
    await bringBack('board', report.boardID)
    await bringBack('supply', report.supplyID)
    return { ...report, ...stored }
  } catch (error) {
    logError('onDataW3', `The results were not stored: ${error}`)
    return notStored(report, matched, reasonNotKept())
  }
}

/** The answer is for this reading and its record, whatever the page shows by now. */
async function askFor(delivery: Delivery, report: ResultReport): Promise<void> {
  const { frame, matched } = delivery
  const answer = await askToStore(report)
  if (!answer) return leaveOpen(frame)
  if (!(await stillWaits(frame.id))) return
  if (answer === 'no')
    return void (await setBTResultsLog(frame.id, notStored(report, matched, phrases.TesterResultRefused)))
  const stored = await inTurn(() => store(delivery, report))
  await setBTResultsLog(frame.id, stored)
  if (stored.nothingSavedReason) setBTResultsUserFeedback(stored)
}

/** What is left to do when the records are free for the next reading. */
export type Afterwards = (() => Promise<void>) | undefined

export async function deliver(delivery: Delivery): Promise<Afterwards> {
  const { frame, matched } = delivery
  if (matched.resultsReceived.length === 0) return undefined
  const { isTargetEdited, previousResultsToOverwrite } = matched
  const bCheckSave = isTargetEdited && (frame.errorCode > 0 || previousResultsToOverwrite)
  const report: ResultReport = { ...reportOf(delivery), bCheckSave }
  if (bCheckSave) return () => (frame.isAsked ? askFor(delivery, report) : keepWaiting(frame, report))
  const told = isTargetEdited ? await store(delivery, report) : report
  return async () => {
    await setBTResultsLog(frame.id, told)
    setBTResultsUserFeedback(told)
  }
}

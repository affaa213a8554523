/** What happens to the results of a frame once their record is known: stored or asked for, logged, told. */
import { logError } from '#store'
import { phrases } from '#texts'
import { setBTResultsLog } from '../../log/write.ts'
import { type ResultReport, setBTResultsUserFeedback } from '../feedback.ts'
import type { translatedBTFrame } from '../translated-frame.ts'
import type { Matched } from './match.ts'
import { inTurn } from './turns.ts'

export interface Delivery {
  frame: translatedBTFrame
  matched: Matched
  /** The record, as the log and the user know it. */
  about: Partial<ResultReport>
  /** Settles when the device has kept the results, with what there is to add about the record. */
  write: () => Promise<Partial<ResultReport> | undefined>
  /** Follows a message that only informs. */
  goOn?: () => void
  /** In ms: a table shows its new value before a message covers it. */
  delay: number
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

/** A reading that was not kept never looks like one that was. */
function notKept(report: ResultReport, matched: Matched, error: unknown): ResultReport {
  logError('onDataW3', `The results were not stored: ${error}`)
  return {
    ...report,
    resultsInStorage: [],
    resultsNotInStorage: [...matched.resultsOnUI, ...matched.resultsNotOnUI, ...matched.resultsNotInStorage],
    nothingSavedReason: phrases.TesterResultNotKept,
    saveResultsCallback: undefined,
  }
}

export async function deliver(delivery: Delivery): Promise<void> {
  const { frame, matched, write, goOn, delay } = delivery
  if (matched.resultsReceived.length === 0) return
  const { isTargetEdited, previousResultsToOverwrite } = matched
  const bCheckSave = isTargetEdited && (frame.errorCode > 0 || previousResultsToOverwrite)
  let report: ResultReport = { ...reportOf(delivery), bCheckSave, saveResultsCallback: goOn }
  if (bCheckSave)
    report.saveResultsCallback = () =>
      void inTurn(write).catch((error) => setBTResultsUserFeedback(notKept(report, matched, error)))
  else if (isTargetEdited)
    try {
      report = { ...report, ...(await write()) }
    } catch (error) {
      report = notKept(report, matched, error)
    }
  await setBTResultsLog(report)
  setTimeout(() => setBTResultsUserFeedback(report), delay)
}

/** What the testers brought in the open job and what has not gone to the service yet, in a dialog. */
import { html, type Markup, parseLowerCase, raw, sort_by, stored } from '#base'
import type { TestDeviceResultLog } from '#records'
import { displayAlertMessage } from '#shell'
import { phrases, KZRBLEconstants as texts } from '#texts'
import type { ResultReport } from '../results/feedback.ts'
import { getBTResultsLogs } from './read.ts'

export const line = (label: string, value: unknown): Markup | false =>
  Boolean(value) && html`<p>${label}: ${stored(value)}</p>`
const strong = (label: string, value: unknown): Markup | false =>
  Boolean(value) && html`<p><strong>${label}: ${stored(value)}</strong></p>`

const changes = ({ resultsInStorage = [], waits }: Partial<ResultReport>): Markup =>
  resultsInStorage.length === 0 || waits
    ? html`<p>${texts.resultNothing}</p>`
    : html`${resultsInStorage.map(
        ({ resultType, oldResult, savedResult }) =>
          html`<p><strong>${resultType}</strong></p><p>${texts.resultPrevious} ${oldResult}</p><p>${texts.resultNow} ${savedResult}</p>`,
      )}`

export function entry({ createDate, result }: TestDeviceResultLog): Markup | false {
  if (!result) return false
  const report = result as Partial<ResultReport>
  const { circuitNumber, circuitPhase, resultsReceived, nothingSavedReason } = report
  return html`<section class="tester-log-entry">${strong(texts.logHistoryDateTime, createDate)}
    ${strong(texts.logHistoryTestTypeName, report.testTypeName)}
    ${line(texts.logHistoryTestModeName, report.testModeName)}
    ${line(texts.logHistoryTestTagName, report.resultsTagName)}
    ${line(texts.logHistoryTestConnTagName, report.resultsConnectionTagName)}
    ${line(texts.logHistoryErrCode, report.errorCode)}
    ${line(texts.resultsBoard, report.boardName)}
    ${line(texts.resultsCctPhase, circuitNumber && `${circuitNumber}${circuitPhase ?? ''}`)}
    ${changes(report)}
    ${resultsReceived && html`<p>${texts.logHistoryAllResults}: ${resultsReceived.join(', ')}</p>`}
    ${report.waits && html`<p><strong>${phrases.TesterResultWaits}</strong></p>`}
    ${nothingSavedReason && html`<p><strong>${nothingSavedReason}</strong></p>`}</section>`
}

const toLogPage = (): Markup => raw(texts.KZRW3visitLogHistory)

export async function setBTResultsLogHistoryFeedback(): Promise<void> {
  const logs = (await getBTResultsLogs()).sort(sort_by('createDate', true, parseLowerCase))
  const message =
    logs.length === 0
      ? html`<p>${texts.KZR5300NoLogs}</p><p>${toLogPage()}</p>`
      : html`${line(texts.resultsInspection, logs[0]?.inspectionName)}${logs.map(entry)}
        <p><button type="button" id="KZR5300BackupLogs" class="btn">${texts.resultsUpload}</button></p>
        <div id="progressDisplaykzr" aria-live="polite"></div><p>(${toLogPage()})</p>`
  displayAlertMessage({ sTitleSpn: texts.KZR5300LogHistory, sMessage: message })
}

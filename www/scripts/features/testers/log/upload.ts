import { html, type Markup, writeById } from '#base'
import { getAjaxP, isOnline } from '#cloud'
import type { TestDeviceResultLog } from '#records'
import { spinner } from '#shell'
import { deleteIDBStoreRecord, getIDBStoreInclEmptyP, getLocalStore } from '#store'
import { KZRBLEconstants as texts } from '#texts'
import { waitsFor } from './read.ts'

/** Below the button that backs the log up; elsewhere nobody waits for it. */
const tell = (news: Markup): void => writeById('progressDisplaykzr', news)

/** While the last user's records are here, the session is already that of the next one. */
const mayGo = (log: TestDeviceResultLog): boolean =>
  !waitsFor(log) &&
  !getLocalStore('dataOwnerID') &&
  [null, undefined, getLocalStore('companyID')].includes(log.extraCompanyID)

/**
 * Sends what the testers brought in all jobs of the user's company. It leaves the device once the service has it. A reading that waits for the
 * user stays until it is known what becomes of it.
 */
export async function checkSaveBTResultsLog(): Promise<void> {
  if (!(await isOnline('uploadapptestdevicefiles'))) return tell(html`<p>${texts.KZR5300NoCloudConnection}</p>`)
  const logs = await getIDBStoreInclEmptyP('testDeviceResult').catch(() => [])
  const testDeviceResults = logs.filter(mayGo)
  if (testDeviceResults.length === 0) return
  tell(spinner)
  const sent = await getAjaxP('UploadTestDeviceResultLogs', {
    companyID: getLocalStore('companyID'),
    testDeviceResults,
  }).catch(() => undefined)
  if (sent?.result !== true) return tell(html`<p>${texts.logHistoryUploadFail}</p>`)
  // What was measured meanwhile goes with the next upload.
  for (const { testDeviceResultID } of testDeviceResults)
    if (testDeviceResultID) await deleteIDBStoreRecord('testDeviceResult', testDeviceResultID)
  tell(html`<p>${texts.logHistoryUploadComplete}</p>`)
}

/** Rows that the service did not take stay on the device. The user is told, and the job's data goes up as a file. */
import { stored } from '#base'
import { shellAsks } from '#shell'
import { storeAsks } from '#store'
import { csOKButton, errAlert, fill, inEnglish } from '#texts'
import type { Result } from './answers.ts'

type Message = (table: string, result: Result) => { sTitleSpn: string; sMessage: string }

const notTaken =
  (what: (table: string) => string): Message =>
  (table, { keyName, keyOther }) => ({
    sTitleSpn: errAlert.csAlertTitleError,
    sMessage: fill(errAlert.csAlertUploadError, what(table), stored(keyName), stored(keyOther)),
  })

const notSynched =
  (text: 'csAlertSynchError' | 'csAlertSynchOwnerError'): Message =>
  (table, { keyName }) => ({
    sTitleSpn: stored(keyName).toString(),
    sMessage: fill(errAlert[text], inEnglish(`syncing ${table} data`, table), table),
  })

const messages = new Map<string, Message>([
  ['NoAdd', notTaken((table) => `adding ${table}`)],
  ['NoUpdate', notTaken((table) => `updating ${table} data`)],
  ['DataReturnFail', notSynched('csAlertSynchError')],
  ['offlineRowsError', notSynched('csAlertSynchError')],
  ['RunRecordUpload', notSynched('csAlertSynchError')],
  ['UserNotDataOwner', notSynched('csAlertSynchOwnerError')],
])

export const isRefusal = ({ synchType }: Result): boolean => messages.has(synchType)

export function tellRefusals(table: string, results: readonly Result[]): void {
  const refused = results.filter(isRefusal)
  for (const result of refused) {
    const message = messages.get(result.synchType)?.(table, result)
    if (message) storeAsks.displayAlertMessage({ ...message, sButton: csOKButton })
  }
  if (refused.length > 0 && shellAsks.uploadLocalStorage.answered) void shellAsks.uploadLocalStorage()
}

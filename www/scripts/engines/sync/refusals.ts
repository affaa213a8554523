/** Rows that the service did not take: they stay on the device, the next run sends them again, the user is told once. */
import { stored } from '#base'
import { ciLogUpload, tableIdent } from '#config'
import { newsTime, setStatus } from '#shell'
import { getLocalStore, logEntry, storeAsks } from '#store'
import { csOKButton, errAlert, fill, inEnglish, phrases } from '#texts'
import type { SynchResult, SynchType } from './answers.ts'
import { asks } from './asks.ts'
import type { SyncTable } from './tables.ts'

type Message = (table: SyncTable, result: SynchResult) => string

const notSynched: Message = ({ sTable }) =>
  fill(errAlert.csAlertSynchError, inEnglish(`syncing ${sTable} data`, sTable), sTable)

const messages: Partial<Record<SynchType, Message>> = {
  NoUpdate: ({ sTable }, { KeyName, KeyOther }) =>
    fill(errAlert.csAlertUploadError, inEnglish(`updating ${sTable} data`, sTable), KeyName ?? '', KeyOther ?? ''),
  DataReturnFail: notSynched,
  offlineRowsError: notSynched,
  RunRecordUpload: notSynched,
  UserNotDataOwner: ({ sTable }) => fill(errAlert.csAlertSynchOwnerError, inEnglish(`syncing ${sTable} data`, sTable)),
}

export const isRefusal = ({ SynchType }: SynchResult): boolean => SynchType in messages

/** A refusal repeats every minute until its cause is gone; the same alert every minute would keep the user from working. */
const told = new Set<string>()

export function tellRefusals(table: SyncTable, refused: readonly SynchResult[]): void {
  for (const result of refused) {
    const matter = `${table.iTable} ${result.SynchType}`
    const message = messages[result.SynchType]
    // The activity log holds nothing that the user entered.
    if (told.has(matter) || !message || table.iTable === tableIdent.ciInspectionLogTable) continue
    told.add(matter)
    if (storeAsks.displayAlertMessage.answered)
      storeAsks.displayAlertMessage({
        sTitleSpn: errAlert.csAlertTitleError,
        sMessage: message(table, result),
        sButton: csOKButton,
      })
  }
  logEntry('uploadLocalStorage', 'uploadLocalStorage - completeSync - flag set', ciLogUpload)
  if (asks.uploadLocalStorage.answered) void asks.uploadLocalStorage()
}

/** The record stands on the device as the service has it: without a word its user would take it for what he entered. */
export function tellLimits({ sName, sTableType }: SyncTable, results: readonly SynchResult[]): void {
  const row = results.find(({ isLimited }) => isLimited)?.onlineRow
  const name = row && ((sName && row[sName]) || (sTableType === 'inspection' && getLocalStore('inspectionName')))
  if (name) setStatus(fill(phrases.ChangesUndone, stored(String(name))), newsTime)
}

/** The table went up whole again: a later refusal is news. */
export function forgetRefusals({ iTable }: SyncTable): void {
  for (const matter of told) if (matter.startsWith(`${iTable} `)) told.delete(matter)
}

import { stored, wait } from '#base'
import { page, synchTypeName } from '#config'
import { isApp } from '#platform'
import { getLocalStore, logError, setStore } from '#store'
import { errAlert, fill, phrases, siOSMsgChangeUserNS, sOKMsgChangeUserNS, sPDMsgChangeUserNS } from '#texts'
import { asks } from '../asks.ts'
import { ask } from '../dialogs/ask.ts'
import { closeEmptyModal } from '../dialogs/modal.ts'
import { type ConnectionAnswer, storeSettings } from './connection-answer.ts'
import { ifJoined } from './if-joined.ts'
import { renewJobFile } from './job-file.ts'
import { holdsOthersRecords, recordsHandedOver } from './owner.ts'
import { othersHoldUnsentWork, tablesHoldUnsentWork } from './unsent-work.ts'

/** Lets what the first sync started come to rest, in ms, before the last user's tables go. */
const settleTime = 2000

/** Who closes the question has not agreed to lose anything. */
async function mayLoseUnsentWork(): Promise<boolean> {
  await closeEmptyModal()
  return ask(errAlert.csAlertTitleWarning, fill(phrases.UnsentWorkOfLastUser, getLocalStore('userDisplayName')), {
    sButtonOK: phrases.UnsentWorkLose,
    sButtonFail: phrases.UnsentWorkKeep,
    bNoAsDefault: true,
  })
}

/**
 * The last user's work goes with his tables. What the service did not take is offered as a file first.
 * False: the user wants it kept on the device.
 */
export async function lastWorkIsSafe(synced: boolean): Promise<boolean> {
  const isUnsent = await tablesHoldUnsentWork()
  if (synced && !isUnsent) return true
  const job = getLocalStore('inspectionName')
  // Without an open job there is nothing that a file could hold.
  if (!job) return isUnsent ? mayLoseUnsentWork() : true
  const named = (text: string) => fill(text, stored(job))
  // The offer is made only for work that counts as unsaved; a file of an earlier day does not hold it all.
  if (isUnsent) setStore('lsDataNotSaved', true)
  const goesOn = await asks.saveLocalStorage({
    sOKMsg: named(sOKMsgChangeUserNS),
    sPDMsg: named(sPDMsgChangeUserNS),
    siOSMsg: named(siOSMsgChangeUserNS),
    bAddToSavedDataList: true,
    bAutoSave: false,
    sType: 'NoSync',
  })
  return goesOn && (!isUnsent || !(await othersHoldUnsentWork()) || mayLoseUnsentWork())
}

/** A device that was emptied finds out first what the files are, and whose. */
async function listJobsInFiles(): Promise<void> {
  await ifJoined(asks.updateSavedFileDataInLocalStorage)
  await ifJoined(asks.listLeftJobs)
}

async function fetchTables(): Promise<void> {
  page.errorStoreList = []
  // A failed download has been told; its tables are fetched again when they are needed.
  await asks.downloadUserP().catch(() => {})
  if (isApp()) await listJobsInFiles().catch((error) => logError('listLeftJobs', String(error)))
}

/** The first sync after a login. To a device without records they come whole. Who is at work by then is not disturbed. */
export async function firstSync(isNew: boolean, isAtWork: boolean): Promise<boolean> {
  const { csMinuteSynchCall, csSimpleSynchCall } = synchTypeName
  if (!isNew || (await tablesHoldUnsentWork()))
    return asks.synchinspection(isAtWork ? csMinuteSynchCall : csSimpleSynchCall, 'Jobs page - load', !isAtWork)
  await fetchTables()
  return true
}

/**
 * Replaces the last user's records by the new user's. False: a table of the last user could not be emptied. The user
 * has been told, the records keep their owner, and the next start tries again.
 */
export async function changeUser(answer: ConnectionAnswer): Promise<boolean> {
  await wait(settleTime)
  await renewJobFile()
  // Another page of the browser has done it, and he may have begun to work there.
  if (!holdsOthersRecords()) return true
  try {
    await asks.clearUser()
  } catch {
    return false
  }
  storeSettings(answer)
  setStore('userID', answer.userID)
  recordsHandedOver()
  setStore('bLogin', false)
  await fetchTables()
  return true
}

import { isOnline } from '#cloud'
import { synchTypeName } from '#config'
import {
  clearLocalStore,
  deleteDatabase,
  getLocalStore,
  isDatabaseOpen,
  localStoreKeys,
  logError,
  stayEmpty,
} from '#store'
import {
  alertMsgCloseJobOfflineLogout,
  alertTitleCloseJobOfflineLogout,
  csLocalDataNotRemoved,
  csLocalDataRemoved,
  errAlert,
} from '#texts'
import { asks } from '../asks.ts'
import { setPageLoaded, setPageLoading } from '../frame/busy.ts'
import { openClearDatabaseDialog } from './clear-database-dialog.ts'
import { filesAreSettled } from './files-under-way.ts'
import { ifJoined } from './if-joined.ts'
import { renewJobFile } from './job-file.ts'
import { closeSession, tellAndLogOut } from './logout.ts'
import { stopMinuteTimer } from './minute-sync.ts'
import { deviceHoldsUnsentWork, jobsToOpen, readingsAreSettled, restIsSent } from './unsent-work.ts'

/** Nothing, or not everything, was removed: the user reads why and is logged out. */
async function keepAndLogOut(routine: string, details: string, text = csLocalDataNotRemoved): Promise<void> {
  logError(routine, details)
  await tellAndLogOut(alertTitleCloseJobOfflineLogout, text)
}

/**
 * Removes everything of the app from the device, after its unsent work has reached the service. What cannot be sent
 * is kept: the user is logged out and told so.
 */
export async function clearAllLocalData(): Promise<void> {
  setPageLoading()
  const routine = 'clearAllLocalData'
  if (!isDatabaseOpen()) {
    logError(routine, 'Db object not available when trying to clear local data')
    return openClearDatabaseDialog()
  }
  await renewJobFile()
  if (!(await isOnline('pageLoad'))) {
    if (!getLocalStore('inspectionName') && !(await deviceHoldsUnsentWork())) return clearDataAndLogout()
    const details = 'User offline with unsaved data when trying to clear local data'
    return keepAndLogOut(routine, details, alertMsgCloseJobOfflineLogout)
  }
  if (!(await filesAreSettled()) || !(await readingsAreSettled())) return setPageLoaded()
  setPageLoading()
  // Of all kinds of run only this one reports a table that did not arrive.
  const sent = await asks.synchinspection(synchTypeName.csChangeJobSynchCall, 'Before clear all data and Logout', true)
  if (!(await restIsSent()) || !sent) {
    const text = sent ? await jobsToOpen() : undefined
    return keepAndLogOut(routine, 'Sync failed when trying to clear local data', text)
  }
  await clearDataAndLogout()
}

export async function clearDataAndLogout(): Promise<void> {
  const routine = 'clearDataAndLogout'
  // A sync that starts now would fetch what is being removed.
  stopMinuteTimer()
  await renewJobFile()
  await ifJoined(asks.removeSentFiles)
  try {
    await deleteDatabase()
  } catch (error) {
    return keepAndLogOut(routine, `Clear of the record database failed when trying to clear local data: ${error}`)
  }
  await clearLocalStorage()
}

async function clearLocalStorage(): Promise<void> {
  await closeSession()
  clearLocalStore()
  if (localStoreKeys().length > 0)
    return keepAndLogOut('clearDataAndLogout', 'Clear of local storage failed when trying to clear local data')
  await stayEmpty()
  await tellAndLogOut(errAlert.csAlertTitleSuccess, csLocalDataRemoved)
}

import { htmlPage } from '#config'
import { isApp } from '#platform'
import { getLocalStore } from '#store'
import { errAlert, fill, phrases } from '#texts'
import { asks } from '../asks.ts'
import { displayAlertMessage } from '../dialogs/alerts.ts'
import { documentName, onLoginPage, openDocument } from './documents.ts'
import { jobsList, storePlace } from './landing.ts'
import { goOnAsOwner, isOwnerName } from './owner.ts'
import { showHideLoginWells } from './wells.ts'

/** A login without an answer leads to the jobs on the device, but nobody gets another user's jobs for his own. */
export async function workOffline(userName: string): Promise<void> {
  const owner = getLocalStore('userDisplayName')
  if (onLoginPage() && !owner) return showHideLoginWells(false, true)
  if (onLoginPage() && !isOwnerName(userName)) {
    showHideLoginWells(false)
    displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleNoConn,
      sMessage: fill(phrases.JobsOfAnotherUser, owner),
    })
    return
  }
  goOnAsOwner()
  storePlace(jobsList())
  if (isApp() && documentName() === 'main') await asks.gotoPage(htmlPage.csJobs)
  else openDocument('users/main')
}

import { groupSyncTimeout, localStorageUploadTimeout } from '#cloud'
import { page } from '#config'
import { setPageSettings } from './return-point.ts'

/**
 * Step of the pages that work with records. Backup of the job and check of the user's groups are done by the next
 * minute sync once their time has come; each arrival starts both periods anew.
 */
export function syncAndSetUpPage(bSetPageSettings: boolean): void {
  if (bSetPageSettings) setPageSettings(false)
  clearInterval(page.timerIDUploadLS)
  page.timerIDUploadLS = setInterval(() => {
    page.bRunUploadSaveStorage = true
  }, localStorageUploadTimeout)
  clearInterval(page.timerIDSyncGroups)
  page.timerIDSyncGroups = setInterval(() => {
    page.bRunSyncGroups = true
  }, groupSyncTimeout)
}

import { cloudAsks } from '#cloud'
import { storeAsks } from '#store'
import { displayAlertMessage } from '../dialogs/alerts.ts'
import { setPageLoaded } from '../frame/busy.ts'
import { joinClearDatabaseDialog } from './clear-database-events.ts'
import { onLoginPage } from './documents.ts'
import { joinLanguageDialog } from './language-dialog.ts'
import { loginAuto } from './log-in-again.ts'
import { ReturnToLogin, removeKeystore } from './logout.ts'
import { leaveJob } from './other-pages.ts'
import { clearAllLocalData } from './wipe.ts'

export function joinSession(): void {
  storeAsks.displayAlertMessage.answer(displayAlertMessage)
  storeAsks.clearAllLocalData.answer(clearAllLocalData)
  storeAsks.leaveJob.answer(leaveJob)
  cloudAsks.loginAuto.answer(loginAuto)
  cloudAsks.ReturnToLogin.answer(ReturnToLogin)
  cloudAsks.removeKeystore.answer(removeKeystore)
  cloudAsks.setPageLoaded.answer(setPageLoaded)
  cloudAsks.onLoginPage.answer(onLoginPage)
  joinClearDatabaseDialog()
  joinLanguageDialog()
}

import { getAjaxPublicP } from '#cloud'
import { ciLogError, regionConst } from '#config'
import { getLocalStore, trace } from '#store'
import { csPasswordNotChanged, csuserNameRequired, errAlert, validate } from '#texts'
import { displayAlertMessage } from '../dialogs/alerts.ts'
import { setPageLoaded, setPageLoading } from '../frame/busy.ts'

export function showRecovery(recovery: boolean): void {
  for (const form of document.querySelectorAll('.log-in')) form.classList.toggle('hide', recovery)
  for (const form of document.querySelectorAll('.recover-password')) form.classList.toggle('hide', !recovery)
}

async function started(userName: string): Promise<boolean> {
  try {
    const { result } = await getAjaxPublicP('RecoverPassword', {
      userName,
      regionID: getLocalStore('regionID') ?? regionConst.UK,
      lang: getLocalStore('Lang') ?? 'EN',
    })
    return Boolean(result)
  } catch (failure) {
    trace('RecoverPassword', `Error: ${(failure as { textStatus?: string }).textStatus ?? failure}`, ciLogError)
    return false
  }
}

/** Asks the service to mail the user a way to a new password. */
export async function recoverPassword(): Promise<void> {
  const box = document.getElementById('userNameRecovery') as HTMLInputElement
  const userName = box.value.trim()
  if (!userName) {
    displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleError, sMessage: csuserNameRequired })
    return
  }
  setPageLoading()
  const done = await started(userName)
  setPageLoaded()
  if (!done) {
    displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleError, sMessage: csPasswordNotChanged })
    return
  }
  box.value = ''
  showRecovery(false)
  displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleSuccess, sMessage: validate.cspasswordSent })
}

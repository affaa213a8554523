/** What follows a refused session: the app logs in again by itself, a browser user is taken to the login page. */
import { ciLogError, ciLogMonitor, consoleLogType, htmlPage } from '#config'
import { isApp } from '#platform'
import { CreateMessageLogLocal, getLocalStore, setStore, storeAsks } from '#store'
import { csOKButton, errAlert } from '#texts'
import { asks } from './asks.ts'
import type { ServiceFailure } from './failure.ts'

/** The block of job details, where a page without a remembered place starts. */
const firstBlock = 56

let renewal: Promise<'renewed' | 'noCredentials' | 'ended'> | undefined

/** Requests that are refused together share one login and one restart of the page, which loads its data anew. */
function renewAndRestart(): Promise<'renewed' | 'noCredentials' | 'ended'> {
  renewal ??= (async () => {
    const outcome = await asks.loginAuto()
    if (outcome !== 'renewed') return outcome
    if (!getLocalStore('sPage')) {
      setStore('currentBlock', firstBlock)
      setStore('sPage', htmlPage.csJobs)
    }
    asks.PageLoad()
    return outcome
  })().finally(() => {
    renewal = undefined
  })
  return renewal
}

export async function renewOrReject({ reply }: ServiceFailure): Promise<boolean> {
  if ((await renewAndRestart()) !== 'noCredentials') return false
  if (!asks.onLoginPage()) asks.ReturnToLogin(String(reply.status))
  return true
}

export async function leaveForLogin({ reply }: ServiceFailure): Promise<boolean> {
  const onLogin = getLocalStore('sPage') === htmlPage.csExtLogin
  CreateMessageLogLocal({
    iLogType: ciLogError,
    iConsoleLogType: consoleLogType.ciLogError,
    bOnlyInConsoleLogs: true,
    sDetails: 'errorHandler',
    sDetails2: onLogin ? `Login ${reply.status}` : `${reply.status} - User returned to login page`,
  })
  if (onLogin) return false
  if (!isApp()) asks.ReturnToLogin('401')
  // Forgetting the credentials leads to the login page by itself. There the user may have logged in meanwhile.
  else if ((await renewAndRestart()) === 'noCredentials' && !asks.onLoginPage()) asks.removeKeystore('401')
  return false
}

/** The login page opens from the alert's OK, so that the user knows why. */
function leaveAfterAlert(failure: ServiceFailure): void {
  asks.ReturnToLogin('invalidToken', (leave) => {
    CreateMessageLogLocal({ ...failure.logParams, iLogType: ciLogMonitor })
    storeAsks.displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleLogin,
      sMessage: errAlert.csAlertNoToken,
      sButton: csOKButton,
      sOKAlertFunction: leave,
    })
  })
}

export async function tokenExpired(failure: ServiceFailure): Promise<boolean> {
  const outcome = isApp() ? await asks.loginAuto() : 'noCredentials'
  if (outcome === 'noCredentials' && !(isApp() && asks.onLoginPage())) leaveAfterAlert(failure)
  return false
}

/** What follows a refused session: the app logs in again by itself, a browser user is taken to the login page. */
import { ciLogError, consoleLogType, htmlPage } from '#config'
import { isApp } from '#platform'
import { CreateMessageLogLocal, getLocalStore, setStore } from '#store'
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

/** On the login page nobody has a session that could end: there the caller gets the refusal. */
export async function leaveForLogin({ reply }: ServiceFailure): Promise<boolean> {
  const onLogin = asks.onLoginPage()
  CreateMessageLogLocal({
    iLogType: ciLogError,
    iConsoleLogType: consoleLogType.ciLogError,
    bOnlyInConsoleLogs: true,
    sDetails: 'errorHandler',
    sDetails2: onLogin ? `Login ${reply.status}` : `${reply.status} - User returned to login page`,
  })
  if (isApp() && (await renewAndRestart()) !== 'noCredentials') return false
  // The user may have logged in meanwhile.
  if (asks.onLoginPage()) return true
  // Forgetting the credentials leads to the login page by itself.
  if (isApp()) await asks.removeKeystore('401')
  else asks.ReturnToLogin('401')
  return false
}

import { ciLogMonitor } from '#config'
import { isApp } from '#platform'
import { getLocalStore, logEntry } from '#store'
import { readCredentials } from './credentials.ts'
import { onLoginPage } from './documents.ts'
import { loginUser } from './login.ts'
import { isSessionEnding, ReturnToLogin } from './logout.ts'
import type { Credentials } from './post-login.ts'

/**
 * - renewed: a fresh token is stored and the page stays open.
 * - noCredentials: nothing was sent; the caller decides what follows.
 * - ended: the login itself has told the user, or this is no place for a silent login.
 */
type LoginAgain = 'renewed' | 'noCredentials' | 'ended'

let running: Promise<LoginAgain> | undefined

/** The app's silent login with the kept credentials. Several checks that fail at once share one. */
export function loginAuto(): Promise<LoginAgain> {
  running ??= attempt().finally(() => {
    running = undefined
  })
  return running
}

async function attempt(): Promise<LoginAgain> {
  if (!isApp() || isSessionEnding() || getLocalStore('sPage') === 'login') return 'ended'
  let credentials: Credentials
  try {
    credentials = await readCredentials()
  } catch (error) {
    logEntry('loginAuto', `Error - these are the details:${error}`, ciLogMonitor)
    return 'noCredentials'
  }
  return (await loginUser(credentials)) ? 'renewed' : 'ended'
}

/**
 * What follows a refused token. The app logs in again and returns true when the caller can go on; otherwise the
 * login page opens and `reason` says why.
 */
export async function renewOrLeave(reason: string): Promise<boolean> {
  const outcome = isApp() ? await loginAuto() : 'noCredentials'
  if (outcome === 'noCredentials' && !onLoginPage()) ReturnToLogin(reason)
  return outcome === 'renewed'
}

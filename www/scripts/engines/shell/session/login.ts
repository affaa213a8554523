import { publicSite } from '#config'
import { isApp } from '#platform'
import { getLocalStore, setStore, trace } from '#store'
import { errAlert, phrases } from '#texts'
import { asks } from '../asks.ts'
import { setPageLoaded } from '../frame/busy.ts'
import { forgetCredentials, keepCredentials } from './credentials.ts'
import { onLoginPage, openDocument } from './documents.ts'
import { ifJoined } from './if-joined.ts'
import { jobsList, placeToResume, storePlace } from './landing.ts'
import { type LoginReply, loginFailures, loginOutcome } from './login-outcomes.ts'
import { ReturnToLogin } from './logout.ts'
import { noteLogin } from './owner.ts'
import { type Credentials, postLogin } from './post-login.ts'
import { told } from './told.ts'
import { showOfflineEntry } from './wells.ts'
import { workOffline } from './work-offline.ts'

/**
 * Sends the credentials and acts on the answer. True when the user is logged in and the page stays open: a silent
 * login of the app, after which the caller goes on.
 */
export async function loginUser(credentials: Credentials): Promise<boolean> {
  const reply = await postLogin(credentials)
  setPageLoaded()
  const outcome = loginOutcome(reply)
  if (outcome.kind !== 'loggedIn') ifJoined(asks.leaveTypedInDialogs)
  if (outcome.kind === 'noAnswer') {
    await workOffline(credentials.userName)
    return false
  }
  if (outcome.kind !== 'loggedIn' && outcome.kind !== 'verify') {
    await refuse(outcome.kind, reply, credentials)
    return false
  }
  if (isApp()) await keepCredentials(credentials)
  if (outcome.kind === 'verify') {
    await askForVerification()
    return false
  }
  return onLoggedIn(outcome.token, outcome.userID, credentials.userName)
}

/** The token goes into the store and nowhere else. */
function onLoggedIn(token: string, userID: string, userName: string): boolean {
  trace('onLoggedIn', 'Token acquired')
  const sameUser = getLocalStore('userID') === userID
  trace('onLoggedIn', `userID: ${userID}`)
  noteLogin(userID, userName)
  setStore('authToken', token)
  setStore('userID', userID)
  setStore('bLogin', true)
  if (isApp() && !onLoginPage()) return true
  goToOVversion(sameUser)
  return false
}

/** The first page after a login. An open appliance-test job moves on from there to its own document. */
export function goToOVversion(sameUser: boolean): void {
  const place = placeToResume(getLocalStore('sPage'), getLocalStore('currentBlock'), sameUser)
  if (!place) {
    setStore('sPreviousPage', undefined)
    // What was remembered of asset descriptions belongs to the last user's company.
    setStore('mapAssetDescClassTG', undefined)
  }
  storePlace(place ?? jobsList())
  openDocument('users/main')
}

/** The page for it is part of the public web site. */
async function askForVerification(): Promise<void> {
  if (publicSite) location.assign(`${publicSite}verify`)
  else await told(errAlert.csAlertTitleActionNeeded, phrases.AccountNotVerified)
}

async function refuse(
  kind: keyof typeof loginFailures,
  { status, statusText }: LoginReply,
  { userName }: Credentials,
): Promise<void> {
  const { log, title, text } = loginFailures[kind]
  trace('loginUser', `${log}${status} ${statusText}`)
  // What ails the service says nothing about the user: he keeps his login and the jobs on his device.
  const isRefused = kind === 'notAuthenticated'
  if (isApp() && isRefused) await forgetCredentials()
  if (!isRefused && !onLoginPage()) return workOffline(userName)
  await told(title(), text())
  if (!isRefused) showOfflineEntry()
  else if (isApp() && !onLoginPage()) ReturnToLogin('')
}

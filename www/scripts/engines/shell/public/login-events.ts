import { on, takesEnter } from '#base'
import { isOnline } from '#cloud'
import { getLocalStore, setStore } from '#store'
import { csRefuseLiveLogin, errAlert } from '#texts'
import { displayAlertMessage } from '../dialogs/alerts.ts'
import { setPageLoaded, setPageLoading } from '../frame/busy.ts'
import { openDocument } from '../session/documents.ts'
import { loginUser } from '../session/login.ts'
import { goOnAsOwner } from '../session/owner.ts'
import type { Credentials } from '../session/post-login.ts'
import { showHideLoginWells } from '../session/wells.ts'
import { recoverPassword } from './recover-password.ts'
import { gotoSignUp } from './sign-up.ts'

const box = (id: string): HTMLInputElement => document.getElementById(id) as HTMLInputElement
const typed = (): Credentials => ({ userName: box('userName').value.trim(), password: box('password').value })

/** Somebody has logged in on this device, so his jobs are on it. */
const hasJobs = (): boolean => Boolean(getLocalStore('userDisplayName'))

/** The request itself tells a lost connection from a service in maintenance. */
async function logIn(): Promise<void> {
  setPageLoading()
  await loginUser(typed())
}

async function isReachable(): Promise<boolean> {
  setPageLoading()
  const online = await isOnline('pageLoad')
  setPageLoaded()
  return online
}

async function goStraightToJobs(): Promise<void> {
  if (hasJobs()) {
    goOnAsOwner()
    await setStore('doNotAutoLogin', true)
    openDocument('users/main')
    return
  }
  const online = await isReachable()
  showHideLoginWells(online, !online)
}

async function moveToOnlineLogin(): Promise<void> {
  if (await isReachable()) return openDocument('login')
  displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleError, sMessage: csRefuseLiveLogin })
  showHideLoginWells(false, true)
}

const enter = (id: string, action: () => unknown): void =>
  on('keydown', `#${id}`, (event) => {
    if (takesEnter(event)) action()
  })

export function joinLoginEvents(): void {
  on('click', '.loginBtn', () => void logIn())
  on('click', '#goStraightToJobs', () => void goStraightToJobs())
  on('click', '#moveToOnlineLogin', () => void moveToOnlineLogin())
  on('click', '.recoverPassword', () => void recoverPassword())
  on('click', '.signuploginlink2', (event) => {
    event.preventDefault()
    gotoSignUp()
  })
  enter('userName', () => box('password').focus())
  enter('password', () => loginUser(typed()))
  enter('userNameRecovery', recoverPassword)
}

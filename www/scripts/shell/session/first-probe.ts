import { isApp } from '../../platform/index.ts'
import { getLocalStore } from '../../store/index.ts'
import { isReachable } from './check-session.ts'
import { documentName, openDocument } from './documents.ts'
import { showHideLoginWells } from './wells.ts'

/** The app's own files stay in the browser, so that the next visit opens without a connection. The app has them anyway. */
async function keepAppFiles(): Promise<void> {
  if (isApp() || !import.meta.env.PROD || !('serviceWorker' in navigator)) return
  const folder = documentName() === 'login' ? './' : '../'
  try {
    await navigator.serviceWorker.register(new URL(`${folder}service_worker_caching.js`, location.href))
  } catch (error) {
    console.error('The app cannot keep its files for offline work', error)
  }
}

/** Asks once, beside the page's start, whether the service answers; without it the login page offers offline work. */
export async function checkSetPageInitialConnection(): Promise<void> {
  showHideLoginWells(true)
  if (await isReachable('pageLoad')) return keepAppFiles()
  const known = Boolean(getLocalStore('userDisplayName'))
  const document = documentName()
  if (document === 'login') showHideLoginWells(false, !known)
  // Nobody has ever logged in here, so there are no jobs to work on.
  else if (!known && (document === 'main' || document === 'main_PAT')) openDocument('login')
}

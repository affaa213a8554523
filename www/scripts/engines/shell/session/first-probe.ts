import { defaultTimeout, isOnline } from '#cloud'
import { isApp } from '#platform'
import { getLocalStore } from '#store'
import { documentName, openDocument } from './documents.ts'
import { showHideLoginWells, showOfflineEntry } from './wells.ts'

/** The app's own files stay in the browser, so that the next visit opens without a connection. The app has them anyway. */
async function keepAppFiles(): Promise<void> {
  if (isApp() || !import.meta.env.PROD || !('serviceWorker' in navigator)) return
  const folder = documentName() === 'login' ? './' : '../'
  try {
    const worker = await navigator.serviceWorker.register(new URL(`${folder}service_worker_caching.js`, location.href))
    // The browser itself looks for a newer build only once the worker rests, which a busy page puts off for minutes.
    worker.update().catch(() => {})
    void navigator.serviceWorker.ready.then(({ active }) => {
      if (!navigator.serviceWorker.controller) active?.postMessage('claim')
    })
  } catch (error) {
    console.error('The app cannot keep its files for offline work', error)
  }
}

/** With a weak signal the answer takes long; after this time, in ms, the way to the jobs on the device shows beside the login. */
const patience = 3000

/** Asks once, beside the page's start, whether the service answers; without it the login page offers offline work. */
export async function checkSetPageInitialConnection(): Promise<void> {
  showHideLoginWells(true)
  const waiting = setTimeout(showOfflineEntry, patience)
  const online = await isOnline('pageLoad', defaultTimeout)
  clearTimeout(waiting)
  if (online) {
    showHideLoginWells(true)
    return keepAppFiles()
  }
  const known = Boolean(getLocalStore('userDisplayName'))
  const document = documentName()
  if (document === 'login') showHideLoginWells(false, !known)
  // Nobody has ever logged in here, so there are no jobs to work on.
  else if (!known && (document === 'main' || document === 'main_PAT')) openDocument('login')
}

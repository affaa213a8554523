import { wait } from '#base'
import { isOnline } from '#cloud'
import { publicSite } from '#config'
import { isApp } from '#platform'
import { getLocalStore } from '#store'

/** The panels of the login page. `noLogin`: nobody has logged in on this device, so it has no jobs to offer. */
export function showHideLoginWells(conn: boolean, noLogin = false): void {
  const shown: Record<string, boolean> = {
    'online-login-well': conn,
    'offline-login-well': !conn,
    'login-output': !noLogin,
    'no-login-output': !conn && noLogin,
    goToHomePage: conn && !isApp() && publicSite !== '',
  }
  for (const [id, show] of Object.entries(shown)) {
    const well = document.getElementById(id) ?? document.querySelector(`.${id}`)
    well?.classList.toggle('hide', !show)
  }
  if (!conn) void awaitSignal()
}

/** Time in ms between two looks. A browser tells when a network is back, not whether it reaches the service. */
const pause = 3000
let isWaiting = false

async function awaitSignal(): Promise<void> {
  if (isWaiting) return
  isWaiting = true
  do await wait(pause)
  while (!navigator.onLine || !(await isOnline('pageLoad')))
  isWaiting = false
  showHideLoginWells(true)
}

/** The jobs on the device, if anybody has some here, are offered beside the login. */
export function showOfflineEntry(): void {
  if (getLocalStore('userDisplayName')) document.getElementById('offline-login-well')?.classList.remove('hide')
}

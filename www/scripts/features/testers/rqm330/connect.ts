/** The button of the appliance tester on the test page: connects one, or lets it go. */
import { patTestFinished, testsEnded } from '#appliance'
import { byId, html } from '#base'
import { modalIDs, TarvexBLEServiceID } from '#config'
import { appBluetooth, type FoundDevice, isApp } from '#platform'
import { ask, closeEmptyModal, openDialog } from '#shell'
import { phrases } from '#texts'
import { chooseTester } from '../link/app.ts'
import { connectInBrowser } from '../link/browser.ts'
import { onListError } from '../link/discover.ts'
import { currentTester, letGo, rqm330, shownName } from './link.ts'

/** In s. */
const scanTime = 20

function offer({ id, name }: FoundDevice): void {
  const list = byId('ListOfPATInstrumentsUL')
  if (!list || !rqm330.fits(name)) return
  const known = [...list.querySelectorAll<HTMLElement>('.connect-rqm330')].find(
    (entry) => entry.dataset.deviceId === id,
  )
  if (known) known.textContent = name
  else
    list.insertAdjacentHTML(
      'beforeend',
      `${html`<li><button type="button" class="btn connect-rqm330" data-device-id="${id}">${name}</button></li>`}`,
    )
}

function patBTscan(): void {
  const stop = new AbortController()
  byId('empty-modal')?.addEventListener('dialoghidden', () => stop.abort(), { once: true })
  appBluetooth
    .scan({ services: [TarvexBLEServiceID], seconds: scanTime, found: offer, stop: stop.signal })
    .catch(onListError)
}

/** A tester that was tapped in the list of those in reach. */
export async function connectFound(button: HTMLElement): Promise<void> {
  await closeEmptyModal()
  await chooseTester(rqm330, button.dataset.deviceId ?? '', '')
}

async function patBTdisconnect(): Promise<void> {
  patTestFinished('stopped')
  // What it has measured is stored first.
  await testsEnded()
  await letGo()
}

export async function ConnectToRQM330(): Promise<void> {
  if (currentTester()) {
    const question = html`${shownName()}<br>${phrases.PATDoYouWantToDisconnect}`
    if (await ask(phrases.PATDisconnectTitle, question)) await patBTdisconnect()
  } else if (isApp()) await openDialog(modalIDs.RQM330Connect1, { callback: patBTscan })
  else await connectInBrowser(rqm330)
}

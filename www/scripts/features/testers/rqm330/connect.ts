/** The button of the appliance tester on the test page: connects one, or lets it go. */
import { patTestFinished, testsEnded } from '#appliance'
import { html } from '#base'
import { modalIDs, TarvexBLEServiceID } from '#config'
import { isApp } from '#platform'
import { ask, closeEmptyModal, openDialog } from '#shell'
import { phrases } from '#texts'
import { chooseTester } from '../link/app.ts'
import { connectInBrowser } from '../link/browser.ts'
import { listDevice, scanForDialog } from '../link/list.ts'
import { currentTester, endSilence, letGo, rqm330, shownName } from './link.ts'

const patBTscan = (): void =>
  void scanForDialog([TarvexBLEServiceID], (device) => {
    if (rqm330.fits(device.name)) listDevice('ListOfPATInstrumentsUL', 'connect-rqm330', device)
  })

/** A tester that was tapped in the list of those in reach. */
export async function connectFound(button: HTMLElement): Promise<void> {
  await closeEmptyModal()
  endSilence()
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

/** What a click on a tester, on a mode or on a tester's button does. */
import { isApp } from '#platform'
import { displayAlertMessage, setPageLoaded } from '#shell'
import { setStore } from '#store'
import { setTableRowActive } from '#tables'
import { csOKButton, KZRBLEconstantsLookup as texts } from '#texts'
import { connectBt } from '../classic/live.ts'
import { modes } from '../menu/menu.ts'
import { families } from '../test-page/instruments.ts'
import { chooseTester, endAttempt } from './app.ts'
import { connectInBrowser } from './browser.ts'
import { checkConnection, linkOf } from './connection.ts'
import { drawDeviceLists } from './device-list.ts'
import { clearDevicesReferences, isClassic, isLowEnergy, linkedTester } from './keys.ts'
import { KZRunsetTableRows } from './rows.ts'
import { showLinkState } from './state.ts'
import { w3 } from './w3.ts'

/** Offers the testers of every kind that the job pages can hear. */
export const scanAndConnectBrowser = (): Promise<void> => connectInBrowser(w3, ...families)

/** The user has picked a W3 from the list. */
export async function chooseW3(id: string): Promise<void> {
  if (!isApp()) return checkConnection(id) ? undefined : scanAndConnectBrowser()
  const linked = checkConnection() ? linkedTester() : ''
  if (linked !== id) await chooseTester(w3, id, linked)
}

/** Lets the multifunction tester go, and no longer seeks it. */
export async function disconnect(): Promise<void> {
  endAttempt(w3)
  const link = linkOf(linkedTester())
  clearDevicesReferences()
  showLinkState('none')
  drawDeviceLists()
  await link?.disconnect()
}

const help = () => [texts.KZR5300autotagModeHelp, texts.KZR5300outputModeHelp]

export function chooseMode(entry: HTMLElement): void {
  const place = Number(entry.id.split('*')[1])
  const mode = modes[place]
  if (!mode) return
  void setStore('KZR5300mode', mode)
  KZRunsetTableRows()
  displayAlertMessage({ sTitleSpn: texts.KZR5300Information, sMessage: help()[place] ?? '', sButton: csOKButton })
}

/** With an older tester its last test is read into the record; a linked one is told which field its next result is for. */
export function pressTesterButton(button: HTMLElement): void {
  if (isClassic()) {
    void connectBt(button.id)
    setPageLoaded()
    const row = button.closest('tr')
    if (row) setTimeout(() => setTableRowActive(row.id), 1000)
  } else if (isLowEnergy())
    for (const each of document.querySelectorAll('.kzr-vers')) {
      const isChosen = each === button
      each.classList.toggle('active-KZR-btn', isChosen)
      each.classList.toggle('inactive-KZR-btn', !isChosen)
      each.ariaPressed = String(isChosen)
    }
}

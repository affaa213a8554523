/** The database file with which the tester learns the company's appliances and locations. */
import { showById } from '#base'
import { modalIDs } from '#config'
import { isApp, openOutside } from '#platform'
import { displayAlertMessage, openDialog } from '#shell'
import { phrases } from '#texts'
import { ExportRQM550DBFile, isInStep } from '../service.ts'
import { chosen } from './chosen.ts'

function showState(state: 'options' | 'generating' | 'ready'): void {
  showById('patExportOptions', state === 'options')
  showById('btnPATExportCreate', state === 'options')
  showById('patExportGenFile', state === 'generating')
  showById('patExportDownload', state === 'ready')
  // The button that had the focus may have gone.
  const next = { options: 'btnPATExportCreate', generating: 'empty-modal', ready: 'aRQM550Download' }[state]
  document.getElementById(next)?.focus()
}

/** The client of the open job stands in a field of the page below. */
function nameClient(): void {
  const name = document.querySelector<HTMLInputElement>('#mainForm [id*="clientName"]')?.value
  const place = document.getElementById('spanExportOptionClientName')
  if (name && place) place.textContent = name
}

export const openExport = (): Promise<void> => openDialog(modalIDs.PATDataExport, { callback: nameClient })

export async function createDatabaseFile(): Promise<void> {
  const link = document.querySelector<HTMLAnchorElement>('#aRQM550Download')
  const scope = chosen('patExportOpt')
  const version = document.querySelector<HTMLSelectElement>('#selectExportDBVer')?.value ?? ''
  showById('alert-msg', false)
  showState('generating')
  const isSent = await isInStep('export')
  const path = isSent && (await ExportRQM550DBFile(scope, version))
  // The user did not wait.
  if (!link?.isConnected || link.closest('[hidden]')) return
  if (path) link.href = path
  else displayAlertMessage({ sMessage: isSent ? phrases.PATDBFileError : phrases.TryAgainWhenYouHaveA })
  showState(path ? 'ready' : 'options')
}

/** The app's web view saves no files: the system's browser does. */
export function downloadOutsideApp(event: Event, link: HTMLAnchorElement): void {
  if (!isApp()) return
  event.preventDefault()
  void openOutside(link.href)
}

/** The camera's overlay, from the tap on the scan button to the text of a code. */
import { scanCode, scansBehindPage } from '#platform'
import { displayAlertMessage } from '#shell'
import { logError } from '#store'
import { errAlert, phrases } from '#texts'

const overlay = (): HTMLDialogElement | null => document.querySelector(scansBehindPage() ? '#QRreaderApp' : '#QRreader')

let running: AbortController | undefined

/** Stops the scan and gives the page back. Without a scan it changes nothing. */
export function cancelQRScan(): void {
  running?.abort()
  running = undefined
  overlay()?.close()
  document.documentElement.classList.remove('see-through')
}

/** The text of the first code that is read. `undefined` when the user closes the scanner, or was told that it failed. */
export async function scanQR(): Promise<string | undefined> {
  const dialog = overlay()
  const video = document.querySelector<HTMLVideoElement>('#QRreaderBrowser video')
  if (running || !dialog || !video) return undefined
  running = new AbortController()
  const { signal } = running
  // Escape, or the back key of a phone.
  dialog.addEventListener('cancel', cancelQRScan, { signal })
  dialog.showModal()
  document.documentElement.classList.toggle('see-through', scansBehindPage())
  try {
    return await scanCode(signal, video)
  } catch (error) {
    logError('scanQR', `Error: ${error}`)
    if (!signal.aborted)
      displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleSorry, sMessage: phrases.CameraNotAvailable })
    return undefined
  } finally {
    if (!signal.aborted) cancelQRScan()
  }
}

/** The one dialog of the older testers' transfers. */
import { byId, type Content, html, type Markup, setMarkup, showById, writeById } from '#base'
import { modalIDs } from '#config'
import { openDialog } from '#shell'
import { bluetoothConstants, csConnecting } from '#texts'

/** What the transfer has come to, while the dialog still shows a transfer. */
export function setUserMessage(message: Content): void {
  if (byId('btModalTitle')?.textContent === bluetoothConstants.csBluetoothModalTitleReading)
    writeById('btModalSelect', message)
}

/** Gives a button of the dialog one action in place of those before. */
export function setButton(buttonId: string, action: () => void): void {
  const old = byId(buttonId)
  if (!old) return
  const button = old.cloneNode(true)
  button.addEventListener('click', action)
  old.replaceWith(button)
}

export const progress = (text: string): Markup => html`<p id="kzrProgress">${text}</p>`

/** Settles when the dialog stands. */
export async function openTransferDialog(message: Markup = connecting()): Promise<void> {
  await openDialog(modalIDs.appBluetoothStorageModal, { bodyTextSubs: [message] })
}

const connecting = (): Markup => html`<div class="modalSpinner loading"></div>${progress(`${csConnecting} ....`)}`

interface Step {
  title: string
  label: string
  body: Markup
  /** Captions of the two buttons. */
  ok: string
  fail: string
  onOK: () => void
}

/** Shows the next step in the open dialog. */
export function showStep({ title, label, body, ok, fail, onOK }: Step): void {
  writeById('btModalTitle', title)
  writeById('btModalLbl', label)
  const place = byId('btModalSelect')
  if (place) setMarkup(place, body)
  writeById('btBtnLblOK', ok)
  writeById('btBtnLblFail', fail)
  setButton('btBtnOK', onOK)
  showById('btBtnOK', true)
}

/** A circuit number beyond those of a list. The list stands in a dialog, so this one opens above it. */
import { html, isIntegral } from '#base'
import { modalIDs } from '#config'
import { generateModalHTML2, hideModal, showModal } from '#shell'
import { getLocalStore, setStore } from '#store'
import { errAlert, fill } from '#texts'
import { setDDLValue } from '../lists/select.ts'
import { showReason } from '../save/reason.ts'

const dialogID = 'other-circuit-dialog'
const numberID = 'other-circuit-name-focus'

export async function ddlSelectOtherCct(list: HTMLSelectElement): Promise<void> {
  void setStore('otherCctControl', list.id)
  // Until there is another number, the last one stands.
  setDDLValue(list.dataset.number, list)
  const { sTitle, sBody, sFooter } = await generateModalHTML2({ modalID: modalIDs.newOtherCircuit })
  document.getElementById(dialogID)?.remove()
  const markup = html`<div id="${dialogID}" class="dialog" role="dialog" aria-modal="true" tabindex="-1" hidden>
    <div><div class="modal-head">${sTitle}</div>${sBody}<div class="modal-buttons">${sFooter}</div></div></div>`
  document.body.insertAdjacentHTML('beforeend', `${markup}`)
  showModal(document.getElementById(dialogID) as HTMLElement, numberID)
}

function reasonAgainst(number: string): string | undefined {
  if (!number) return fill(errAlert.csAlertBlank, errAlert.csAlertReplaceText)
  return isIntegral(number) ? undefined : fill(errAlert.csAlertNumber, errAlert.csAlertCircuit)
}

/** The typed number is the list's value from now on. */
export async function createOtherCctBtnClick(): Promise<void> {
  const input = document.getElementById(numberID)
  const list = document.getElementById(getLocalStore('otherCctControl') ?? '')
  if (!(input instanceof HTMLInputElement) || !(list instanceof HTMLSelectElement)) return
  const number = input.value.trim()
  const reason = reasonAgainst(number)
  if (reason) {
    showReason(input, reason)
    input.focus()
    return
  }
  list.add(new Option(number, number), 0)
  list.selectedIndex = 0
  list.dataset.number = number
  await hideModal(document.getElementById(dialogID))
}

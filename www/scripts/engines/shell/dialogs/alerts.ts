import { html, setMarkup } from '#base'
import { page } from '#config'
import { csOKButton, errAlert } from '#texts'
import { setPageLoaded } from '../frame/busy.ts'
import { hasJustArrived } from '../frame/guards.ts'
import { cleanMarkup, type DialogText } from './clean-markup.ts'
import { isHiding, isPageHeld, isShown } from './dialog.ts'
import {
  closeEmptyModal,
  displayEmptyModal,
  element,
  modal,
  name,
  removeConfirmAlertMessages,
  showModal,
  view,
  waits,
} from './modal.ts'
import { footer, head } from './parts.ts'

interface AlertParams {
  /** Title; without one the alert says sorry. Not used inside an open dialog. */
  sTitleSpn?: DialogText
  sMessage?: DialogText
  sButton?: DialogText
  /** Runs after OK. Inside an open dialog, where there is no OK to press, it runs at once. */
  sOKAlertFunction?: (() => void) | undefined
}

export interface ConfirmParams {
  sTitleSpn?: DialogText
  sMessage: DialogText
  sButtonOK: DialogText
  sButtonFail: DialogText
  sOKConfirmFunction?: ((event?: Event) => void) | undefined
  /** Not used inside an open dialog: there the second button leads back to the dialog. */
  sFailFunction?: (() => void) | undefined
  /** The second button is the highlighted one. */
  bNoAsDefault?: boolean
  /** Inside an open dialog: hides its body while the question stands. */
  sHideBody?: boolean
  /** Runs when the question has been shown. */
  callback?: (() => void) | undefined
}

/** A message waits this long, in ms, so that a dialog that is about to open or close decides where it goes. */
const settle = (): number => (page.PAT_modal || isPageHeld() ? 0 : 500)

const isOpen = (): boolean => isShown(modal())
/** What is put into a dialog that is about to go would go with it, unseen. */
const isGoing = (): boolean => isHiding(modal())
const isAlert = (): boolean => modal()?.classList.contains('alert-modal-showing') ?? false
/** A question that is a dialog of its own. */
const isQuestion = (): boolean => element('1stFooter')?.querySelector('#btnCnfOK') != null

/** Tells the user something: inside the open dialog, else as a dialog of its own. */
export function displayAlertMessage(params: AlertParams): false {
  setTimeout(() => {
    if (isGoing()) afterDialog(() => displayAlertMessage(params))
    else if (isOpen() && !isAlert()) generateModalAlertBoxHTML(params)
    else showAlert(params)
  }, settle())
  return false
}

function generateModalAlertBoxHTML({ sMessage, sOKAlertFunction }: AlertParams): void {
  view(['modalContainer', 'alert-msg'], ['modalAlertContainer'])
  const line = element('alert-msg')
  if (line && sMessage) {
    setMarkup(line, cleanMarkup(sMessage))
    setPageLoaded()
    line.scrollIntoView({ block: 'nearest' })
  }
  sOKAlertFunction?.()
}

/** An alert as a dialog of its own, at once. One that already stands is replaced. */
export function showAlert(params: AlertParams): void {
  const { sTitleSpn, sMessage, sButton, sOKAlertFunction } = params
  const dialog = modal()
  if (!dialog || waits(dialog, () => showAlert(params))) return
  dialog.classList.add('alert-modal-showing')
  view(['modalAlertContainer'], ['modalContainer'])
  name('alertdialog', 'spnAlertTitle', 'pAlertMessage')
  for (const [id, text] of [
    ['spnAlertTitle', sTitleSpn || errAlert.csAlertTitleSorry],
    ['pAlertMessage', sMessage],
    ['spnAlertButton', sButton || csOKButton],
  ] as const) {
    const part = element(id)
    if (part && text) setMarkup(part, cleanMarkup(text))
  }
  const old = element('btnAlertOK')
  if (old) {
    // A fresh copy carries none of the earlier alerts' handlers.
    const button = old.cloneNode(true) as HTMLButtonElement
    button.disabled = false
    if (sOKAlertFunction) button.addEventListener('click', () => void closeEmptyModal(sOKAlertFunction))
    old.replaceWith(button)
  }
  setPageLoaded()
  showModal(dialog, 'btnAlertOK')
}

/** Asks the user a question with two answers. */
export function displayConfirmMessage(params: ConfirmParams): void {
  setTimeout(() => {
    if (isOpen() && (isGoing() || isAlert() || isQuestion())) afterDialog(() => displayConfirmMessage(params))
    // A dialog without a place for the question gives way to it.
    else if (isOpen() && element('confirm-footer')) generateModalConfirmBoxHTML(params)
    else showQuestion(params)
  }, settle())
}

/** What stands is read and answered first. */
function afterDialog(show: () => void): void {
  setPageLoaded()
  modal()?.addEventListener('dialoghidden', () => setTimeout(show), { once: true })
}

const answers = (ok: DialogText, fail: DialogText, noAsDefault: boolean, dismissFail: boolean) => html`
  <button type="button" id="btnCnfOK" class="btn ${!noAsDefault && 'btn-blue'}" data-dismiss="modal">${cleanMarkup(ok)}</button>
  <button type="button" id="btnCnfFail" class="btn ${noAsDefault && 'btn-blue'}" ${dismissFail && html`data-dismiss="modal"`}>${cleanMarkup(fail)}</button>`

function generateModalConfirmBoxHTML(params: ConfirmParams): void {
  const question = element('confirm-msg')
  const buttons = element('confirm-footer')
  if (!question || !buttons) return
  setMarkup(question, cleanMarkup(params.sMessage))
  setMarkup(buttons, answers(params.sButtonOK, params.sButtonFail, false, false))
  element('btnCnfOK')?.addEventListener('click', (event) => params.sOKConfirmFunction?.(event))
  element('btnCnfFail')?.addEventListener('click', removeConfirmAlertMessages)
  view(['confirm-msg', 'confirm-footer'], ['alert-msg', 'modalAlertContainer', '1stFooter'])
  if (params.sHideBody) view([], ['modalBody'])
  setPageLoaded()
  params.callback?.()
  question.scrollIntoView({ block: 'nearest' })
}

function showQuestion(params: ConfirmParams): void {
  displayEmptyModal({
    sTitle: head(params.sTitleSpn ?? ''),
    sBody: html`<p>${cleanMarkup(params.sMessage)}</p>`,
    sFooter: footer(answers(params.sButtonOK, params.sButtonFail, params.bNoAsDefault ?? false, true)),
    btnList: [
      { sName: 'btnCnfFail', sFunction: params.sFailFunction },
      { sName: 'btnCnfOK', sFunction: () => params.sOKConfirmFunction?.() },
    ],
    callback: params.callback,
  })
}

let endsValue = false

/**
 * Enter answers an open question with its OK button, unless the focus is on another button. It does not after letters that
 * were typed beside any field: they were meant for a cell, and the Enter with them. Nor does the second of two.
 */
export function answerWithEnter(event: KeyboardEvent): void {
  const { key, target, repeat } = event
  const button = element('btnCnfOK')
  const wasValue = endsValue
  endsValue = key.length === 1 && target instanceof Element && !target.matches('input, select, textarea')
  if (key !== 'Enter' || repeat || wasValue || hasJustArrived() || !isOpen() || !button?.offsetParent) return
  if (target instanceof Element && target.closest('button, a[href]')) return
  event.preventDefault()
  button.click()
}

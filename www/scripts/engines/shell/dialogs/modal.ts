import { type Markup, setMarkup } from '#base'
import { page } from '#config'
import { logError } from '#store'
import { resetMobileMenu, setPageLoaded } from '../frame/busy.ts'
import { noteArrival } from '../frame/guards.ts'
import { keepScrollPosition, setScrollPosition } from '../frame/scroll.ts'
import { cleanMarkup, type DialogText } from './clean-markup.ts'
import { finishHide, hide, isHiding, isPageHeld, isShown, show } from './dialog.ts'
import { mayMakeAgain } from './once.ts'
import { focusForTyping } from './typing.ts'

export interface ModalButton {
  /** Element id of a button in the footer. */
  sName: string
  /** Runs when the dialog has closed; on the appliance-test page before it closes. */
  sFunction?: (() => void) | undefined
}

/** The dialog's parts. One that is left out keeps what the dialog held before. */
export interface ModalParams {
  sTitle?: DialogText
  sBody?: Markup
  sFooter?: Markup
  btnList?: ModalButton[]
  /** Element id of the control that receives the focus. */
  cntFocusID?: string | undefined
  /** Runs right after the dialog was shown; it may add or replace a button before they are wired. */
  callback?: (() => void) | undefined
}

/** In ms. A button waits for the focus: the Enter of a sentence must not answer what just appeared. */
const buttonDelay = 500
/** Time in ms until the callback of a hide runs when there was nothing to hide. */
const idleHideDelay = 1000

export const element = (id: string): HTMLElement | null => document.getElementById(id)
export const modal = (): HTMLElement | null => element('empty-modal')
/** State marks that other rooms read. */
const showing = ['modal-showing', 'alert-modal-showing', 'PAT-modal-showing']

/** Shows the named parts of the dialog and hides the others; the rest keeps its state. */
export function view(shown: readonly string[], hidden: readonly string[]): void {
  for (const id of shown) element(id)?.classList.remove('hide')
  for (const id of hidden) element(id)?.classList.add('hide')
}

/** Back to the dialog's own title, body and buttons. */
export function removeConfirmAlertMessages(): void {
  view(
    ['modalContainer', '1stFooter', 'modalBody'],
    ['confirm-msg', 'confirm-footer', 'alert-msg', 'modalAlertContainer'],
  )
  name('dialog', 'modalTitle')
}

/** Tells a screen reader what has opened. */
export function name(role: 'dialog' | 'alertdialog', title: string, message?: string): void {
  const dialog = modal()
  dialog?.setAttribute('role', role)
  dialog?.setAttribute('aria-labelledby', title)
  if (message) dialog?.setAttribute('aria-describedby', message)
  else dialog?.removeAttribute('aria-describedby')
}

const queue: { dialog: HTMLElement; show: () => void }[] = []

/** While a dialog is being hidden, what wants to show waits with its parts: that hide's reset would empty them. */
export function waits(dialog: HTMLElement, show: () => void): boolean {
  if (!isHiding(dialog)) return false
  queue.push({ dialog, show })
  return true
}

export function showModal(dialog: HTMLElement, cntFocusID?: string): void {
  keepScrollPosition()
  if (waits(dialog, () => showModal(dialog, cntFocusID)) || isShown(dialog)) return
  resetMobileMenu()
  dialog.classList.add(page.PAT_modal ? 'PAT-modal-showing' : 'modal-showing')
  show(dialog)
  if (isPageHeld()) noteArrival()
  if (!cntFocusID) return
  const focus = () => focusOn(dialog, cntFocusID)
  if (element(cntFocusID)?.matches('input, textarea, select')) focusForTyping(focus)
  else setTimeout(focus, buttonDelay)
}

/** Whoever already types in the dialog is not interrupted. */
function focusOn(dialog: HTMLElement, id: string): void {
  const active = document.activeElement
  if (isShown(dialog) && (active === dialog || !dialog.contains(active))) element(id)?.focus()
}

/** Fills and shows the page's dialog. False, so that it can end an inline click handler. */
export function displayEmptyModal(params: ModalParams): false {
  const dialog = modal()
  if (!dialog || waits(dialog, () => displayEmptyModal(params))) return false
  dialog.classList.add('modal-showing')
  updateEmptyModal(params)
  removeConfirmAlertMessages()
  mayMakeAgain()
  setPageLoaded()
  showModal(dialog, params.cntFocusID)
  params.callback?.()
  // At once: a tap that waited while the page was busy must find its button's function.
  if (params.sFooter) params.btnList?.forEach(attachEventToButton)
  return false
}

function updateEmptyModal({ sTitle, sBody, sFooter }: ModalParams): void {
  for (const [id, text] of [
    ['modalTitle', sTitle],
    ['modalBody', sBody],
    ['modalFooter', sFooter],
  ] as const) {
    const part = element(id)
    if (part && text) setMarkup(part, cleanMarkup(text))
  }
}

function attachEventToButton({ sName, sFunction }: ModalButton): void {
  const button = element(sName)
  if (button) button.addEventListener('click', () => void btnCloseFunction(sFunction))
  else logError('displayEmptyModal', `No button ${sName}`)
}

/** A button of the dialog: the dialog closes, then its function runs. */
async function btnCloseFunction(then?: () => void): Promise<void> {
  const dialog = modal()
  if (!dialog || page.PAT_modal || !isShown(dialog)) return then?.()
  resetEmptyModal()
  await hideModal(dialog, undefined, then)
}

/** Settles when the page's dialog is free for a question of its own. */
export async function dialogFree(): Promise<void> {
  const dialog = modal()
  while (dialog && isShown(dialog))
    await new Promise((resolve) => dialog.addEventListener('dialoghidden', resolve, { once: true }))
}

export function resetEmptyModal(): void {
  for (const id of ['modalTitle', 'modalBody', 'modalFooter']) element(id)?.replaceChildren()
}

/**
 * Hides a dialog. Once it has gone, `reset` runs, then `then`, which has to end the busy state itself. Without
 * `then` the busy state ends. The promise settles after that; a dialog that was asked for meanwhile follows.
 */
export async function hideModal(dialog = modal(), reset?: () => void, then?: () => void): Promise<void> {
  if (!dialog) return then?.()
  removeConfirmAlertMessages()
  setScrollPosition(false)
  modal()?.classList.remove(...showing)
  if (!isShown(dialog)) {
    if (!then) return setPageLoaded()
    await new Promise((resolve) => setTimeout(resolve, idleHideDelay))
    return then()
  }
  steps.set(dialog, [...(steps.get(dialog) ?? []), () => reset?.(), then ?? setPageLoaded])
  if (page.PAT_modal) finishHide(dialog)
  else await hide(dialog)
}

const steps = new Map<HTMLElement, (() => void)[]>()

/** Runs when a dialog has gone, however it was closed. */
export function afterHide(dialog: HTMLElement): void {
  dialog.classList.remove(...showing)
  const ready = steps.get(dialog) ?? []
  steps.delete(dialog)
  for (const step of ready) step()
  const next = queue.shift()
  if (next && !isShown(next.dialog)) next.show()
}

/** Empties and hides the page's dialog; the promise settles, and `then` runs, when it has gone. */
export async function closeEmptyModal(then?: () => void): Promise<void> {
  const dialog = modal()
  if (!dialog || !isShown(dialog)) return then?.()
  resetEmptyModal()
  await hideModal(dialog, undefined, then)
}

import { on } from '#base'
import { csUnloadSaveCall, page } from '#config'
import { asks } from '../asks.ts'

/** A second click within this time, in ms, is a slip of a gloved hand, not a second order. */
const repeatTime = 500

let last: { button: Element | null; at: number } | undefined

/** The first click may have had the page drawn anew: what looks like its button stands in its place. */
const isSame = (button: Element, before: Element): boolean =>
  button === before ||
  (!before.isConnected && button.className === before.className && button.textContent === before.textContent)

/** Whether the button was pressed a moment ago, by a click or by Enter. */
export function isSecondPress(button: Element | null, at: number): boolean {
  if (button && last?.button && at - last.at < repeatTime && isSame(button, last.button)) return true
  last = { button, at }
  return false
}

/**
 * Lets one click of a double click through. The button keeps its state: disabling it would take the focus
 * from whoever works with the keyboard.
 */
export function preventMultipleClicks(event: Event): void {
  if (!event.isTrusted || !(event.target instanceof Element) || event.target.closest('.virtual-keyboard')) return
  if (!isSecondPress(event.target.closest('button, a, input[type=button]'), event.timeStamp)) return
  event.preventDefault()
  event.stopImmediatePropagation()
}

/**
 * Page and block live in the local store, so a step back in the history has nowhere to go. Browsers pass over entries
 * that a page adds by itself: the one that catches the step comes with the user's first click or key, and every step
 * returns to it.
 */
export function stayOnDocument(view: string): void {
  const caught = () => history.state?.view === view
  const catchSteps = () => {
    if (!caught()) history.pushState({ view }, view)
  }
  document.addEventListener('click', catchSteps, true)
  document.addEventListener('keydown', catchSteps, true)
  addEventListener('popstate', () => {
    if (!caught()) history.forward()
  })
}

/** The control that is being edited is saved before the page goes. */
function saveOnUnload(event: Event): void {
  const control = page.saveCntFocus
  if (!control?.classList.contains('saveControl') || !asks.saveControlByClass.answered) return
  page.setSync = true
  void asks.saveControlByClass(control, event, csUnloadSaveCall)
  // A download or a mail link raises the event, and the page then stays.
  setTimeout(() => {
    page.setSync = false
  })
}

export function joinGuards(): void {
  document.addEventListener('click', preventMultipleClicks, true)
  document.addEventListener('dblclick', preventMultipleClicks, true)
  // Whoever has entered something since means another click.
  document.addEventListener('input', () => (last = undefined), true)
  // What is typed before a dialog stands is put into it without a word.
  document.addEventListener(
    'keydown',
    ({ key }) => {
      if (key !== 'Enter') last = undefined
    },
    true,
  )
  addEventListener('beforeunload', saveOnUnload)
  // The browser's own suggestions would cover the app's lists. The login page keeps them.
  on('focusin', '#mainForm input, .dialog input', (_event, input) => input.setAttribute('autocomplete', 'off'))
}

import { isVisible, on } from '#base'
import { csUnloadSaveCall, page } from '#config'
import { asks } from '../asks.ts'

/** A second click within this time, in ms, is a slip of a gloved hand, not a second order. */
const repeatTime = 500

/** In pixels: the second tap of a double tap may come down so far from the first. */
const reach = 24

/** Elsewhere a double click is meant: it chooses a word or an entry, or types a figure twice. */
const buttons = ':is(button, a, input[type=button]):not(.virtual-keyboard *)'

let last: { target: Element; at: number; x: number; y: number } | undefined

/** In ms: nobody has read a question in less. */
const readTime = 1000

let arrival = Number.NEGATIVE_INFINITY
/** Of a dialog that follows another one, where the answer to that one may still be pressed. */
export function noteArrival(): void {
  arrival = performance.now()
}
export const hasJustArrived = (): boolean => performance.now() - arrival < readTime

/** Drawn anew, closed, or behind a dialog that has opened. */
const isGone = (element: Element): boolean => !isVisible(element) || element.closest('[inert]') !== null

/**
 * Whether a click or Enter only repeats the one before: it presses the same button, or meets what the first one has
 * brought under the finger, at which nobody has aimed.
 */
export function isSecondPress(target: Element, event: Event): boolean {
  // A key has no place.
  const { timeStamp: at, clientX: x = Number.NaN, clientY: y = Number.NaN } = event as MouseEvent
  const before = hasJustArrived() || (last && at - last.at < repeatTime) ? last : undefined
  if (target === before?.target && target.matches(buttons)) return true
  if (before && isGone(before.target) && Math.hypot(x - before.x, y - before.y) < reach) return true
  last = { target, at, x, y }
  return false
}

let isRepeated = false

/**
 * Lets one click of a double click through. The button keeps its state: disabling it would take the focus
 * from whoever works with the keyboard.
 */
export function preventMultipleClicks(event: Event): void {
  if (!event.isTrusted || !(event.target instanceof Element)) return
  // What a browser calls a double click follows its second click.
  if (event.type === 'click') isRepeated = isSecondPress(event.target.closest(buttons) ?? event.target, event)
  if (!isRepeated) return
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

/** The dialog itself: one element over the page, everything else out of reach until it has gone. */

interface Shown {
  dialog: HTMLElement
  opener: Element | null
}

const stack: Shown[] = []
const hiding = new Map<HTMLElement, Promise<void>>()

/** What stays usable beside an open dialog: the busy overlay and the on-screen keypad. */
const beside = '#wait-mask, .virtual-keyboard, script'

let isHeld = false
/** Nothing else can open or close just now. */
export const isPageHeld = (): boolean => isHeld

function fence(): void {
  const top = stack.at(-1)?.dialog
  const isFenced = isHeld || top !== undefined
  for (const element of document.body.children)
    if (element instanceof HTMLElement && !element.matches(beside)) element.inert = isFenced && element !== top
  // Wherever it stands in the document, the last dialog lies over the others (40 in the style sheet).
  for (const { dialog } of stack) dialog.style.zIndex = dialog === top ? '' : '39'
}

/** True until the hide has finished. */
export const isShown = (dialog: Element | null): boolean => stack.some((shown) => shown.dialog === dialog)
export const isHiding = (dialog: HTMLElement | null): boolean => dialog !== null && hiding.has(dialog)

export function show(dialog: HTMLElement): void {
  if (isShown(dialog)) return
  stack.push({ dialog, opener: document.activeElement })
  dialog.hidden = false
  fence()
  dialog.focus({ preventScroll: true })
}

/** Settles when the dialog has gone; the element then raises the event "dialoghidden", once. */
export function hide(dialog: HTMLElement): Promise<void> {
  if (!isShown(dialog)) return Promise.resolve()
  const running = hiding.get(dialog)
  if (running) return running
  const done = new Promise<void>((resolve) => {
    setTimeout(() => {
      finishHide(dialog)
      resolve()
    })
  })
  hiding.set(dialog, done)
  return done
}

export function finishHide(dialog: HTMLElement): void {
  hiding.delete(dialog)
  const at = stack.findIndex((shown) => shown.dialog === dialog)
  if (at < 0) return
  const [gone] = stack.splice(at, 1)
  dialog.hidden = true
  fence()
  returnFocus(gone?.opener ?? null)
  dialog.dispatchEvent(new CustomEvent('dialoghidden', { bubbles: true }))
}

/** For dialogs that follow one another: between two of them nobody opens anything else. */
export async function holdPage(work: () => Promise<void>): Promise<void> {
  const from = document.activeElement
  // What was typed there is stored.
  if (from instanceof HTMLElement) from.blur()
  isHeld = true
  fence()
  try {
    await work()
  } finally {
    isHeld = false
    fence()
    returnFocus(from)
    // A button that has done its work is gone: its user goes on at the cell that he was on last.
    if (document.activeElement === document.body && from !== document.body)
      document.querySelector<HTMLElement>('td[tabindex="0"]')?.focus({ preventScroll: true })
  }
}

let waiting: string | undefined

/** A dialog's action often redraws the table it was opened from: the new element of the same id then gets the focus. */
function returnFocus(opener: Element | null): void {
  waiting = undefined
  if (!(opener instanceof HTMLElement) || opener === document.body) return
  if (opener.isConnected) opener.focus({ preventScroll: true })
  waiting = opener.id || undefined
  const forget = () => {
    waiting = undefined
  }
  for (const type of ['pointerdown', 'keydown']) document.addEventListener(type, forget, { once: true, capture: true })
}

/** Called when the page has been redrawn. */
export function restoreFocus(): void {
  if (!waiting || stack.length > 0) return
  if (document.activeElement && document.activeElement !== document.body) return
  document.getElementById(waiting)?.focus({ preventScroll: true })
}

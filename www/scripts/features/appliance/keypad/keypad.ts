/** The app's own keypad for readings: large keys, and the signs that a tester shows. */
import { on, setMarkup } from '#base'
import { page } from '#config'
import { isApp } from '#platform'
import { showVirtualKeyboard } from '#shell'
import { keys } from './keys.ts'

const inputs = 'input.input-with-keyboard'

/** By its id: the page may have been drawn again since the field got the focus. */
const edited = (): HTMLInputElement | null =>
  document.getElementById(page.selectedInputWithKeyboard) as HTMLInputElement | null

/** A browser raises no change event for what a script wrote, so the keypad knows what it still owes. */
let unsaved: HTMLInputElement | undefined

function save(input: HTMLInputElement): void {
  unsaved = undefined
  input.dispatchEvent(new Event('change', { bubbles: true }))
}

function write(input: HTMLInputElement, key: string): void {
  const end = input.selectionEnd ?? input.value.length
  const start = input.selectionStart ?? end
  if (key === '{clear}') input.value = ''
  else if (key === '{bksp}') input.setRangeText('', start === end ? Math.max(0, start - 1) : start, end, 'end')
  else if (start < end || input.value.length !== input.maxLength) input.setRangeText(key, start, end, 'end')
  unsaved = input
  input.dispatchEvent(new Event('input', { bubbles: true }))
}

/** After a reading comes its result: the next choice or list, past any further text fields. */
const nextStop = (input: HTMLElement): HTMLElement | undefined =>
  [...document.querySelectorAll<HTMLElement>('input[type=radio]:enabled, select:enabled:not([tabindex="-1"])')].find(
    (stop) => stop.offsetParent && input.compareDocumentPosition(stop) & Node.DOCUMENT_POSITION_FOLLOWING,
  )

function confirm(input: HTMLInputElement): void {
  const next = nextStop(input) ?? input
  save(input)
  next.focus()
}

function press(key: string): void {
  const input = edited()
  if (input) (key === '{ok}' ? confirm : write)(input, key)
  if (!input || key === '{ok}') showVirtualKeyboard(false)
}

function follow(input: HTMLElement): void {
  page.selectedInputWithKeyboard = input.id
  showVirtualKeyboard(true)
  input.scrollIntoView({ block: 'nearest' })
}

/** Saved once, here: the tap that follows only closes the keypad. */
function leave(): void {
  if (unsaved) save(unsaved)
  page.selectedInputWithKeyboard = ''
}

export function joinKeypad(): void {
  const keypad = document.querySelector('.virtual-keyboard')
  if (!isApp() || !keypad) return
  setMarkup(keypad, keys())
  // The system's keyboard stays away only from a field that says so before it has the focus.
  for (const type of ['pointerdown', 'focusin'])
    on(type, inputs, (_event, input) => input.setAttribute('inputmode', 'none'))
  // After OK the field may still have the focus: a tap then brings the keypad back.
  for (const type of ['focusin', 'click']) on(type, inputs, (_event, input) => follow(input))
  on('focusout', inputs, () => document.hasFocus() && leave())
  on('change', inputs, (_event, input) => {
    if (input === unsaved) unsaved = undefined
  })
  on('focusin', `textarea, input[type=text]:not(${inputs})`, () => showVirtualKeyboard(false))
  // A key leaves focus and caret in the field.
  on('mousedown', '.virtual-keyboard', (event) => event.preventDefault())
  on('click', '.virtual-keyboard [data-key]', (_event, key) => press(key.dataset.key ?? ''))
}

import { page } from '#config'

const keypads = (): NodeListOf<HTMLElement> => document.querySelectorAll('.virtual-keyboard')

/** Shows or hides the on-screen keypad. The page above it shrinks, so that its last field can still be reached. */
export function showVirtualKeyboard(isShow: boolean): void {
  document.body.classList.toggle('with-keypad', isShow)
  for (const keypad of keypads()) {
    keypad.classList.toggle('hide', !isShow)
    document.getElementById('mainForm')?.style.setProperty('--keypad', isShow ? `${keypad.offsetHeight}px` : '0px')
  }
}

/** A tap beside the keypad and its fields closes it; the edited field is saved first. */
export function leaveKeypad(event: Event): void {
  const isOpen = [...keypads()].some((keypad) => !keypad.classList.contains('hide'))
  const inUse = '.virtual-keyboard, .input-with-keyboard'
  if (!isOpen || document.activeElement?.matches('.input-with-keyboard')) return
  if (event.target instanceof Element && event.target.closest(inUse)) return
  const edited = page.selectedInputWithKeyboard && document.getElementById(page.selectedInputWithKeyboard)
  if (edited) edited.dispatchEvent(new Event('change', { bubbles: true }))
  page.selectedInputWithKeyboard = ''
  showVirtualKeyboard(false)
}

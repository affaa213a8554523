import { isSecondPress } from './guards.ts'

/** The button that waits for what is typed: the main one of the dialog, else the first one below the fields. */
function buttonFor(line: Element): HTMLElement | undefined {
  const dialog = line.closest('.dialog')
  const buttons = dialog
    ? dialog.querySelectorAll<HTMLElement>('#modalFooter .btn-blue, .modal-buttons .btn-blue')
    : line.closest('.fields:has(+ .form-buttons)')?.nextElementSibling?.querySelectorAll('button')
  return [...(buttons ?? [])].find((button) => button.offsetParent !== null)
}

/** What stores itself as it is typed waits for no button. */
const waiting = 'input:not(.saveControl, [type="checkbox"], [type="radio"], [type="file"])'

/** Enter in a line of text presses its button, unless somebody has taken the key for a step of his own. */
export function pressWithEnter(event: KeyboardEvent): void {
  const { target, key, isComposing, defaultPrevented } = event
  if (key !== 'Enter' || isComposing || defaultPrevented) return
  const button = target instanceof Element && target.matches(waiting) ? buttonFor(target) : undefined
  if (!button) return
  event.preventDefault()
  if (!event.repeat && !isSecondPress(button, event)) button.click()
}

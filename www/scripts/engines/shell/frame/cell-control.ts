/** For controls that stand in the page beside the table cell they edit. */
import { ciLogSync, page } from '#config'
import { trace } from '#store'

/** Closes such a control. */
export function killControl(control: HTMLElement | null | undefined): void {
  if (!control) return
  for (const cell of control.closest('tr')?.cells ?? []) cell.style.backgroundColor = ''
  control.replaceChildren()
  trace('killControl', `saveCntFocus: ${page.saveCntFocus?.id}`, ciLogSync)
  page.saveCntFocus = undefined
}

const mostRows = 20

/** Opens a drop-down list in its place. */
export function dropDropdown(list: HTMLSelectElement): void {
  list.size = Math.min(list.options.length, mostRows)
  list.focus()
}

export function setMainCursor(kind: 'loading' | 'forbidden' | 'default'): void {
  document.documentElement.style.cursor = kind === 'loading' ? 'wait' : 'default'
}

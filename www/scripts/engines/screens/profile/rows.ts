/** The box of a control with its label and buttons. */
export const rowOf = (control: Element | null | undefined): Element | null =>
  control?.closest('.control-group') ?? control?.parentElement?.parentElement ?? null

/** Shows or hides the boxes of all controls that carry a mark. */
export function showRows(selector: string, shown: unknown): void {
  for (const control of document.querySelectorAll(selector)) rowOf(control)?.classList.toggle('hide', !shown)
}

/** A field that shows its value and takes none. */
export function setEditable(control: Element, editable: boolean): void {
  control.classList.toggle('uneditable-input', !editable)
  control.toggleAttribute('disabled', !editable)
}

/**
 * A phone shows its number keys for a quantity, but "N/A", "LIM" and ">999" are readings too: while the field has the
 * focus, a key beside it leads to the letters.
 */
export function offerLetters(input: HTMLInputElement): void {
  if (!matchMedia('(pointer: coarse)').matches) return
  const key = Object.assign(document.createElement('button'), {
    type: 'button',
    className: 'letters-key',
    textContent: 'ABC',
    tabIndex: -1,
  })
  const once = { once: true }
  // The field keeps the focus.
  key.addEventListener('mousedown', (event) => event.preventDefault())
  key.addEventListener('click', () => {
    input.inputMode = 'text'
    // A keyboard that is open changes for a new focus only.
    input.blur()
    input.focus()
    input.addEventListener('focusout', () => input.setAttribute('inputmode', 'decimal'), once)
  })
  input.addEventListener('focusout', () => key.remove(), once)
  input.after(key)
}

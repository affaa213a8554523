/**
 * "yes" when the last save has ended, empty while one runs. Instruments and other pages listen for its change event,
 * so it is an element of the page.
 */
function flag(): HTMLInputElement {
  const element = document.getElementById('saveDone')
  if (element instanceof HTMLInputElement) return element
  const made = Object.assign(document.createElement('input'), { type: 'hidden', id: 'saveDone' })
  document.body.append(made)
  return made
}

export function setSaveDone(value: '' | 'yes'): void {
  const element = flag()
  element.value = value
  element.dispatchEvent(new Event('change'))
}

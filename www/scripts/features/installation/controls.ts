/** The controls of an open dialog, by their ids. A control that the dialog lacks holds nothing. */

export const listOf = (id: string): HTMLSelectElement | null => {
  const element = document.getElementById(id)
  return element instanceof HTMLSelectElement ? element : null
}

export const textOf = (id: string): string => {
  const element = document.getElementById(id)
  const isControl = element instanceof HTMLInputElement || element instanceof HTMLSelectElement
  return isControl ? element.value.trim() : ''
}

/** Proposes a text, in place of the last proposal but not of what the user has typed meanwhile. Typing replaces it. */
export function propose(id: string, text: string): void {
  const element = document.getElementById(id)
  if (!(element instanceof HTMLInputElement) || element.value !== element.defaultValue) return
  element.value = text
  element.defaultValue = text
  element.setSelectionRange(0, text.length)
}

export const isTicked = (id: string): boolean => {
  const element = document.getElementById(id)
  return element instanceof HTMLInputElement && element.checked
}

export const radiosOf = (name: string): HTMLInputElement[] => [
  ...document.querySelectorAll<HTMLInputElement>(`#empty-modal input[name="${name}"]`),
]

/** Value of the chosen radio; nothing while none is. */
export const choiceOf = (name: string): string | undefined => radiosOf(name).find(({ checked }) => checked)?.value

export const show = (element: Element | null | undefined, isShown: boolean): void =>
  void element?.classList.toggle('hide', !isShown)

/** The text of a cell is its user's. Where that says a choice in his words, the stored one stands beside it. */
import { choiceText, type OptionList } from '#content'

export const valueOfCell = (cell: HTMLElement): string => cell.dataset.value ?? cell.textContent ?? ''

export function writeCell(cell: HTMLElement, value: string): void {
  const words = cell.dataset.words as OptionList | undefined
  if (words) cell.dataset.value = value
  cell.textContent = words ? choiceText(words, value) : value
}

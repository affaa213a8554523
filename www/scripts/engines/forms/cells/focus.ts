import { ifJoined } from '#shell'
import { getLocalStore } from '#store'
import { asks } from '../asks.ts'

/** The next cell of the row that can be edited; the last one keeps the focus. */
function nextCell(cell: Element): Element {
  let place = cell.closest('td')?.nextElementSibling ?? null
  while (place) {
    const first = place.firstElementChild
    if (place.classList.contains('kitecell') && first?.id) return first
    place = place.nextElementSibling
  }
  return cell
}

let isAlongRow = true

/** After an arrow key or Tab the table itself goes on, from the cell that was edited. */
export function followKey(event: Event | undefined): void {
  isAlongRow = !(event instanceof KeyboardEvent && /^(Arrow|Tab)/.test(event.key))
}

/** After an entry the user goes on along the row: the next cell is the one that gets the focus. */
export const moveOn = (cell: Element): void =>
  void ifJoined(
    asks.setCurrentFocusedCellToStore,
    getLocalStore('currentBlock'),
    (isAlongRow ? nextCell(cell) : cell).id,
  )

export const focusCell = (): void => void ifJoined(asks.addCellFocus)

import { html, raw, setMarkup, stored } from '#base'
import { readAll } from '#tables'
import { helpText } from '#texts'
import { isLeftOut } from './run/units.ts'

/** The form of a board says so too, but a deleted supply leaves boards behind whose forms nobody opens. */
export async function warnOfBoardsLeftOut(): Promise<void> {
  const place = document.getElementById('boards-left-out')
  if (!place) return
  const boards = (await readAll('board')).filter(isLeftOut)
  const notice = document.createElement('div')
  setMarkup(notice, raw(helpText.csBoardSupplyHelp))
  const text = notice.querySelector('p')?.textContent
  setMarkup(place, html`${boards.map(({ boardName }) => html`<p><b>${stored(boardName)}</b>: ${text}</p>`)}`)
  document.getElementById('boards-left-out-well')?.classList.toggle('hide', boards.length === 0)
}

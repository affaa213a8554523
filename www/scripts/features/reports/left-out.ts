import { html, type Markup, raw, setMarkup, stored } from '#base'
import type { Board } from '#records'
import { readAll } from '#tables'
import { helpText } from '#texts'
import { isLeftOut } from './run/units.ts'

/** Names the boards that no report prints, each with the reason. */
export function boardsLeftOut(boards: readonly Board[]): Markup[] {
  const notice = document.createElement('div')
  setMarkup(notice, raw(helpText.csBoardSupplyHelp))
  const text = notice.querySelector('p')?.textContent
  return boards.filter(isLeftOut).map(({ boardName }) => html`<b>${stored(boardName)}</b>: ${text}`)
}

/** The form of a board says so too, but a deleted supply leaves boards behind whose forms nobody opens. */
export async function warnOfBoardsLeftOut(): Promise<void> {
  const place = document.getElementById('boards-left-out')
  if (!place) return
  const lines = boardsLeftOut(await readAll('board'))
  setMarkup(place, html`${lines.map((line) => html`<p>${line}</p>`)}`)
  document.getElementById('boards-left-out-well')?.classList.toggle('hide', lines.length === 0)
}

import { strPad } from '#base'
import type { Board } from '#records'
import { isLive } from '#records'

const digits = 3

/** "DB 004" after "DB 001" and "DB 003 kitchen". After 999 the numbers begin again. */
export function setDefaultBoardName(
  typeOfNewBoard: string,
  boards: readonly Pick<Board, 'boardName' | 'statusCode'>[],
): string {
  const start = `${typeOfNewBoard} `
  const numbers = boards
    .filter((board) => isLive(board) && board.boardName?.startsWith(start))
    .map(({ boardName }) => Number.parseInt(boardName?.slice(start.length, start.length + digits) ?? '', 10) || 0)
  return `${start}${strPad(Math.max(0, ...numbers) + 1, digits).slice(-digits)}`
}

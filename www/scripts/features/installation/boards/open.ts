/** The pages of a board show the one that these keys of the store describe. */
import { blockID, htmlPage } from '#config'
import type { Board } from '#records'
import { blocksOfUnit, gotoPage, openJobBlock } from '#screens'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, setStore } from '#store'

/** A distribution board has no kind of its own there. */
export const findBoardType = (board: Pick<Board, 'boardFormTypeAssoc'>): number => Number(board.boardFormTypeAssoc) || 0

export const findBoard = (boardID: string | null): Promise<Board | undefined> =>
  getIDBStoreFromPrimaryKeyP('board', boardID).catch(() => undefined)

export function makeOpen(board: Board): void {
  void setStore('boardID', board.boardID)
  void setStore('boardName', board.boardName ?? '')
  void setStore('boardNoPhases', board.boardNoOfPhases ?? '')
  void setStore('boardType', findBoardType(board) || '')
}

/** A block of the open board, on the board's page. */
export function showOnBoardPage(block: number): Promise<void> {
  void setStore('currentBlock', block)
  return gotoPage(htmlPage.csBoard)
}

/** To the circuits of the open board, after it was given new ones. */
export async function goToBoardsPage(): Promise<void> {
  const board = await findBoard(getLocalStore('boardID'))
  if (!board) return
  void setStore('boardType', findBoardType(board) || '')
  await showOnBoardPage(blocksOfUnit(findBoardType(board)).circuits)
}

export const gotoboardsList = (): unknown => openJobBlock(blockID.iBoardList)

/** The pages of a board show the one that these keys of the store describe. */
import { blockID, htmlPage } from '#config'
import { checkBlockSaved, FillboardUL, returnboardListLocal } from '#forms'
import type { Board } from '#records'
import { blocksOfUnit, gotoPage, openJobBlock } from '#screens'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, setStore } from '#store'
import { boardFormTypeName } from '#texts'

/** A distribution board has no kind of its own there. */
export const findBoardType = (board: Pick<Board, 'boardFormTypeAssoc'>): number => Number(board.boardFormTypeAssoc) || 0

export const findBoard = (boardID: string | null): Promise<Board | undefined> =>
  getIDBStoreFromPrimaryKeyP('board', boardID).catch(() => undefined)

/** The word for a kind of unit. */
export const findBoardTypeName = (iType: number | ''): string =>
  boardFormTypeName[iType || 0] ?? String(boardFormTypeName[0])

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

/** Puts the boards of the job into the menu of a board's tabs. */
export const fillBoardMenu = async (): Promise<void> =>
  FillboardUL({ ddlid: 'ddlboardNav', ddlList: await returnboardListLocal(getLocalStore('inspectionID')) })

/** An entry of that menu: its id begins with the board's. */
export async function selectBoard({ id }: Element): Promise<void> {
  if ((await checkBlockSaved('MoveToBlock')) === false) return
  const board = await findBoard(id.split('*')[0] ?? null)
  if (!board) return
  makeOpen(board)
  await showOnBoardPage(blocksOfUnit(findBoardType(board)).details)
}

export const gotoboardsList = (): unknown => openJobBlock(blockID.iBoardList)

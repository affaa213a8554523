import { blockID, guidEmpty, iSupplyTypeNone } from '#config'
import { perform } from '#forms'
import { type Board, changeboard, editSupplyLocal, isLive } from '#records'
import { jobTypeHas, MoveToBlock } from '#screens'
import { displayAlertMessage, setStatus } from '#shell'
import { getLocalStore, mergeIDBStoreP, setStore } from '#store'
import { readAll } from '#tables'
import { csDeleteConfirmGeneral, csOKButton, errAlert, fill, insideSentence, phrases } from '#texts'
import { mayDelete } from '../may-delete.ts'
import { supplyBlock } from './open.ts'

/** Boards that were fed from it have no supply until the user gives them one. */
async function unlinkBoards(supplyID: string): Promise<void> {
  const isFed = (board: Board): boolean => board.boardMainSupplySource === supplyID && isLive(board)
  const keys = (await readAll('board')).filter(isFed).map(({ boardID }) => boardID as string)
  await mergeIDBStoreP('board', keys, (board) =>
    board && isFed(board)
      ? changeboard(board, { boardMainSupplySource: guidEmpty, boardSupplyType: iSupplyTypeNone })
      : undefined,
  )
}

export async function deleteSupplyLocal(supplyID: string): Promise<void> {
  await editSupplyLocal(supplyID, { statusCode: 'D' })
  await unlinkBoards(supplyID)
}

/** The delete button of the open supply. */
export async function deleteSupply(): Promise<void> {
  if (!(await mayDelete(fill(csDeleteConfirmGeneral, insideSentence(phrases.Supply))))) return
  const supplyID = getLocalStore('supplyID') ?? ''
  const others = (await readAll('supply')).filter((each) => isLive(each) && each.supplyID !== supplyID)
  // Other jobs keep their main supply with their details.
  const needsOne = jobTypeHas('bJobTypeOnlyUsesSupplyTable')
  if (needsOne && others.length === 0) {
    displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleSorry,
      sMessage: phrases.deleteLastSupply,
      sButton: csOKButton,
    })
    return
  }
  setStatus(phrases.Deleting, 2000)
  if (!(await perform('deleteSupplyLocal', () => deleteSupplyLocal(supplyID)))) return
  // A form that still shows the deleted supply would take readings that no report prints.
  void setStore('supplyID', needsOne ? others[0]?.supplyID : undefined)
  await MoveToBlock(needsOne ? supplyBlock() : blockID.iSupplyEarthingMain)
}

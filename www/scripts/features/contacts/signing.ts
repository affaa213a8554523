/** Under strict signing only a user in person gives or withdraws the approval to print his signature. */
import { blockID } from '#config'
import { storedField, targetOf } from '#forms'
import { type Board, changeboard, isLive, type MasterPerson } from '#records'
import { displayAlertMessage } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, mergeIDBStoreP } from '#store'
import { readAll } from '#tables'
import { errAlert, fill, insideSentence, modalText } from '#texts'
import { isLinked } from './copy.ts'
import { ownContact } from './own.ts'
import { placeOf, wordOf } from './sections.ts'

/** The job's inspector answers for his own boards and for those that name nobody. */
async function approveBoards(boardPersonID: string, boardSignaturePermission: boolean): Promise<void> {
  const isHis = (board: Board): boolean =>
    isLive(board) && (!isLinked(board.boardPersonID) || board.boardPersonID === boardPersonID)
  const keys = (await readAll('board')).filter(isHis).map(({ boardID }) => boardID as string)
  await mergeIDBStoreP('board', keys, (board) =>
    board && isHis(board) ? changeboard(board, { boardPersonID, boardSignaturePermission }) : undefined,
  )
}

/** Without a session anybody may hold the device. */
const signer = async (): Promise<MasterPerson | undefined> => (getLocalStore('authToken') ? ownContact() : undefined)

/** Whether the user may approve the signature of a contact: his own, or that of somebody who has no account. */
export async function maySignFor(personID: string): Promise<boolean> {
  const [own, person] = await Promise.all([signer(), getIDBStoreFromPrimaryKeyP('masterPerson', personID)])
  // A contact that the device does not hold may be a colleague.
  return own !== undefined && (own.personID === personID || (person !== undefined && !person.privateUserID))
}

/** Why the user may not change the approval, or `undefined`. */
async function refusal(personID: unknown, block: number | null, approves: boolean): Promise<string | undefined> {
  if (!isLinked(personID)) return modalText.strictSignatureNoContactSelected
  if (!(await maySignFor(personID))) return modalText.strictSignatureCannotChange
  if (block === blockID.iinspectorDetails && (await ownContact())?.personID === personID)
    await approveBoards(personID, approves)
  return undefined
}

/** A box that may not be changed is put back, and the user is told why. */
export async function checkStrictSigning(control: HTMLElement): Promise<boolean> {
  const box = control as HTMLInputElement
  const [approves, block] = [box.checked, getLocalStore('currentBlock')]
  // Every approval stands in its record beside the link to the contact that it is about.
  const target = targetOf(box.id)
  const personID = await storedField({ ...target, field: target.field.replace('SignaturePermission', 'PersonID') })
  const reason = await refusal(personID, block, approves)
  if (!reason) return true
  box.checked = !approves
  // An appliance job names its authoriser among its details.
  const place = placeOf(block === blockID.iTOC ? blockID.iauthoriserDetails : block)
  displayAlertMessage({
    sTitleSpn: errAlert.csAlertTitleSorry,
    sMessage: fill(reason, place && insideSentence(wordOf(place.role))),
  })
  return false
}

import { stored } from '#base'
import { perform } from '#forms'
import { type Board, changecircuit, changercd, editboardLocal, isLive } from '#records'
import { jobTypeHas } from '#screens'
import { refreshBlock, setStatus } from '#shell'
import { getLocalStore, mergeIDBStoreP } from '#store'
import { readAll, setActiveRowWhenItemDelete } from '#tables'
import {
  csDeleteConfirm,
  csDeleteConfirmGeneral,
  fill,
  inEnglish,
  insideSentence,
  phrases,
  usefulPhrases,
} from '#texts'
import { alertFeeds, boardsFedBy } from '../circuits/delete.ts'
import { mayDelete } from '../may-delete.ts'
import { rcdList, storeRcds } from '../rcds/add.ts'
import { unlinkCircuits } from '../rcds/delete.ts'
import { gotoboardsList, makeOpen } from './open.ts'

/** Circuits that still feed a board stay, as they do when they are deleted one by one. */
async function deleteCircuitsOf(boardID: string): Promise<void> {
  const [circuits, boards] = await Promise.all([readAll('circuit'), readAll('board')])
  const feeding = new Set(boards.filter(isLive).map(({ boardCircuitSupplySource }) => boardCircuitSupplySource))
  const keys = circuits
    .filter((circuit) => circuit.boardID === boardID && isLive(circuit) && !feeding.has(circuit.circuitID))
    .map(({ circuitID }) => circuitID as string)
  await mergeIDBStoreP('circuit', keys, (circuit) => circuit && changecircuit(circuit, { statusCode: 'D' }))
}

/** Its devices protect nothing any more, on whatever board the circuits are. */
async function deleteRCDsOf(boardID: string): Promise<void> {
  const rcds = rcdList()
  const gone = rcds.filter((rcd) => rcd.boardID === boardID && isLive(rcd))
  if (gone.length === 0) return
  for (const rcd of gone) changercd(rcd, { statusCode: 'D' })
  await storeRcds(rcds)
  await unlinkCircuits(gone.map(({ rcdid }) => rcdid))
}

/** Deletes a board with all that it holds. */
export async function deleteboardLocal(boardID: string): Promise<void> {
  await editboardLocal(boardID, { statusCode: 'D' })
  await deleteCircuitsOf(boardID)
  await deleteRCDsOf(boardID)
}

/** The job's last board in store order; nothing when none is left. */
export const getFirstboardLocal = async (iInspection: number | null): Promise<Board | undefined> =>
  (await readAll('board')).findLast((board) => Number(board.inspectionID) === iInspection && isLive(board))

async function onboardDeleted(boardID: string): Promise<void> {
  setActiveRowWhenItemDelete(getLocalStore('currentBlock'), boardID)
  if (getLocalStore('boardID') === boardID) {
    const next = await getFirstboardLocal(getLocalStore('inspectionID'))
    if (!next) return void gotoboardsList()
    makeOpen(next)
  }
  refreshBlock()
}

/** Deletes a board unless it feeds another one. */
async function deleteboard(boardID: string): Promise<void> {
  const fed = await boardsFedBy('boardSupplySource', boardID)
  if (fed.length > 0) return alertFeeds(usefulPhrases.csBoard, fed)
  setStatus(phrases.Deleting, 2000)
  if (await perform('deleteboardLocal', () => deleteboardLocal(boardID))) await onboardDeleted(boardID)
}

/** The delete button of a row. */
export async function askDeleteBoard({ boardID, boardName }: Board): Promise<void> {
  const noun = jobTypeHas('bJobTypeSolar') ? usefulPhrases.Unit : usefulPhrases.csBoard
  const question = fill(csDeleteConfirm, inEnglish(noun, insideSentence(noun)), stored(boardName))
  if (boardID && (await mayDelete(question))) await deleteboard(boardID)
}

/** The delete button of the board's own page. */
export async function deleteBrd(): Promise<void> {
  const question = fill(csDeleteConfirmGeneral, insideSentence(usefulPhrases.csBoard))
  if (await mayDelete(question)) await deleteboard(getLocalStore('boardID') ?? '')
}

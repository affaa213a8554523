import { decodeHTML, stored } from '#base'
import { getcircuitName, perform } from '#forms'
import { type Board, type Circuit, changecircuit, clearMarker, editRCDLocal, isLive } from '#records'
import { closeDetailBlock } from '#screens'
import { refreshBlock, setStatus } from '#shell'
import { getLocalStore, mergeIDBStoreP, setStore } from '#store'
import { readAll, setActiveRowWhenItemDelete } from '#tables'
import { csDeleteConfirmboard, csDeleteConfirmInUse, fill, phrases, usefulPhrases } from '#texts'
import { mayDelete } from '../may-delete.ts'
import { rcdList } from './add.ts'

/** Circuits of one board and of others: "circuits: 1L1, 2L1 on board DB2". Empty when nothing uses the device. */
export function checkCurrentRCDLocal(
  rcd: { rcdid: string; boardID: string | null },
  circuits: readonly Circuit[],
  boards: readonly Board[],
): string {
  const names = circuits
    .filter((circuit) => circuit.rcdid === rcd.rcdid && isLive(circuit))
    .map(({ circuitNo, circuitPhase, boardID }) => {
      const board = boardID !== rcd.boardID && boards.find((each) => each.boardID === boardID && isLive(each))
      return `${getcircuitName(circuitNo, circuitPhase)}${board ? ` on board ${decodeHTML(board.boardName)}` : ''}`
    })
  return names.length > 0 ? `circuit${names.length > 1 ? 's' : ''}: ${names.join(', ')}` : ''
}

/** Takes devices away from the circuits that name them. Each circuit is changed as it is stored at that moment. */
export async function unlinkCircuits(rcdids: readonly (string | null)[]): Promise<void> {
  const isGone = ({ rcdid }: Circuit): boolean => Boolean(rcdid) && rcdids.includes(rcdid)
  const keys = (await readAll('circuit')).filter(isGone).map(({ circuitID }) => circuitID as string)
  await mergeIDBStoreP('circuit', keys, (circuit) =>
    circuit && isLive(circuit) && isGone(circuit) ? changecircuit(circuit, { rcdid: clearMarker }) : undefined,
  )
}

export async function deleteRCDLocal(rcdid: string): Promise<void> {
  await editRCDLocal(rcdid, { statusCode: 'D' })
  await unlinkCircuits([rcdid])
}

/** The last device that a board was given, two empty texts when it has none. */
export function getFirstRCDLocal(boardID: string | null): [id: string, name: string] {
  const rcd = rcdList().findLast((each) => each.boardID === boardID && isLive(each))
  return rcd ? [rcd.rcdid ?? '', rcd.rcdname ?? ''] : ['', '']
}

async function onRCDDeleted(rcdid: string): Promise<void> {
  setActiveRowWhenItemDelete(getLocalStore('currentBlock'), rcdid)
  if (getLocalStore('rcdid') !== rcdid) return refreshBlock()
  const [next, name] = getFirstRCDLocal(getLocalStore('boardID'))
  if (!next) return void (await closeDetailBlock('rcdid'))
  void setStore('rcdid', next)
  void setStore('rcdname', name)
  refreshBlock()
}

/** Asks, and once more when circuits use the device. */
export async function checkDeleteRCD(rcd: { rcdid: string; rcdname: string; boardID: string | null }): Promise<void> {
  const board = getLocalStore('boardName')
  if (!(await mayDelete(fill(csDeleteConfirmboard, usefulPhrases.csRCD, stored(rcd.rcdname), stored(board))))) return
  setStatus(phrases.Checking, 2000)
  const [circuits, boards] = await Promise.all([readAll('circuit'), readAll('board')])
  const users = checkCurrentRCDLocal(rcd, circuits, boards)
  if (users && !(await mayDelete(fill(csDeleteConfirmInUse, usefulPhrases.csRCD, users)))) return
  setStatus(phrases.Deleting, 2000)
  if (await perform('deleteRCDLocal', () => deleteRCDLocal(rcd.rcdid))) await onRCDDeleted(rcd.rcdid)
}

/** The delete button of the device's own page. */
export const deleteRCDBtn = (): Promise<void> =>
  checkDeleteRCD({
    rcdid: getLocalStore('rcdid') ?? '',
    rcdname: getLocalStore('rcdname') ?? '',
    boardID: getLocalStore('boardID'),
  })

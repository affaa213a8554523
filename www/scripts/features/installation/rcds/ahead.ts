/** A board that is fed through an RCD: the device protects the board's own circuits, too. */
import { decodeHTML, stored } from '#base'
import { getcircuitName } from '#forms'
import { isLive } from '#records'
import { readAll } from '#tables'
import { fill, phrases, usefulJoins } from '#texts'
import { type RcdAhead, rcdsAhead } from '../rules/supply-chain.ts'
import { rcdList } from './add.ts'

const readJob = () => Promise.all([readAll('board'), readAll('circuit')])

/** The devices between a board and the supply of the job, the nearest first. */
export async function getParentRCDs(boardID: string): Promise<RcdAhead[]> {
  const [boards, circuits] = await readJob()
  return rcdsAhead(boardID, { boards, circuits, rcds: rcdList() })
}

/** The device on the circuit that feeds a board. What lies beyond that circuit is not looked at. */
export async function getParentRCD(boardID: string): Promise<RcdAhead | undefined> {
  const [all, circuits] = await readJob()
  const boards = all.map((board) => (board.boardID === boardID ? board : { ...board, boardCircuitSupplySource: null }))
  return rcdsAhead(boardID, { boards, circuits, rcds: rcdList() })[0]
}

/** A device as it is called at a board: that of another board comes with its board's name. */
export async function getRCDName(rcdid: string, boardID: string): Promise<string> {
  const boards = await readAll('board')
  const device = rcdList().find((each) => each.rcdid === rcdid)
  const own = boards.find((board) => board.boardID === device?.boardID)
  if (!device || !own || boards.every((board) => board.boardID !== boardID)) return ''
  return decodeHTML(
    own.boardID === boardID ? device.rcdname : `${own.boardName ?? ''}${usefulJoins.hyphenSpaces}${device.rcdname}`,
  )
}

/** Why a board cannot be fed from elsewhere: circuits of it name a device ahead of it. Empty when none does. */
export async function checkForRCDsInSupplyChain(boardID: string): Promise<string> {
  const [boards, circuits] = await readJob()
  const ahead = rcdsAhead(boardID, { boards, circuits, rcds: rcdList() }).map(({ keyValue }) => keyValue)
  const names = circuits
    .filter((circuit) => circuit.boardID === boardID && isLive(circuit) && ahead.includes(circuit.rcdid ?? ''))
    .map(({ circuitNo, circuitPhase }) => getcircuitName(circuitNo, circuitPhase))
  if (names.length === 0) return ''
  const board = stored(boards.find((each) => each.boardID === boardID)?.boardName)
  return fill(names.length > 1 ? phrases.CircuitsUseRCDsAhead : phrases.CircuitUsesRCDAhead, board, names.join(', '))
}

/** Boards feed boards: what lies between a board and the supply of the job. */
import { iSupplyTypeboard } from '#config'
import type { Board, Circuit, Rcd } from '#records'
import { isLive } from '#records'
import { usefulJoins } from '#texts'

type Fed = Pick<Board, 'boardID' | 'boardSupplyType' | 'boardSupplySource'>

/**
 * Whether a board would end up feeding itself. A loop in the stored chain that leaves the board out counts as well:
 * nothing on it reaches a supply.
 */
export function checkSupplyBoardList(boards: readonly Fed[], fed: string, feeding: string): boolean {
  const passed = new Set<string>()
  let board = boards.find(({ boardID }) => boardID === feeding)
  while (board?.boardSupplyType === iSupplyTypeboard) {
    const source = board.boardSupplySource
    if (!source) return false
    if (source === fed || passed.has(source)) return true
    passed.add(source)
    board = boards.find(({ boardID }) => boardID === source)
  }
  return false
}

export interface RcdAhead {
  keyValue: string
  /** "DB1 - RCD002", both as they are stored. */
  keyName: string
}

interface Installation {
  boards: readonly Pick<Board, 'boardID' | 'boardName' | 'boardSupplySource' | 'boardCircuitSupplySource'>[]
  circuits: readonly Pick<Circuit, 'circuitID' | 'rcdid' | 'statusCode'>[]
  rcds: readonly Pick<Rcd, 'rcdid' | 'rcdname' | 'statusCode'>[]
}

/**
 * The RCDs on the circuits that feed a board, the nearest first: they protect its circuits too. A board whose circuit is
 * not chosen yet, an empty text, hands on what lies ahead of it.
 */
export function rcdsAhead(boardID: string, { boards, circuits, rcds }: Installation): RcdAhead[] {
  const found: RcdAhead[] = []
  const passed = new Set<string>()
  let board = boards.find((each) => each.boardID === boardID)
  while (board?.boardID && typeof board.boardCircuitSupplySource === 'string' && !passed.has(board.boardID)) {
    passed.add(board.boardID)
    const { boardCircuitSupplySource, boardSupplySource } = board
    const feeding = circuits.find((circuit) => circuit.circuitID === boardCircuitSupplySource && isLive(circuit))
    const rcd = feeding?.rcdid ? rcds.find((each) => each.rcdid === feeding.rcdid && isLive(each)) : undefined
    board = boards.find((each) => each.boardID === boardSupplySource)
    if (rcd?.rcdid)
      found.push({
        keyValue: rcd.rcdid,
        keyName: `${board?.boardName ?? ''}${usefulJoins.hyphenSpaces}${rcd.rcdname ?? ''}`,
      })
  }
  return found
}

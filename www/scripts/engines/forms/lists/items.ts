/** What the lists of records offer, read from the device. Names stay as they are stored. */
import { parseIntWithNull, parseLowerCase, parseUpperCase, sort_by, sort_by_two } from '#base'
import { guidEmpty } from '#config'
import type { Board, MasterTestInstrument } from '#records'
import { isLive } from '#records'
import { jobTypeHas } from '#screens'
import { getIDBStoreInclEmptyP, getLocalStore, getStoreP, type RecordOf, type StoreName } from '#store'
import { usefulPhrases } from '#texts'
import { byNumber, getcircuitName } from './circuit-name.ts'

export interface Item {
  keyValue: string | number | null | undefined
  keyName: string
}

const item = (keyValue: Item['keyValue'], keyName: unknown): Item => ({ keyValue, keyName: String(keyName ?? '') })

/** An unreadable table offers nothing. */
const read = <Name extends StoreName>(store: Name): Promise<RecordOf<Name>[]> =>
  getIDBStoreInclEmptyP(store).catch(() => [])

export async function returnboardListLocal(iInspection: number | null, except?: string | null): Promise<Item[]> {
  const boards = await getStoreP('board', 'data')
  return [...boards]
    .sort(sort_by_two('boardDisplayOrder', 'boardName', false, parseIntWithNull, parseLowerCase))
    .filter((board) => Number(board.inspectionID) === Number(iInspection) && isLive(board) && board.boardID !== except)
    .map((board) => item(board.boardID, board.boardName))
}

export async function returncircuitListLocal(boardID: string, except?: string | null): Promise<Item[]> {
  const circuits = await read('circuit')
  return circuits
    .sort(byNumber)
    .filter((circuit) => circuit.boardID === boardID && isLive(circuit) && circuit.circuitID !== except)
    .map((circuit) => item(circuit.circuitID, getcircuitName(circuit.circuitNo, circuit.circuitPhase)))
}

export async function returnSupplyListLocal(iInspection: number | null): Promise<Item[]> {
  const supplies = await read('supply')
  const main = jobTypeHas('bJobTypeOnlyUsesSupplyTable') ? [] : [item(guidEmpty, usefulPhrases.mainSupply)]
  return main.concat(
    supplies
      .sort(sort_by('supplyName', false, parseLowerCase))
      .filter((supply) => Number(supply.inspectionID) === Number(iInspection) && isLive(supply))
      .map((supply) => item(supply.supplyID, supply.supplyName)),
  )
}

export async function returncircuitDefaultListLocal(): Promise<Item[]> {
  const templates = await read('circuitMaster')
  return templates
    .sort(sort_by('circuitDefaultRef', false, parseUpperCase))
    .filter(isLive)
    .map((template) => item(template.circuitMasterID, template.circuitDefaultRef))
}

/** RCDs of a board; `except` names one that is left out. */
export const returnRCDListLocal = (boardID: string | null, except?: string | null): Item[] =>
  [...(getLocalStore('rcd') ?? [])]
    .sort(sort_by_two('rcddisplayOrder', 'rcdname', false, parseIntWithNull, parseLowerCase))
    .filter((rcd) => rcd.boardID === boardID && isLive(rcd) && rcd.rcdid !== except)
    .map((rcd) => item(rcd.rcdid, rcd.rcdname))

export const instruments = (): MasterTestInstrument[] =>
  [...(getLocalStore('masterTestInstrument') ?? [])].sort(sort_by('timodel', false, parseUpperCase))

/** Areas that boards of the job already have, capitals first. Deleted boards count too. */
export const returnBrdUnitAreaList = (boards: readonly Pick<Board, 'boardArea'>[]): string[] =>
  [...new Set(boards.map(({ boardArea }) => boardArea).filter((area) => area !== null && area !== ''))]
    .map(String)
    .sort((a, b) => (a < b ? -1 : a > b ? 1 : 0))

/*
 * Builds the circuit table of one board. `load` reads all boards, circuits and templates, keeps
 * the live circuits of the requested board, and replaces their RCD and template ids by pairs of
 * value and name. `protectionOf` decides the RCD pair, with the name of the RCD ahead of the board
 * as a fallback that `load` works out first. The RCD table borrows `tagOnBoard`.
 */
import { blockID, ciDefaultLengthShort, guidEmpty } from '#config'
import { byNumber, GetMaxZsScaleForSupply, getcircuitName } from '#forms'
import type { Rcd } from '#records'
import { faultsOf, isLive } from '#records'
import { getLocalStore } from '#store'
import { csNAOption, phrases, usefulPhrases } from '#texts'
import { type NamedLink, noLink, type Row, type TableKind } from '../kind.ts'
import { getParentRCDFromReferenceArray } from './names.ts'
import { byId, readAll, readList } from './stores.ts'

/** The RCD of a circuit; while it has none of its own, the one ahead of the board shows. */
export function protectionOf(rcdid: string | null, rcds: ReadonlyMap<unknown, Rcd>, upstream: string): NamedLink {
  if (!rcdid) return { sValue: '', name: upstream }
  // A circuit that holds `guidEmpty` shows N/A even when an RCD stands ahead of the board.
  if (rcdid === guidEmpty) return { sValue: guidEmpty, name: csNAOption }
  const rcd = rcds.get(rcdid)
  // An id that is not in the map, such as that of a deleted RCD, gives `noLink` and not the
  // upstream name.
  return rcd ? { sValue: rcdid, name: rcd.rcdname ?? '' } : noLink
}

/**
 * A circuit row has an `rcdid` too, which `load` has turned into a pair, so `circuitID` must be
 * tried first.
 */
export const tagOnBoard: NonNullable<TableKind['tag']> = (row, name, { iID, iDetailBlock }, { bdName }) => [
  iID,
  bdName,
  row.circuitID ?? row.rcdid,
  name,
  iDetailBlock,
]

export const circuits: TableKind = {
  table: 'circuit',
  row: 'cct',
  rowClass: 'circuitSumm-link',
  name: () => (getLocalStore('currentBlock') === blockID.iStringDetails ? phrases.String : usefulPhrases.csCircuit),
  nameField: 'circuitNo',
  nameMaxLength: ciDefaultLengthShort,
  idField: 'circuitID',
  joined: ['rcdid', 'circuitMasterID'],
  rowName: (row) => getcircuitName(row.circuitNo as string, row.circuitPhase as string),
  tag: tagOnBoard,
  async load({ iID }) {
    const [allBoards, allCircuits, allTemplates] = await Promise.all([
      readAll('board'),
      readAll('circuit'),
      readAll('circuitMaster'),
      // The head of the limits names it.
      GetMaxZsScaleForSupply(),
    ])
    const boards = byId(allBoards, 'boardID')
    const templates = byId(allTemplates, 'circuitMasterID')
    const rcds = byId(readList('rcd').filter(isLive), 'rcdid')
    const board = boards.get(iID)
    // Worked out once, as the whole board shares it. The circuits of all boards go in, because the
    // feeding circuit may lie on another board.
    const upstream = getParentRCDFromReferenceArray(board, { circuits: byId(allCircuits, 'circuitID'), boards, rcds })
    const rows = allCircuits
      .filter((circuit) => circuit.boardID === iID && isLive(circuit))
      .sort(byNumber)
      .map((circuit): Row => {
        const template = templates.get(circuit.circuitMasterID ?? '')
        return {
          ...circuit,
          ...faultsOf(circuit),
          rcdid: protectionOf(circuit.rcdid, rcds, upstream),
          circuitMasterID: template
            ? { sValue: template.circuitMasterID, name: template.circuitDefaultRef ?? '' }
            : noLink,
        }
      })
    return { rows, bdName: board?.boardName ?? getLocalStore('boardName') ?? '' }
  },
}

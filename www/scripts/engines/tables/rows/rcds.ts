/*
 * Builds the RCD table of one board and gives each RCD the circuits that it protects. The circuits
 * are sorted once, before the RCDs are mapped, so each RCD's list comes out in circuit order.
 */
import { parseIntWithNull, parseLowerCase, sort_by_two } from '#base'
import { ciDefaultLengthShort } from '#config'
import { byNumber, getcircuitName } from '#forms'
import { isLive } from '#records'
import { getLocalStore } from '#store'
import { usefulPhrases } from '#texts'
import type { TableKind } from '../kind.ts'
import { tagOnBoard } from './circuits.ts'
import { readAll, readList } from './stores.ts'

export const rcds: TableKind = {
  table: 'rcd',
  row: 'rcd',
  rowClass: 'RCDSumm-link',
  name: () => usefulPhrases.csRCD,
  nameField: 'rcdname',
  nameMaxLength: ciDefaultLengthShort,
  idField: 'rcdid',
  tag: tagOnBoard,
  async load({ iID }) {
    // Not narrowed to the board: an RCD also lists circuits of other boards that name it.
    const circuits = (await readAll('circuit')).filter(isLive).sort(byNumber)
    const rows = readList('rcd')
      .filter((rcd) => rcd.boardID === iID && isLive(rcd))
      .sort(sort_by_two('rcddisplayOrder', 'rcdname', false, parseIntWithNull, parseLowerCase))
      .map((rcd) => ({
        ...rcd,
        protectedCircuits: circuits
          .filter((circuit) => circuit.rcdid === rcd.rcdid)
          .map(({ circuitID, circuitNo, circuitPhase }) => ({
            sValue: circuitID,
            name: getcircuitName(circuitNo, circuitPhase),
          })),
      }))
    // No board record is read here, so the name is the one in the store, whatever `iID` was asked
    // for.
    return { rows, bdName: getLocalStore('boardName') ?? '' }
  },
}

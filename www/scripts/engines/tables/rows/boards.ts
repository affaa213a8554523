import { parseIntWithNull, parseLowerCase, sort_by_two } from '#base'
import { blockID, guidEmpty, iSupplyTypeboard, iSupplyTypeMain, longestName } from '#config'
import { getcircuitName } from '#forms'
import type { Board, Circuit, Supply } from '#records'
import { isLive } from '#records'
import { blocksOfUnit, jobTypeHas } from '#screens'
import { boardFormTypeName, phrases, usefulPhrases } from '#texts'
import type { Row, TableKind } from '../kind.ts'
import { filterByLists, readFilters } from './filters.ts'
import { byId, countBy, readAll, readList } from './stores.ts'

const trimmed = (record: object): Row =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]) => [name, typeof value === 'string' ? value.trim() : value]),
  )

interface Sources {
  supplies: ReadonlyMap<unknown, Supply>
  boards: ReadonlyMap<unknown, Board>
  circuits: ReadonlyMap<unknown, Circuit>
}

/** Where a board gets its power: a supply by name, or the board and the circuit that feed it. */
export function supplyOf(board: Row, { supplies, boards, circuits }: Sources): string {
  const type = Number.parseInt(String(board.boardSupplyType), 10)
  if (type === iSupplyTypeMain) {
    const source = board.boardMainSupplySource
    return (source !== guidEmpty && supplies.get(source)?.supplyName) || usefulPhrases.mainSupply
  }
  if (type !== iSupplyTypeboard) return phrases.csNone
  const feeding = circuits.get(board.boardCircuitSupplySource)
  const name = boards.get(board.boardSupplySource)?.boardName ?? phrases.csNone
  return `${name} ${feeding ? getcircuitName(feeding.circuitNo, feeding.circuitPhase) : ''}`.trim()
}

export const boards: TableKind = {
  table: 'board',
  row: 'brd',
  look: 'list',
  name: () => (jobTypeHas('bJobTypeSolar') ? usefulPhrases.Unit : phrases.Board),
  nameField: 'boardName',
  nameMaxLength: longestName,
  idField: 'boardID',
  joined: ['boardFormTypeAssoc'],
  async load() {
    const filters = readFilters()
    const all = await readAll('board')
    all.sort(sort_by_two('boardDisplayOrder', 'boardName', false, parseIntWithNull, parseLowerCase))
    // A board without a kind is a distribution board.
    const ofKind = (board: Board): Row => ({
      ...trimmed(board),
      boardFormTypeAssoc: Number(board.boardFormTypeAssoc) || 0,
    })
    const rows = filterByLists(all.filter(isLive).map(ofKind), filters)
    if (rows.length === 0) return { rows }

    const [circuits, supplies] = await Promise.all([readAll('circuit'), readAll('supply')])
    const live = circuits.filter(isLive)
    const counts = {
      Circuit: countBy(live, 'boardID'),
      RCD: countBy(readList('rcd').filter(isLive), 'boardID'),
      Observation: countBy(readList('observation').filter(isLive), 'obsBoardID'),
    }
    const onCertificate = countBy(
      live.filter((circuit) => (circuit.circuitWorkCheck as unknown) === true),
      'boardID',
    )
    const sources = {
      supplies: byId(supplies, 'supplyID'),
      // A deleted board still names what it feeds.
      boards: byId(all, 'boardID'),
      circuits: byId(live, 'circuitID'),
    }
    for (const row of rows) {
      const id = row.boardID
      row.cctCount = counts.Circuit(id)
      row.rcdCount = counts.RCD(id)
      row.obsCount = counts.Observation(id)
      row.cctOnCertCount = onCertificate(id)
      row.supplyName = supplyOf(row, sources)
      const kind = Number(row.boardFormTypeAssoc)
      row.hasStrings = blocksOfUnit(kind).circuits === blockID.iStringDetails
      row.boardFormTypeAssoc = boardFormTypeName[kind] ?? ''
    }
    return { rows }
  },
}

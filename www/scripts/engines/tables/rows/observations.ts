/*
 * Lists observations, either those of one board, test or asset, or those of the whole job. The
 * stored `obsTable` decides which, and with it the field to filter by and the names of table and
 * row. `load` filters and sorts the records, then adds asset and test names or board and circuit
 * names, depending on the job type. Both ways end in `located`, which writes the place into the
 * row.
 */
import { parseIntWithNull, sort_by } from '#base'
import { assetsObsTable, boardObsTable, filterObject, filterTexts, testsObsTable } from '#config'
import { getcircuitName } from '#forms'
import type { Board, Circuit, Observation } from '#records'
import { isLive } from '#records'
import { jobTypeHas } from '#screens'
import { getLocalStore } from '#store'
import { csNew, usefulJoins } from '#texts'
import { type Row, sameId, type TableKind } from '../kind.ts'
import { byId, readAll, readList } from './stores.ts'

/**
 * Read anew at each call, because one kind object serves all these lists. An unset value counts as
 * 0.
 */
const kindOnScreen = (): number => Number(getLocalStore('obsTable') ?? 0)

/** Lists of one board, test or asset; every other list has all observations of the job. */
const parents: Readonly<Record<number, 'obsBoardID' | 'obsTestID' | 'obsAssetID'>> = {
  [boardObsTable]: 'obsBoardID',
  [testsObsTable]: 'obsTestID',
  [assetsObsTable]: 'obsAssetID',
}

/** "DB1 - 3L1". A deleted board keeps its name here. */
export function locationOnBoard(
  { obsBoardID, obsCircuitID }: Partial<Observation>,
  boards: ReadonlyMap<unknown, Board>,
  circuits: ReadonlyMap<unknown, Circuit>,
): string {
  const board = boards.get(obsBoardID)
  // Without its board an observation has no place at all, even if its circuit is found.
  if (!board) return ''
  const circuit = circuits.get(obsCircuitID)
  const way = circuit ? getcircuitName(circuit.circuitNo, circuit.circuitPhase) : ''
  // With no circuit the separator goes too, leaving "DB1".
  return [board.boardName, way].filter(Boolean).join(usefulJoins.hyphenSpaces)
}

/**
 * The text takes over `obsBoardID`, so the id moves to `boardID`; whoever needs the id from a row
 * must read it there.
 */
const located = (one: Observation, place: string): Row => ({ ...one, obsBoardID: place, boardID: one.obsBoardID })

async function addAssetDetailsToTable(table: readonly Observation[]): Promise<Row[]> {
  const [assets, tests] = await Promise.all([readAll('asset'), readAll('test')])
  const [assetOf, testOf] = [byId(assets, 'assetID'), byId(tests, 'testID')]
  return table.map((one) => {
    // An observation may have an asset, a test, both or neither; the names found stand on lines of
    // their own.
    const names = [assetOf.get(one.obsAssetID)?.assetName, testOf.get(one.obsTestID)?.testName]
    return located(one, names.filter(Boolean).join('\n'))
  })
}

async function addBoardDetailsToTable(table: readonly Observation[]): Promise<Row[]> {
  const [boards, circuits] = await Promise.all([readAll('board'), readAll('circuit')])
  const [boardOf, circuitOf] = [byId(boards, 'boardID'), byId(circuits, 'circuitID')]
  return table.map((one) => located(one, locationOnBoard(one, boardOf, circuitOf)))
}

const ofOneRecord = (): boolean => kindOnScreen() in parents

export const observations: TableKind = {
  table: () => (ofOneRecord() ? 'obsBoard' : 'obsInspection'),
  row: () => (ofOneRecord() ? 'brdObs' : 'genObs'),
  // A getter, since the class follows the `filterID` stored at the moment of reading; copying this
  // object by spreading would freeze it.
  get rowClass() {
    return filterObject(filterTexts, 'filterID', getLocalStore('filterID'))?.tableRowClass ?? ''
  },
  look: 'observations',
  name: () => '',
  nameField: 'observationID',
  idField: 'observationGUID',
  joined: ['obsBoardID'],
  // The service numbers an observation; until then it has a negative number.
  rowName: ({ observationID }) => (Number(observationID) < 0 ? csNew : String(observationID ?? '')),
  tag: (row) => [row.observationGUID, 'SI'],
  async load({ iID }) {
    // Undefined for a list of the whole job. The filter below then compares job ids through
    // `sameId`, whereas the id of a board, test or asset must match exactly.
    const field = parents[kindOnScreen()]
    const table = readList('observation')
      .filter((one) => isLive(one) && (field ? one[field] === iID : sameId(one.obsInspectionID, iID)))
      .sort(sort_by('obsNumber', false, parseIntWithNull))
    const addDetails = jobTypeHas('bJobTypeHasAssets') ? addAssetDetailsToTable : addBoardDetailsToTable
    return { rows: await addDetails(table) }
  },
}

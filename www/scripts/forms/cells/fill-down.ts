import { decodeHTML } from '../../base/index.ts'
import { type Circuit, changecircuit, changercd, clearMarker, type Rcd, type Values } from '../../records/index.ts'
import { getIDBStoreInclEmptyP, getLocalStore, mergeIDBStoreP, setStore } from '../../store/index.ts'
import { partOf } from '../control-id.ts'
import { isOfDevice, limitAfter, surroundingsOf } from '../rules/limit.ts'
import { circuitTables } from './tables.ts'

interface Filling {
  field: string
  value: unknown
  /** The edited record takes the value also when it holds another one. */
  recordID: string
}

/** The changed values of each record that was filled. */
type Filled = Map<string, Values>

const takes = (record: object, id: unknown, { field, recordID }: Filling): boolean => {
  const held = (record as Values)[field]
  return id === recordID || held === undefined || held === null || held === ''
}

/** One transaction: a circuit that gets a value meanwhile keeps it. */
async function fillCircuits(boardID: string | null, filling: Filling): Promise<Filled> {
  const filled: Filled = new Map()
  const given = { [filling.field]: filling.value }
  const surroundings = isOfDevice(filling.field) ? await surroundingsOf(boardID) : undefined
  const ofBoard = (await getIDBStoreInclEmptyP<Circuit>('circuit')).filter((circuit) => circuit.boardID === boardID)
  const ids = ofBoard.map(({ circuitID }) => circuitID as string)
  const refused = await mergeIDBStoreP<Circuit>('circuit', ids, (circuit, id) => {
    if (!circuit || !takes(circuit, id, filling)) return undefined
    const values = { ...(surroundings && limitAfter(circuit, { ...circuit, ...given }, surroundings)), ...given }
    filled.set(String(id), values)
    return changecircuit(circuit, values)
  })
  for (const id of refused) filled.delete(String(id))
  return filled
}

async function fillRCDs(boardID: string | null, filling: Filling): Promise<Filled> {
  const given = { [filling.field]: filling.value }
  const rcds = getLocalStore<Rcd[]>('rcd') ?? []
  const filled = rcds.filter((rcd) => rcd.boardID === boardID && takes(rcd, rcd.rcdid, filling))
  for (const rcd of filled) changercd(rcd, given)
  await setStore('rcd', rcds)
  return new Map(filled.map(({ rcdid }) => [String(rcdid), given]))
}

function showFilled(filled: Filled): void {
  const fields = new Set([...filled.values()].flatMap(Object.keys))
  for (const field of fields)
    for (const cell of document.querySelectorAll(`td [id*="*${CSS.escape(field)}*"]`)) {
      const value = partOf(cell.id, 'field') === field && filled.get(partOf(cell.id, 'record') ?? '')?.[field]
      if (value) cell.textContent = value === clearMarker ? '' : decodeHTML(String(value))
    }
}

/**
 * Gives the value of a cell to every record of the board whose field is empty; the cells follow at once. Rejects when
 * the device kept nothing, after telling the user.
 */
export async function fillColumn(control: HTMLElement, value: unknown): Promise<void> {
  const filling = { field: partOf(control.id, 'field') ?? '', value, recordID: partOf(control.id, 'record') ?? '' }
  const isCircuit = circuitTables.includes(getLocalStore('currentBlock'))
  showFilled(await (isCircuit ? fillCircuits : fillRCDs)(getLocalStore<string>('boardID'), filling))
}

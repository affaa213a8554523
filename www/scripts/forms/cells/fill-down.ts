import { decodeHTML } from '../../base/index.ts'
import { type Circuit, changecircuit, changercd, type Rcd, type Values } from '../../records/index.ts'
import { getIDBStoreInclEmptyP, getLocalStore, mergeIDBStoreP, setStore } from '../../store/index.ts'
import { partOf } from '../control-id.ts'
import { circuitTables } from './tables.ts'

interface Filling {
  field: string
  value: unknown
  /** The edited record takes the value also when it holds another one. */
  recordID: string
}

const takes = (record: object, id: unknown, { field, recordID }: Filling): boolean => {
  const held = (record as Values)[field]
  return id === recordID || held === undefined || held === null || held === ''
}

/** One transaction: a circuit that gets a value meanwhile keeps it. */
async function fillCircuits(boardID: string | null, filling: Filling): Promise<Set<string>> {
  const filled = new Set<string>()
  const ofBoard = (await getIDBStoreInclEmptyP<Circuit>('circuit')).filter((circuit) => circuit.boardID === boardID)
  const ids = ofBoard.map(({ circuitID }) => circuitID as string)
  await mergeIDBStoreP<Circuit>('circuit', ids, (circuit, id) => {
    if (!circuit || !takes(circuit, id, filling)) return undefined
    filled.add(String(id))
    return changecircuit(circuit, { [filling.field]: filling.value })
  })
  return filled
}

async function fillRCDs(boardID: string | null, filling: Filling): Promise<Set<string>> {
  const rcds = getLocalStore<Rcd[]>('rcd') ?? []
  const filled = rcds.filter((rcd) => rcd.boardID === boardID && takes(rcd, rcd.rcdid, filling))
  for (const rcd of filled) changercd(rcd, { [filling.field]: filling.value })
  await setStore('rcd', rcds)
  return new Set(filled.map(({ rcdid }) => String(rcdid)))
}

/** Gives the value of a cell to every record of the board whose field is empty; the cells follow at once. */
export async function fillColumn(control: HTMLElement, value: unknown): Promise<void> {
  const field = partOf(control.id, 'field') ?? ''
  const filling = { field, value, recordID: partOf(control.id, 'record') ?? '' }
  const isCircuit = circuitTables.includes(getLocalStore('currentBlock'))
  const filled = await (isCircuit ? fillCircuits : fillRCDs)(getLocalStore<string>('boardID'), filling)
  const text = decodeHTML(String(value))
  for (const cell of document.querySelectorAll<HTMLElement>(`td [id*="*${CSS.escape(field)}*"]`))
    if (partOf(cell.id, 'field') === field && filled.has(partOf(cell.id, 'record') ?? '')) cell.textContent = text
}

import { type Circuit, changecircuit, changercd, type Rcd, type Values } from '../../records/index.ts'
import { getIDBStoreInclEmptyP, getLocalStore, setStore, updateIDBStoreRecord } from '../../store/index.ts'
import { partOf } from '../control-id.ts'
import { showValue } from '../show-value.ts'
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

async function fillCircuits(boardID: string | null, filling: Filling): Promise<unknown[]> {
  const change: Values<Circuit> = { [filling.field]: filling.value }
  const ofBoard = (await getIDBStoreInclEmptyP<Circuit>('circuit')).filter(
    (circuit) => circuit.boardID === boardID && takes(circuit, circuit.circuitID, filling),
  )
  const ids = ofBoard.map(({ circuitID }) => circuitID as string)
  // A circuit that got a value meanwhile keeps it.
  const fill = (circuit: Circuit): Circuit =>
    takes(circuit, circuit.circuitID, filling) ? changecircuit(circuit, change) : circuit
  await Promise.all(ids.map((id) => updateIDBStoreRecord<Circuit, undefined>('circuit', fill, id, undefined)))
  return ids
}

async function fillRCDs(boardID: string | null, filling: Filling): Promise<unknown[]> {
  const rcds = getLocalStore<Rcd[]>('rcd') ?? []
  const filled = rcds.filter((rcd) => rcd.boardID === boardID && takes(rcd, rcd.rcdid, filling))
  for (const rcd of filled) changercd(rcd, { [filling.field]: filling.value })
  await setStore('rcd', rcds)
  return filled.map(({ rcdid }) => rcdid)
}

/** Gives the value of a cell to every record of the board whose field is empty; the cells follow at once. */
export async function fillColumn(control: HTMLElement, value: unknown): Promise<void> {
  const filling = { field: partOf(control.id, 'field') ?? '', value, recordID: partOf(control.id, 'record') ?? '' }
  const isCircuit = circuitTables.includes(getLocalStore('currentBlock'))
  const ids = await (isCircuit ? fillCircuits : fillRCDs)(getLocalStore<string>('boardID'), filling)
  for (const id of ids) showValue(control.id.replace(filling.recordID, String(id)), filling.field, value)
}

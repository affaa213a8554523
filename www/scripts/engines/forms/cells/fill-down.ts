import { tableIdent } from '#config'
import { changecircuit, changercd, faultsOf, type Values } from '#records'
import { getIDBStoreInclEmptyP, getLocalStore, mergeIDBStoreP, setStore } from '#store'
import { byNumber } from '../lists/circuit-name.ts'
import { showValues } from '../show-value.ts'
import { targetOf } from '../target.ts'

interface Filling {
  field: string
  value: unknown
  /** The record for which the value was entered takes it also when it holds another one. */
  recordID: string | undefined
}

const takes = (record: object, id: unknown, { field, recordID }: Filling): boolean => {
  const held = faultsOf(record)[field] ?? (record as Values)[field]
  return id === recordID || held === undefined || held === null || held === ''
}

/** One transaction: a circuit that gets a value meanwhile keeps it. */
async function setCircuitDefaultCheckboxTicked(boardID: string | null, filling: Filling): Promise<Map<string, Values>> {
  const filled = new Map<string, Values>()
  const given = { [filling.field]: filling.value }
  const ofBoard = (await getIDBStoreInclEmptyP('circuit')).filter((circuit) => circuit.boardID === boardID)
  // What is found wrong in them is told and listed in this order.
  const ids = ofBoard.sort(byNumber).map(({ circuitID }) => circuitID as string)
  const refused = await mergeIDBStoreP('circuit', ids, (circuit, id) => {
    if (!circuit || !takes(circuit, id, filling)) return undefined
    filled.set(String(id), given)
    return changecircuit(circuit, given)
  })
  for (const id of refused) filled.delete(String(id))
  return filled
}

async function setRCDDefaultCheckboxTicked(boardID: string | null, filling: Filling): Promise<Map<string, Values>> {
  const given = { [filling.field]: filling.value }
  const rcds = getLocalStore('rcd') ?? []
  const filled = rcds.filter((rcd) => rcd.boardID === boardID && takes(rcd, rcd.rcdid, filling))
  for (const rcd of filled) changercd(rcd, given)
  await setStore('rcd', rcds)
  return new Map(filled.map(({ rcdid }) => [String(rcdid), given]))
}

/**
 * Gives the value of a cell to every record of the board whose field is empty; the cells follow at once. Rejects when
 * the device kept nothing, after telling the user. Answers the ids of the records that were filled.
 */
export async function fillColumn(control: HTMLElement, value: unknown, isEntered: boolean): Promise<string[]> {
  const { table, field, recordID: own } = targetOf(control.id)
  const recordID = isEntered ? String(own) : undefined
  const fill = table === tableIdent.ciCircuitTable ? setCircuitDefaultCheckboxTicked : setRCDDefaultCheckboxTicked
  const filled = await fill(getLocalStore('boardID'), { field, value, recordID })
  showValues(table, filled)
  return [...filled.keys()]
}

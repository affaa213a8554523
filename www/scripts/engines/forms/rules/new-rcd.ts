import { editcircuitLocal } from '#records'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, trace } from '#store'
import { asks } from '../asks.ts'
import { recordOr } from '../target.ts'
import { showNewRCD } from './rcd-control.ts'

/** The list of the dialog for new circuits, which makes the device with the circuit. */
const ofNewCircuit = 'select-rcd-id-focus'

/** Makes an RCD on the circuit's board and links the circuit to it. */
export async function cctCreateRCD(list: HTMLElement): Promise<void> {
  if (list.id === ofNewCircuit) return
  const circuitID = recordOr(list.id, 'circuitID')
  try {
    const circuit = await getIDBStoreFromPrimaryKeyP('circuit', circuitID)
    if (!circuit) return trace('cctCreateRCD', `There is no circuit ${circuitID}`)
    const item = await asks.addNewRCDLocalForCircuit(
      { boardID: getLocalStore('boardID'), circuitID, iInspection: getLocalStore('inspectionID') },
      circuit,
    )
    if (!item.keyValue) return
    await editcircuitLocal(circuitID, { rcdid: item.keyValue })
    await showNewRCD(list.id, { ...item, keyOther: circuitID ?? '' })
  } catch (error) {
    trace('cctCreateRCD', `Error: ${error}`)
  }
}

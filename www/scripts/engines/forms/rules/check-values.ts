import { queue } from '#base'
import { tableIdent } from '#config'
import type { Circuit } from '#records'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, trace } from '#store'
import { asks, type RcdItem } from '../asks.ts'
import { isStillOpen, type SaveJob } from '../save/control-save.ts'
import { plainSave } from '../save/plain.ts'
import { deviceOf, isOfDevice, isRcbo } from './limit.ts'
import { showNewRCD } from './rcd-control.ts'

/** The RCD of a circuit whose device is an RCBO. */
async function rcboOf(circuit: Circuit): Promise<RcdItem | undefined> {
  const { bsen, type, rating } = deviceOf(circuit)
  if (!isRcbo(bsen) || !type || !rating) return undefined
  const { boardID, circuitID } = circuit
  const iInspection = getLocalStore('inspectionID')
  const device = { sType: 'RCBO', boardID, circuitID, iInspection, rcdbsen: bsen, rcdrating: rating } as const
  const item = await asks.addNewRCDLocalForCircuit(device, circuit)
  return item.keyValue ? { ...item, keyOther: circuitID ?? '' } : undefined
}

async function rcboFor({ target, typed }: SaveJob): Promise<RcdItem | undefined> {
  const { table, field, recordID } = target
  if (!isOfDevice(field) || !recordID || table !== tableIdent.ciCircuitTable) return undefined
  const circuit = await getIDBStoreFromPrimaryKeyP('circuit', String(recordID))
  return circuit && rcboOf({ ...circuit, [field]: typed })
}

async function save(job: SaveJob): Promise<boolean> {
  const rcbo = await rcboFor(job).catch((error) => void trace('cctCheckValues', `Error: ${error}`))
  if (!(await plainSave(job, rcbo && { rcdid: rcbo.keyValue }))) return false
  if (rcbo && isStillOpen(job)) await showNewRCD(job.control.id, rcbo)
  return true
}

const inTurn = queue()

/**
 * Saves a value of the protective device, with the RCD of an RCBO. One after the other, for all values of the device
 * decide on the RCD.
 */
export const cctCheckValues = (job: SaveJob): Promise<boolean> => inTurn(() => save(job))

import { isCellId, partOf, queue } from '#base'
import { tableIdent } from '#config'
import type { Circuit, Values } from '#records'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, trace } from '#store'
import { asks, type RcdItem } from '../asks.ts'
import { isStillOpen, type SaveJob } from '../save/control-save.ts'
import { plainSave } from '../save/plain.ts'
import { showValues } from '../show-value.ts'
import { deviceOf, isOfDevice, isRcbo } from './limit.ts'
import { showNewRCD } from './rcd-control.ts'

/** A value entered for a circuit of a minor works certificate makes the circuit part of the work. */
function joinsTheWork({ control, typed }: SaveJob): boolean {
  const boxes = [...document.querySelectorAll<HTMLInputElement>('.jsMEWck')]
  const box = isCellId(control.id)
    ? boxes.find(({ id }) => partOf(id, 'record') === partOf(control.id, 'record'))
    : boxes[0]
  return box !== undefined && !box.checked && (typed !== '' || partOf(control.id, 'entry') === '4')
}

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

interface Consequences {
  values: Values
  rcbo?: RcdItem | undefined
}

async function consequencesOf(job: SaveJob): Promise<Consequences> {
  const { table, field, recordID } = job.target
  const values: Values = joinsTheWork(job) ? { circuitWorkCheck: true } : {}
  if (!isOfDevice(field) || !recordID || table !== tableIdent.ciCircuitTable) return { values }
  const circuit = await getIDBStoreFromPrimaryKeyP('circuit', String(recordID))
  const rcbo = circuit && (await rcboOf({ ...circuit, [field]: job.typed }))
  return { values: { ...values, ...(rcbo && { rcdid: rcbo.keyValue }) }, rcbo }
}

async function save(job: SaveJob): Promise<boolean> {
  const { values, rcbo } = await consequencesOf(job).catch((error): Consequences => {
    trace('cctCheckValues', `Error: ${error}`)
    return { values: {} }
  })
  const isStored = await plainSave(job, values)
  if (!isStored) return false
  const { rcdid, ...shown } = values
  showValues(job.target.table, new Map([[String(job.target.recordID), shown]]))
  if (rcbo && isStillOpen(job)) await showNewRCD(job.control.id, rcbo)
  return true
}

const inTurn = queue()

/**
 * Saves a value of the protective device together with what follows from it: the RCD of an RCBO, the mark of the minor
 * works. One after the other, for all values of the device decide on the RCD.
 */
export const cctCheckValues = (job: SaveJob): Promise<boolean> => inTurn(() => save(job))

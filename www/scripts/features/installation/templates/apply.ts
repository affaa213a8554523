/** A template that is chosen for a circuit gives it its design, and its usual results where none was measured. */
import type { formsAsks } from '#forms'
import { type Circuit, type CircuitMaster, changecircuit, clearMarker, editcircuitLocal, type Values } from '#records'
import { asNew, getIDBStoreFromPrimaryKeyP, mergeIDBStoreP } from '#store'
import { addNewRCDLocalForCircuit } from '../rcds/add.ts'
import { ofTemplate, readings } from '../rules/circuit-fields.ts'
import { rcboStandard } from '../rules/rcd-names.ts'

const isEmpty = (value: unknown): boolean => String(value ?? '').trim() === ''

/** Without a template its fields are emptied; the results stay. */
function changesFor(circuit: Circuit, from: Partial<CircuitMaster>): Values<Circuit> {
  const ofDesign = ofTemplate.map((field) => [field, from[field] || clearMarker])
  const ofResults = readings.flatMap((field) => (from[field] && isEmpty(circuit[field]) ? [[field, from[field]]] : []))
  // Nobody sets this mark on a template here; the service may have done so.
  const { circuitRingFinalCircuit = clearMarker } = from as Values<Circuit>
  return { ...Object.fromEntries([...ofDesign, ...ofResults]), circuitRingFinalCircuit }
}

type Request = Parameters<typeof formsAsks.setMasterDetailsLocal>[0]

/**
 * Settles when the circuit is stored with the RCBO that it may have got. Rejects when it was not kept, or the template is
 * not on the device any more.
 */
export async function setMasterDetailsLocal({ iMasterID, iSlaveID }: Request): Promise<void> {
  if (!iSlaveID) return
  const template = iMasterID ? await getIDBStoreFromPrimaryKeyP('circuitMaster', iMasterID) : {}
  if (!template) throw new Error(`There is no circuit template ${iMasterID}`)
  let changed: Circuit | undefined
  await mergeIDBStoreP('circuit', [iSlaveID], (circuit) => {
    changed = circuit && asNew(changecircuit(circuit, changesFor(circuit, template)))
    return changed
  })
  if (changed?.circuitOPDBSEN !== rcboStandard) return
  const { boardID, circuitOPDRating } = changed
  const device = { sType: 'RCBO', boardID, rcdbsen: rcboStandard, rcdrating: circuitOPDRating } as const
  const { keyValue } = await addNewRCDLocalForCircuit(device, changed)
  if (keyValue) await editcircuitLocal(iSlaveID, { rcdid: keyValue })
}

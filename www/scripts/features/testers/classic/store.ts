/** Writes a planned import into the records of the job. */
import { liftsFail } from '#content'
import { storedText } from '#forms'
import { setRCBONameFromCircuit } from '#installation'
import {
  board,
  changeboard,
  changecircuit,
  changeinspectionJobData,
  changercd,
  circuit,
  rcd,
  type Values,
} from '#records'
import { getLocalStore, mergeIDBStoreP, setStore } from '#store'
import type { ImportPlan } from './plan.ts'

/** Texts as records hold them. A setting of the test that would pass a failed reading of the record stays out. */
export function asStored(values: Values, record: object = {}): Values {
  const texts = Object.fromEntries(
    Object.entries(values).map(([field, value]) => [field, typeof value === 'string' ? storedText(value) : value]),
  )
  const { circuitInsResTestVoltage: _voltage, rcdopCurrent: _rating, ...readings } = texts
  return liftsFail({ ...record }, texts) ? readings : texts
}

/** Only what changes in a device offers a finding: a new one gets its readings once it is stored, as a new circuit does. */
async function storeRcds({ rcds, values }: ImportPlan): Promise<void> {
  if (values.rcd.size === 0) return
  const made = rcds.map(({ circuitNo, circuitPhase, ...device }) =>
    rcd({ ...device, rcdname: setRCBONameFromCircuit(circuitNo, circuitPhase) }),
  )
  if (made.length > 0) await setStore('rcd', [...(getLocalStore('rcd') ?? []), ...made])
  const list = getLocalStore('rcd') ?? []
  for (const each of list) {
    const readings = values.rcd.get(each.rcdid ?? '')
    if (readings) changercd(each, asStored(readings, each))
  }
  await setStore('rcd', list)
}

/**
 * Rejects when the device did not keep it, after telling the user. The list of RCDs, for which there is the least room,
 * goes first: what a second try makes anew is not there yet then.
 */
export async function storeIntLocalStorage(plan: ImportPlan): Promise<void> {
  const { boards, circuits, values } = plan
  await storeRcds(plan)
  if (boards.length > 0)
    await setStore(
      'board',
      boards.map((each) => board(each)),
    )
  if (circuits.length > 0)
    await setStore(
      'circuit',
      circuits.map((each) => circuit(each)),
    )
  // Only the records that receive a value are touched, each as it is stored at that moment.
  const { inspectionJobData: job, board: ofBoards, circuit: ofCircuits } = values
  const readings = (from: ReadonlyMap<string, Values>, id: IDBValidKey, record?: object) =>
    asStored(from.get(String(id)) ?? {}, record)
  await mergeIDBStoreP(
    'inspectionJobData',
    [...job.keys()],
    (row, id) => row && changeinspectionJobData(row, readings(job, id)),
  )
  await mergeIDBStoreP('board', [...ofBoards.keys()], (row, id) => row && changeboard(row, readings(ofBoards, id)))
  await mergeIDBStoreP(
    'circuit',
    [...ofCircuits.keys()],
    (row, id) => row && changecircuit(row, readings(ofCircuits, id, row)),
  )
}

import { blockID, htmlPage } from '../../config/index.ts'
import {
  type Circuit,
  clearMarker,
  editcircuitLocal,
  editcircuitMasterLocal,
  type Rcd,
  type Values,
} from '../../records/index.ts'
import { getIDBStoreFromPrimaryKeyP, getLocalStore } from '../../store/index.ts'
import { asks, type RcdItem } from '../asks.ts'
import { isCellId, numberOf, partOf } from '../control-id.ts'
import { entryTypeOf, valueIn } from '../entry-types.ts'
import { trace } from '../log.ts'
import { markSaveComplete } from '../save/complete.ts'
import type { SaveJob } from '../save/job.ts'
import { plainSave } from '../save/plain.ts'
import { showValue } from '../show-value.ts'
import { forgetTyped } from '../typed.ts'
import { getBoardSupplyTypes } from './earthing.ts'
import { type Device, maxZs, zsScale } from './max-zs.ts'
import { showNewRCD } from './rcd-control.ts'

const deviceFields = {
  discTime: 'circuitMaxDiscTimesPerm',
  bsen: 'circuitOPDBSEN',
  type: 'circuitOPDTypeNo',
  rating: 'circuitOPDRating',
} as const satisfies Record<keyof Device, keyof Circuit>

/** Key of the store that names the record of a form. */
const keyOfBlock: Record<number, string> = {
  [blockID.iCircuitDetailsTestResultsRFCWorkDoneDetails]: 'circuitID',
  [blockID.iStringDetails]: 'circuitID',
  [blockID.iCircuitMasterDetails]: 'circuitMasterID',
}

/** The device as the page shows it; what the page does not show is taken from the record. */
function deviceOf(controlID: string, changed: string, record: Circuit): Device {
  const shown = [...document.querySelectorAll<HTMLElement>('.jsOPD')].filter(({ id }) =>
    isCellId(controlID)
      ? isCellId(id) && partOf(id, 'record') === partOf(controlID, 'record') && !/\*(mod|other)$/.test(id)
      : !isCellId(id),
  )
  const read = (field: keyof Circuit): string => {
    if (partOf(controlID, 'field') === field) return changed
    const control = shown.find(({ id }) => partOf(id, 'field') === field)
    if (!control) return String(record[field] ?? '')
    return isCellId(controlID) ? (control.textContent ?? '').trim() : valueIn(control)
  }
  return {
    discTime: read(deviceFields.discTime),
    bsen: read(deviceFields.bsen),
    type: read(deviceFields.type),
    rating: read(deviceFields.rating),
  }
}

/** A value entered for a circuit of a minor works certificate makes the circuit part of the work. */
function joinsTheWork(control: HTMLElement): boolean {
  const boxes = [...document.querySelectorAll<HTMLInputElement>('.jsMEWck')]
  const box = isCellId(control.id)
    ? boxes.find(({ id }) => partOf(id, 'record') === partOf(control.id, 'record'))
    : boxes[0]
  return (
    box !== undefined &&
    box !== control &&
    !box.checked &&
    (valueIn(control) !== '' || partOf(control.id, 'entry') === '4')
  )
}

const isRCBO = ({ bsen, type, rating }: Device): boolean => bsen.includes('61009') && type !== '' && rating !== ''

function newRCBO(device: Device, circuit: Circuit): RcdItem | Promise<RcdItem> | undefined {
  if (!asks.addNewRCDLocalForCircuit.answered) return undefined
  return asks.addNewRCDLocalForCircuit(
    {
      sType: 'RCBO',
      boardID: getLocalStore<string>('boardID'),
      circuitID: circuit.circuitID as string,
      iInspection: getLocalStore('inspectionID'),
      rcdbsen: device.bsen,
      rcdrating: device.rating,
    },
    circuit,
  )
}

/**
 * Saves a value of the protective device together with what follows from it: the maximum Zs, the RCD of an RCBO, the
 * mark of the minor works. Where nothing follows, the value is saved like any other.
 */
export async function cctCheckValues(job: SaveJob): Promise<boolean> {
  const { control } = job
  const reading = entryTypeOf(control.id).read(control, control.id)
  const key = keyOfBlock[numberOf(control.id, 'block')]
  const recordID = isCellId(control.id) ? partOf(control.id, 'record') : key && getLocalStore<string>(key)
  if (!recordID || !reading || 'refused' in reading) return plainSave(job)

  const isTemplate = getLocalStore('sPage') === htmlPage.csCircuitDefaults
  let changes: Values
  let rcbo: RcdItem | undefined
  try {
    const [record, earthing] = await Promise.all([
      getIDBStoreFromPrimaryKeyP<Circuit>(isTemplate ? 'circuitMaster' : 'circuit', recordID),
      getBoardSupplyTypes(getLocalStore<string>('boardID')),
    ])
    if (!record) return plainSave(job)
    const device = deviceOf(control.id, valueIn(control), record)
    const rcd = getLocalStore<Rcd[]>('rcd')?.find(({ rcdid }) => record.rcdid && rcdid === record.rcdid)
    const limit = maxZs(device, { residualCurrent: rcd?.rcdopCurrent, earthing, scale: zsScale() })
    changes = {
      ...(limit && Number(limit) > 0 && { circuitMaxZsPerm: limit }),
      ...(joinsTheWork(control) && { circuitWorkCheck: true }),
    }
    rcbo = !isTemplate && isRCBO(device) ? await newRCBO(device, record) : undefined
    if (rcbo?.keyValue) changes.rcdid = rcbo.keyValue
  } catch (error) {
    trace('cctCheckValues', `Error: ${error}`)
    return plainSave(job)
  }
  if (Object.keys(changes).length === 0) return plainSave(job)
  return saveTogether(job, recordID, isTemplate, changes, reading.value, rcbo)
}

async function saveTogether(
  job: SaveJob,
  recordID: string,
  isTemplate: boolean,
  changes: Values,
  value: unknown,
  rcbo: RcdItem | undefined,
): Promise<boolean> {
  const { control } = job
  const field = partOf(control.id, 'field') ?? ''
  const edit = isTemplate ? editcircuitMasterLocal : editcircuitLocal
  const stored = await edit(recordID, { ...changes, [field]: value || value === false ? value : clearMarker }).catch(
    () => undefined,
  )
  // The plain road keeps the value on the screen and says why.
  if (!stored) return plainSave(job)
  forgetTyped(control.id)
  for (const name of ['circuitMaxZsPerm', 'circuitWorkCheck'])
    if (name in changes && name !== field) showValue(control.id, name, changes[name])
  if (rcbo?.keyValue) await showNewRCD(control.id, { ...rcbo, keyOther: recordID })
  markSaveComplete(job)
  return true
}

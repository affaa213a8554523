import { type NameItem, offIDNameList } from '#base'
import { getcircuitName } from '#forms'
import { circuit, type Rcd } from '#records'
import { getIDBStoreFromPrimaryKeyP, type RecordOf, type StoreName, setStore, traced } from '#store'
import { readAll } from '#tables'
import { addRCDtoRCDTableForCircuit, rcdList, storeRcds } from '../rcds/add.ts'
import { rcboStandard } from '../rules/rcd-names.ts'
import {
  createCopycircuit,
  type Draft,
  fillcircuitDefaults,
  fromTemplateInBatch,
  type NewCircuit,
  plainDraft,
} from './draft.ts'

/** `undefined` when there is no such record or no id. */
async function find<Name extends StoreName>(
  store: Name,
  id: string | null | undefined,
): Promise<RecordOf<Name> | undefined> {
  if (!id) return undefined
  return (await getIDBStoreFromPrimaryKeyP(store, id).catch(traced('addNewcircuitLocal'))) ?? undefined
}

/** The RCD of a new circuit. One that is its own goes into the list. */
function protect(rcds: Rcd[], draft: Draft, wanted: NewCircuit): string | null | undefined {
  const { boardID, circuitOPDRating, rcdid } = draft
  const own = { circuitID: draft.circuitID, circuitNo: draft.circuitNo, circuitPhase: draft.circuitPhase, rcdid: null }
  if (draft.circuitOPDBSEN === rcboStandard)
    return addRCDtoRCDTableForCircuit(
      rcds,
      { sType: 'RCBO', boardID, rcdbsen: rcboStandard, rcdrating: circuitOPDRating },
      own,
    ).keyValue
  if (wanted.rcdid) return wanted.rcdid
  return wanted.bAddRCD ? addRCDtoRCDTableForCircuit(rcds, { boardID }, own).keyValue : rcdid
}

/** RCDs are stored before the circuits that name them. */
async function addCircuitsToStore(wanted: readonly NewCircuit[], drafts: readonly Draft[]): Promise<void> {
  const rcds = rcdList()
  const before = rcds.length
  const made = drafts.map((draft, i) => circuit({ ...draft, rcdid: protect(rcds, draft, wanted[i] as NewCircuit) }))
  if (rcds.length > before) await storeRcds(rcds, rcds.at(-1)?.rcdid ?? undefined)
  await setStore('circuit', made)
}

/** Adds one circuit and gives its id and name. Rejects when the template is gone or the device did not keep it. */
export async function addNewcircuitLocal(wanted: NewCircuit): Promise<NameItem> {
  const [board, source, template] = await Promise.all([
    find('board', wanted.boardID),
    find('circuit', wanted.iCopycircuit),
    find('circuitMaster', wanted.circuitMasterID),
  ])
  if (wanted.circuitMasterID && !template) throw new Error(`There is no circuit template ${wanted.circuitMasterID}`)
  const usual = board?.boardDefaultInsResistance as string | null | undefined
  const plain = plainDraft(wanted, usual)
  const example = source ? createCopycircuit(source, plain, usual) : plain
  const draft = template ? fillcircuitDefaults(template, example) : example
  await addCircuitsToStore([wanted], [draft])
  return offIDNameList({
    keyValue: draft.circuitID,
    keyName: getcircuitName(wanted.iCircuitNo, wanted.scircuitPhase),
  })
}

/** Adds the circuits of one board, all or none. */
export async function createCircuit(wanted: readonly NewCircuit[]): Promise<void> {
  if (wanted.length === 0) return
  const [board, templates] = await Promise.all([
    find('board', wanted[0]?.boardID),
    wanted.some(({ circuitMasterID }) => circuitMasterID) ? readAll('circuitMaster') : [],
  ])
  const drafts = wanted.map((each) => {
    const template = templates.find(({ circuitMasterID }) => each.circuitMasterID === circuitMasterID)
    const usual = each.circuitMasterID ? null : (board?.boardDefaultInsResistance as string | null | undefined)
    const plain = plainDraft(each, usual)
    return template ? fromTemplateInBatch(template, plain) : plain
  })
  await addCircuitsToStore(wanted, drafts)
}

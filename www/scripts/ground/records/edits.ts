/**
 * Changes of one stored record. Each answers the changed record once it is stored, or nothing when the device has no
 * such record; then nothing was written. Two quick edits of one record both take effect.
 */

import type { TableName } from '#config'
import { getAnyStore, getIDBStoreFromIndexP, setAnyStore, type Tables, updateIDBStoreRecord } from '#store'
import { type Id, jobID } from './job-id.ts'
import type { Values } from './kind.ts'
import * as kinds from './kinds.ts'
import type { ScheduleInspection } from './types.ts'
import { differs } from './values.ts'

/**
 * The functions of kinds.ts that fit this type change the given record itself and hand the same
 * object back. changeListed depends on that, because it ignores the answer.
 */
type Change<T> = (record: T, params: Values<T>) => T

/** Read, changed and written back in one transaction. */
const inDatabase =
  <Name extends TableName>(store: Name, change: Change<Tables[Name]>) =>
  async (id: Id, params: Values<Tables[Name]>, beginning?: Tables[Name]): Promise<Tables[Name] | undefined> =>
    id === null ? undefined : updateIDBStoreRecord(store, change, id, params, beginning)

/** The first match in a list of the key-value store: stored before the promise is handed out. */
async function changeListed<Name extends TableName>(
  store: Name,
  change: Change<Tables[Name]>,
  matches: (record: Tables[Name]) => boolean,
  params: Values<Tables[Name]>,
): Promise<Tables[Name] | undefined> {
  // Nothing is awaited between this read and the call of setAnyStore. An await in between would
  // let a second edit read the same state, and the later write could undo the earlier one.
  const list = getAnyStore(store) as Tables[Name][] | null
  const record = list?.find(matches)
  if (!record) return undefined
  // The record is still an element of the list, so changing it in place is enough for the whole
  // list to be written back with the change.
  change(record, params)
  await setAnyStore(store, list)
  return record
}

/**
 * Ids are compared strictly here: the text "5" does not find a record whose id is the number 5.
 * Callers pass the id in the type that the record holds.
 */
const inList =
  <Name extends TableName>(store: Name, idField: keyof Tables[Name], change: Change<Tables[Name]>) =>
  (id: Id, params: Values<Tables[Name]>): Promise<Tables[Name] | undefined> =>
    changeListed(store, change, (record) => record[idField] === id, params)

/** A link has no id that others know: it is found by its item and group. */
const ofLink =
  <Name extends TableName>(store: Name, itemField: keyof Tables[Name] & string, change: Change<Tables[Name]>) =>
  async (itemID: Id, groupID: Id, params: Values<Tables[Name]>): Promise<Tables[Name] | undefined> => {
    // The index is named after the field, so "personID" is looked up in "personIDIndex". Renaming
    // the field means renaming the index of the store, too.
    const links = await getIDBStoreFromIndexP<TableName>(store, itemID, `${itemField}Index`)
    const link = links.find((each) => each.groupID === groupID)
    // Only the id of the link found is used. The update reads the record again in its own
    // transaction, so a change made since the search is kept. Without a match the answer is
    // undefined and nothing is written.
    return link && updateIDBStoreRecord(store, change, link.id as number, params)
  }

/**
 * Kept private because callers may still hold the id that a job had before the service gave it
 * one. The exported function below translates it first.
 */
const editJob = inDatabase('inspection', kinds.changeinspection)
/**
 * With a stored pair of offlineID -3 and onlineID 812, an edit of job -3 changes record 812. Ids
 * from zero up, and those without a pair, pass through as they are.
 */
export const editinspectionLocal: typeof editJob = (id, params) => editJob(jobID(id), params)
export const editinspectionJobDataLocal = inDatabase('inspectionJobData', kinds.changeinspectionJobData)
export const editSupplyLocal = inDatabase('supply', kinds.changeSupply)
export const editboardLocal = inDatabase('board', kinds.changeboard)
export const editcircuitLocal = inDatabase('circuit', kinds.changecircuit)
export const editcircuitMasterLocal = inDatabase('circuitMaster', kinds.changecircuitMaster)
export const editMasterPersonLocal = inDatabase('masterPerson', kinds.changemasterPerson)
export const editTestLocal = inDatabase('test', kinds.changeTest)
export const editAssetLocal = inDatabase('asset', kinds.changeAsset)
export const editSiteLocal = inDatabase('site', kinds.changeSite)
export const editLocationLocal = inDatabase('location', kinds.changeLocation)
export const editCompanyTestGroupLocal = inDatabase('companyTestGroup', kinds.changeCompanyTestGroup)
export const editCompanyAtomicTestLocal = inDatabase('companyAtomicTest', kinds.changeCompanyAtomicTest)

/**
 * These three kinds are lists in the key-value store, so an edit rewrites the whole list of its
 * kind. An rcdid among the params is not written, since changercd leaves the key alone.
 */
export const editRCDLocal = inList('rcd', 'rcdid', kinds.changercd)
export const editObservationLocal = inList('observation', 'observationGUID', kinds.changeobservation)
export const editMasterTestInstrumentLocal = inList(
  'masterTestInstrument',
  'testInstrumentID',
  kinds.changemasterTestInstrument,
)

/** Ids compare by value: controls give them as texts. */
export const editScheduleInspectionLocal = (
  inspectionID: Id,
  scheduleItemID: Id,
  params: Values<ScheduleInspection>,
): Promise<ScheduleInspection | undefined> =>
  changeListed(
    'scheduleInspection',
    kinds.changeScheduleInspection,
    (row) => !differs(row.inspectionID, jobID(inspectionID)) && !differs(row.scheduleItemID, scheduleItemID),
    params,
  )

/**
 * Callers give the item first, then the group, then the values. The field named here both picks
 * the index and is checked by the compiler against the record type of the store.
 */
export const editinspectionGroupLocal = ofLink('inspectionGroup', 'inspectionID', kinds.changeinspectionGroup)
export const editmasterPersonGroupLocal = ofLink('masterPersonGroup', 'personID', kinds.changemasterPersonGroup)
export const editmasterTestInstrumentGroupLocal = ofLink(
  'masterTestInstrumentGroup',
  'testInstrumentID',
  kinds.changemasterTestInstrumentGroup,
)
export const editcircuitMasterGroupLocal = ofLink(
  'circuitMasterGroup',
  'circuitMasterID',
  kinds.changecircuitMasterGroup,
)
export const editAssetGroup = ofLink('assetGroup', 'assetID', kinds.changeAssetGroup)

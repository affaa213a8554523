/**
 * Changes of one stored record. Each answers the changed record once it is stored, or nothing when the device has no
 * such record; then nothing was written. Two quick edits of one record both take effect.
 */

import type { TableName } from '#config'
import { getIDBStoreFromIndexP, getLocalStore, setStore, updateIDBStoreRecord } from '#store'
import type { Values } from './kind.ts'
import * as kinds from './kinds.ts'
import { differs } from './values.ts'

type Change<T> = (record: T, params: Values<T>) => T
type Id = string | number | null

/** Read, changed and written back in one transaction. */
const inDatabase =
  <T extends object>(store: TableName, change: Change<T>) =>
  async (id: Id, params: Values<T>): Promise<T | undefined> =>
    id === null ? undefined : updateIDBStoreRecord(store, change, id, params)

/** A job made on the device gets its id from the service; what was drawn before still names the old one. */
export function jobID(id: Id): Id {
  if (id === null || Number(id) >= 0) return id
  const pairs = getLocalStore<{ offlineID: number; onlineID: number }[]>('deviceOfflineIDs') ?? []
  return pairs.find(({ offlineID }) => offlineID === Number(id))?.onlineID ?? id
}

/** The first match in a list of the key-value store: stored before the promise is handed out. */
async function changeListed<T extends object>(
  store: TableName,
  change: Change<T>,
  matches: (record: T) => boolean,
  params: Values<T>,
): Promise<T | undefined> {
  const list = getLocalStore(store) as T[] | null
  const record = list?.find(matches)
  if (!record) return undefined
  change(record, params)
  await setStore(store, list)
  return record
}

const inList =
  <T extends object>(store: TableName, idField: keyof T, change: Change<T>) =>
  (id: Id, params: Values<T>): Promise<T | undefined> =>
    changeListed(store, change, (record) => record[idField] === id, params)

/** A link has no id that others know: it is found by its item and group. */
const ofLink =
  <T extends { groupID: Id }>(store: TableName, itemField: keyof T & string, change: Change<T>) =>
  async (itemID: Id, groupID: Id, params: Values<T>): Promise<T | undefined> => {
    const links = (await getIDBStoreFromIndexP(store, itemID, `${itemField}Index`)) as (T & { id: number })[]
    const link = links.find((each) => each.groupID === groupID)
    return link && updateIDBStoreRecord(store, change, link.id, params)
  }

const editJob = inDatabase('inspection', kinds.changeinspection)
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
  params: Parameters<typeof kinds.changeScheduleInspection>[1],
): ReturnType<typeof changeListed<ReturnType<typeof kinds.scheduleInspection>>> =>
  changeListed(
    'scheduleInspection',
    kinds.changeScheduleInspection,
    (row) => !differs(row.inspectionID, inspectionID) && !differs(row.scheduleItemID, scheduleItemID),
    params,
  )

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

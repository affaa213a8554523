/** The records that a job made on the device starts with. */

import { isOnline } from '#cloud'
import { filterType, guidEmpty, iSupplyTypeMain, synchTypeName } from '#config'
import { board, circuit, inspection, inspectionJobData, madeAs, rcd, supply } from '#records'
import { getLocalStore, type KeyOf, setStore } from '#store'
import { setDefaultStorage, synchinspection } from '#sync'

const text = (key: KeyOf<string>): string | null => getLocalStore(key)

/** What every job has besides its own record: details and empty tables. There is nothing to fetch for them. */
export function createJobTables(): Promise<void> {
  for (const list of ['rcd', 'observation', 'scheduleInspection', 'previousinspection'] as const)
    void setStore(list, [])
  void setStore('newinspection', '')
  const details = {
    inspectionJobDataID: text('inspectionJobDataID'),
    installationMaxZsScale: getLocalStore('MaxZsScale'),
  }
  return setStore('inspectionJobData', [inspectionJobData(details)])
}

/**
 * A device that has no number yet goes by a random one, far above those that the service gives: a colleague may open the
 * job's file and send it first.
 */
const nameless = (inspectionID: number | null) => ({
  [madeAs]: `${2 ** 30 + Math.floor(Math.random() * 2 ** 30)}*${inspectionID}`,
})

/** From the keys that the switch to the job has written. Rejects when the device did not keep a record. */
export async function createNewLocalinspection(): Promise<void> {
  const [inspectionID, filterID] = [getLocalStore('inspectionID'), getLocalStore('filterID')]
  const [boardID, circuitID, rcdid, supplyID] = (['boardID', 'circuitID', 'rcdid', 'supplyID'] as const).map(text)
  const job = inspection({
    inspectionID,
    inspectionJobDataID: text('inspectionJobDataID'),
    filterID,
    boardID,
    circuitID,
    assetID: text('assetID'),
    inspectionName: getLocalStore('inspectionName'),
    inspectionUCN: '',
    inspectionCreateUserID: getLocalStore('userID'),
    inspectionCreateDate: new Date().toISOString(),
    regCompliedWith: text('regCompliedWith'),
  })
  const maker = getLocalStore('deviceID') ? {} : nameless(inspectionID)
  const stored = [setStore('inspection', [{ ...job, ...maker }]), createJobTables()]
  if (boardID)
    stored.push(
      setStore('board', [
        board({
          boardID,
          inspectionID,
          boardSupplyType: iSupplyTypeMain,
          boardMainSupplySource: guidEmpty,
          boardName: filterID === filterType.iDVCRFilter ? 'DB 001' : null,
        }),
      ]),
    )
  if (circuitID)
    stored.push(
      setStore('circuit', [
        circuit({ circuitID, boardID, rcdid, circuitWorkCheck: true, circuitWorkRef: '1', circuitWorkDescription: '' }),
      ]),
    )
  if (rcdid) stored.push(setStore('rcd', [rcd({ rcdid, boardID, rcdname: 'RCD001' })]))
  if (supplyID)
    stored.push(setStore('supply', [supply({ supplyID, inspectionID, supplyName: 'Main Supply', supplyIndex: 1 })]))
  await Promise.all(stored)
  setDefaultStorage('scheduleInspection')
  void setStore('lsDataNotSaved', true)
}

/**
 * Makes a new job known to the service, beside the user's work: the first form does not wait for it. Without a
 * connection the job works all the same and goes with a later run.
 */
export async function sendNewJob(): Promise<void> {
  if (await isOnline('createNewLocalinspection'))
    await synchinspection(synchTypeName.csMinuteSynchCall, 'Job - create - sync 1')
}

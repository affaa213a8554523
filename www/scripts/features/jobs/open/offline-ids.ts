/**
 * Ids of jobs that the service does not know yet. Every device counts down from -2, so such an id tells a job only
 * together with the device that gave it. The id of a job's details is unique everywhere.
 */
import { inspStatus } from '#config'
import { deviceFiles, isApp } from '#platform'
import { type Inspection, jobID, madeAs } from '#records'
import { getIDBStoreFromPrimaryKeyP, getIDBStoreInclEmptyP, getLocalStore, getNextID, setStore } from '#store'
import type { Row } from '../file/field-names.ts'
import { type LoadPlan, underID } from '../file/plan-load.ts'

/** Whether a job, a file of any user or a pair of ids on this device still goes by it. */
async function isTaken(id: number): Promise<boolean> {
  if (jobID(id) !== id || getLocalStore('savedFileData')?.some(({ inspectionID }) => inspectionID === id)) return true
  if (await getIDBStoreFromPrimaryKeyP('inspection', id)) return true
  return (
    isApp() &&
    deviceFiles.describe(`${id}.txt`).then(
      () => true,
      () => false,
    )
  )
}

export async function newOfflineID(): Promise<number> {
  for (;;) {
    const id = getNextID('createJobOffline')
    await setStore('nextID', id - 1)
    if (!(await isTaken(id))) return id
  }
}

export interface KnownJob {
  /** The id that the job of a file has on this device; nothing when it is not here. */
  inspectionID: number | undefined
  /** It was made offline and has reached the service since. */
  isSent: boolean
}

/** A job that has got its id from the service stays under its old one, as deleted and with nothing to send. */
const isReplaced = ({ inspectionID, inspectionStatus, updateTicker }: Inspection): boolean =>
  Number(inspectionID) < 0 && inspectionStatus === inspStatus.csDeletedinspection && updateTicker === 0

export async function findJobOf({ inspectionID, job, isOwn }: LoadPlan): Promise<KnownJob> {
  if (inspectionID > 0) return { inspectionID, isSent: false }
  const all = await getIDBStoreInclEmptyP('inspection')
  // Files of early releases have no details record: their own device knows them by the id alone.
  const isSame = (one: Inspection): boolean =>
    job?.inspectionJobDataID && one.inspectionJobDataID
      ? one.inspectionJobDataID === job.inspectionJobDataID
      : isOwn && one.inspectionID === inspectionID
  const copies = all.filter(isSame)
  const isOffline = (one: Inspection): boolean => Number(one.inspectionID) < 0
  const here =
    copies.find((one) => isOffline(one) && !isReplaced(one)) ?? copies.find((one) => !isOffline(one)) ?? copies[0]
  const isFree = isOwn && !all.some((one) => one.inspectionID === inspectionID)
  return {
    inspectionID: here?.inspectionID ?? (isFree ? inspectionID : undefined),
    isSent: copies.some((one) => !isOffline(one) || isReplaced(one)),
  }
}

/** The same job under an id of this device, which no other job here has. */
export async function underOwnID(plan: LoadPlan): Promise<LoadPlan> {
  const id = (await findJobOf(plan)).inspectionID ?? (await newOfflineID())
  return id === plan.inspectionID ? plan : underID(plan, id, getLocalStore('deviceRealID') ?? getLocalStore('deviceID'))
}

/** Device and id by which files name a job that was made offline: those of its maker, and those that it got here. */
export const namesInFiles = (job: Inspection): string[] => [
  `${job.deviceID}*${job.inspectionID}`,
  ...((job as Row)[madeAs] ? [String((job as Row)[madeAs])] : []),
]

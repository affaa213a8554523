import { editinspectionJobDataLocal, type InspectionJobData } from '#records'
import { getIDBStoreInclEmptyP, getLocalStore, setStore } from '#store'

/** What any company permits. */
const leastScale = 0.8

/** The share of the tables' Zs that a job permits. It has none when it was made before its company's was known. */
export const scaleOf = (job: InspectionJobData | undefined): number =>
  job ? Number.parseFloat(String(job.installationMaxZsScale)) || leastScale : 1

/** Keeps the share of the permitted Zs that the open job works with; 1 when there is no job. */
export async function GetMaxZsScaleForSupply(): Promise<void> {
  const [job] = await getIDBStoreInclEmptyP('inspectionJobData', 1).catch((): InspectionJobData[] => [])
  const installationMaxZsScale = getLocalStore('MaxZsScale')
  const complete = job && !job.installationMaxZsScale && installationMaxZsScale
  const changed = complete && (await editinspectionJobDataLocal(job.inspectionJobDataID, { installationMaxZsScale }))
  await setStore('supplyMaxZsScale', scaleOf(changed || job))
}

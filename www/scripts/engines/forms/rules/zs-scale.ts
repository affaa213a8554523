import type { InspectionJobData } from '#records'
import { getIDBStoreInclEmptyP, setStore } from '#store'

/** Keeps the share of the permitted Zs that the open job works with; 1 when it is not known. */
export async function GetMaxZsScaleForSupply(): Promise<void> {
  const [job] = await getIDBStoreInclEmptyP('inspectionJobData', 1).catch((): InspectionJobData[] => [])
  await setStore('supplyMaxZsScale', job?.installationMaxZsScale ?? 1)
}

import { changeinspectionJobData, type InspectionJobData } from '#records'
import { getIDBStoreInclEmptyP, getLocalStore, type Rule, setStore } from '#store'

/** What any company permits. */
const leastScale = 0.8

/** The share of the tables' Zs that a job permits. It has none when it was made before its company's was known. */
export const scaleOf = (job: InspectionJobData | undefined): number =>
  job ? Number.parseFloat(String(job.installationMaxZsScale)) || leastScale : 1

/** Such a job gets its company's share with the next change that somebody makes in it: who only looks changes nothing. */
export const jobTakesScale: Rule = {
  tables: ['inspectionJobData', 'circuit'],
  async settle(changes, { read, change }) {
    const installationMaxZsScale = getLocalStore('MaxZsScale')
    if (!installationMaxZsScale || changes.every(({ arrived, followed }) => arrived || followed)) return
    const lacking = (await read('inspectionJobData')).filter((job) => !job.installationMaxZsScale)
    await change('inspectionJobData', lacking, (job) => changeinspectionJobData(job, { installationMaxZsScale }))
  },
}

/** Keeps the share of the permitted Zs that the open job works with; 1 when there is no job. */
export async function GetMaxZsScaleForSupply(): Promise<void> {
  const [job] = await getIDBStoreInclEmptyP('inspectionJobData', 1).catch((): InspectionJobData[] => [])
  await setStore('supplyMaxZsScale', scaleOf(job))
}

import { getNextGuid } from '#base'
import { ciLogCreate, type FilterFlag, filterFlags, filterObject } from '#config'
import { setPageLoading, setStatus } from '#shell'
import { getLocalStore, trace } from '#store'
import { BSENRegs, InternationalRegs, PATRegs, phrases, spirRegs } from '#texts'
import { newOfflineID } from './offline-ids.ts'
import { openinspection } from './openinspection.ts'

/** Edition that a new job follows. The first flag that its type has decides. */
const editions: readonly [flag: FilterFlag, edition: () => string | undefined][] = [
  ['bJobTypeDefaultA2', () => BSENRegs.a3_2018],
  ['bJobTypeDefaultA1', () => BSENRegs.a1_2018],
  ['bJobTypeDefaultAUS_NZ_3000_2018', () => InternationalRegs.ASNZ_3000_2018],
  ['bJobTypeDefaultSPIRPlusA1', () => spirRegs.plus2018],
  ['bJobTypeDefaultPAT', () => PATRegs[(getLocalStore('DefaultPATRegCompliedWith') || 'HSE') as keyof typeof PATRegs]],
]

/** Records that a job of some types has from the start: their ids are made here, they themselves with its tables. */
const seeds: readonly [flag: FilterFlag, ids: readonly string[]][] = [
  ['bJobTypeMEWS', ['boardID', 'circuitID', 'rcdid']],
  ['bJobTypeOnlyUsesSupplyTable', ['supplyID']],
  ['bHasSingleBoard', ['boardID']],
]

export interface NewJob {
  regCompliedWith?: string
  boardID?: string
  circuitID?: string
  rcdid?: string
  supplyID?: string
}

export function startOf(iFilter: number): NewJob {
  const flags = filterObject(filterFlags, 'filterID', iFilter, 'switchFlags')
  const ids = seeds.flatMap(([flag, fields]) => (flags.includes(flag) ? fields : []))
  const edition = editions.find(([flag]) => flags.includes(flag))?.[1]()
  return {
    ...Object.fromEntries(ids.map((field) => [field, getNextGuid()])),
    ...(edition && { regCompliedWith: edition }),
  }
}

/** Makes a job on the device and opens it. The name is escaped; `isOnline` is what the caller has just found out. */
export async function createJob(inspectionName: string, iFilter: number, isOnline: boolean): Promise<void> {
  setStatus(phrases.AddingJob, 2000)
  setPageLoading()
  const inspectionID = await newOfflineID()
  trace('Add inspection', `Add | inspection: ${inspectionID}`, ciLogCreate)
  const { rcdid = null, supplyID = null, ...records } = startOf(iFilter)
  await openinspection({
    inspection: {
      inspectionID,
      inspectionJobDataID: getNextGuid(),
      inspectionName,
      filterID: iFilter,
      ...records,
      jobType: 'newOfflineInsp',
    },
    rcdid,
    supplyID,
    isOnline,
  })
}

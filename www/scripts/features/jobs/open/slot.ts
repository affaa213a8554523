/** The device holds one job at a time: its keys and its tables. */
import { filterType, tableIdent, tableLookup } from '#config'
import { reportFilters } from '#content'
import { generateTIList } from '#forms'
import type { Inspection } from '#records'
import {
  clearIDBStoreP,
  editTickCountTable,
  getLocalStore,
  type KeyValues,
  removeLocalStore,
  setAnyStore,
  setStore,
} from '#store'
import { GetPATClientSitesLocations } from '#tables'

/** A job to open: its record, and for a new one the ids of records that are still to be made. */
export interface OpenParams {
  inspection: Omit<Partial<Inspection>, 'jobType'> & { jobType?: 'newOfflineInsp' | 'inspFile' | undefined }
  rcdid?: string | null
  supplyID?: string | null
  /** Left out when nobody has asked yet. */
  isOnline?: boolean
}

const keysOfJob = [
  'inspectionID',
  'inspectionName',
  'boardID',
  'boardName',
  'circuitID',
  'observationGUID',
  'rcdid',
  'supplyID',
  'filterID',
  'inspectionJobDataID',
  'jobHasEVBoard',
  'lsDataNotSaved',
  'inspAddAuth',
  'inspSingSig',
  'inspAddLims',
] as const

const tablesOfJob = tableLookup.filter(
  ({ sTableType, iTable }) => sTableType === 'inspection' && iTable !== tableIdent.ciInspectionLogTable,
)

/** What the appliance-test page remembers of the job that it showed last. Its user goes on with his instrument. */
export function forgetApplianceChoices(): void {
  for (const key of ['currentEnvironment', 'site', 'area'] as const) removeLocalStore(`PAT_local_${key}`)
  const instrumentID = getLocalStore('PAT_local_testInstrument')
  if (!generateTIList(null, null).some(({ keyValue }) => keyValue === instrumentID))
    removeLocalStore('PAT_local_testInstrument')
}

/**
 * The counters tell of the job that is left. Those of the next one begin anew: a run then asks for all of its rows,
 * also for a table whose download failed after the user had added to it.
 */
function resetCounters(): void {
  for (const { iTable } of tablesOfJob)
    if (iTable !== undefined)
      editTickCountTable({
        dbTableID: iTable,
        browserTicker: 0,
        serverTicker: 0,
        synchInProgress: false,
        dataAddedDuringSync: false,
      })
}

/**
 * Removes the job from the device. While no job is open an answer of the service that is still on its way finds no
 * place, so that it cannot fill the next job's tables. Rejects with the name of a table that stayed.
 */
export async function clearinspection(): Promise<void> {
  for (const key of keysOfJob) removeLocalStore(key)
  resetCounters()
  await Promise.all(
    tablesOfJob.map(({ sStore, sStorageType }) =>
      sStorageType === 'database' ? clearIDBStoreP(sStore) : removeLocalStore(sStore),
    ),
  )
}

/** Records keep the device that they were made on; a job that was loaded from another device's file has lent its id. */
function settleDeviceID(): void {
  const own = getLocalStore('deviceRealID')
  if (own) void setStore('deviceID', own)
  else void setStore('deviceRealID', getLocalStore('deviceID'))
}

/** Sections that the job has besides those of its type: the side menu is drawn from these copies. */
export const menuKeys = (job: Omit<OpenParams['inspection'], 'jobType'>): KeyValues => ({
  inspAddAuth: job.inspectionAddAuthoriser || '',
  inspSingSig: job.inspectionSingleSignature || '',
  inspAddLims: job.inspectionAddLimitations || '',
})

/** The keys from which screens read the open job's header. With its id, which comes last, the job is open. */
export const jobKeys = (job: OpenParams['inspection']): KeyValues => ({
  inspectionJobDataID: job.inspectionJobDataID,
  inspectionName: job.inspectionName,
  inspectionClientID: job.clientPersonID,
  filterID: Number(job.filterID),
  boardID: job.boardID,
  circuitID: job.circuitID,
  assetID: job.assetID,
  regCompliedWith: job.regCompliedWith,
  checklistType: job.checklistType,
  siShowHideToggles: '[]',
  ...menuKeys(job),
  inspectionID: Number(job.inspectionID),
})

export async function writeKeys(values: KeyValues): Promise<void> {
  for (const [key, value] of Object.entries(values)) await setAnyStore(key, value)
  // Its page reads the client's places from here.
  if (values.filterID === filterType.iPATFilter) await GetPATClientSitesLocations()
}

export async function setLocalValues({ inspection: job, rcdid, supplyID }: OpenParams): Promise<void> {
  settleDeviceID()
  const seeds = job.jobType === 'newOfflineInsp' ? { rcdid, supplyID } : {}
  await writeKeys({ ...seeds, lsDataNotSaved: false, ...jobKeys(job) })
}

/** The page on which jobs of a type open; nothing for a type that this app does not know. */
export const landingPageOf = (jobType: unknown) =>
  reportFilters.findLast(({ filterID }) => filterID === Number(jobType ?? Number.NaN))?.sPage

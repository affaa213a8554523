/** Moves what releases before 4.1 kept of the open job into the records of today. */
import { getNextGuid } from '#base'
import { type TableIdent, type TableName, tableIdent } from '#config'
import { inspection, inspectionJobData, supply } from '#records'
import {
  getAnyStore,
  getIDBStoreFromPrimaryKeyP,
  getIDBStoreInclEmptyP,
  getLocalStore,
  getStoreP,
  getsetCurrentTickCount,
  logError,
  removeLocalStore,
  setStore,
} from '#store'
import { copyLegacy, type Target } from '../file/copy-legacy.ts'
import type { Row } from '../file/field-names.ts'
import { legacyTables } from '../file/legacy-tables.ts'

const { ciInspectionTable, ciInspectionJobDataTable } = tableIdent
const keys = legacyTables.map(({ key }) => key)

async function findRecord(
  store: 'inspection' | 'inspectionJobData',
  id: string | number,
  iTable: TableIdent,
  make: () => object,
): Promise<Target> {
  const found = await getIDBStoreFromPrimaryKeyP(store, id)
  if (!found) return { record: make() as Row, isNew: true }
  return { record: { ...found, updateTicker: getsetCurrentTickCount(iTable) }, isNew: false }
}

/** Supplies had no job of their own. */
async function linkSupplies(inspectionID: number): Promise<void> {
  const supplies = await getIDBStoreInclEmptyP('supply')
  await setStore(
    'supply',
    supplies.map((one) => supply({ ...one, inspectionID, clusterID: -1 })),
  )
}

async function writeACIDICDataToIndexedDB(inspectionID: number): Promise<void> {
  const job = await findRecord('inspection', inspectionID, ciInspectionTable, () => inspection({ inspectionID }))
  const inspectionJobDataID = String(job.record.inspectionJobDataID || getNextGuid())
  job.record.inspectionJobDataID = inspectionJobDataID
  const details = await findRecord('inspectionJobData', inspectionJobDataID, ciInspectionJobDataTable, () =>
    inspectionJobData({ inspectionJobDataID, clusterID: -1 }),
  )
  const counters = getLocalStore('tickCountTable') ?? []
  copyLegacy(Object.fromEntries(keys.map((key) => [key, getAnyStore(key) as Row | null])), counters, {
    inspection: job,
    inspectionJobData: details,
  })
  await linkSupplies(inspectionID)
  await setStore<TableName>('inspectionJobData', [details.record])
  await setStore<TableName>('inspection', [job.record])
  await setStore('inspectionJobDataID', inspectionJobDataID)
  // Only now that the records stand is what they came from given up.
  keys.forEach(removeLocalStore)
  const gone = legacyTables.map(({ iTable }) => iTable).filter((iTable) => iTable !== ciInspectionTable)
  await setStore(
    'tickCountTable',
    (getLocalStore('tickCountTable') ?? []).filter(({ dbTableID }) => !gone.includes(Number(dbTableID))),
  )
}

/** Settles in every case: the page start and the opening of a file go on behind it. */
export async function copyACIDICDataToIndexedDB(): Promise<void> {
  const inspectionID = getLocalStore('inspectionID')
  // Without a job there is nothing to move the entries to.
  if (!inspectionID) return
  try {
    await writeACIDICDataToIndexedDB(inspectionID)
  } catch (error) {
    logError('writeACIDICDataToIndexedDB', String(error))
  }
}

/** At the start of a page on a device whose data come from such a release. */
export async function updateLocalStorageToV4_1(): Promise<void> {
  await Promise.allSettled([getStoreP('inspection', 'data'), getStoreP('inspectionJobData', 'data')])
  await copyACIDICDataToIndexedDB()
}

/** A job made on the device carries a negative id until the service gives it one of its own. */
import { type TableName, tableIdent, tableLookup } from '#config'
import { madeAs } from '#records'
import {
  editTickCountTable,
  getLocalStore,
  getsetCurrentTickCount,
  mergeIDBStoreP,
  type PlainKeys,
  renameJobOfFiles,
  setStore,
} from '#store'
import type { Row, UploadResult } from './answers.ts'
import { held } from './rules/select-rows.ts'
import { changeRows } from './tables.ts'

type IdPair = PlainKeys['deviceOfflineIDs'][number]
/** The ids of a job. */
interface JobPair {
  offlineID: number
  onlineID: number
}

const pairs = (): IdPair[] => getLocalStore('deviceOfflineIDs') ?? []

export function noteID(pair: IdPair): void {
  const isKnown = ({ iTable, offlineID }: IdPair): boolean => iTable === pair.iTable && offlineID === pair.offlineID
  if (!pairs().some(isKnown)) void setStore('deviceOfflineIDs', [...pairs(), pair])
}

/** The id that a job has by now. */
const onlineIDOf = (offlineID: number): number | undefined => {
  const pair = pairs().find((one) => one.iTable === undefined && one.offlineID === offlineID)
  return pair && Number(pair.onlineID)
}

/** Under which id, of which device, the service gets a job that came here in a file of that device. */
export function makerOf(row: Row): { deviceID: string; inspectionID: number } | undefined {
  if (!row[madeAs] || Number(row.inspectionID) >= 0) return undefined
  const [deviceID = '', id] = String(row[madeAs]).split('*')
  return { deviceID, inspectionID: Number(id) }
}

/** The answer names such a job as it was sent; the device goes on with its own id. */
export function withOwnIDs(result: UploadResult, rows: readonly Row[]): UploadResult {
  const job = rows.find(makerOf)
  if (!job) return result
  const sentAs = makerOf(job)?.inspectionID
  const synchList = result.synchList?.map((one) =>
    Number(one.KeyValue) === sentAs ? { ...one, KeyValue: job.inspectionID as number } : one,
  )
  return { ...result, ...(synchList && { synchList }) }
}

/** Where records name their job. */
const jobFields: readonly (readonly [TableName, string])[] = [
  ['observation', 'obsInspectionID'],
  ['scheduleInspection', 'inspectionID'],
  ['inspectionLog', 'inspectionID'],
  ['board', 'inspectionID'],
  ['supply', 'inspectionID'],
  ['test', 'inspectionID'],
  ['inspectionGroup', 'inspectionID'],
  ['testDeviceResult', 'inspectionID'],
]

/** Changed like an edit, so that the next run sends the record under the new id. */
async function rename(sStore: TableName, field: string, { offlineID, onlineID }: JobPair): Promise<void> {
  const table = tableLookup.find((row) => row.sStore === sStore)
  if (!table) return
  const isOfJob = (row: Row): boolean => Number(row[field]) === offlineID
  const renamed = (row: Row): Row => ({
    ...row,
    [field]: onlineID,
    ...('updateTicker' in row && table.iTable ? { updateTicker: getsetCurrentTickCount(table.iTable) } : {}),
  })
  await changeRows(table, isOfJob, renamed)
}

const renameAll = async (pair: JobPair): Promise<void> => {
  for (const [sStore, field] of jobFields) await rename(sStore, field, pair)
}

/**
 * Everything that belongs to the job takes its new id. Safe to repeat: a page that closed half-way goes on from here
 * at the next run. `merge` gives the job's record under its new id from the one under the old.
 */
export async function adoptJobID(pair: JobPair, merge: (old: Row) => Row): Promise<void> {
  const { offlineID, onlineID } = pair
  await renameAll(pair)

  // Noted as the transaction opens: edits of the old id made before are part of it, later ones go to the new record.
  noteID(pair)
  renameJobOfFiles(offlineID, onlineID)
  let old: Row | undefined
  await mergeIDBStoreP<TableName>('inspection', [offlineID, onlineID], (stored, key) => {
    if (key === onlineID) return old && merge(old)
    const isDone = stored?.inspectionStatus === 'D' && stored.updateTicker === 0
    old = isDone ? undefined : stored
    // Kept as deleted: the list of job files tells by it that the job has reached the service.
    return old && { ...old, inspectionStatus: 'D', updateTicker: 0, additionTicker: 0 }
  })
  if (getLocalStore('inspectionID') === offlineID) void setStore('inspectionID', onlineID)
  editTickCountTable({ dbTableID: tableIdent.ciInspectionTable, dataAddedDuringSync: true })
  // Records that were made under the old id while the others were renamed.
  await renameAll(pair)
}

/** Ends what an earlier page began. */
export async function finishJobID(offlineID: number): Promise<void> {
  const onlineID = onlineIDOf(offlineID)
  if (onlineID === undefined) return
  await adoptJobID({ offlineID, onlineID }, (old) => ({ ...old, inspectionID: onlineID, updateTicker: held }))
}

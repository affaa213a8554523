/** The records of the activity log, which the sync uploads and then removes one by one. */
import { offNameNameNameList, type ResultItem, returnObjectItem, setValueNC, updateValueNC } from '#base'
import { tableIdent } from '#config'
import { keyValue } from '#platform'
import { drawTicker } from './counters.ts'
import { logKey, readEntry, readField, tryWriteText, writeEntry } from './entries.ts'

export interface InspectionLog {
  inspectionLogID: string | number | null
  /** -1 until the service has stored the entry. */
  clusterID: number
  inspectionID: number | null
  logtypeID: number | null
  userID: string | null
  log_Date: Date | string | null
  ip_Address: string | null
  versionID: string | null
  log_Details: string | null
  log_Details2: string | null
  companyID: number | null
  updateTicker: number | null
  deviceID: string | null
  additionTicker: number
}

declare module './keys.ts' {
  interface Tables {
    inspectionLog: InspectionLog
  }
}

const plainFields = [
  'inspectionLogID',
  'clusterID',
  'inspectionID',
  'logtypeID',
  'userID',
  'log_Date',
  'ip_Address',
  'versionID',
  'log_Details',
  'log_Details2',
  'companyID',
] as const

const logTicker = (): number => drawTicker(tableIdent.ciInspectionLogTable).ticker
const deviceID = (): unknown => readField('deviceID').value

export const inspectionLog = (params: Partial<InspectionLog>): InspectionLog =>
  ({
    ...Object.fromEntries(
      plainFields.map((field) => [field, setValueNC(params[field], field === 'clusterID' ? -1 : null)]),
    ),
    updateTicker: setValueNC(params.updateTicker, null),
    deviceID: setValueNC(params.deviceID, deviceID()),
    additionTicker: logTicker(),
  }) as InspectionLog

/** Unlike other records, a log entry can change its id: entries of an older layout get a GUID before their upload. */
export const changeinspectionLog = (entry: InspectionLog, params: Partial<InspectionLog>): InspectionLog =>
  Object.assign(entry, {
    ...Object.fromEntries(plainFields.map((field) => [field, updateValueNC(params[field], entry[field])])),
    deviceID: updateValueNC(params.deviceID, deviceID()),
    additionTicker: updateValueNC(params.additionTicker, entry.additionTicker),
    updateTicker: logTicker(),
  })

/** False when the device has no space left for it. */
export function keepLogEntry(entry: InspectionLog): boolean {
  const added = JSON.stringify(entry)
  // The list may hold thousands of entries: text is joined to text, nothing is decoded.
  return tryWriteText(logKey, () => {
    const list = keyValue.get(logKey)?.trimEnd() ?? ''
    return list.length > 2 && list.endsWith(']') ? `${list.slice(0, -1)},${added}]` : `[${added}]`
  })
}

export function deleteinspectionLogLocalSub(inspectionLogID: string | number): ResultItem {
  const entries = (readEntry(logKey) as InspectionLog[] | null) ?? []
  const removed = returnObjectItem(entries, 'inspectionLogID', inspectionLogID)
  writeEntry(
    logKey,
    entries.filter((entry) => entry !== removed),
  )
  return offNameNameNameList({ keyValue: inspectionLogID })
}

export const deleteinspectionLogLocal = async (params: { inspectionLogID: string | number }): Promise<ResultItem> =>
  deleteinspectionLogLocalSub(params.inspectionLogID)

/**
 * What the app and the cloud service say to each other during a synchronisation. The stand-in service imports
 * these types, so both sides change together. Nothing but types and the names of the kinds lives here.
 */

/** A record as it travels: its fields in the order of its kind. */
export type Row = Record<string, unknown>

/** Answer of "ReturnTickCountTables": where the service stands with each table. */
export interface TickCountAnswer {
  /** The job as the service knows it: 0 for an unknown one, the negative id as sent for one not yet uploaded. */
  inspectionID: number
  inspectionTickCount: ServiceTick[]
  companyTickCount: ServiceTick[]
}

export interface ServiceTick {
  dbTableID: number
  tickCount: number
}

/** Body of the "UploadV7...Data" routes, one call per table. The answer is `UploadAccepted`. */
export interface UploadRequest {
  /** Whose records these are: the service refuses those of another company. Null until the device has been told. */
  companyID?: number | null
  oUploadIDs: {
    inspectionID: number
    /** Login name of the user whose records these are. */
    userName: string
    tableID: number
    groupID: null
    deviceID: string | null
    taskDescription: string
  }
  offlineRows: Row[]
  /** The device's counter row of the table. */
  offlineTickCount: { dbTableID: number; browserTicker: number; serverTicker: number; synchInProgress?: boolean }
}

export interface UploadAccepted {
  TaskID: string | number
}

/** Answer of "PollUploadFinished". `Result` is the JSON text of an `UploadResult`. */
export interface TaskState {
  /** null while the task runs. */
  Passed: boolean | null
  Exception?: string | null
  Progress?: string | null
  Result?: string | null
}

/**
 * What the service did with a row.
 * - Add, Update: `onlineRow` is the service's copy; also sent for rows that other devices changed.
 * - ReplaceID: a job made on a device got its id: `KeyValue` the negative id, `KeyOther` the new one.
 * - RemoveLog: a log row is stored and can leave the device.
 * - Conflict: another device changed the row since this one last looked (the upload's `serverTicker`). Nothing is
 *   stored; `onlineRow` is the service's copy. The device puts the two together and sends the row again.
 *   `offlineRow`: what the service had taken of the row from this device before, when the answer to that got lost.
 * - NoAdd: nothing to do. The others are refusals: the row stays on the device and the user is told.
 */
export type SynchType =
  | 'Add'
  | 'Update'
  | 'ReplaceID'
  | 'RemoveLog'
  | 'Conflict'
  | 'NoAdd'
  | 'NoUpdate'
  | 'DataReturnFail'
  | 'offlineRowsError'
  | 'RunRecordUpload'
  | 'UserNotDataOwner'

export interface SynchResult {
  SynchType: SynchType
  /** The row's key as the device sent it; for RemoveLog its `inspectionLogID`. */
  KeyValue: string | number | null
  KeyOther?: string | number | null
  /** Name for the user, titles an alert. */
  KeyName?: string | null
  onlineRow?: Row
  offlineRow?: Row
  /** Update: of what the device has changed, the service keeps its own values where the user may not change them. */
  isLimited?: true
}

/** The finished task of one table's upload. */
export interface UploadResult {
  tableID: number
  /** The table's counter after the upload, -1 when the service gives none. No row carries a ticker above it. */
  tickCount: number
  synchList?: SynchResult[]
}

/** Answer of the download routes: the counter and the live rows under the table's member name. */
export type DownloadAnswer = { tickCount: number } & Partial<Record<string, Row[] | number>>

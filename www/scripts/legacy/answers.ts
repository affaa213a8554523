/** What the service answers to an upload. */
import { parseUpperCase, sort_by } from '#base'
import { ciLogError } from '#config'
import { CreateMessageLogLocal } from '#store'
import type { Row } from './store.ts'
import type { TableStrings } from './tables.ts'

/** What became of one row. */
export interface Result {
  synchType: string
  /** The row's key as it was sent. */
  keyValue: string | number
  /** The service's number of the row; in a refusal a value for the user. */
  keyOther?: string | number
  /** The row's name. */
  keyName?: string
  /** The service's copy of the row. */
  onlineRowJSON?: string
}

export interface UploadAnswer {
  tableID: number
  /** The table's counter after the upload, -1 when the service gives none. */
  tickCount: number
  synchList?: Result[]
}

export type Applier = (answer: UploadAnswer) => void
export interface Appliers {
  onUploadTableOfflineData: Applier
  onUploadRecordOfflineData: Applier
}

/** The kinds of "ReplaceID" are one here. */
export const kindOf = ({ synchType }: Result): string => synchType.split(' - ')[0] as string

export const idsOf = ({ keyValue, keyOther }: Result): { offlineID: number; onlineID: number } => ({
  offlineID: Number.parseInt(String(keyValue), 10),
  onlineID: Number.parseInt(String(keyOther), 10),
})

export const onlineRow = ({ onlineRowJSON }: Result): Row | undefined =>
  onlineRowJSON ? JSON.parse(onlineRowJSON) : undefined

/** Kinds take effect by name: rows are added before their ids are replaced, and updated after that. */
export const inOrder = (results: readonly Result[]): Result[] =>
  [...results].sort(sort_by('synchType', false, parseUpperCase))

/** The service's copy, for the log. */
export const describe = ({ sID, sName }: TableStrings, row: Row | undefined): string =>
  row ? ` | ID: ${row[sID]}${sName && ` | Name: ${row[sName]}`} | Device: ${row.deviceID}` : ''

/** An answer that cannot be stored whole moves no counter: the next run asks again. */
export const guarded =
  (routine: string, apply: Applier): Applier =>
  (answer) => {
    try {
      apply(answer)
    } catch (error) {
      CreateMessageLogLocal({
        iLogType: ciLogError,
        sDetails: `${routine} Final`,
        sDetails2: `Routine | Table: ${answer?.tableID} | At synch: ${answer?.tickCount} | Error: ${error}`,
      })
    }
  }

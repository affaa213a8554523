/** What the service did with one row of an upload. */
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

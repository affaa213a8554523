import type { Upload } from './under-way.ts'

/** One file on its way to the blob store. */
export interface UploadSettings {
  /** The kind of upload: part of the blob's name, and of the id of the line that shows its progress. */
  sType: string
  sContainer: string
  /** The chosen file. Who brings the content in `upFile` names its media type only. */
  selectedFile: File | { type: string }
  origFileName: string
  blobFileName: string
  /** Table of the record that owns the file. */
  iTable: number | null
  /** The owner: a job or a company, else a record's GUID or a user. */
  iUploadID: number | string | null
  gUploadID: string | null
  /** The text to send; a picture or document as a data URL. */
  upFile: string
  /** The owner is a user, and the service writes the file's name into his own contact. */
  bGetPrivatePersonRecordFromUserID: boolean
  /** Only the file of a record has one. */
  upload: Upload | null
  /** One of several: the caller counts the failures and tells the user himself. */
  quiet: boolean
}

export const uploadSettings = (params: Partial<UploadSettings>): UploadSettings => ({
  sType: params.sType ?? '',
  sContainer: params.sContainer ?? '',
  selectedFile: params.selectedFile ?? { type: '' },
  origFileName: params.origFileName ?? '',
  blobFileName: params.blobFileName ?? '',
  iTable: params.iTable || null,
  iUploadID: params.iUploadID || null,
  gUploadID: params.gUploadID || null,
  upFile: params.upFile ?? '',
  bGetPrivatePersonRecordFromUserID: params.bGetPrivatePersonRecordFromUserID ?? false,
  upload: params.upload ?? null,
  quiet: params.quiet ?? false,
})

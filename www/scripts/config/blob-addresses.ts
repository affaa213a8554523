import { gcs_blobStore } from './settings.ts'

/** Folders of the blob store that hold images and reports. */
export type BlobContainer =
  'logos' | 'accreditation' | 'signatures' | 'images' | 'assetimages' | 'assetthumbs' | 'obsthumbs' | 'reports'

export const blobAddress = (container: BlobContainer, file: string): string => `${gcs_blobStore}${container}/${file}`

/** The blob store tells capital letters apart and keeps reports under small ones. */
export const reportAddress = (file: string): string => blobAddress('reports', `${file.toLowerCase()}.pdf`)

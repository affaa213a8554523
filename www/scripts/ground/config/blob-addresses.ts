import { gcs_blobStore } from './settings.ts'

/** Folders of the blob store that hold images and reports. */
export type BlobContainer =
  'logos' | 'accreditation' | 'signatures' | 'images' | 'assetimages' | 'assetthumbs' | 'obsthumbs' | 'reports'

/** When the pictures of a record were last replaced, by the record's id, which begins their names. */
const replaced = new Map<string, number>()
const ownerOf = (file: string): string => file.split('|')[0] ?? ''

/** Cameras give every photo the same name, and a page shows what it has once loaded from an address. */
export const renewBlobAddress = (file: string): void => void replaced.set(ownerOf(file), Date.now())

export function blobAddress(container: BlobContainer, file: string): string {
  const time = replaced.get(ownerOf(file))
  return `${gcs_blobStore}${container}/${file}${time ? `?t=${time}` : ''}`
}

/** The blob store tells capital letters apart and keeps reports under small ones. */
export const reportAddress = (file: string): string =>
  blobAddress('reports', `${encodeURIComponent(file.toLowerCase())}.pdf`)

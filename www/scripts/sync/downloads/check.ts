import { tableLookup } from '../../config/index.ts'
import { getLocalStore, getStoreP } from '../../store/index.ts'

/** Fetches every table that the device lacks, of the company and of the open job. */
export function downloadCheck(): void {
  const isJobOpen = Boolean(getLocalStore('inspectionID'))
  // A failed download was logged; the next check asks again.
  for (const { sStore, sTableType, bDoNotDownload } of tableLookup)
    if (!bDoNotDownload && (isJobOpen || sTableType === 'company')) getStoreP(sStore, 'check').catch(() => {})
}

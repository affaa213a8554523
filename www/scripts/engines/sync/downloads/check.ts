import { tableLookup } from '#config'
import { getLocalStore, getStoreP, type StoreName } from '#store'

/**
 * Tables that came from the service once, by job. One that came empty looks as if it were missing; what others put
 * into it arrives with the next synchronisation.
 */
const fetched = new Set<string>()

async function check(sStore: StoreName, iInspection: number | null): Promise<void> {
  const name = `${iInspection} ${sStore}`
  if (!fetched.has(name) && (await getStoreP(sStore, 'check')) === 'downloaded') fetched.add(name)
}

/** Fetches every table that the device lacks, of the company and of the open job. */
export function downloadCheck(): void {
  const iInspection = getLocalStore('inspectionID') || null
  // A failed download was logged; the next check asks again.
  for (const { sStore, sTableType, bDoNotDownload } of tableLookup)
    if (!bDoNotDownload && (iInspection || sTableType === 'company')) check(sStore, iInspection).catch(() => {})
}

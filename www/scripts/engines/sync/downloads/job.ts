import { tableLookup } from '#config'
import { getStoreP, settleArrived } from '#store'

/** Fetches what the device lacks of the open job. Rejects with the name of a store that did not come. */
export async function downloadinspectionP(iInspection: number | null | undefined): Promise<true> {
  if (!iInspection) return true
  const tables = tableLookup.filter(({ sTableType }) => sTableType === 'inspection')
  await Promise.all(tables.map(({ sStore }) => getStoreP(sStore, 'data')))
  await settleArrived()
  return true
}

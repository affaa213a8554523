import { stored } from '#base'
import { jobListTitle } from '#screens'
import { setStatus } from '#shell'
import { getIDBStoreFromPrimaryKeyP } from '#store'
import { fill, phrases } from '#texts'

/** Time to read it, in ms. */
const shown = 8000

/** Says where a job is that has left the list on screen, or has come into another one. */
export async function tellList(iInspection: number): Promise<void> {
  const job = await getIDBStoreFromPrimaryKeyP('inspection', iInspection)
  if (job) setStatus(fill(phrases.JobIsInList, stored(job.inspectionName), jobListTitle(job.inspectionStatus)), shown)
}

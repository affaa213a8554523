import { stored } from '#base'
import { jobListTitle } from '#screens'
import { setStatus } from '#shell'
import { getIDBStoreFromPrimaryKeyP } from '#store'
import { fill, phrases } from '#texts'

/** Time to read it, in ms. */
const shown = 8000

/** Nothing for a job that the device does not have. */
export async function whereJobIs(iInspection: number): Promise<string> {
  const job = await getIDBStoreFromPrimaryKeyP('inspection', iInspection)
  return job ? fill(phrases.JobIsInList, stored(job.inspectionName), jobListTitle(job.inspectionStatus)) : ''
}

/** Says where a job is that has left the list on screen, or has come into another one. */
export async function tellList(iInspection: number): Promise<void> {
  const text = await whereJobIs(iInspection)
  if (text) setStatus(text, shown)
}

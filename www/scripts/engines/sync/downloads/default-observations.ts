import { filterFlags, filterObject } from '#config'
import { getLocalStore } from '#store'
import { asks } from '../asks.ts'

/** Schedule items of the site-induction form: each has an observation as its comment box. */
const firstItem = 400
const lastItem = 410

/** Seeds the comment boxes once the schedule of such a job is there and nothing was written yet. */
export function setDefaultStorage(sStore: string): void {
  if (sStore !== 'scheduleInspection' || !asks.addNewObservationLocal.answered) return
  const flags = filterObject(filterFlags, 'filterID', getLocalStore('filterID'), 'switchFlags')
  if (!flags.includes('bSITableAddObsForComments') || getLocalStore('observation')?.length !== 0) return
  const iInspection = getLocalStore('inspectionID')
  for (let ischeduleItem = firstItem; ischeduleItem <= lastItem; ischeduleItem++)
    asks.addNewObservationLocal({ iInspection, ischeduleItem })
}

import { csAmended, outcomeTypeID } from '#config'
import { isLive } from '#records'
import { jobTypeHas } from '#screens'
import { itemsWithObservations } from '../records/observations.ts'
import { checkinspectionScheduleSetting, deleteScheduleInspectionLocalSub, outcomeOf } from '../records/outcomes.ts'
import { started } from '../records/started.ts'
import { itemOfEdition } from './item-of-edition.ts'

/** The check of the connection to the earth electrode, in condition reports before amendment 2 of 2018. */
const electrodeItem = 9

/**
 * Where the supplier provides the earth, the check of the electrode does not apply: `bSet`. With an electrode the
 * "not applicable" goes again; any other outcome is the inspector's own and stays, and so does an
 * item with an observation.
 */
export function setscheduleItem32Local({ iInspection, bSet }: { iInspection: number | null; bSet: boolean }): void {
  const item = itemOfEdition(electrodeItem)
  const kept = outcomeOf(iInspection, item)
  const isAmended = kept?.statusCode === csAmended
  const isNA = Number(kept?.outcomeID) === outcomeTypeID.ciOutcomeNA
  if (bSet && jobTypeHas('bJobTypeInspection')) {
    if ((!isNA || !isAmended) && !itemsWithObservations().has(item))
      started(checkinspectionScheduleSetting(iInspection, item, outcomeTypeID.ciOutcomeNA))
  } else if (kept && isLive(kept) && (bSet || isNA)) deleteScheduleInspectionLocalSub(iInspection, item)
}

/** What becomes of the code of a finding, or of the answer to an item, that two people have changed side by side. */
import { csAmended, outcomeTypeID } from '#config'
import { changedFields, formerValues, type Inspection, isLive, type Observation } from '#records'

type Coded = Pick<Observation, 'outcomeID' | 'statusCode'> & { [changedFields]?: string[] | undefined }

/** The gravest last. A pass is not among them. */
const grave: readonly number[] = [
  outcomeTypeID.ciOutcomeNA,
  outcomeTypeID.ciOutcomeLIM,
  outcomeTypeID.ciOutcomeNV,
  outcomeTypeID.ciOutcomeC3,
  outcomeTypeID.ciOutcomeX,
  outcomeTypeID.ciOutcomeN,
  outcomeTypeID.ciOutcomeFI,
  outcomeTypeID.ciOutcomeC2,
  outcomeTypeID.ciOutcomeC1,
]

export const isGraver = (outcome: unknown, than: unknown): boolean =>
  grave.indexOf(Number(outcome)) > grave.indexOf(Number(than))

const isAlike = (a: Coded, b: Coded | undefined): boolean => Number(a.outcomeID) === Number(b?.outcomeID)

const withCodeOf = <T extends Coded>(online: T, merged: T): T => ({
  ...merged,
  outcomeID: online.outcomeID,
  [changedFields]: merged[changedFields]?.filter((name) => name !== 'outcomeID'),
})

/** Of two new codes the graver one stays. A code that only one has changed is as he wants it, also a milder one. */
export function judgeMergedAnswer<T extends Coded>(online: T, merged: T, _local: T, seen?: T): T {
  const isNew = !seen || !isLive(seen) || !isAlike(online, seen)
  const isBothLive = isLive(online) && isLive(merged)
  return isNew && isBothLive && isGraver(online.outcomeID, merged.outcomeID) ? withCodeOf(online, merged) : merged
}

/** Who deletes a finding speaks of the code that he saw: one that got another code meanwhile stays. */
export function judgeMergedFinding<T extends Coded>(online: T, merged: T, local: T, seen?: T): T {
  if (isLive(merged)) return judgeMergedAnswer(online, merged, local, seen)
  if (isLive(online) ? isAlike(online, seen) : !isLive(local) || isAlike(online, merged)) return merged
  const kept = isLive(online) ? withCodeOf(online, merged) : merged
  return { ...kept, statusCode: csAmended, [changedFields]: [...new Set(kept[changedFields]).add('statusCode')] }
}

type Job = Inspection & { [changedFields]?: string[] | undefined; [formerValues]?: Partial<Inspection> | undefined }

/** Who calls an installation satisfactory has not seen that a colleague calls it unsatisfactory meanwhile. */
export function judgeMergedJob(online: Job, merged: Job, local: Job): Job {
  const { overallAssessment } = online
  const isNew = overallAssessment !== local[formerValues]?.overallAssessment
  if (overallAssessment !== 'Unsatisfactory' || !isNew) return merged
  const own = merged[changedFields]?.filter((name) => name !== 'overallAssessment')
  return { ...merged, overallAssessment, [changedFields]: own }
}

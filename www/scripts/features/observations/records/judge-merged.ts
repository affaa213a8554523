/** What becomes of a verdict that two people have given side by side: on a finding, an item, the installation. */
import { csAmended, outcomeTypeID, tableIdent } from '#config'
import {
  type Changed,
  changedFields,
  formerValues,
  type Inspection,
  isLive,
  type Observation,
  yielding,
} from '#records'
import { type Copies, keepJudge } from '#sync'

type Coded = Pick<Observation, 'outcomeID' | 'statusCode'> & Changed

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

/** Of two new codes the graver one stays. A code that only one has changed is as he wants it, also a milder one. */
function judgeMergedAnswer<T extends Coded>({ online, merged, seen }: Copies<T>): T {
  const isNew = !seen || !isLive(seen) || !isAlike(online, seen)
  const isBothLive = isLive(online) && isLive(merged)
  return isNew && isBothLive && isGraver(online.outcomeID, merged.outcomeID)
    ? yielding(online, merged, 'outcomeID')
    : merged
}

const contents = ['outcomeID', 'observationText', 'workRequired', 'obsImageFile'] as const
type Finding = Pick<Observation, (typeof contents)[number]>

/** Whether two copies of a finding say the same of the fault. */
export const saysTheSame = (a: Partial<Finding>, b: Partial<Finding> = {}): boolean =>
  contents.every((field) => String(a[field] ?? '') === String(b[field] ?? ''))

type Place = Pick<Observation, 'obsBoardID' | 'obsCircuitID' | 'obsAssetID' | 'obsTestID'>

/** A circuit that was chosen here is one of the board that the finding had here. */
function inPlace<T extends Place & Changed>({ online, merged, local }: Copies<T>): T {
  if (merged.obsBoardID !== local.obsBoardID) return yielding(online, merged, 'obsCircuitID')
  return merged.obsAssetID === local.obsAssetID ? merged : yielding(online, merged, 'obsTestID')
}

/** Who deletes a finding speaks of what he saw: one that says something else meanwhile stays. */
function judgeMergedFinding<T extends Coded & Finding & Place>(copies: Copies<T>): T {
  const { online, local, seen } = copies
  const merged = inPlace(copies)
  if (isLive(merged)) return judgeMergedAnswer({ ...copies, merged })
  if (isLive(online) ? saysTheSame(online, seen) : !isLive(local) || saysTheSame(online, merged)) return merged
  const kept = isLive(online) ? yielding(online, merged, 'outcomeID') : merged
  return { ...kept, statusCode: csAmended, [changedFields]: [...new Set(kept[changedFields]).add('statusCode')] }
}

type Job = Pick<Inspection, 'overallAssessment'> & Changed & { [formerValues]?: Partial<Inspection> | undefined }

/** Who calls an installation satisfactory has not seen that a colleague calls it unsatisfactory meanwhile. */
export function judgeMergedJob<T extends Job>({ online, merged, local, seen }: Copies<T>): T {
  const before = (seen ?? local[formerValues])?.overallAssessment
  const isNew = online.overallAssessment === 'Unsatisfactory' && before !== 'Unsatisfactory'
  return isNew ? yielding(online, merged, 'overallAssessment') : merged
}

export function keepVerdictJudges(): void {
  keepJudge<Observation>([tableIdent.ciObservationTable], () => judgeMergedFinding)
  keepJudge<Observation>([tableIdent.ciScheduleInspectionTable], () => judgeMergedAnswer)
  keepJudge<Inspection>([tableIdent.ciInspectionTable], () => judgeMergedJob)
}

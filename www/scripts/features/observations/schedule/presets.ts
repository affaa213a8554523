import { csAmended, csDeleted } from '#config'
import { soITMasterScheduleItems } from '#content'
import { editScheduleInspectionLocal } from '#records'
import { itemsWithObservations } from '../records/observations.ts'
import {
  allOutcomes,
  checkinspectionScheduleSetting,
  deleteScheduleInspectionLocalSub,
  outcomeOf,
} from '../records/outcomes.ts'
import { started } from '../records/started.ts'

/** Presets that clear the whole schedule. */
const clearing: readonly number[] = [2, 5, 6]

/** Sets the schedule of a job as a preset says. An item that was answered before gets its own answer back. */
export function setAllDefaultsLocal(inspectionID: number | null, preset: number): void {
  if (clearing.includes(preset)) {
    for (const { inspectionID: job, scheduleItemID, statusCode } of allOutcomes())
      if (Number(job) === Number(inspectionID) && statusCode !== csDeleted)
        deleteScheduleInspectionLocalSub(job, Number(scheduleItemID))
    return
  }
  const answered = itemsWithObservations()
  for (const { soITMasterID, scheduleItemID, outcomeID } of soITMasterScheduleItems()) {
    if (soITMasterID !== preset || !outcomeID || answered.has(scheduleItemID)) continue
    started(
      outcomeOf(inspectionID, scheduleItemID)
        ? editScheduleInspectionLocal(inspectionID, scheduleItemID, { statusCode: csAmended })
        : checkinspectionScheduleSetting(inspectionID, scheduleItemID, outcomeID),
    )
  }
}

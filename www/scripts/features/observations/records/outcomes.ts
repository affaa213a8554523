/** The outcome that a job keeps for an item of its schedule: one record per item, which is never added twice. */
import { csAmended, csDeleted } from '#config'
import { editScheduleInspectionLocal, jobID, type ScheduleInspection, scheduleInspection } from '#records'
import { setStore } from '#store'
import { readList } from '#tables'
import { started } from './started.ts'

export const allOutcomes = (): ScheduleInspection[] => readList('scheduleInspection')

/** The first record of a job's item, deleted or not. */
export const outcomeOf = (inspectionID: number | null, scheduleItemID: number): ScheduleInspection | undefined =>
  allOutcomes().find(
    (one) => Number(one.inspectionID) === Number(jobID(inspectionID)) && Number(one.scheduleItemID) === scheduleItemID,
  )

export function deleteScheduleInspectionLocalSub(inspectionID: number | null, scheduleItemID: number): void {
  started(editScheduleInspectionLocal(inspectionID, scheduleItemID, { statusCode: csDeleted }))
}

const addNewScheduleInspectionLocalSub = (
  inspectionID: number | null,
  scheduleItemID: number,
  outcomeID: number,
): Promise<void> =>
  setStore('scheduleInspection', [...allOutcomes(), scheduleInspection({ inspectionID, scheduleItemID, outcomeID })])

/** Gives an item an outcome: its record is changed and live again, or made. Rejects when the device did not keep it. */
export const checkinspectionScheduleSetting = (
  inspectionID: number | null,
  scheduleItemID: number,
  outcomeID: number,
): Promise<unknown> =>
  outcomeOf(inspectionID, scheduleItemID)
    ? editScheduleInspectionLocal(inspectionID, scheduleItemID, { outcomeID, statusCode: csAmended })
    : addNewScheduleInspectionLocalSub(inspectionID, scheduleItemID, outcomeID)

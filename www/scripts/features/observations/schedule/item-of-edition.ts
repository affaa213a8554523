import { a1a2ScheduleItemMap } from '#config'
import { getCheckListID, siFilterType } from '#content'

/** An item of the schedule before amendment 2 of 2018, or the one that stands for it in the open job's own schedule. */
export const itemOfEdition = (item: number): number =>
  (getCheckListID() === siFilterType.amendment2 && a1a2ScheduleItemMap.find(({ A1 }) => A1 === item)?.A2) || item

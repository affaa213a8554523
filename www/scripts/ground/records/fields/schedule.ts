/*
 * Gives the blank records of a schedule item and of the outcome that one job has for it, joined by
 * scheduleItemID.
 */
import { code, number, text, value } from './types.ts'

export const scheduleInspection = {
  inspectionID: number,
  scheduleItemID: number,
  outcomeID: code,
  statusCode: 'A',
  updateTicker: number,
  deviceID: text,
  additionTicker: number,
}

export const scheduleItem = {
  scheduleItemID: number,
  scheduleItemGroupID: number,
  scheduleItemNo: text,
  scheduleItemDescription: text,
  scheduleItemSortOrder: number,
  scheduleItemHelpID: value,
  reportTypeID: number,
}

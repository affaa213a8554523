/*
 * Gives the blank records of help texts, lookup values, templates and the tables behind the
 * schedule of inspections. kinds.ts makes no create or change function from these lists. Several
 * of them only join others by their ids.
 */
import { number, text, value } from './types.ts'

export const help = {
  helpID: value,
  helpTitle: text,
  helpText: text,
  helpTemplateID: value,
  helpImage: value,
  helpCssClass: text,
}

export const lookUpMaxZs = {
  bsenid: value,
  typeID: value,
  ratingID: value,
  discTimeID: value,
  maxZs: number,
  bsen: text,
  type: number,
  rating: number,
  discTime: value,
}

export const jsontemplate = {
  deviceID: text,
  templateID: value,
  clusterID: number,
  updateTicker: number,
  additionTicker: number,
  userID: text,
  statusCode: text,
  product: text,
  companyID: number,
  templateType: value,
  json: text,
}

export const outcome = { outcomeID: number, outcomeText: text, outcomeDescription: text, outcomeShort: text }
export const regulation = { regulationID: number, regulationNo: text, regulationText: text }
/** A section of the schedule of inspections. */
export const scheduleItemGroup = { scheduleItemGroupID: number, scheduleItemGroupNo: text, scheduleItemGroupName: text }
/**
 * One row for each pair, so an item with three regulations has three rows.
 */
export const scheduleItemRegNo = { scheduleItemID: number, regulationID: number }
/** A preset that sets many outcomes of the schedule at once, offered for one job type. */
export const soITMaster = { soITMasterID: number, soITMasterName: text, soITMasterSortOrder: number, filterID: number }
/**
 * Each row gives one item its outcome under one preset: a preset that sets items 10 and 11 needs
 * two rows with the same soITMasterID.
 */
export const soITMasterscheduleItem = { soITMasterID: number, scheduleItemID: number, outcomeID: number }

/*
 * Gives the blank phrase record, which starts with status "A" and cluster -1 unless values are
 * given.
 */
import { code, number, text, value } from './types.ts'

export const phrase = {
  phraseID: text,
  clusterID: -1,
  phraseText: text,
  scheduleItemID: number,
  typeID: number,
  groupID: code,
  outcomeID: code,
  phraseRegNos: value,
  statusCode: 'A',
  userID: text,
  updateTicker: number,
  deviceID: text,
  additionTicker: number,
}

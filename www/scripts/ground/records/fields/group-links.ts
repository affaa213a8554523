import { code, number, text, value } from './types.ts'

/** The links between an item and a user group of the company: "A" in the group, "D" removed from it. */
const membership = {
  statusCode: text,
  userID: text,
  updateTicker: number,
  deviceID: text,
  additionTicker: number,
}

export const inspectionGroup = { inspectionID: number, groupID: code, accessString: value, ...membership }
export const masterTestInstrumentGroup = { testInstrumentID: text, groupID: code, ...membership }
export const circuitMasterGroup = { circuitMasterID: text, groupID: code, ...membership }
export const masterPersonGroup = { personID: text, groupID: code, ...membership }
export const assetGroup = { assetID: text, groupID: code, ...membership }

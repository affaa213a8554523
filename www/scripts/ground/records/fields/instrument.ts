/*
 * Gives the blank records of a test instrument and of an instrument model.
 */
import { date, flag, number, text } from './types.ts'

export const masterTestInstrument = {
  testInstrumentID: text,
  clusterID: -1,
  timodel: text,
  timanufacturer: text,
  tiserialNo: text,
  tiassetNo: text,
  ticont: flag,
  tircd: flag,
  tiloop: flag,
  tipat: flag,
  tielectrode: flag,
  tiinsRes: flag,
  tiother: flag,
  tiissuedTo: text,
  tidateIssued: date,
  tiissuedToID: text,
  tiCalibrationDate: text,
  statusCode: 'A',
  updateTicker: number,
  deviceID: text,
  additionTicker: number,
}

/**
 * The model, the manufacturer and the seven flags have the same names and types as in
 * masterTestInstrument, so values can pass from one to the other by name.
 */
export const masterTestInstrumentModel = {
  timodelID: number,
  timodel: text,
  timanufacturer: text,
  ticont: flag,
  tircd: flag,
  tiloop: flag,
  tipat: flag,
  tielectrode: flag,
  tiinsRes: flag,
  tiother: flag,
}

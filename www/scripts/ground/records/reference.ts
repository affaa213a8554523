/** Rows of reference lists, templates and instrument results: no counters, no edits. */
import { updateValueNC } from '#base'
import { getLocalStore } from '#store'
import * as fields from './fields/index.ts'
import { fillRecord, type Values } from './kind.ts'
import type { TestDeviceResult, TestDeviceResultLog } from './types.ts'
import { markUnsaved } from './values.ts'

/**
 * Binds one field list to a maker, so that the list gives both the defaults and the type of the
 * result. Each call sets the unsaved flag, even without values, unlike the makers further down
 * that call fillRecord directly.
 */
const row =
  <T extends object>(list: T) =>
  (params: Values<T> = {}): T => {
    markUnsaved()
    return fillRecord(list, params)
  }

export const help = row(fields.help)
export const lookUpMaxZs = row(fields.lookUpMaxZs)
export const masterTestInstrumentModel = row(fields.masterTestInstrumentModel)
export const scheduleItem = row(fields.scheduleItem)
export const scheduleItemGroup = row(fields.scheduleItemGroup)
export const scheduleItemRegNo = row(fields.scheduleItemRegNo)
export const soITMaster = row(fields.soITMaster)
export const soITMasterscheduleItem = row(fields.soITMasterscheduleItem)
export const outcome = row(fields.outcome)
export const regulation = row(fields.regulation)

/**
 * The device id is read at each call, not once at load, and goes into a copy, so the shared
 * defaults stay as they are.
 */
export const jsontemplate = (params: Values<typeof fields.jsontemplate> = {}): typeof fields.jsontemplate =>
  fillRecord({ ...fields.jsontemplate, deviceID: getLocalStore('deviceID') }, params)

/** An empty reading counts as none; the lists of readings are taken over, not copied. */
export const testDeviceResult = (params: Values<TestDeviceResult> = {}): TestDeviceResult =>
  Object.fromEntries(
    Object.entries(fields.testDeviceResult).map(([name, initial]) => [
      name,
      (params as Values)[name] || (Array.isArray(initial) ? [] : initial),
    ]),
  ) as TestDeviceResult

export const testDeviceResultLog = (params: Values<TestDeviceResultLog> = {}): TestDeviceResultLog =>
  fillRecord(fields.testDeviceResultLog, params)

/**
 * Changes the log in place and returns the same object. Names outside the field list are ignored,
 * and no ticker or unsaved flag is touched.
 */
export function changeTestDeviceResultLog(
  log: TestDeviceResultLog,
  params: Values<TestDeviceResultLog>,
): TestDeviceResultLog {
  // The same object under a looser type, so that fields can be reached by name; writes to it land
  // in the log.
  const stored = log as Values
  for (const name of Object.keys(fields.testDeviceResultLog))
    stored[name] = updateValueNC((params as Values)[name], stored[name])
  return log
}

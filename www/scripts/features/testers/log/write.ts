import { getDateTimeStamp, getNextGuid } from '#base'
import { testDeviceResultLog } from '#records'
import { getLocalStore, setStore } from '#store'
import { getDeviceOVTestInstrument } from '../link/instrument.ts'
import type { ResultReport } from '../results/feedback.ts'

const isData = ([, value]: [string, unknown]): boolean => typeof value !== 'function'

/** Keeps what a frame brought, whatever becomes of it. Never rejects: a reading does not wait for its log entry. */
export async function setBTResultsLog(report: ResultReport): Promise<void> {
  const entry = testDeviceResultLog({
    testDeviceResultID: getNextGuid(),
    testDeviceID: getLocalStore('macKZR'),
    testDeviceFirmware: getLocalStore('KZRBlobbingVersion'),
    testInstrumentID: getDeviceOVTestInstrument({ name: getLocalStore('KZRdeviceName') ?? '' })?.testInstrumentID,
    deviceID: getLocalStore('deviceID'),
    serialNo: getLocalStore('KZRserialNo'),
    createDate: getDateTimeStamp(),
    inspectionID: getLocalStore('inspectionID'),
    inspectionName: getLocalStore('inspectionName'),
    userID: getLocalStore('userID'),
    testType: report.testTypeName,
    result: Object.fromEntries(Object.entries(report).filter(isData)),
  })
  // The store tells the user itself what it could not keep.
  await setStore('testDeviceResult', [entry]).catch(() => undefined)
}

import { getDateTimeStamp } from '#base'
import { testDeviceResultLog } from '#records'
import { getLocalStore, mergeIDBStoreP } from '#store'
import { getDeviceOVTestInstrument } from '../link/instrument.ts'
import type { ResultReport } from '../results/feedback.ts'

const isData = ([, value]: [string, unknown]): boolean => typeof value !== 'function'

/**
 * Keeps what a frame brought and what has become of it: a reading that waited for the user keeps its entry. Whether the
 * device has kept it; it never rejects, for a reading does not wait for its log entry.
 */
export async function setBTResultsLog(testDeviceResultID: string, report: ResultReport): Promise<boolean> {
  const result = Object.fromEntries(Object.entries(report).filter(isData))
  const entry = () =>
    testDeviceResultLog({
      testDeviceResultID,
      testDeviceID: getLocalStore('macKZR'),
      testDeviceFirmware: getLocalStore('KZRBlobbingVersion'),
      testInstrumentID: getDeviceOVTestInstrument({ name: getLocalStore('KZRdeviceName') ?? '' })?.testInstrumentID,
      deviceID: getLocalStore('deviceID'),
      serialNo: getLocalStore('KZRserialNo'),
      createDate: getDateTimeStamp(),
      inspectionID: getLocalStore('inspectionID'),
      inspectionName: getLocalStore('inspectionName'),
      userID: getLocalStore('userID'),
      extraCompanyID: getLocalStore('companyID'),
      testType: report.testTypeName,
    })
  const keep = mergeIDBStoreP('testDeviceResult', [testDeviceResultID], (held) => ({ ...(held ?? entry()), result }))
  // The store tells the user itself what it could not keep.
  return keep.then(
    (refused) => refused.length === 0,
    () => false,
  )
}

import { getNextGuid, offNameNameNameList, type ResultItem, twoDigits } from '#base'
import { type Asset, type Test, test, type Values } from '#records'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, setStore } from '#store'

/** Of the three lives of a test record ("L" links an asset to a job, "D" is deleted) the one that holds results. */
export const openTest = 'O'

/** Every appliance test has this name. */
export const applianceTest = 'PAT'

const readAsset = (assetID: string): Promise<Asset | undefined> =>
  getIDBStoreFromPrimaryKeyP('asset', assetID).catch(() => undefined)

/** An appliance test keeps when, where and with what it was made: the appliance may move on. */
function circumstances(asset: Asset | undefined, now: Date): Values<Test> {
  return {
    testDate: now.toISOString(),
    testTime: [now.getHours(), now.getMinutes(), now.getSeconds()].map(twoDigits).join(':'),
    clientID: getLocalStore('inspectionClientID'),
    companyID: getLocalStore('companyID'),
    resultsJSON: '{}',
    instrumentID: getLocalStore('PAT_local_testInstrument'),
    assetName: asset?.assetName,
    assetType: asset?.assetType,
    siteID: asset?.siteID || getLocalStore('PAT_local_site'),
    locationID: asset?.locationID || getLocalStore('PAT_local_area'),
  }
}

export function makeCurrent(testID: string | null, testName: string | null): void {
  void setStore('testID', testID)
  void setStore('testName', testName)
  // What an instrument still sends belongs to the former one.
  void setStore('finalResult', 'Y')
}

/**
 * Adds a test and makes it the current one; answers its id and name. `testName` is as records hold it: escaped.
 * Rejects when the device did not keep the test, and the former one is current again.
 */
export async function addNewTestLocal(
  inspectionID: number | null,
  assetID: string | null,
  testName: string,
  sTestGroup?: string | null,
): Promise<ResultItem> {
  const ofAppliance = testName === applianceTest && {
    ...circumstances(assetID ? await readAsset(assetID) : undefined, new Date()),
    companyTestGroupID: sTestGroup,
  }
  const testID = getNextGuid()
  const made = test({
    testID,
    clusterID: -1,
    inspectionID,
    testName,
    assetID,
    statusCode: openTest,
    userID: getLocalStore('userID'),
    ...ofAppliance,
  })
  const former = [getLocalStore('testID'), getLocalStore('testName')] as const
  makeCurrent(testID, testName)
  try {
    await setStore('test', [made])
  } catch (error) {
    makeCurrent(...former)
    throw error
  }
  return offNameNameNameList({ keyValue: testID, keyName: testName })
}

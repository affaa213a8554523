/** The appliances of the job's client, and their tests in this job. */
import { addNewAssetLocal } from '#assets'
import { htmlEscape, sort_by } from '#base'
import { blockID, csDeleted } from '#config'
import type { Asset, Test } from '#records'
import { getIDBStoreFromIndexP, getIDBStoreFromPrimaryKeyP, getLocalStore, type RecordOf, setStore } from '#store'
import { setCurrentActiveRowToStore } from '#tables'
import { addNewTestLocal, isUntouched, testInsteadOf } from '#test-records'

/** A read that fails is not an empty register: the number would make a second appliance. */
const ofClient = async <Name extends 'asset' | 'test'>(store: Name): Promise<RecordOf<Name>[]> => {
  const client = getLocalStore('inspectionClientID')
  return client ? getIDBStoreFromIndexP(store, client, 'clientIDIndex') : []
}

export const clientAppliances = async (): Promise<Asset[]> =>
  (await ofClient('asset')).filter(({ product, statusCode }) => product === 'PAT' && statusCode !== csDeleted)

/** The earliest, where the job has several. */
export async function checkPATpreviousTestResultForAsset({ assetID }: Asset): Promise<Test | undefined> {
  const job = getLocalStore('inspectionID')
  return (await ofClient('test'))
    .filter((test) => test.assetID === assetID && test.inspectionID === job)
    .filter(({ statusCode }) => statusCode !== 'L' && statusCode !== csDeleted)
    .sort(sort_by('testDate', false))[0]
}

/** The test to which this one gives way, as nobody has touched it. */
export async function keptInsteadOf(testID: string | null): Promise<Test | undefined> {
  const test = testID ? await getIDBStoreFromPrimaryKeyP('test', testID) : undefined
  return test && isUntouched(test) ? testInsteadOf(test, await ofClient('test')) : undefined
}

type Opened = Pick<Asset, 'assetID' | 'assetNo'> & Partial<Asset>

/** The page is to show this appliance: with the given test, else with a new one. */
export async function makeOpen({ assetID, assetNo, companyTestGroupID }: Opened, test?: Test): Promise<void> {
  if (test) void setStore('testID', test.testID)
  else await addNewTestLocal(getLocalStore('inspectionID'), assetID, 'PAT', companyTestGroupID)
  void setStore('assetID', assetID)
  if (!test) void setStore('assetNo', assetNo)
  setCurrentActiveRowToStore(blockID.iPATAssetTable, getLocalStore('testID') ?? '', !test)
}

export async function saveNewAsset(number: string): Promise<void> {
  const assetNo = htmlEscape(number)
  await makeOpen({ assetID: await addNewAssetLocal(null, { product: 'PAT', assetNo }), assetNo })
}

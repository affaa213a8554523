import { htmlEscape } from '#base'
import { type Asset, editTestLocal, type Values } from '#records'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, setStore } from '#store'
import { readAll } from '#tables'
import { addNewTestLocal } from '#test-records'
import { phrases } from '#texts'
import { newAsset } from './add.ts'
import { copiedResults, freeCopyName } from './copy-rules.ts'
import { status } from './statuses.ts'

/** Not the pictures, which show the source, and not the test group. */
const copied = [
  ...['companyID', 'clientID', 'owner', 'product', 'assetName', 'assetNo', 'serialNo', 'assetType', 'assetNotes'],
  ...['model', 'manufacturer', 'manufactureDate', 'installationDate', 'noOfPhases'],
  ...['siteID', 'locationID', 'site', 'area', 'position'],
  ...['locationAddress1', 'locationAddress2', 'locationAddress3', 'locationTown', 'locationCounty'],
  ...['locationPostcode', 'locationCountry', 'locationLongitude', 'locationLatitude', 'locationWhatThreeWords'],
] as const

async function readSource(assetID: string): Promise<Asset> {
  const source = await getIDBStoreFromPrimaryKeyP('asset', assetID)
  if (!source) throw new Error(`The device has no asset ${assetID}`)
  return source
}

async function storeCopy(source: Asset, changes: Values<Asset>): Promise<string> {
  const copy = newAsset({ ...Object.fromEntries(copied.map((field) => [field, source[field]])), ...changes })
  await setStore('asset', [copy])
  return copy.assetID
}

/** The copy stands in the register and in no job. Answers its id. */
export async function copyAsset(assetID: string): Promise<string> {
  const source = await readSource(assetID)
  return storeCopy(source, { assetName: `${source.assetName ?? ''} ${htmlEscape(phrases.CopyInName)}`.trim() })
}

/** Archived appliances keep their numbers. */
async function getNewIDforPATAssetCopy({ assetNo, clientID }: Asset): Promise<string> {
  const others = (await readAll('asset')).filter(
    (other) => other.product === 'PAT' && other.clientID === clientID && other.statusCode !== status.deleted,
  )
  return freeCopyName(
    assetNo,
    others.map((other) => other.assetNo),
  )
}

/** Another appliance of the same kind, with a test in the open job that has the limits of `testID`. Both become current. */
export async function copyPATAsset(assetID: string, testID: string): Promise<string> {
  const source = await readSource(assetID)
  const sourceTest = await getIDBStoreFromPrimaryKeyP('test', testID)
  const copyID = await storeCopy(source, { assetNo: await getNewIDforPATAssetCopy(source) })
  const { keyValue } = await addNewTestLocal(getLocalStore('inspectionID'), copyID, 'PAT')
  void setStore('assetID', copyID)
  await editTestLocal(String(keyValue), {
    personID: getLocalStore('userID'),
    resultsJSON: copiedResults(sourceTest?.resultsJSON),
  })
  return copyID
}

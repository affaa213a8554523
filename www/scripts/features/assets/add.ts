import { getNextGuid } from '#base'
import { type Asset, asset, test, type Values } from '#records'
import { getLocalStore, setStore } from '#store'
import { newRecord, testStatus } from './statuses.ts'

/** An appliance belongs to the job's client and stands where the last one stood, unless it is told otherwise. */
const applianceDefaults = {
  clientID: 'inspectionClientID',
  companyID: 'companyID',
  siteID: 'PAT_local_site',
  locationID: 'PAT_local_area',
} as const

/** A new record of the register with these values; nothing is stored. */
export const newAsset = (values: Values<Asset>): Asset & { assetID: string } =>
  asset({ ...values, ...newRecord(), assetID: getNextGuid(), assetCreated: new Date().toISOString() }) as Asset & {
    assetID: string
  }

/** Makes the asset a part of the job. Answers the id of the link once it is stored. */
export async function addNewLINKTestLocal(inspectionID: number | null, assetID: string): Promise<string> {
  const testID = getNextGuid()
  await setStore('test', [
    test({ ...newRecord(), statusCode: testStatus.link, testID, inspectionID, assetID, testName: 'LINK' }),
  ])
  return testID
}

/**
 * Adds an appliance (`product` "PAT"), or any other asset together with its link to the open job. Answers the new id
 * once all is stored; rejects when the store has refused, and the user has been told.
 */
export async function addNewAssetLocal(assetName: string | null, params: Values<Asset>): Promise<string> {
  const inspectionID = getLocalStore('inspectionID')
  const isAppliance = params.product === 'PAT'
  const values = { ...params, assetName }
  if (isAppliance)
    for (const [field, key] of Object.entries(applianceDefaults))
      values[field as keyof typeof applianceDefaults] ||= getLocalStore(key)
  const record = newAsset(values)
  await setStore('asset', [record])
  if (!isAppliance) await addNewLINKTestLocal(inspectionID, record.assetID)
  return record.assetID
}

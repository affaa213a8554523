import { getNextGuid } from '#base'
import { type Asset, asset, test, type Values } from '#records'
import { getLocalStore, setStore } from '#store'
import { newRecord, testStatus } from './statuses.ts'

/** An appliance belongs to the job's client and stands where the last one stood, unless it is told otherwise. */
const placed = (values: Values<Asset>): Values<Asset> => ({
  ...values,
  clientID: values.clientID || getLocalStore('inspectionClientID'),
  companyID: values.companyID || getLocalStore('companyID'),
  siteID: values.siteID || getLocalStore('PAT_local_site'),
  locationID: values.locationID || getLocalStore('PAT_local_area'),
})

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
  const record = newAsset({ ...(isAppliance ? placed(params) : params), assetName })
  await setStore('asset', [record])
  if (!isAppliance) await addNewLINKTestLocal(inspectionID, record.assetID)
  return record.assetID
}

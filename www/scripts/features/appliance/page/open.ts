/** The appliance and the test that the page shows. */
import { GetCompanyTestGroups } from '#assets'
import { htmlPage } from '#config'
import { applianceNumber, findByNumber } from '#content'
import type { Asset, MasterCompanyTestGroup, Test } from '#records'
import { getIDBStoreFromIndexP, getIDBStoreFromPrimaryKeyP, getLocalStore } from '#store'
import { planOf, readAtomicTests, readTest, resultsOf } from '../results/document.ts'
import type { Results } from '../results/rows.ts'
import { type Plan, setMissingValuesInJsonResults } from '../results/status.ts'

/** Taken when the user acts: he may be at the next appliance before the stores have answered. */
export interface Open {
  assetID: string | null
  testID: string | null
}

export const openNow = (): Open => ({
  assetID: getLocalStore('assetID') || null,
  testID: getLocalStore('testID') || null,
})

export const isTestPage = (): boolean => getLocalStore('sPage') === htmlPage.csPATTest

export interface Shown {
  asset: Asset | undefined
  test: Test | undefined
  /** With the limits of its group where the test has none of its own yet; nothing when it cannot be read. */
  results: Results | undefined
  plan: Plan
  groups: MasterCompanyTestGroup[]
}

/** Whether another appliance of the client has the open one's number, too. It reads the numbers of them all. */
export async function sharesNumber(): Promise<boolean> {
  const { assetID } = openNow()
  const asset = assetID ? await getIDBStoreFromPrimaryKeyP('asset', assetID) : undefined
  if (!asset) return false
  const ofClient = await getIDBStoreFromIndexP('assetBrief', asset.clientID, 'clientIDIndex').catch(() => [])
  return findByNumber(ofClient)(applianceNumber(asset)).length > 1
}

export async function readShown({ assetID, testID }: Open): Promise<Shown> {
  const test = await readTest(testID)
  const [asset, atomicTests, groups] = await Promise.all([
    assetID ? getIDBStoreFromPrimaryKeyP('asset', assetID) : undefined,
    readAtomicTests(),
    GetCompanyTestGroups(),
  ])
  if (!asset || test?.assetID !== assetID)
    return { asset: undefined, test: undefined, results: {}, plan: { assetType: null, atomicTests: [] }, groups }
  const [results, plan] = [resultsOf(test), planOf(test, atomicTests)]
  if (results) setMissingValuesInJsonResults(results, plan)
  return { asset, test, results, plan, groups }
}

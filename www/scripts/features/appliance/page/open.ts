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
  /** Another appliance of the client has its number, too. */
  isNumberShared: boolean
  test: Test | undefined
  /** With the limits of its group where the test has none of its own yet; nothing when it cannot be read. */
  results: Results | undefined
  plan: Plan
  groups: MasterCompanyTestGroup[]
}

/** Reads the briefs: the page is filled after every change. */
async function sharesNumber(asset: Asset): Promise<boolean> {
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
    return {
      asset: undefined,
      isNumberShared: false,
      test: undefined,
      results: {},
      plan: { assetType: null, atomicTests: [] },
      groups,
    }
  const [results, plan] = [resultsOf(test), planOf(test, atomicTests)]
  if (results) setMissingValuesInJsonResults(results, plan)
  return { asset, isNumberShared: await sharesNumber(asset), test, results, plan, groups }
}

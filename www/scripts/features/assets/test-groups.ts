/** The company's test groups: each lists the atomic tests for one class of appliance. */
import { sort_by_two } from '#base'
import { isUsualGroup } from '#content'
import {
  type Asset,
  changeTest,
  editAssetLocal,
  type MasterCompanyAtomicTest,
  type MasterCompanyTestGroup,
  type Test,
} from '#records'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, type RecordOf, updateIDBStoreRecord } from '#store'
import { readAll } from '#tables'
import { status } from './statuses.ts'

const inUse = ({ statusCode }: { statusCode: string | null }): boolean =>
  statusCode === status.current || statusCode === status.archived

async function readOfCompany<Name extends 'companyTestGroup' | 'companyAtomicTest'>(
  store: Name,
): Promise<RecordOf<Name>[]> {
  const company = getLocalStore('companyID')
  return company ? (await readAll(store)).filter(({ companyID }) => String(companyID) === String(company)) : []
}

/** In the order of their ids. */
export const readTestGroups = async (): Promise<MasterCompanyTestGroup[]> =>
  (await readOfCompany('companyTestGroup')).filter(inUse)

/** Those that are switched off too. */
export const readAtomicTests = async (groupID: string | null): Promise<MasterCompanyAtomicTest[]> =>
  (await readOfCompany('companyAtomicTest')).filter(({ companyTestGroupID }) => companyTestGroupID === groupID)

/** By class, then by short name. */
export const GetCompanyTestGroups = async (): Promise<MasterCompanyTestGroup[]> =>
  (await readTestGroups()).sort(sort_by_two('class', 'testGroupShortname', false))

/** What the editor of a group shows: its class and all its tests, switched on or off. */
export async function GetAtomicTestsForTestGroup(
  testGroupID: string,
): Promise<{ assetClass: string; tests: MasterCompanyAtomicTest[] }> {
  const [groups, tests] = await Promise.all([readTestGroups(), readAtomicTests(testGroupID)])
  const group = groups.find(({ companyTestGroupID }) => companyTestGroupID === testGroupID)
  return { assetClass: String(group?.class ?? ''), tests }
}

interface ApplianceToTest {
  /** As it was read: a default group that was given to it just now is only in `testGroup`. */
  asset?: Asset
  testGroup?: MasterCompanyTestGroup
  /** Those that are switched on. */
  atomicTests: MasterCompanyAtomicTest[]
}

/**
 * Class and group that nobody chose for a test. On one that the service knows they are no change of the user's: a
 * colleague may have chosen others, and opening the test must not undo that.
 */
export async function completeTest(
  testID: string | null,
  values: Partial<Pick<Test, 'assetType' | 'companyTestGroupID'>>,
): Promise<void> {
  const complete = (test: Test): Test => (test.clusterID === -1 ? changeTest(test, values) : { ...test, ...values })
  if (testID) await updateIDBStoreRecord('test', complete, testID, undefined)
}

/** An appliance without a group gets the usual one of its class, and so does its open test. */
async function giveDefaultGroup(
  { assetID, assetType }: Asset,
  testID: string | null,
  groups: readonly MasterCompanyTestGroup[],
): Promise<MasterCompanyTestGroup | undefined> {
  const group = groups.find((each) => isUsualGroup(each, assetType))
  if (!group) return undefined
  const { companyTestGroupID } = group
  // The store tells the user of a refused write; the appliance can be tested all the same.
  await Promise.allSettled([
    editAssetLocal(assetID, { companyTestGroupID }),
    completeTest(testID, { companyTestGroupID }),
  ])
  return group
}

/** The appliance under "assetID" with what it is tested by; `currentTestGroup` stands in for its own group. */
export async function GetAssetTypeAndAtomicTests(currentTestGroup?: string | null): Promise<ApplianceToTest> {
  // Both now: the user may move on to another appliance while the stores are read.
  const [assetID, testID] = [getLocalStore('assetID'), getLocalStore('testID')]
  const asset = assetID ? await getIDBStoreFromPrimaryKeyP('asset', assetID).catch(() => undefined) : undefined
  if (!asset) return { atomicTests: [] }
  const groupID = currentTestGroup || asset.companyTestGroupID
  if (!groupID && !asset.assetType) return { asset: { ...asset, assetType: 'NA' }, atomicTests: [] }
  const groups = await readTestGroups()
  const testGroup = groupID
    ? groups.find(({ companyTestGroupID }) => companyTestGroupID === groupID)
    : await giveDefaultGroup(asset, testID, groups)
  if (!testGroup) return { asset, atomicTests: [] }
  return { asset, testGroup, atomicTests: (await readAtomicTests(testGroup.companyTestGroupID)).filter(inUse) }
}

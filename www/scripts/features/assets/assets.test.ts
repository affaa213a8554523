/*
 * Runs the asset functions against real local stores, which are built anew before each test, and
 * checks both what they answer and what they leave stored. The cases cover adding and copying
 * appliances, the choices of the drop-down lists, the check for a job's client and tests, and the
 * test groups. Settings such as the open job reach the functions through stored keys rather than
 * arguments, so a test sets its keys before it calls them.
 */
import { beforeEach, describe, expect, it } from 'vitest'
import {
  asset,
  changedFields,
  inspection,
  type MasterCompanyAtomicTest,
  masterCompanyAtomicTest,
  masterCompanyTestGroup,
  test,
} from '#records'
import {
  clearLocalStore,
  createIDBStores,
  deleteDatabase,
  getIDBStoreFromPrimaryKeyP,
  getIDBStoreInclEmptyP,
  setKeys,
  setStore,
} from '#store'
import { addNewAssetLocal } from './add.ts'
import { returnAssetAreaList, returnAssetListLocal, returnAssetSiteList, returnInspAssetListLocal } from './choices.ts'
import { CheckClientAndTestForPATJob } from './client.ts'
import { copyPATAsset } from './copy-asset.ts'
import { copyTestGroup } from './copy-test-group.ts'
import { GetAssetTypeAndAtomicTests, GetAtomicTestsForTestGroup, GetCompanyTestGroups } from './test-groups.ts'

const storedAsset = (id: string) => getIDBStoreFromPrimaryKeyP('asset', id)
const storedTests = () => getIDBStoreInclEmptyP('test')

// The order matters: the keys are set last because clearLocalStore would wipe them, and the stores
// must exist before a test writes to them.
beforeEach(async () => {
  clearLocalStore()
  await deleteDatabase()
  await createIDBStores()
  setKeys({ companyID: 1, userID: 'u1', inspectionID: 7, inspectionClientID: 'school' })
})

// The kettle's own 'kitchen' wins over 'last room', while its missing site falls back to 'last
// site'. The motor is no appliance, so its client and site stay null although the keys are set.
it('an appliance gets the client and the last place; any other asset gets a link to the job', async () => {
  setKeys({ PAT_local_site: 'last site', PAT_local_area: 'last room' })
  const kettle = await addNewAssetLocal('Kettle', { product: 'PAT', locationID: 'kitchen' })
  const motor = await addNewAssetLocal('Motor', {})
  expect(await storedAsset(kettle)).toMatchObject({ clientID: 'school', siteID: 'last site', locationID: 'kitchen' })
  expect(await storedAsset(motor)).toMatchObject({ clientID: null, siteID: null, statusCode: 'O', clusterID: -1 })
  // The list must match in length too, which shows that the kettle got no link.
  expect(await storedTests()).toMatchObject([{ assetID: motor, inspectionID: 7, testName: 'LINK', statusCode: 'L' }])
})

// Links and deleted tests do not count, so L with D gives false, and a single O gives true.
// Without a client the answer is undefined, whatever tests there are.
it.each([
  ['school', ['L', 'D'], false],
  ['school', ['D', 'O'], true],
  [null, ['O'], undefined],
])('a job of client %s with tests %o has a test: %s', async (clientPersonID, statuses, answer) => {
  await setStore('inspection', [inspection({ inspectionID: 7, clientPersonID })])
  await setStore(
    'test',
    statuses.map((statusCode) => test({ testID: statusCode, inspectionID: 7, statusCode })),
  )
  expect(await CheckClientAndTestForPATJob()).toBe(answer)
})

it("the dialog offers each of the owner's places once, and says which assets are out of use", async () => {
  // Stored escaped, but asked for below as plain text, so the match works only if the stored value
  // is decoded first.
  const owner = 'Wex &amp; Sons'
  await setStore('asset', [
    asset({ assetID: 'a', assetName: 'Pump 10', owner, site: 'Weir', area: 'Cellar', statusCode: 'O' }),
    asset({ assetID: 'b', assetName: 'Pump 9', assetNo: 'P9', owner, site: 'Weir', statusCode: 'A' }),
    asset({ assetID: 'c', owner, site: 'Dock', area: 'Roof' }),
    asset({ assetID: 'd', assetName: 'Fan', owner: 'wex &amp; sons', site: 'Mill', statusCode: 'D' }),
  ])
  const texts = async (choices: Promise<string[][]>) => (await choices).map(([, text]) => text)
  // 'Weir' occurs twice and is offered once. 'Mill' is missing because its owner is written in
  // lower case and the comparison is exact.
  expect(await texts(returnAssetSiteList('Wex & Sons'))).toEqual(['Dock', 'Weir'])
  expect(await texts(returnAssetAreaList('Wex & Sons', 'Weir'))).toEqual(['Cellar'])
  // Asset c has no name and is left out. Numbers inside names compare as numbers, so 9 comes
  // before 10.
  expect(await texts(returnAssetListLocal('Wex & Sons', false))).toEqual(['Pump 9  P9 (archived)', 'Pump 10'])
  expect((await texts(returnAssetListLocal('', true)))[0]).toBe('Fan (deleted)')
  // An archived asset is still offered to its own form, without number or note; a deleted one is
  // not.
  for (const [open, only] of [
    ['b', [['b', 'Pump 9']]],
    ['d', []],
  ] as const) {
    // Not awaited: the key has to be readable at once, since the next call starts by reading it.
    void setStore('assetID', open)
    expect(await returnInspAssetListLocal()).toEqual(only)
  }
})

describe('the copy of an appliance', () => {
  const lead = { product: 'PAT', clientID: 'school', statusCode: 'O', assetType: 'LEAD', siteID: 'main' }
  // The blanks around L1 must be gone from the copy's number, and the picture must not be copied.
  beforeEach(() => setStore('asset', [asset({ ...lead, assetID: 'a', assetNo: ' L1 ', assetThumbFile: 'l1.jpg' })]))

  // Row one: 'l1 - COPY' takes the name despite its letter case, so (2) follows. Row two: the
  // archived one still counts and (2) is taken as well, so (3). Row three: a deleted appliance,
  // another client's and one without product 'PAT' block nothing.
  it.each([
    [[{}], 'L1 - Copy (2)'],
    [[{ statusCode: 'A' }, { assetNo: 'L1 - Copy (2)' }], 'L1 - Copy (3)'],
    [[{ statusCode: 'D' }, { clientID: 'surgery' }, { product: null }], 'L1 - Copy'],
  ])('beside %j is numbered %s', async (others, assetNo) => {
    await setStore(
      'asset',
      others.map((other, i) => asset({ ...lead, assetID: `o${i}`, assetNo: 'l1 - COPY', ...other })),
    )
    // No test 't' is stored here, so this also shows that a copy is made when the source test is
    // missing.
    expect(await storedAsset(await copyPATAsset('a', 't'))).toMatchObject({ ...lead, assetNo, assetThumbFile: null })
  })

  it("has its source's limits, and has passed nothing", async () => {
    // Kept are keys that end in "limit" in any letter case, and the listed settings that have a
    // value. The empty riskAssessmentVisual is such a setting, but is dropped.
    const limits = { LeadInsLimit: '1.00', rcdx5limit: '40', cableCalcLengthInMeters: '10' }
    const results = { LeadIns: '99', LeadInsResult: 'P', LeadPolarityResult: 'P', LeadOverallStatus: 'P' }
    const resultsJSON = JSON.stringify({ ...limits, ...results, riskAssessmentVisual: '' })
    await setStore('test', [test({ testID: 't', assetID: 'a', testStatus: 'P', resultsJSON })])
    const copyID = await copyPATAsset('a', 't')
    // The source's test is in the store too, so the new one is found by the copy's id.
    const made = (await storedTests()).find(({ assetID }) => assetID === copyID)
    expect(made).toMatchObject({ inspectionID: 7, clientID: 'school', siteID: 'main', testStatus: null })
    expect(JSON.parse(String(made?.resultsJSON))).toEqual(limits)
  })
})

describe('test groups', () => {
  const group = (companyTestGroupID: string, testGroupShortname: string, more = {}) =>
    masterCompanyTestGroup({
      companyID: 1,
      class: 'CLASS1',
      statusCode: 'O',
      companyTestGroupID,
      testGroupShortname,
      ...more,
    })
  const atomic = (testType: string, statusCode: string) =>
    masterCompanyAtomicTest({
      companyID: 1,
      companyTestGroupID: 'g2',
      companyAtomicTestID: testType,
      testType,
      testLimit: '0.1',
      statusCode,
    })
  const kinds = (tests: MasterCompanyAtomicTest[]) => tests.map(({ testType }) => testType)

  // Only g2 and g3 are open groups of company 1; g0 belongs to company 2 and g1 is deleted.
  beforeEach(async () => {
    await setStore('companyTestGroup', [
      group('g0', 'SC1', { companyID: 2 }),
      group('g1', 'SC1 - Copy', { statusCode: 'D' }),
      group('g2', 'SC1'),
      group('g3', 'SC1'),
    ])
    await setStore('companyAtomicTest', [atomic('BOND', 'O'), atomic('FLASH', 'D')])
  })

  // The first of two matching groups is taken, g2 before g3. An appliance that names the deleted
  // g1 gets no group, not even another of its class.
  it.each([
    [{ assetType: 'CLASS1' }, 'g2', 'CLASS1'],
    [{ assetType: 'CLASS3' }, null, 'CLASS3'],
    [{ assetType: 'CLASS1', companyTestGroupID: 'g1' }, null, 'CLASS1'],
    [{}, null, 'NA'],
  ])('the appliance %o is tested by group %s', async (values, groupID, shownClass) => {
    await setStore('asset', [asset({ assetID: 'a', ...values })])
    await setStore('test', [test({ testID: 't' })])
    setKeys({ assetID: 'a', testID: 't' })
    const found = await GetAssetTypeAndAtomicTests()
    expect([found.testGroup?.companyTestGroupID ?? null, found.asset?.assetType]).toEqual([groupID, shownClass])
    expect(kinds(found.atomicTests)).toEqual(groupID ? ['BOND'] : [])
    // `values` comes last, so the asset must keep its own 'g1' while its test gets null. 'NA' is
    // only shown: the stored assetType stays null.
    expect(await storedAsset('a')).toMatchObject({ companyTestGroupID: groupID, assetType: null, ...values })
    const [stored] = await storedTests()
    expect(stored).toMatchObject({ companyTestGroupID: groupID })
    // A colleague's choice goes before what nobody chose.
    expect(stored).not.toHaveProperty(changedFields)
  })

  it('a copy has a free name and the tests that are switched on; the source keeps all of its own', async () => {
    // The awaits run one after the other, so the second copy finds the first one's name taken. The
    // deleted g1 does not reserve 'SC1 - Copy'.
    const [first, second] = [await copyTestGroup('g2'), await copyTestGroup('g2')]
    const names = new Map(
      (await GetCompanyTestGroups()).map((each) => [each.companyTestGroupID, each.testGroupShortname]),
    )
    expect([names.get(first), names.get(second)]).toEqual(['SC1 - Copy', 'SC1 - Copy (2)'])
    expect(await GetAtomicTestsForTestGroup(second)).toMatchObject({
      assetClass: 'CLASS1',
      tests: [{ testType: 'BOND', testLimit: '0.1', clusterID: -1 }],
    })
    // Switched-off tests are read as well, so the single test above shows that copying left FLASH
    // out.
    expect(kinds((await GetAtomicTestsForTestGroup('g2')).tests)).toEqual(['BOND', 'FLASH'])
  })
})

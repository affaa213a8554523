import { beforeEach, expect, test } from 'vitest'
import { asset, masterCompanyAtomicTest, masterCompanyTestGroup, type Test, test as testRecord } from '#records'
import { createIDBStores, deleteDatabase, getIDBStoreFromPrimaryKeyP, setStore } from '#store'
import { readTest } from '../results/document.ts'
import { visualChecks } from '../results/kinds.ts'
import { detailRules } from './details.ts'

const seen = Object.fromEntries(Object.keys(visualChecks).map((key) => [key, 'P']))
const groups = [
  ['SC1', 'CLASS1', 'BOND 0.1', 'INSULATION 1'],
  ['QUICK', 'CLASS1', 'BOND 0.1', 'INSULATION 0.5'],
  ['SC2', 'CLASS2', 'INSULATION 2'],
] as const

beforeEach(async () => {
  await deleteDatabase()
  await createIDBStores()
  await setStore('companyID', 7)
  const own = { companyID: 7, statusCode: 'O' }
  await setStore(
    'companyTestGroup',
    groups.map(([name, of]) =>
      masterCompanyTestGroup({ ...own, companyTestGroupID: name, testGroupShortname: name, class: of }),
    ),
  )
  await setStore(
    'companyAtomicTest',
    groups.flatMap(([companyTestGroupID, , ...tests]) =>
      tests.map((line) => {
        const [testType, testLimit] = line.split(' ')
        const companyAtomicTestID = `${companyTestGroupID} ${testType}`
        return masterCompanyAtomicTest({ ...own, companyTestGroupID, companyAtomicTestID, testType, testLimit })
      }),
    ),
  )
  await setStore('mapAssetDescClassTG', [{ assetDesc: 'Kettle', assetType: 'CLASS2', companyTestGroupID: 'SC2' }])
})

const readings = { class1Bond: '0.05', class1Ins: '1.50' }
const badEarth = { ...seen, class1Bond: '5.00', class1Ins: '200.00' }
const strictly = { ...seen, ...readings, class1Inslimit: '2' }

test.each<[string, object, Partial<Test>, string, string, [string, string, string]]>([
  ['a known name for a failed appliance', badEarth, { testStatus: 'F' }, 'assetName', 'kettle', ['F', 'CLASS1', 'SC1']],
  ['a known name for one that is half tested', seen, {}, 'assetName', 'kettle', ['', 'CLASS1', 'SC1']],
  ['a known name for one that is not tested', {}, {}, 'assetName', 'kettle', ['S', 'CLASS2', 'SC2']],
  ['a new name', badEarth, { testStatus: 'F' }, 'assetName', 'Toaster', ['F', 'CLASS1', 'SC1']],
  [
    'a group with the limit that the user typed',
    strictly,
    { testStatus: 'F' },
    'companyTestGroupID',
    'QUICK',
    ['F', 'CLASS1', 'QUICK'],
  ],
  ['no group', { ...seen, class1Bond: '0.05' }, { testStatus: 'S' }, 'companyTestGroupID', '', ['S', 'CLASS1', '']],
  ['another class', badEarth, { testStatus: 'F' }, 'assetType', 'CLASS2', ['S', 'CLASS2', 'SC2']],
])('%s', async (_, results, fields, field, text, expected) => {
  const both = { assetID: 'a', assetType: 'CLASS1', companyTestGroupID: 'SC1' }
  await setStore('asset', [asset({ ...both, assetNo: 'A1' })])
  await setStore('test', [testRecord({ ...both, testID: 't', resultsJSON: JSON.stringify(results), ...fields })])
  await detailRules[field]?.({ assetID: 'a', testID: 't', field, text })
  const stored = await readTest('t')
  expect([stored?.testStatus ?? '', stored?.assetType, stored?.companyTestGroupID]).toEqual(expected)
  const [, assetType, companyTestGroupID] = expected
  expect(await getIDBStoreFromPrimaryKeyP('asset', 'a')).toMatchObject({ assetType, companyTestGroupID })
})

import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { getTestDateTime } from '#engines/tables/cells/tests.ts'
import { keyValue } from '#platform'
import { asset, test as testRecord } from '#records'
import { createIDBStores, deleteDatabase, getIDBStoreFromPrimaryKeyP, getLocalStore, NotSaved, setStore } from '#store'
import { addNewTestLocal } from './add.ts'
import { deletetestLocal, getFirsttestLocal } from './delete.ts'

beforeEach(async () => {
  keyValue.clear()
  await deleteDatabase()
  await createIDBStores()
})
afterEach(() => vi.useRealTimers())

const current = () => getIDBStoreFromPrimaryKeyP('test', getLocalStore('testID'))

test('an appliance test keeps the moment, the appliance and its place; a named test begins empty', async () => {
  await setStore('asset', [asset({ assetID: 'A', assetName: 'Kettle', assetType: 'CLASS1', siteID: 'own site' })])
  await setStore('PAT_local_site', 'chosen site')
  await setStore('PAT_local_area', 'chosen room')
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 1, 3, 12, 4, 5) })

  await addNewTestLocal(7, 'A', 'PAT', 'group')
  const made = await current()
  expect(made).toMatchObject({
    ...{ inspectionID: 7, statusCode: 'O', clusterID: -1, resultsJSON: '{}', companyTestGroupID: 'group' },
    ...{ assetName: 'Kettle', assetType: 'CLASS1', siteID: 'own site', locationID: 'chosen room' },
  })
  expect(getTestDateTime({ ...made })).toBe('03/02/2026 12:04:05')

  await addNewTestLocal(7, 'A', 'Stator')
  expect(await current()).toMatchObject({ testName: 'Stator', testDate: null, resultsJSON: null, siteID: null })
})

test('a test that the device did not keep does not become the current one', async () => {
  const { keyValue: first } = await addNewTestLocal(7, 'A', 'Stator')
  await deleteDatabase()
  await expect(addNewTestLocal(7, 'A', 'Rotor')).rejects.toBeInstanceOf(NotSaved)
  expect([getLocalStore('testID'), getLocalStore('testName')]).toEqual([first, 'Stator'])
})

test('after a deletion only a live test of the job can take over, never the link of an asset', async () => {
  await setStore('test', [
    testRecord({ testID: 'a', inspectionID: 7, statusCode: 'O' }),
    testRecord({ testID: 'b', inspectionID: 7, statusCode: 'O' }),
    testRecord({ testID: 'c', inspectionID: 7, statusCode: 'L' }),
    testRecord({ testID: 'd', inspectionID: 8, statusCode: 'O' }),
  ])
  await deletetestLocal('b')
  expect((await getFirsttestLocal(7))?.testID).toBe('a')
  await deletetestLocal('a')
  expect(await getFirsttestLocal(7)).toBeUndefined()
})

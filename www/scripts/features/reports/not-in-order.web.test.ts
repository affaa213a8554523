import { expect, test, vi } from 'vitest'
import { asset, inspection, test as testRecord } from '#records'
import { createIDBStores, setStore } from '#store'
import { phrases } from '#texts'
import { warnOfWrongValues } from './not-in-order.ts'

test('a number of several appliances is named before the report, without a look at whole tests', async () => {
  document.body.innerHTML = '<div id="not-in-order"></div>'
  await createIDBStores()
  await setStore('inspectionID', 1)
  await setStore('inspection', [inspection({ inspectionID: 1, clientPersonID: 'school' })])
  const ofClient = { clientID: 'school', statusCode: 'O' }
  const numbers = { heater: 'K4', iron: 'k4', lamp: 'K5', left: 'K6', right: 'K6' }
  const assets = Object.entries(numbers).map(([assetID, assetNo]) => asset({ ...ofClient, assetID, assetNo }))
  await setStore('asset', assets)
  const tested = ['heater', 'lamp'].map((assetID) => testRecord({ ...ofClient, assetID, testID: assetID }))
  await setStore('test', tested)
  const read = vi.spyOn(IDBObjectStore.prototype, 'getAll')
  await warnOfWrongValues()
  expect(document.body.textContent).toContain(`K4: ${phrases.PATNumberShared}`)
  expect(document.body.textContent).not.toMatch(/K5|K6/)
  expect(read.mock.contexts.map((store) => (store as IDBObjectStore).name)).not.toContain('test')
})

import { expect, test, vi } from 'vitest'
import { inspection, madeAs } from '#records'
import { createIDBStores, getIDBStoreInclEmptyP, getLocalStore, setKeys, setStore } from '#store'
import { checkDeviceNumber } from './device-number.ts'

let identifier = 'old phone'
vi.mock('@capacitor/device', () => ({ Device: { getId: async () => ({ identifier }) } }))

test('a phone that is set up from the backup of another one gets a number of its own', async () => {
  vi.stubGlobal('Capacitor', { getPlatform: () => 'android' })
  await createIDBStores()
  setKeys({ deviceID: '1001', deviceRealID: '1001', bLogin: false })
  await setStore('inspection', [inspection({ inspectionID: -2 }), inspection({ inspectionID: 7 })])
  for (let start = 0; start < 2; start++) await checkDeviceNumber()
  expect([getLocalStore('deviceID'), getLocalStore('bLogin')]).toEqual(['1001', false])

  identifier = 'new phone'
  await checkDeviceNumber()
  expect([getLocalStore('deviceID'), getLocalStore('deviceRealID'), getLocalStore('bLogin')]).toEqual([
    null,
    null,
    true,
  ])
  // What the old phone sends, too, stays one job.
  expect(await getIDBStoreInclEmptyP('inspection')).toMatchObject([{ [madeAs]: '1001*-2' }, { inspectionID: 7 }])
})

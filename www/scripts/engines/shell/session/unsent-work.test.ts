import { expect, test } from 'vitest'
import { testDeviceResultLog } from '#records'
import { createIDBStores, removeLocalStore, setStore } from '#store'
import { asks } from '../asks.ts'
import { deviceHoldsUnsentWork, jobsToOpen, tablesHoldUnsentWork } from './unsent-work.ts'

test('files and readings of test instruments keep the device from being emptied, not the tables from changing hands', async () => {
  await createIDBStores()
  asks.unsentWork.answer(async () => ({ changes: 0, besideJob: 0, jobs: [], jobsLeft: [] }))
  expect(await deviceHoldsUnsentWork()).toBe(false)
  await setStore('HVStreamedfileData', [{ fileName: 'a', fileData: '1', fileDirectory: '', companyID: 7 }])
  expect([await deviceHoldsUnsentWork(), await tablesHoldUnsentWork()]).toEqual([true, false])
  removeLocalStore('HVStreamedfileData')
  await setStore('testDeviceResult', [testDeviceResultLog({ testDeviceResultID: 'a' })])
  expect([await deviceHoldsUnsentWork(), await tablesHoldUnsentWork()]).toEqual([true, false])
  // No job waits to be opened, and an empty text would tell the user nothing.
  expect(await jobsToOpen()).toBeUndefined()
})

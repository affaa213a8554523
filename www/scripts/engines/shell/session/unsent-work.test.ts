import { expect, test } from 'vitest'
import { setStore } from '#store'
import { asks } from '../asks.ts'
import { deviceHoldsUnsentWork, tablesHoldUnsentWork } from './unsent-work.ts'

test('a file of a test instrument keeps the device from being emptied, not the tables from changing hands', async () => {
  asks.unsentWork.answer(async () => ({ changes: 0, jobs: [], jobsLeft: [] }))
  expect(await deviceHoldsUnsentWork()).toBe(false)
  await setStore('HVStreamedfileData', [{ fileName: 'a', fileData: '1', fileDirectory: '', companyID: 7 }])
  expect([await deviceHoldsUnsentWork(), await tablesHoldUnsentWork()]).toEqual([true, false])
})

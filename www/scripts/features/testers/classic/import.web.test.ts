import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { byId } from '#base'
import { getIDBStoreInclEmptyP, setStore } from '#store'
import { leaveJob, openInOtherTab, openJob, prepareRoom } from '../results/test-job.ts'
import { openTransferDialog } from './dialog.ts'
import { loadintData } from './import.ts'

beforeAll(prepareRoom)
beforeEach(openJob)

test('stored tests make no circuits in a job that another tab has opened meanwhile', async () => {
  const row = { KZR5300storageMode: true, Job: 1, 'Test Type': 'Loop', 'Board Number': 1, 'Circuit Number': 12 }
  const field = { sField: 'circuitMaxMeasEarthFaultLoopImp', testValue: '0.35', sIDField: 'circuitID' }
  await setStore('intStore', [{}, { ...row, ...field }])
  await openTransferDialog()
  await loadintData()
  await openInOtherTab('of another job')
  byId('btBtnOK')?.click()
  await vi.waitFor(() => expect(leaveJob).toHaveBeenCalled())
  expect(await getIDBStoreInclEmptyP('circuit')).toEqual([])
})

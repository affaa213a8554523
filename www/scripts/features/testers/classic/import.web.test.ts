import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { byId } from '#base'
import { joinObservations } from '#observations'
import { announce, openAnnounced, shellAsks } from '#shell'
import { getIDBStoreInclEmptyP, getLocalStore, setStore } from '#store'
import { bluetoothConstants } from '#texts'
import { leaveJob, openInOtherTab, openJob, prepareRoom } from '../results/test-job.ts'
import { openTransferDialog } from './dialog.ts'
import { loadintData } from './import.ts'

beforeAll(async () => {
  await prepareRoom()
  joinObservations()
})
beforeEach(openJob)

test('a device that a memory has made and that trips too late offers its finding', async () => {
  const row = { KZR5300storageMode: true, Job: 1, 'Test Type': 'RCD', 'Board Number': 1, 'Circuit Number': 12 }
  await setStore('intStore', [{}, { ...row, sField: 'rcdopTimesAtl', testValue: '350', sIDField: 'rcdid' }])
  await openTransferDialog()
  await loadintData()
  byId('btBtnOK')?.click()
  await vi.waitFor(() => expect(getLocalStore('findingsToAsk')).toMatchObject([{ field: 'rcdopTimesAtl', adds: true }]))
})

test('that an import was sent is told before the next one is offered, not in its dialog', async () => {
  vi.spyOn(window, 'fetch').mockImplementation(async () => Response.json(true))
  shellAsks.synchinspection.answer(async () => true)
  const row = { KZR5300storageMode: true, Job: 1, 'Test Type': 'Loop', 'Board Number': 1, 'Circuit Number': 7 }
  await setStore('intStore', [
    {},
    { ...row, sField: 'circuitMaxMeasEarthFaultLoopImp', testValue: '0.35', sIDField: 'circuitID' },
  ])
  const open = () => openTransferDialog().then(() => loadintData())
  for (const title of ['first', 'second']) announce({ title, open })
  void openAnnounced()
  await vi.waitFor(() => expect(document.querySelector('#board-id-focus-1 option')).not.toBeNull())
  byId('btBtnOK')?.click()
  await vi.waitFor(
    () => {
      const message = byId('pAlertMessage')
      expect([message?.checkVisibility(), message?.textContent]).toEqual([
        true,
        bluetoothConstants.csBluetoothAlertStorageTransferComplete,
      ])
    },
    { timeout: 5000 },
  )
})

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

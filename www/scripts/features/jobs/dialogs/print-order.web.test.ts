/*
 * Checks against the real local store that opening the print order and saving it unchanged keeps
 * the job's own order.
 */
import { expect, test, vi } from 'vitest'
import { inspectionJobData } from '#records'
import { joinShell, registerDialogs } from '#shell'
import { createIDBStores, getIDBStoreFromPrimaryKeyP, setKeys, setStore } from '#store'
import { openPrintOrder, savePrintOrder } from './print-order.ts'

test('who looks at the print order of a job and presses Save does not give it that of another job', async () => {
  document.body.innerHTML = '<div id="mainForm"></div><div id="wait-mask"></div>'
  await createIDBStores()
  joinShell()
  registerDialogs(['change-obs-order'], () => import('../dialog-bodies.ts'))
  await setStore('inspectionJobData', [inspectionJobData({ inspectionJobDataID: 'j', inspectionObsPrintOrder: 1 })])
  // The '2' plays a choice left over from another job; `showPrintOrder` must drop it.
  setKeys({ inspectionJobDataID: 'j', obsPrintOrder: '2' })
  await openPrintOrder()
  // The first radio is order 1, ticked only after the job has been read.
  await vi.waitFor(() => expect(document.querySelector<HTMLInputElement>('[name="obsOrder"]')?.checked).toBe(true))
  await savePrintOrder()
  expect(await getIDBStoreFromPrimaryKeyP('inspectionJobData', 'j')).toMatchObject({ inspectionObsPrintOrder: 1 })
})

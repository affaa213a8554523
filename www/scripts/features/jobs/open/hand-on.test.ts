import { beforeEach, expect, it, vi } from 'vitest'
import { keyValue } from '#platform'
import { board, inspection } from '#records'
import * as store from '#store'
import { phrases } from '#texts'
import { handOn } from './hand-on.ts'

const { synchinspection, displayAlertMessage } = vi.hoisted(() => ({
  synchinspection: vi.fn<() => Promise<boolean>>(),
  displayAlertMessage: vi.fn(),
}))
vi.mock('#sync', async (original) => ({ ...(await original<object>()), synchinspection }))
vi.mock('#shell', async (original) => ({ ...(await original<object>()), displayAlertMessage }))

const [openJob, otherJob] = [1001, 1002]
/** As the service gave it: nothing to send. */
const confirmed = { additionTicker: 0, updateTicker: 0 }
const file = { offlineInspectionID: null, jobName: null, jobFileName: 'job.txt', jobFileDate: '2026-12-05T09:05:07Z' }

beforeEach(async () => {
  keyValue.clear()
  await store.deleteDatabase()
  await store.createIDBStores()
  const job = (inspectionID: number) => ({ ...inspection({ inspectionID, inspectionName: 'Mill Lane' }), ...confirmed })
  await store.setStore('inspection', [job(openJob), job(otherJob)])
  keyValue.clear()
  void store.setStore('inspectionID', openJob)
  vi.clearAllMocks()
})

const addBoard = () => store.setStore('board', [board({ boardID: 'b1', inspectionID: openJob })])
const keepAsFile = () =>
  store.setStore('savedFileData', [{ ...file, inspectionID: otherJob, jobFileHasUnsavedData: true }])
const makeOffline = () => store.setStore('inspection', [inspection({ inspectionID: -2 })])
const nothing = () => {}

it.each<[what: string, id: number, prepare: () => unknown, runs: boolean[], refusal: string | undefined]>([
  ['has nothing to send', openJob, nothing, [], undefined],
  ['is open and has a new board', openJob, addBoard, [true], undefined],
  ['is open and cannot be sent', openJob, addBoard, [false], phrases.JobNotSent],
  ['has nothing to send while the open one has', otherJob, addBoard, [], undefined],
  ['has its work in a file', otherJob, keepAsFile, [], phrases.JobLeftUnsent],
  ['was made here and left', -2, makeOffline, [], phrases.JobLeftUnsent],
])('a job that %s', async (_what, inspectionID, prepare, runs, refusal) => {
  await prepare()
  for (const sent of runs) synchinspection.mockResolvedValueOnce(sent)
  expect(await handOn(inspection({ inspectionID, inspectionName: 'Mill Lane' }), 'test')).toBe(
    refusal ? undefined : inspectionID,
  )
  expect(synchinspection).toHaveBeenCalledTimes(runs.length)
  const texts = displayAlertMessage.mock.calls.map(([{ sMessage }]) => String(sMessage))
  expect(texts).toEqual(refusal ? [refusal.replace('{0}', 'Mill Lane')] : [])
})

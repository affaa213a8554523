import { beforeEach, expect, it, vi } from 'vitest'
import { filterType } from '#config'
import { keyValue } from '#platform'
import { inspection } from '#records'
import * as store from '#store'
import { createLocalStorage } from '../file/create-local-storage.ts'
import { createJob } from './create-job.ts'
import { openinspection } from './openinspection.ts'
import { readFileFromLocalStorage } from './read-file-from-local-storage.ts'

const never = vi.hoisted(() => () => Promise.resolve(undefined))
vi.mock('#cloud', async (original) => ({ ...(await original<object>()), isOnline: async () => false }))
vi.mock('#screens', async (original) => ({ ...(await original<object>()), gotoPage: never, RefreshPage: never }))
vi.mock('#sync', async (original) => ({ ...(await original<object>()), synchinspection: async () => false }))
vi.mock('#shell', async (original) => ({
  ...(await original<object>()),
  setPageLoading: never,
  setPageLoaded: never,
  setStatus: never,
  hideModal: never,
  displayAlertMessage: never,
}))

const menuKeys = ['inspAddAuth', 'inspSingSig', 'inspAddLims'] as const
/** What the last job has left. */
const leaveMenu = () => menuKeys.forEach((key) => void store.setStore(key, true))
const plain = { inspectionID: 1001, inspectionJobDataID: 'details', inspectionName: 'Mill Lane', filterID: 0 }
const signedOnce = { ...plain, inspectionSingleSignature: true, inspectionAddLimitations: true }

beforeEach(async () => {
  keyValue.clear()
  await store.deleteDatabase()
  await store.createIDBStores()
})

/** The file of a job as another browser has saved it. */
async function fileOf(job: object): Promise<string> {
  await store.setStore('inspection', [inspection(job)])
  for (const [key, value] of Object.entries(job)) await store.setAnyStore(key, value)
  const file = (await createLocalStorage('Full', new Date())).join('')
  keyValue.clear()
  await store.clearIDBStoreP('inspection')
  leaveMenu()
  return file
}

it.each<[road: string, open: () => Promise<unknown>, expected: unknown[]]>([
  ['a list', () => openinspection({ inspection: signedOnce, isOnline: true }), ['', true, true]],
  [
    'a list, being on the device',
    () => store.setStore('inspectionID', 1001).then(() => openinspection({ inspection: signedOnce })),
    ['', true, true],
  ],
  ['the new-job dialog', () => createJob('New job', filterType.iEICFilter, true), ['', '', '']],
  ['a file', async () => readFileFromLocalStorage(await fileOf(signedOnce)), ['', true, true]],
  ['a file of a plain job', async () => readFileFromLocalStorage(await fileOf(plain)), ['', '', '']],
])('a job opened from %s has the menu of its own record', async (_road, open, expected) => {
  leaveMenu()
  await open()
  expect(menuKeys.map((key) => store.getLocalStore(key))).toEqual(expected)
})

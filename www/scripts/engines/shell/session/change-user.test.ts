import { beforeEach, expect, test, vi } from 'vitest'
import { wait } from '#base'
import { clearIDBStoreP, clearLocalStore, countIDBStoreP, createIDBStores, getLocalStore, setStore } from '#store'
import { asks } from '../asks.ts'
import { displayConfirmMessage } from '../dialogs/alerts.ts'
import { changeUser, lastWorkIsSafe } from './change-user.ts'
import { goOnAsOwner, holdsOthersRecords, noteLogin } from './owner.ts'
import { clearDataAndLogout } from './wipe.ts'

vi.mock('../dialogs/modal.ts')
vi.mock('./told.ts', () => ({ told: () => new Promise(() => {}) }))
vi.mock('../dialogs/alerts.ts', () => ({ displayConfirmMessage: vi.fn((question) => question.sFailFunction()) }))

const offer = vi.fn(async () => false)
asks.saveLocalStorage.answer(offer)

beforeEach(() => {
  clearLocalStore()
  vi.clearAllMocks()
  vi.unstubAllGlobals()
})

const all = { changes: 0, besideJob: 0, jobs: [], jobsLeft: [] }
const board = { ...all, changes: 1, jobs: [7] }

test.each([
  ['the last user’s first login was cut off', null, true, board, true],
  ['everything was sent', 'tom', true, all, false],
  ['the sync ended, but a board was refused', 'tom', true, board, true],
  ['a job made in the cellar gave way to another', 'tom', true, { ...all, jobs: [-2] }, true],
  ['a job was left to its file, which stays', 'tom', true, { ...all, jobs: [7], jobsLeft: [7] }, false],
  ['a table cannot be read', 'tom', true, undefined, true],
  ['the sync could not start', 'tom', false, all, true],
])('before the records change hands: %s', async (_case, userName, synced, unsent, offered) => {
  if (userName) setStore('userName', userName)
  setStore('inspectionName', 'Unit 4')
  asks.unsentWork.answer(async () => unsent ?? Promise.reject(new Error('blocked')))
  expect(await lastWorkIsSafe(synced)).toBe(!offered)
  expect(offer).toHaveBeenCalledTimes(offered ? 1 : 0)
})

test.each([
  ['only that job has unsent work', board, 0],
  ['a contact is on this device alone', { ...board, changes: 2, besideJob: 1 }, 1],
  ['a job that was made in the cellar has no file', { ...board, jobs: [7, -2] }, 1],
])('the open job is in a file, and before the rest goes the user is asked: %s', async (_case, unsent, questions) => {
  setStore('userName', 'tom')
  setStore('inspectionName', 'Unit 4')
  setStore('inspectionID', 7)
  asks.unsentWork.answer(async () => unsent)
  offer.mockResolvedValueOnce(true)
  expect(await lastWorkIsSafe(true)).toBe(questions === 0)
  expect(displayConfirmMessage).toHaveBeenCalledTimes(questions)
})

test('records that cannot be cleared keep their owner, and his offline entry works again', async () => {
  setStore('userName', 'tom@larkspur.example')
  setStore('userID', 'tom')
  noteLogin('ellen', 'ellen@larkspur.example')
  setStore('userID', 'ellen')
  asks.clearUser.answer(() => Promise.reject(new Error('blocked')))
  expect(await changeUser({ user: 'ellen@larkspur.example', userID: 'ellen' })).toBe(false)
  expect(holdsOthersRecords()).toBe(true)

  goOnAsOwner()
  expect([holdsOthersRecords(), getLocalStore('userID')]).toEqual([false, 'tom'])
})

test('a second page of the browser leaves the new user what he has begun on the first', async () => {
  setStore('dataOwnerID', 'tom')
  const clear = vi.fn(async () => {})
  asks.clearUser.answer(clear)
  const changing = changeUser({ user: 'ellen@larkspur.example', userID: 'ellen' })
  setStore('dataOwnerID', undefined)
  expect(await changing).toBe(true)
  expect(clear).not.toHaveBeenCalled()
})

test('the owner who logs in again finds his records', () => {
  setStore('userName', 'tom@larkspur.example')
  setStore('userID', 'tom')
  noteLogin('ellen', 'ellen@larkspur.example')
  setStore('userID', 'ellen')
  noteLogin('tom', 'tom@larkspur.example')
  expect(holdsOthersRecords()).toBe(false)
})

test('the files on a phone are known before the jobs in them are listed for the next user', async () => {
  vi.stubGlobal('Capacitor', { getPlatform: () => 'android' })
  setStore('dataOwnerID', 'tom')
  const done: string[] = []
  asks.saveFileToAppStorageIfCordova.answer(() => {})
  asks.clearUser.answer(async () => {})
  asks.downloadUserP.answer(async () => {})
  asks.updateSavedFileDataInLocalStorage.answer(async () => {
    await wait(20)
    done.push('files')
  })
  asks.listLeftJobs.answer(async () => void done.push('jobs'))
  await changeUser({ user: 'ellen@larkspur.example', userID: 'ellen' })
  expect(done).toEqual(['files', 'jobs'])
})

// Last: a page that has emptied the device writes nothing any more.
test.each([
  ['the next user’s come', () => changeUser({ user: 'ellen@larkspur.example', userID: 'ellen' })],
  ['the device is emptied', clearDataAndLogout],
])('the app keeps its open job in a file before %s', async (_case, empty) => {
  vi.stubGlobal('Capacitor', { getPlatform: () => 'android' })
  await createIDBStores()
  await setStore('board', [{ boardID: 'b' } as never])
  setStore('inspectionID', 7)
  setStore('dataOwnerID', 'tom')
  const write = vi.fn(async () => [getLocalStore('inspectionID'), await countIDBStoreP('board')])
  asks.saveFileToAppStorageIfCordova.answer(write)
  asks.downloadUserP.answer(async () => {})
  asks.clearUser.answer(async () => {
    clearLocalStore()
    await clearIDBStoreP('board')
  })
  void empty()
  await vi.waitFor(() => expect(getLocalStore('inspectionID')).toBeNull())
  expect(await write.mock.results[0]?.value).toEqual([7, 1])
})

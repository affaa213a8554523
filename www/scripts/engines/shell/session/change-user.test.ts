import { beforeEach, expect, test, vi } from 'vitest'
import { clearLocalStore, getLocalStore, setStore } from '#store'
import { asks } from '../asks.ts'
import { changeUser, lastWorkIsSafe } from './change-user.ts'
import { goOnAsOwner, holdsOthersRecords, noteLogin } from './owner.ts'

const offer = vi.fn(async () => false)
asks.saveLocalStorage.answer(offer)

beforeEach(() => {
  clearLocalStore()
  offer.mockClear()
})

const all = { changes: 0, jobs: [], jobsLeft: [] }
const board = { changes: 1, jobs: [7], jobsLeft: [] }

test.each([
  ['a new device', null, false, board, false],
  ['everything was sent', 'tom', true, all, false],
  ['the sync ended, but a board was refused', 'tom', true, board, true],
  ['a job made in the cellar gave way to another', 'tom', true, { changes: 0, jobs: [-2], jobsLeft: [] }, true],
  ['a job was left to its file, which stays', 'tom', true, { changes: 0, jobs: [7], jobsLeft: [7] }, false],
  ['a table cannot be read', 'tom', true, undefined, true],
  ['the sync could not start', 'tom', false, all, true],
])('before the records change hands: %s', async (_case, userName, synced, unsent, offered) => {
  if (userName) setStore('userName', userName)
  setStore('inspectionName', 'Unit 4')
  asks.unsentWork.answer(async () => unsent ?? Promise.reject(new Error('blocked')))
  expect(await lastWorkIsSafe(synced)).toBe(!offered)
  expect(offer).toHaveBeenCalledTimes(offered ? 1 : 0)
})

test('records that cannot be cleared keep their owner, and his offline entry works again', async () => {
  setStore('userName', 'tom@larkspur.example')
  setStore('userID', 'tom')
  noteLogin('ellen')
  setStore('userID', 'ellen')
  asks.clearUser.answer(() => Promise.reject(new Error('blocked')))
  expect(await changeUser({ user: 'ellen@larkspur.example', userID: 'ellen' })).toBe(false)
  expect(holdsOthersRecords()).toBe(true)

  goOnAsOwner()
  expect([holdsOthersRecords(), getLocalStore('userID')]).toEqual([false, 'tom'])
})

test('the owner who logs in again finds his records', () => {
  setStore('userName', 'tom@larkspur.example')
  setStore('userID', 'tom')
  noteLogin('ellen')
  setStore('userID', 'ellen')
  noteLogin('tom')
  expect(holdsOthersRecords()).toBe(false)
})

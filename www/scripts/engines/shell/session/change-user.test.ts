import { beforeEach, expect, test, vi } from 'vitest'
import { type CounterRow, clearLocalStore, getLocalStore, setStore } from '#store'
import { asks } from '../asks.ts'
import { changeUser, lastWorkIsSafe } from './change-user.ts'
import { goOnAsOwner, holdsOthersRecords, noteLogin } from './owner.ts'

const offer = vi.fn(async () => false)
asks.saveLocalStorage.answer(offer)

beforeEach(() => {
  clearLocalStore()
  offer.mockClear()
})

const board = (browserTicker: number) => [{ dbTableID: 6, browserTicker, serverTicker: 4 }] as CounterRow[]

test.each([
  ['a new device', null, false, board(5), false],
  ['everything was sent', 'tom', true, board(4), false],
  ['the sync ended, but a board was refused', 'tom', true, board(5), true],
  ['the sync could not start', 'tom', false, board(4), true],
])('before the records change hands: %s', async (_case, userName, synced, counters, offered) => {
  if (userName) setStore('userName', userName)
  setStore('inspectionName', 'Unit 4')
  setStore('tickCountTable', counters)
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

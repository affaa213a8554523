import { afterEach, expect, it, vi } from 'vitest'
import { deviceFiles } from '#platform'
import { board } from '#records'
import { createIDBStores, setKeys, setStore } from '#store'
import { makeTextFileApp } from './write-job-file.ts'

afterEach(() => vi.unstubAllGlobals())

it('keeps an older file of the job on a full device only while it may hold unsent work', async () => {
  vi.stubGlobal('Capacitor', { getPlatform: () => 'android' })
  vi.spyOn(deviceFiles, 'write').mockRejectedValue(new Error('No space'))
  const remove = vi.spyOn(deviceFiles, 'remove').mockResolvedValue()
  await createIDBStores()
  setKeys({ inspectionID: 1001, inspectionName: 'Mill Lane' })
  const row = board({ boardID: 'b1', inspectionID: 1001 })
  await setStore('board', [row])
  expect(await makeTextFileApp()).toBe(false)
  expect(remove).not.toHaveBeenCalled()
  await setStore('board', [{ ...row, additionTicker: 0 }])
  expect(await makeTextFileApp()).toBe(false)
  expect(remove).toHaveBeenCalledExactlyOnceWith('1001.txt')
})

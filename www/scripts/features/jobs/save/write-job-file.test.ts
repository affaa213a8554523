import { afterEach, expect, it, vi } from 'vitest'
import { deviceFiles } from '#platform'
import { board, inspection } from '#records'
import {
  clearIDBStoreP,
  createIDBStores,
  removeLocalStore,
  renameJobOfFiles,
  savedFiles,
  setKeys,
  setStore,
} from '#store'
import { removeSentFiles } from '../manager/remove-sent-files.ts'
import { updateSavedFileDataInLocalStorage } from './device-files.ts'
import { makeTextFileApp } from './write-job-file.ts'

afterEach(() => {
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
})

/** Its data folder, by the names of the files. */
function phone(): Map<string, string> {
  vi.stubGlobal('Capacitor', { getPlatform: () => 'android' })
  const files = new Map<string, string>()
  vi.spyOn(deviceFiles, 'write').mockImplementation(async (name, text) => void files.set(name, text))
  vi.spyOn(deviceFiles, 'read').mockImplementation(async (name) => files.get(name) ?? '')
  vi.spyOn(deviceFiles, 'files').mockImplementation(async () => [...files.keys()])
  vi.spyOn(deviceFiles, 'remove').mockImplementation(async (name) => void files.delete(name))
  return files
}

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

it('knows after its list was lost which files hold work, and keeps only these when it is emptied', async () => {
  const files = phone()
  await createIDBStores()
  // The header of a file tells whether the job was saved before, not whether it was sent.
  for (const [inspectionID, additionTicker, lsDataNotSaved, versionID] of [
    [1000, 0, true, '7.0.5.0'],
    [1001, 0, true, '7.0.6.0'],
    [1002, 1, false, '7.0.6.0'],
  ] as const) {
    setKeys({ inspectionID, inspectionName: 'Mill Lane', companyID: 1, userID: 'tom', versionID })
    await setStore('inspection', [{ ...inspection({ inspectionID }), inspectionJobDataID: 'd', additionTicker: 0 }])
    await setStore('board', [{ ...board({ boardID: 'b1', inspectionID }), additionTicker }])
    await setStore('lsDataNotSaved', lsDataNotSaved)
    await makeTextFileApp()
  }
  removeLocalStore('savedFileData')
  await updateSavedFileDataInLocalStorage()
  // Of what another release has marked nobody knows.
  expect(savedFiles()).toMatchObject([
    { jobFileName: '1000.txt', jobFileHasUnsavedData: true },
    { jobFileName: '1001.txt', jobFileHasUnsavedData: false },
    { jobFileName: '1002.txt', jobFileHasUnsavedData: true },
  ])
  await removeSentFiles()
  expect([...files.keys()]).toEqual(['1000.txt', '1002.txt'])
})

it('removes the first file of a job that was made offline and has got its id, also when the job was deleted since', async () => {
  const files = phone()
  await createIDBStores()
  for (const inspectionID of [-2, 1007]) {
    setKeys({ inspectionID, inspectionName: 'Barn', companyID: 1, userID: 'tom' })
    await setStore('inspection', [inspection({ inspectionID })])
    await makeTextFileApp()
    renameJobOfFiles(-2, 1007)
  }
  await clearIDBStoreP('inspection')
  await removeSentFiles()
  expect([...files.keys()]).toEqual(['1007.txt'])
})

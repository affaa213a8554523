import { expect, test, vi } from 'vitest'
import {
  addJobToSavedFileData,
  createIDBStores,
  markJobFromSavedFileDataAsSynced,
  removeLocalStore,
  savedFiles,
  setKeys,
} from '#store'
import { clearUser } from './clear-user.ts'

const save = (jobFileName: string) =>
  addJobToSavedFileData({ inspectionID: 7, jobName: 'Unit 4' }, jobFileName, new Date(), true)
const unsent = () =>
  savedFiles()?.flatMap(({ jobFileName, jobFileHasUnsavedData }) => (jobFileHasUnsavedData ? jobFileName : []))

/** The last user's job may go into a file when the next one has logged in already. */
async function change(from: string, to: string, lastFile: string): Promise<void> {
  setKeys({ userID: to, dataOwnerID: from })
  save(lastFile)
  await clearUser()
  setKeys({ dataOwnerID: undefined })
}

test('whoever comes back to a browser is still told of his own job files, and of nobody else’s', async () => {
  await createIDBStores()
  setKeys({ userID: 'tom' })
  save('tom-1.txt')
  await change('tom', 'ellen', 'tom-2.txt')
  expect(unsent()).toEqual([])
  // What she sends is not what his file holds.
  markJobFromSavedFileDataAsSynced(7)
  await change('ellen', 'tom', 'ellen.txt')
  expect(unsent()).toEqual(['tom-2.txt'])
})

test('whoever has the phone next is told what is left to send in its job files, and nobody once he has sent it', async () => {
  vi.stubGlobal('Capacitor', { getPlatform: () => 'android' })
  removeLocalStore('savedFileData')
  await change('tom', 'ellen', '7.txt')
  expect(unsent()).toEqual(['7.txt'])
  markJobFromSavedFileDataAsSynced(7)
  setKeys({ userID: 'tom' })
  expect(unsent()).toEqual([])
})

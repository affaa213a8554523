import { expect, test } from 'vitest'
import { addJobToSavedFileData, createIDBStores, markJobFromSavedFileDataAsSynced, savedFiles, setKeys } from '#store'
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

test('whoever comes back to a device is still told of his own job files, and of nobody else’s', async () => {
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

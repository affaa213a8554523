import { blockID, csDeleted, htmlPage } from '#config'
import { perform } from '#forms'
import { editTestLocal, type Test } from '#records'
import { MoveToBlock, RefreshPage } from '#screens'
import { setStatus } from '#shell'
import { getLocalStore } from '#store'
import { readAll, setActiveRowWhenItemDelete } from '#tables'
import { phrases } from '#texts'
import { makeCurrent, openTest } from './add.ts'

export const gotoTestList = (): Promise<boolean> =>
  MoveToBlock(blockID.iTestTable, RefreshPage, { page: htmlPage.csTestResults })

/** Only the record changes: its observations and its asset stay. Nothing when the device has no such test. */
export const deletetestLocal = (testID: string): Promise<Test | undefined> =>
  editTestLocal(testID, { statusCode: csDeleted })

/** Of the job's tests the last by key. The link of an asset to the job is no test: it must not take results. */
export const getFirsttestLocal = async (iInspection: number | null): Promise<Test | undefined> =>
  (await readAll('test')).findLast(
    ({ inspectionID, statusCode }) => String(inspectionID) === String(iInspection) && statusCode === openTest,
  )

async function ontestDeleted(testID: string): Promise<unknown> {
  setActiveRowWhenItemDelete(getLocalStore('currentBlock'), testID)
  if (getLocalStore('testID') !== testID) return RefreshPage()
  const next = await getFirsttestLocal(getLocalStore('inspectionID'))
  if (next) makeCurrent(next.testID, next.testName)
  // A list stays where it is; the page of the deleted test has nothing left to show.
  return !next && getLocalStore('sPage') === htmlPage.csTest ? gotoTestList() : RefreshPage()
}

/** Deletes a test, an appliance test or the link of an asset to the job, and draws the page again. */
export async function deleteTest(testID: string): Promise<void> {
  setStatus(phrases.Deleting, 2000)
  if (await perform('deletetestLocal', () => deletetestLocal(testID))) await ontestDeleted(testID)
}

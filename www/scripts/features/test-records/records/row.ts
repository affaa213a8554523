import { stored } from '#base'
import { blockID } from '#config'
import { mayDelete } from '#installation'
import { addNewObservationLocal } from '#observations'
import { checkForPageRedirect } from '#platform'
import type { Test } from '#records'
import { isLive } from '#records'
import { setPageLoaded } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore } from '#store'
import { clickedColumn, readList, rowTag } from '#tables'
import { csDeleteConfirm, fill } from '#texts'
import { makeCurrent } from './add.ts'
import { deleteTest } from './delete.ts'
import { gotoTest } from './new-test.ts'

/** The cell shows "+" for a test without observations and adds the first; a number only leads to those it counts. */
function openObservations({ testID, testName, assetID }: Test): Promise<void> {
  if (!readList('observation').some((one) => isLive(one) && one.obsTestID === testID))
    addNewObservationLocal({
      iInspection: getLocalStore('inspectionID'),
      assetID,
      testID,
      sobservationText: testName ?? '',
    })
  return gotoTest(blockID.iObservationTable)
}

async function askDeleteTest({ testID, testName }: Test): Promise<void> {
  if (testID && (await mayDelete(fill(csDeleteConfirm, '', stored(testName))))) await deleteTest(testID)
}

export async function testLinkClick(row: HTMLElement, event: Event): Promise<void> {
  const target = event.target as Element
  const test = await getIDBStoreFromPrimaryKeyP('test', rowTag(row).record).catch(() => undefined)
  if (!test) return setPageLoaded()
  if (target.closest('.delete-button')) return askDeleteTest(test)
  const link = target.closest('.detailLink') ?? target
  const isCount = clickedColumn(link) === 'Observation'
  if (!checkForPageRedirect(link) || !(isCount || link.matches('.nameCell'))) return setPageLoaded()
  makeCurrent(test.testID, test.testName)
  return isCount ? openObservations(test) : gotoTest(blockID.iTestResult)
}

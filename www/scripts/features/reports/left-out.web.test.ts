import { expect, test } from 'vitest'
import { blockID, filterType, iSupplyTypeMain, iSupplyTypeNone, outcomeTypeID } from '#config'
import { findBlock, findBlockHtmlForFilter } from '#content'
import { board, circuit, inspection, scheduleInspection } from '#records'
import { clearIDBStoreP, createIDBStores, setKeys, setStore } from '#store'
import { joinReports } from './join.ts'

/** What the page before the report warns of. */
async function warnings(jobType: number): Promise<(string | null)[]> {
  const preview = findBlockHtmlForFilter(jobType).find((each) => each.blockID === blockID.iPreviewReport)
  document.body.innerHTML = preview?.blockHtml ?? ''
  await findBlock(blockID.iPreviewReport)?.fBlockFillFunction?.()
  return [...document.querySelectorAll('.well:not(.hide)')].map((well) => well.textContent)
}

test('before the report its page names a board that has lost its supply, which no report prints', async () => {
  await createIDBStores()
  joinReports()
  setKeys({ filterID: filterType.iEICRFilter, inspectionID: 7 })
  const fed = (boardName: string, boardSupplyType: number) => board({ boardID: boardName, boardName, boardSupplyType })
  await setStore('board', [fed('Intake', iSupplyTypeMain), fed('Barn &amp; yard', iSupplyTypeNone)])
  expect(await warnings(filterType.iEICRFilter)).toEqual([
    expect.stringMatching(/^Barn & yard: This board will not be displayed in reports/),
  ])
})

test('and what a checklist says "No" to, also one of another edition, and how much has no answer yet', async () => {
  const filterID = filterType.iSPIRFilter
  setKeys({ filterID, inspectionID: 8 })
  await clearIDBStoreP('board')
  await setStore('inspection', [inspection({ inspectionID: 8, filterID })])
  // The last one is of another kind of certificate, which the job was before.
  const answered = [13401, 3401, 12].map((scheduleItemID) =>
    scheduleInspection({ inspectionID: 8, scheduleItemID, outcomeID: outcomeTypeID.ciOutcomeN }),
  )
  await setStore('scheduleInspection', answered)
  await setStore('board', [board({ boardID: 'b', boardSupplyType: iSupplyTypeMain })])
  await setStore('circuit', [circuit({ circuitID: 'c', boardID: 'b' })])
  expect(await warnings(filterID)).toEqual([
    'Items without an outcome: 31Circuits without a reading: 1',
    expect.stringMatching(/^These values are not in order:(.+: No){2}$/),
  ])
})

import { expect, test } from 'vitest'
import { blockID, filterType, iSupplyTypeMain, iSupplyTypeNone } from '#config'
import { findBlock, findBlockHtmlForFilter } from '#content'
import { board } from '#records'
import { createIDBStores, setKeys, setStore } from '#store'
import { joinReports } from './join.ts'

test('before the report its page names a board that has lost its supply, which no report prints', async () => {
  await createIDBStores()
  joinReports()
  setKeys({ filterID: filterType.iEICRFilter, inspectionID: 7 })
  const fed = (boardName: string, boardSupplyType: number) => board({ boardID: boardName, boardName, boardSupplyType })
  await setStore('board', [fed('Intake', iSupplyTypeMain), fed('Barn &amp; yard', iSupplyTypeNone)])
  const preview = findBlockHtmlForFilter(filterType.iEICRFilter).find((each) => each.blockID === blockID.iPreviewReport)
  document.body.innerHTML = preview?.blockHtml ?? ''
  await findBlock(blockID.iPreviewReport)?.fBlockFillFunction?.()
  const wells = [...document.querySelectorAll('.well:not(.hide)')].map((well) => well.textContent)
  expect(wells).toEqual([expect.stringMatching(/^Barn & yard: This board will not be displayed in reports/)])
})

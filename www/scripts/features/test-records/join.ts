import { on } from '#base'
import { blockID } from '#config'
import { findBlock, setBlockHooks } from '#content'
import { FillDDL, generateTIList } from '#forms'
import { screensAsks } from '#screens'
import { registerDialogs } from '#shell'
import { getLocalStore, keepRule, setStore } from '#store'
import { onRowClick } from '#tables'
import { showCorrectionChart } from './page/correction-chart.ts'
import { LoadGraphData, ReloadTestChartAndSummaryData } from './page/draw.ts'
import { offerWhole } from './received/list.ts'
import { offerToTest } from './received/use.ts'
import { gotoTestList } from './records/delete.ts'
import { createTestBtnClick, newTestModalClick } from './records/new-test.ts'
import { testLinkClick } from './records/row.ts'
import { untouchedTestsGiveWay } from './records/second-test.ts'

/** A test has a tester of its own and may be of any kind, so every instrument in use is offered. */
function offerInstruments(): void {
  const iBlock = blockID.iTestResult
  const fill = findBlock(iBlock)?.fBlockDataFillFunction
  const fBlockDataFillFunction = () => {
    fill?.()
    const cntParent = document.querySelector<HTMLElement>('select.jsTI')
    void FillDDL({ cntParent, ddlType: 'ti', ddlList: generateTIList(null, null), iBlock })
  }
  setBlockHooks({ [iBlock]: { fBlockDataFillFunction } })
}

/** The tests of an asset. Their blocks are offered with the assets that lead to them. */
export function joinTestRecords(): void {
  // An instrument that was sending into the page before has lost it.
  if (getLocalStore('finalResult') === 'N') void setStore('finalResult', 'Y')
  offerInstruments()
  keepRule(untouchedTestsGiveWay)
  offerWhole(offerToTest)
  registerDialogs(
    ['new-test-modal', 'tempCorrectionModal', 'getdata-modal', 'bluetooth-storage-modalHV'],
    () => import('./dialog-bodies.ts'),
  )
  screensAsks.ReloadTestChartAndSummaryData.answer(ReloadTestChartAndSummaryData)
  onRowClick('test', testLinkClick)
  on('click', '.display-new-test-modal', () => void newTestModalClick())
  on('click', '.new-test-submit', () => void createTestBtnClick())
  on('click', '.backtoTestsTable', () => void gotoTestList())
  on('click', '.jsCorrectionChart', () => void showCorrectionChart())
  on('change', '.GraphRadio', LoadGraphData)
  for (const action of ['importTestResults', 'deleteTestResults', 'deleteALLTestResults'] as const)
    on('click', `.${action}`, async () => (await import('./received/picker.ts'))[action]())
  on('beforeinput', '.hvtempCorrectionFactor', (event) => {
    if (/[^\d.,-]/.test((event as InputEvent).data ?? '')) event.preventDefault()
  })
  // With every letter, as the factor itself is stored: the record never holds readings corrected by another.
  on('input', '.hvtempCorrectionFactor', () => void ReloadTestChartAndSummaryData())
}

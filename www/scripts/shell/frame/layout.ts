import { blockID } from '../../config/index.ts'
import { getLocalStore } from '../../store/index.ts'
import { type PinState, showHideInJobMenu } from './sideMenu.ts'

/** Blocks that use the whole height: their lists and documents end at the window's edge. */
const withoutFooter: readonly (number | null)[] = [
  blockID.iPreviewReport,
  blockID.iTestInstrumentSummaryArchived,
  blockID.iAllAssetsTable,
  blockID.iAllAssetsTableArchived,
  blockID.iCircuitSummaryTEIC,
  blockID.iRCDSummaryTEIC,
]

/** Puts the frame around a redrawn page in order. All heights and places are the style sheet's. */
export function checkSetBlockViewportLayout(): void {
  const frame = document.getElementById('mainForm')
  // In an open job a phone held sideways keeps its height for the form.
  frame?.classList.toggle('display-noheader', Number.isInteger(getLocalStore('filterID')))
  document.getElementById('footer')?.classList.toggle('hide', withoutFooter.includes(getLocalStore('currentBlock')))
  showHideInJobMenu(getLocalStore<PinState>('pinMenu'))
}

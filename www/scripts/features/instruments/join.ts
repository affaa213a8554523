import { on } from '#base'
import { blockID } from '#config'
import { findBlock, joinFeature, setBlockHooks } from '#content'
import { fillTIDDL, formsAsks } from '#forms'
import { registerDialogs } from '#shell'
import { onRowClick } from '#tables'
import { addToRegister, createTIBtnClick } from './add.ts'
import { inspCreateTI } from './add-from-list.ts'
import { fillSelectedTIListItemForKZR } from './choose.ts'
import { deleteCurrentTI } from './delete.ts'
import { tiLinkClick } from './table.ts'

/** The job's own instruments stand with its inspector. */
function fillInspectorLists(): void {
  const block = blockID.iinspectorDetails
  const fill = findBlock(block)?.fBlockDataFillFunction
  const fBlockDataFillFunction = () => {
    fill?.()
    void fillTIDDL(block)
  }
  setBlockHooks({ [block]: { fBlockDataFillFunction } })
}

/** The company's test instruments. */
export function joinInstruments(): void {
  joinFeature('register')
  fillInspectorLists()
  registerDialogs(['new-ti-modal'], () => import('./dialog-bodies.ts'))
  formsAsks.inspCreateTI.answer(inspCreateTI)
  onRowClick('ti', tiLinkClick)
  on('click', '.display-new-ti-modal, .addTI', () => void addToRegister())
  on('click', '.new-ti-submit', () => void createTIBtnClick())
  on('click', '.delTI', () => void deleteCurrentTI())
  on('change', 'select.jsTI', (_event, list) => void fillSelectedTIListItemForKZR(list as HTMLSelectElement))
}

import { isApp, whichDevice } from '../../platform/index.ts'
import { blockName } from '../../texts/index.ts'
import { button, fillSlot } from './button.ts'

/** Android's browsers have no viewer for documents inside a page. */
const showsInPage = (): boolean => !isApp() && whichDevice() !== 'android'

export const ButtonsPreviewReport = (): void =>
  fillSlot(
    'btnDivTopPrevRep',
    button(
      'previewReportTop',
      `btn-blue ${showsInPage() ? 'inpagepreview' : 'downloadreport'}`,
      blockName.csBlockPreviewReport,
    ),
  )

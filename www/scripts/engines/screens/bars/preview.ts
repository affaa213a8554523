import { isApp, whichDevice } from '#platform'
import { blockName } from '#texts'
import { button, fillSlot } from './button.ts'
import { neighbours } from './next.ts'

/** Inside a page Android's browsers show no document, and those of other phones and tablets only its first sheet. */
const showsInPage = (): boolean =>
  !isApp() && whichDevice() !== 'android' && navigator.pdfViewerEnabled && !matchMedia('(pointer: coarse)').matches

export const ButtonsPreviewReport = (): void =>
  fillSlot(
    'btnDivTopPrevRep',
    button(
      'previewReportTop',
      `btn-blue ${showsInPage() ? 'inpagepreview' : 'downloadreport'}`,
      blockName.csBlockPreviewReport,
    ),
    neighbours(-1),
  )

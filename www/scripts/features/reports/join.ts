import { on } from '#base'
import { blockID } from '#config'
import { findBlock, joinFeature } from '#content'
import { jobsAsks } from '#jobs'
import { DisplayControlsPreviewReport, FillReportSelect, screensAsks } from '#screens'
import { openAnnounced, registerDialogs } from '#shell'
import { offerInRows } from '#tables'
import {
  chosenReportType,
  previewBoard,
  previewFromPage,
  previewFromTrigger,
  previewTestGroups,
  showChosenReport,
} from './buttons.ts'
import { createReportOffline } from './certificate/offer.ts'
import { closeHint, sendEmailButtonFunction, viewReport } from './display.ts'
import { warnOfBoardsLeftOut } from './left-out.ts'
import { warnOfWrongValues } from './not-in-order.ts'
import { clearPrintOptions, fillPrintOptionsCheckboxes, toggleOptions } from './options.ts'
import { createReportFromTag } from './request.ts'

const clicks: Readonly<Record<string, (element: HTMLElement) => unknown>> = {
  '.inpagepreview': () => previewFromPage(true),
  '.downloadreport': () => previewFromPage(false),
  '.preview-button': previewFromTrigger,
  '.preview-board': previewBoard,
  '.preview-test-groups': previewTestGroups,
  '.preview-assettests-button-inlist': ({ id }) => openAnnounced().then(() => createReportFromTag(id)),
  '.create-report-offline': () => openAnnounced().then(() => createReportOffline(chosenReportType())),
  '.revealOptsBtn': toggleOptions,
  '#clearPrintOptionsBtn': clearPrintOptions,
  '#viewPDF': viewReport,
  '#sendPDF': sendEmailButtonFunction,
  '.pdf-usr-info': closeHint,
}

function fillPreview(): void {
  FillReportSelect()
  DisplayControlsPreviewReport()
  showChosenReport()
}

/** Certificates and reports, which the service makes from what it holds of a job. */
export function joinReports(): void {
  // The rooms below have warnings of their own for this page.
  const warn = findBlock(blockID.iPreviewReport)?.fBlockFillFunction
  const fBlockFillFunction = (): unknown => {
    fillPreview()
    return Promise.all([warnOfBoardsLeftOut(), warnOfWrongValues(), warn?.()])
  }
  joinFeature('reports', { [blockID.iPreviewReport]: { fBlockFillFunction } })
  registerDialogs(['preview-report-modal', 'preview-report-options'], () => import('./dialog-bodies.ts'))
  registerDialogs(['edit-profile-modal'], () => import('./profile/dialog-bodies.ts'))
  screensAsks.fillPrintOptionsCheckboxes.answer(fillPrintOptionsCheckboxes)
  jobsAsks.createReportFromTag.answer(createReportFromTag)
  offerInRows('board', 'preview-board')
  on('change', '.select-report-type', showChosenReport)
  for (const [selector, act] of Object.entries(clicks))
    on('click', selector, (event, element) => {
      event.preventDefault()
      void act(element)
    })
}

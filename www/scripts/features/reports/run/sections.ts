/** The service makes a report section by section, strictly one after another. */
import { decodeHTML, writeById } from '#base'
import { pollTaskFinished, ServiceFailure } from '#cloud'
import { boardFormTypeAssocType, reportSectionType } from '#config'
import { isLive } from '#records'
import { getLocalStore } from '#store'
import { csReportCreating, csReportSaving, phrases } from '#texts'
import { mayHaveEVChecklist, type ReportDefinition, type Section, sectionListOf } from '../definitions.ts'
import { moveBar, type ReportDialog, ReportFailure, showParts, updatePreviewReportStatus } from '../dialog.ts'
import type { PrintOptions } from '../options.ts'
import type { RunRequest } from '../params.ts'
import { askReportService } from '../service.ts'
import { boardsOf, isBoardSection, sortAndPrintBoards } from './boards.ts'
import { estimateProgress } from './estimate.ts'
import { kindOf } from './units.ts'

/** A report on its way. */
export interface Run {
  dialog: ReportDialog
  definition: ReportDefinition
  pvwParams: RunRequest
  chosen: PrintOptions
}

const withObservations: readonly number[] = [
  reportSectionType.ciRepObservations,
  reportSectionType.ciRepSchedulesObservations,
  reportSectionType.ciRepExtentLimitationsObs,
  reportSectionType.ciRepCommentsOnExisting,
]

async function createSection({ dialog, pvwParams }: Run, { iSection, sSection }: Section): Promise<void> {
  const { iPreviewType, PreviewName, noStages, SupplyID, iFilterID, sArea = null, ...passedOn } = pvwParams
  const order = withObservations.includes(iSection) && (await askReportService(dialog, 'GetObsPrintOrder', pvwParams))
  const rptParams = {
    ...passedOn,
    iSectionType: iSection,
    sSection,
    sArea,
    obsPrintOrder: order || undefined,
    lang: getLocalStore('Lang'),
    deviceID: getLocalStore('deviceID'),
    taskDescription: `runSectionList, reportType ${pvwParams.iReportType}, section ${iSection}`,
  }
  const task = await askReportService<{ TaskID: unknown } | null>(dialog, 'CreateSectionV7', rptParams).catch(
    (error) => {
      if (!(error instanceof ServiceFailure)) throw error
    },
  )
  if (!task?.TaskID) return dialog.missing(sSection)
  const { Result } = await dialog.whileOnline(
    pollTaskFinished<{ PageList: unknown; Message?: string }>(
      task.TaskID,
      'getAjaxReportP',
      'PollSectionFinished',
      '',
      '',
    ),
  )
  pvwParams.iPages = Result.PageList
  if (Result.Message) dialog.remark(decodeHTML(Result.Message))
}

/** Returns how many sections the service was asked for. */
async function runSectionList(run: Run, sectionList: readonly Section[]): Promise<number> {
  const { dialog, pvwParams } = run
  const isSingle = sectionList.length === 1
  let asked = 0
  for (const [at, section] of sectionList.entries()) {
    const line = `${isSingle ? '' : `${at + 1}. `}${csReportCreating} ${section.sSection}`
    writeById('progressReport', line)
    moveBar('progressBar', at / sectionList.length)
    if (isBoardSection(section, pvwParams)) {
      asked += await sortAndPrintBoards(dialog, pvwParams, section, line)
      continue
    }
    const stop = isSingle ? await estimateProgress(dialog, pvwParams.iReportType, line) : undefined
    await createSection(run, section).finally(stop)
    asked += 1
  }
  return asked
}

/** By the job's own boards: what the device remembers is about the job that was open last. */
async function hasEVBoard({ dialog, definition, pvwParams }: Run): Promise<boolean> {
  if (!mayHaveEVChecklist(definition)) return false
  const boards = await boardsOf(dialog, pvwParams, reportSectionType.ciRepboard)
  return boards.some((board) => isLive(board) && kindOf(board) === boardFormTypeAssocType.iEVChargingPoint)
}

/** Settles when the file that the request names is complete. */
export async function runReport(run: Run): Promise<void> {
  const { dialog, definition, pvwParams, chosen } = run
  const sectionList = sectionListOf(definition, chosen, await hasEVBoard(run))
  Object.assign(pvwParams, { iPages: [], PreviewName: definition.reportTitle, noStages: sectionList.length })
  updatePreviewReportStatus('')
  showParts(['progressBarDiv', 'progressDiv'], true)
  if ((await runSectionList(run, sectionList)) === 0) throw new ReportFailure(phrases.NoBoardToPrint)

  writeById('progressReport', csReportSaving)
  moveBar('progressBar', 1)
  const { iInspection, iReportType, sReportFile, gSupplyID } = pvwParams
  const params = { iInspection, iReportType, sReportFile, gSupplyID, lang: getLocalStore('Lang') }
  if ((await askReportService(dialog, 'CompleteReport', params)) !== true) throw new Error('CompleteReport refused')
}

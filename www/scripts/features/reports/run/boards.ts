/** Sections that the service makes unit by unit. */
import { html, writeById } from '#base'
import { getAjaxReportP } from '#cloud'
import { htmlPage, reportSectionType, reportType } from '#config'
import type { Board } from '#records'
import { getLocalStore, getStoreP } from '#store'
import { phrases } from '#texts'
import type { Section } from '../definitions.ts'
import { moveBar, type ReportDialog, showParts } from '../dialog.ts'
import { boardsLeftOut } from '../left-out.ts'
import type { RunRequest } from '../params.ts'
import { askReportService } from '../service.ts'
import { orderUnits } from './units.ts'

const { ciRepboard, ciSolarUnit, ciOriginalSolarUnit, ciRepDBChart, ciTEICScheduleOfCircuits } = reportSectionType
const ofUnits: readonly number[] = [
  ciRepboard,
  ciSolarUnit,
  ciOriginalSolarUnit,
  ciRepDBChart,
  ciTEICScheduleOfCircuits,
]

export const isBoardSection = ({ iSection }: Section, { iReportType }: RunRequest): boolean =>
  ofUnits.includes(iSection) && iReportType !== reportType.iTEICBoardReport

/** There the device holds the records of another job, or of none. */
export const isOnJobsList = (): boolean => getLocalStore('sPage') === htmlPage.csJobs

/** Rejects when they cannot be read: a report without its boards must not pass for one of a job that has none. */
export async function boardsOf(dialog: ReportDialog, pvwParams: RunRequest, iSectionType: number): Promise<Board[]> {
  if (iSectionType === ciTEICScheduleOfCircuits)
    return JSON.parse(await askReportService<string>(dialog, 'GetBoardsForSupply', pvwParams))
  // Another tab may have opened another job since the report was asked for.
  if (isOnJobsList() || pvwParams.iInspection !== getLocalStore('inspectionID'))
    return JSON.parse(await askReportService<string>(dialog, 'GetBoardsForInspection', { ...pvwParams, iSectionType }))
  return dialog.whileOnline(getStoreP('board', 'data'))
}

function changeSecondaryProgressBar(line: string, count: number, total: number, objectName: string): void {
  writeById(
    'progressReport',
    html`${line}<div id="objectsProgressBar" class="progress"><div id="objectsProgressCompleted"></div></div>
      <p class="creationProgressBar">${count - 1}/${total} ${phrases.Created2}: ${objectName} ${phrases.InProgress}</p>`,
  )
  moveBar('objectsProgressCompleted', count / total)
}

/** `line` names the section in the progress. Answers how many units there were. */
export async function sortAndPrintBoards(
  dialog: ReportDialog,
  pvwParams: RunRequest,
  { iSection }: Section,
  line: string,
): Promise<number> {
  const { PreviewName, iInspection, iReportType, sReportFile, noStages, gSupplyID } = pvwParams
  const { bAddSignatures, bLandscapeSchedules, bNumberObservations } = pvwParams
  const pvwParms = {
    ...{ PreviewName, iInspection, iReportType, sReportFile, noStages, gSupplyID },
    ...{ bAddSignatures, bLandscapeSchedules, bNumberObservations, lang: getLocalStore('Lang') },
  }
  const boards = await boardsOf(dialog, pvwParams, iSection)
  // Inside the job its page has named them.
  if (isOnJobsList()) for (const line of boardsLeftOut(boards)) dialog.remark(line)
  const units = orderUnits(boards, iSection, iReportType)
  if (iReportType === reportType.iBoardsReport) showParts(['progressBarDiv'], false)
  for (const [at, { name, fields }] of units.entries()) {
    changeSecondaryProgressBar(line, at + 1, units.length, name)
    const { result } = await dialog.whileOnline(
      getAjaxReportP<{ PageList: unknown } | null>('CreateSection', {
        ...pvwParms,
        ...fields,
        iPages: pvwParams.iPages,
      }),
    )
    if (!result) throw new Error(`Creating board/area ${at} of ${units.length}`)
    if (result === 'Timed out') dialog.missing(name)
    else pvwParams.iPages = result.PageList
  }
  return units.length
}

/** The buttons that ask for a report. Each goes on only while the service can be reached. */
import { partOf } from '#base'
import { isOnline } from '#cloud'
import { boardFormTypeAssocType, filterType, reportType } from '#config'
import type { Board } from '#records'
import { getReportTypeFromFilter, openAnnounced, setPageLoaded, setPageLoading } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, trace } from '#store'
import { hasOfflineCertificate } from './certificate/offer.ts'
import { clearReport, displayOfflineMessage } from './display.ts'
import { filterControlGroups } from './options.ts'
import type { RunRequest } from './params.ts'
import { createReport, makeReport } from './request.ts'
import { areaKinds, kindOf, solarKinds } from './run/units.ts'

/** `word` names the occasion to the service, which knows the usual one in this spelling. */
async function ifReachable(then: () => Promise<void>, word = 'createCertififcate'): Promise<void> {
  await openAnnounced()
  setPageLoading()
  if (await isOnline(word)) await then()
  else displayOfflineMessage()
}

/** The one in the preview page's list. A job type without reports gives -1, of which there is none. */
export const chosenReportType = (): number =>
  Number(document.querySelector<HTMLSelectElement>('.select-report-type')?.value || (getReportTypeFromFilter() ?? -1))

/** The preview page offers what suits the chosen report. */
export function showChosenReport(): void {
  const area = document.querySelector('.preview-options')
  if (area) filterControlGroups(chosenReportType(), area)
  document.querySelector('.offline-certificate')?.classList.toggle('hide', !hasOfflineCertificate(chosenReportType()))
}

export const previewFromPage = (inPage: boolean): Promise<void> =>
  ifReachable(() => {
    clearReport()
    return createReport(chosenReportType(), { options: 'page', inPage })
  })

/** Its id holds the type of report in the second place. */
export const previewFromTrigger = ({ id }: HTMLElement): Promise<void> =>
  ifReachable(() => createReport(Number(id.split('*')[1]), { options: 'dialog' }))

export const previewTestGroups = (): Promise<void> => ifReachable(() => createReport(reportType.iPATTestGroupList, {}))

function requestOf(board: Board): RunRequest {
  const kind = kindOf(board)
  const isTemporary =
    kind === boardFormTypeAssocType.iDistributionBoard && getLocalStore('filterID') === filterType.iTEICFilter
  const ofBoard = isTemporary ? reportType.iTEICBoardReport : reportType.iSingleBoard
  const type = solarKinds.includes(kind) ? reportType.iSingleSolar : ofBoard
  return {
    iInspection: getLocalStore('inspectionID'),
    iPreviewType: type,
    iReportType: type,
    gBoardID: board.boardID,
    bAddSignatures: false,
    bLandscapeSchedules: false,
    ...(areaKinds.includes(kind) && { sArea: board.boardArea ?? null }),
  }
}

/** The button stands in the board's row, with the id of a cell. */
export const previewBoard = ({ id }: HTMLElement): Promise<void> =>
  ifReachable(async () => {
    const board = await getIDBStoreFromPrimaryKeyP('board', partOf(id, 'record')).catch(() => undefined)
    if (board) return makeReport({ pvwParams: requestOf(board) })
    trace('previewBoard', `Getting boards IDB | ${id}`)
    setPageLoaded()
  }, 'createCertificate')

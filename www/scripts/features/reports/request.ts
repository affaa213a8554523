/** From the user's wish for a report to its file: checks, options and questions first, then the service. */
import { isOnline } from '#cloud'
import { htmlPage, reportType } from '#config'
import { jobID } from '#records'
import { displayAlertMessage, setPageLoading, showAlert } from '#shell'
import { getLocalStore, logError, setStore } from '#store'
import { unsentWork } from '#sync'
import { readList } from '#tables'
import { csReportFail, csReportOffline, errAlert, phrases } from '#texts'
import { definitionOf } from './definitions.ts'
import { Cancelled, ReportDialog, ReportFailure } from './dialog.ts'
import { showReport } from './display.ts'
import {
  askPrintOptions,
  getPreviewOptionsForReportType,
  type PrintOptions,
  printChoices,
  savePrintOptions,
} from './options.ts'
import { newRequest, ofSupply, type RunRequest } from './params.ts'
import { promptForProfile } from './profile/prompt.ts'
import { getReportFile } from './run/files.ts'
import type { Run } from './run/sections.ts'
import { askReportService, sendEverything } from './service.ts'
import { certifiesNewWork, hasOpenDanger } from './warnings.ts'

interface Order {
  pvwParams: RunRequest
  /** Where its print options come from. Without any, it is made without a question. */
  options?: 'page' | 'dialog'
  /** Shown in the preview page, not behind a button. */
  inPage?: boolean
  /** The user knows of findings that speak against it. */
  isWarned?: boolean
}

/** The device holds the findings of one job only. */
const findingsSpeakAgainst = ({ iInspection, iPreviewType }: RunRequest): boolean =>
  certifiesNewWork(iPreviewType) &&
  iInspection === getLocalStore('inspectionID') &&
  hasOpenDanger(readList('observation'))

/** Only the open job is sent, and a job made on the device gets its id from the service by this. */
async function sendJob({ dialog, pvwParams }: Run, sLocation: string): Promise<void> {
  const isOpenJob = pvwParams.iInspection === getLocalStore('inspectionID')
  await sendEverything(dialog, sLocation)
  // Any other id stays: another tab may have opened another job meanwhile.
  if (Number(pvwParams.iInspection) < 0)
    pvwParams.iInspection = isOpenJob ? getLocalStore('inspectionID') : (jobID(pvwParams.iInspection) as number | null)
  const { jobs } = await unsentWork()
  if (jobs.includes(Number(pvwParams.iInspection))) throw new ReportFailure(phrases.OpenJobBeforeReport)
}

function choose(run: Run, chosen: PrintOptions): void {
  run.chosen = chosen
  Object.assign(run.pvwParams, printChoices(chosen))
}

async function prepare(run: Run, { options }: Order): Promise<void> {
  const { dialog, pvwParams } = run
  if (options === 'page') choose(run, savePrintOptions())
  await sendJob(run, options === 'dialog' ? 'Report - run' : 'Report - run in page')
  if (!options || getPreviewOptionsForReportType(pvwParams.iPreviewType).length === 0) return
  if (options === 'dialog') choose(run, await askPrintOptions(dialog, pvwParams.iPreviewType))
  const isAsked = await promptForProfile(dialog, pvwParams.bAddSignatures === true)
  // A signature or a logo that was added there has to be on the report, as a reading that a tester has sent meanwhile.
  if (isAsked || (await unsentWork()).changes > 0) await sendJob(run, 'Report - profile')
  await dialog.showProgress()
  if (!pvwParams.bNumberObservations) return
  await askReportService(dialog, 'NumberObservations', pvwParams)
  await sendJob(run, 'Observations numbered')
}

/** However it ends, the dialog says so. */
export async function makeReport(order: Order): Promise<void> {
  const { pvwParams, inPage = false } = order
  const definition = definitionOf('sArea' in pvwParams ? reportType.iSingleArea : pvwParams.iReportType)
  if (!definition) return showAlert({ sMessage: phrases.JobHasNoReport })
  const dialog = new ReportDialog(definition.reportTitle)
  const run: Run = { dialog, definition, pvwParams, chosen: {} }
  try {
    await prepare(run, order)
    // A colleague's may have come with the synchronisation.
    if (!order.isWarned && findingsSpeakAgainst(pvwParams))
      displayAlertMessage({ sMessage: errAlert.csAlertObsInvalidEIC })
    await showReport(run, await getReportFile(run), inPage)
  } catch (error) {
    if (error instanceof Cancelled || !dialog.isOpen) return
    logError('createReport', `Report type: ${pvwParams.iReportType} | ${error}`)
    const reason = error instanceof ReportFailure ? error.message : `${definition.reportTitle} ${csReportFail}`
    await dialog.fail(reason)
  }
}

async function checkForSignatures(order: Order): Promise<void> {
  setPageLoading()
  if (await isOnline('preview')) await makeReport(order)
  else showAlert({ sTitleSpn: errAlert.csAlertTitleNoConn, sMessage: csReportOffline })
}

async function checkForWarnings(order: Order): Promise<void> {
  if (!findingsSpeakAgainst(order.pvwParams)) return checkForSignatures(order)
  showAlert({
    sTitleSpn: errAlert.csAlertTitleWarning,
    sMessage: errAlert.csAlertObsInvalidEIC,
    sOKAlertFunction: () => void checkForSignatures({ ...order, isWarned: true }),
  })
}

/** A report of the open job. */
export function createReport(type: number, how: Omit<Order, 'pvwParams'>): Promise<void> {
  const supply = type === reportType.iTEICSingleReport && ofSupply(getLocalStore('supplyID'))
  return checkForWarnings({ ...how, pvwParams: { ...newRequest(getLocalStore('inspectionID'), type), ...supply } })
}

/** "preview*", the id of a job or, in the list of assets, of an asset, "*" and the type of report. */
export function createReportFromTag(sTag: string): Promise<void> {
  const [, id = '', typeText] = sTag.split('*')
  const type = Number(typeText)
  const ofAsset =
    type === reportType.iDCInsulationResistanceAssetTests && getLocalStore('sPage') === htmlPage.csAllAssets
  if (ofAsset) void setStore('assetID', id)
  const pvwParams = ofAsset ? { ...newRequest(0, type), gAssetID: id } : newRequest(Number(jobID(Number(id))), type)
  return checkForWarnings({ pvwParams, options: 'dialog' })
}

/** A report is one file. That of a temporary installation is put together from a file for each supply. */
import { inspectionlessReports, reportType } from '#config'
import type { Supply } from '#records'
import { isLive } from '#records'
import { getStoreP } from '#store'
import { csReportProgressCreateOutFile, phrases } from '#texts'
import { ReportFailure, updatePreviewReportStatus } from '../dialog.ts'
import { ofSupply } from '../params.ts'
import { askReportService } from '../service.ts'
import { isOnJobsList } from './boards.ts'
import { type Run, runReport } from './sections.ts'

async function nameFile({ dialog, pvwParams }: Run): Promise<string> {
  updatePreviewReportStatus(csReportProgressCreateOutFile)
  const withoutJob = inspectionlessReports.find(({ reportTypeID }) => reportTypeID === pvwParams.iReportType)
  if (withoutJob) pvwParams.iFilterID = withoutJob.abbreviation
  const name = await askReportService<string | null>(dialog, 'CreateOutputFileName', pvwParams)
  if (!name) throw new Error('CreateOutputFileName gave no name')
  return name
}

async function createOneReport(run: Run): Promise<string> {
  const name = await nameFile(run)
  run.pvwParams.sReportFile = name
  await runReport(run)
  return name
}

const indexOf = ({ supplyIndex }: Supply): number => (String(supplyIndex ?? '') === '' ? -1 : Number(supplyIndex))

async function suppliesOf({ dialog, pvwParams }: Run): Promise<Supply[]> {
  if (isOnJobsList())
    return (await askReportService<Supply[] | null>(dialog, 'GetSuppliesForInspection', pvwParams)) ?? []
  const supplies = await dialog.whileOnline(getStoreP('supply', 'data'))
  return supplies.filter(isLive).sort((one, other) => indexOf(one) - indexOf(other))
}

async function createReportSet(run: Run, supplies: readonly Supply[]): Promise<string> {
  if (supplies.length === 0) throw new ReportFailure(phrases.NoSupplyToPrint)
  const reportPdfs: string[] = []
  for (const { supplyID } of supplies) {
    Object.assign(run.pvwParams, ofSupply(supplyID))
    reportPdfs.push(await createOneReport(run))
  }
  const sReportFile = await nameFile(run)
  const params = { iInspection: run.pvwParams.iInspection, reportPdfs, sReportFile }
  if ((await askReportService(run.dialog, 'CombineReportFiles', params)) !== true)
    throw new Error('CombineReportFiles refused')
  return sReportFile
}

/** Returns the name of the finished file. */
export const getReportFile = async (run: Run): Promise<string> =>
  run.pvwParams.iReportType === reportType.iTEICReport
    ? createReportSet(run, await suppliesOf(run))
    : createOneReport(run)

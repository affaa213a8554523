import { byId, html, setMarkup } from '#base'
import type { ReportEntry } from '#content'
import { checkShowReportOption } from '#shell'
import { getLocalStore } from '#store'
import { openJobType } from '../place.ts'

/** Editions and regions limit what a report is offered for. */
function isReportOffered(report: ReportEntry, edition: string | null, region: number | null): boolean {
  const { checkShowReportOption: check, showForRegulations, showForRegions } = report
  return (
    (!check || checkShowReportOption(check)) &&
    (!showForRegulations || showForRegulations.includes(edition ?? '')) &&
    (!showForRegions || showForRegions.includes(region ?? -1))
  )
}

export function FillReportSelect(): void {
  const [edition, region] = [getLocalStore('regCompliedWith'), getLocalStore('regionID')]
  const reports = openJobType()?.reportTypes.filter((report) => isReportOffered(report, edition, region)) ?? []
  for (const list of document.querySelectorAll('.select-report-type'))
    setMarkup(
      list,
      html`${reports.map((report) => html`<option value="${report.reportType}">${report.reportAbbrShort}</option>`)}`,
    )
}

const box = (id: string): HTMLInputElement | null => byId(id) as HTMLInputElement | null
const charts = { resistance: '0***3*113*40', current: '0***3*113*41', voltage: '0***3*113*42' }

/** The options show again, and the last report is gone. */
export function DisplayControlsPreviewReport(): void {
  const hints = byId('pdfUsrInformation')
  hints?.replaceChildren()
  hints?.classList.remove('pdfUsrInformation')
  byId('reportSection')?.replaceChildren()
  for (const area of document.querySelectorAll('.preview-options')) area.classList.remove('hide')

  const results = [...document.querySelectorAll<HTMLInputElement>('.select-resultstable')]
  const standard = results[2]
  if (standard && !results.some(({ checked }) => checked)) standard.checked = true
  const resistance = box(charts.resistance)
  if (resistance) resistance.checked = true
  // Print options are no part of a record.
  for (const id of Object.values(charts)) box(id)?.classList.remove('saveControl')
}

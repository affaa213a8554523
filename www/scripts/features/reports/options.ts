/** Print options: the same boxes stand on the preview page and in a dialog, and the last choice ticks both. */
import { html } from '#base'
import { HVPrintResultsDataTable, modalIDs, reportType } from '#config'
import { reportOptionsHtmlBlocks } from '#content'
import { DisplayControlsPreviewReport } from '#screens'
import { isPellmarLogin } from '#shell'
import { getLocalStore, setStore } from '#store'
import { allReportPrintOptions, previewReportOptions as option, phrases } from '#texts'
import { definitionOf } from './definitions.ts'
import type { ReportDialog } from './dialog.ts'
import type { RunRequest } from './params.ts'

/** Ticked or not, by the class of the option's box. */
export type PrintOptions = Readonly<Record<string, boolean>>

/** Pellmar's own forms for these have one layout. */
const onlySigned: readonly number[] = [
  reportType.iBoardsReport,
  reportType.iSingleBoard,
  reportType.iSingleSolar,
  reportType.iSolarUnit,
]

export const getPreviewOptionsForReportType = (type: number): readonly string[] =>
  isPellmarLogin() && onlySigned.includes(type) ? [option.Signatures] : (definitionOf(type)?.previewOptions ?? [])

/** A group's label carries the class of its option as its id. */
export function filterControlGroups(type: number, area: ParentNode): void {
  const offered = getPreviewOptionsForReportType(type)
  for (const label of area.querySelectorAll('.control-label[id]'))
    label.closest('.control-group')?.classList.toggle('hide', !offered.includes(label.id))
}

const storedOptions = (): PrintOptions => getLocalStore('reportPrintOptions') ?? {}

const offeredInputs = (selector: string): HTMLInputElement[] => [
  ...document.querySelectorAll<HTMLInputElement>(`.control-group:not(.hide) ${selector}`),
]

export function fillPrintOptionsCheckboxes(): void {
  const stored = storedOptions()
  for (const name of allReportPrintOptions)
    for (const box of document.querySelectorAll<HTMLInputElement>(`input.${name}`))
      box.checked = stored[name] ?? box.checked
}

/** What the offered boxes say; it is kept for the next report, beside what the others said last. */
export function savePrintOptions(): PrintOptions {
  const ticked = Object.fromEntries(
    allReportPrintOptions.flatMap((name) => offeredInputs(`input.${name}`).map(({ checked }) => [name, checked])),
  )
  void setStore('reportPrintOptions', { ...storedOptions(), ...ticked })
  return ticked
}

const { iNoData, iSummaryData, iFullData } = HVPrintResultsDataTable
/** By the last digit of the control's id. */
const tables: Readonly<Record<string, number>> = { 2: iSummaryData, 4: iFullData }
const charts: Readonly<Record<string, string>> = { 0: 'O', 1: 'A', 2: 'V' }

function getHVoptions(): Partial<RunRequest> {
  const results = offeredInputs(`.${option.ResultsTable}`)
  const boxes = offeredInputs(`.${option.Charts} input`)
  const picked = results.find(({ checked }) => checked)
  return {
    idataTable: results.length > 0 ? (tables[picked?.id.slice(-1) ?? ''] ?? iNoData) : iSummaryData,
    chartsArr: boxes.length > 0 ? boxes.flatMap(({ id, checked }) => (checked && charts[id.slice(-1)]) || []) : ['O'],
  }
}

/** The choices as the service takes them. Read while the controls are still on screen. */
export const printChoices = (chosen: PrintOptions): Partial<RunRequest> => ({
  bAddSignatures: chosen[option.Signatures] ?? false,
  bLandscapeSchedules: chosen[option.LandscapeBoards] ?? false,
  bNumberObservations: chosen[option.NumberObservations] ?? false,
  previewOptions: {
    observationsSection: chosen[option.ObservationsSummary] ?? false,
    patImages: chosen[option.PATImages] ?? false,
  },
  ...getHVoptions(),
})

/** Settles when the user has chosen. Options that this report does not offer count as they were stored. */
export async function askPrintOptions(dialog: ReportDialog, type: number): Promise<PrintOptions> {
  const body = await dialog.show(
    modalIDs.previewReportOptions,
    html`<p>${phrases.SelectOptionsForReport}</p><div class="fields">${reportOptionsHtmlBlocks().map(({ markup }) => markup)}</div>
      <div class="form-buttons"><button type="button" id="clearPrintOptionsBtn" class="btn">${phrases.Clear}</button></div>`,
  )
  filterControlGroups(type, body)
  fillPrintOptionsCheckboxes()
  DisplayControlsPreviewReport()
  await dialog.pressed('savePrintOptions')
  savePrintOptions()
  return storedOptions()
}

export function clearPrintOptions(): void {
  for (const box of offeredInputs('input[type="checkbox"]')) box.checked = false
}

/** The options of the preview page make room for the report. */
export function showOptions(isShown: boolean): void {
  document.querySelector('.reveal-options')?.classList.toggle('reveal-options-flip', isShown)
  document.querySelector('.preview-options')?.classList.toggle('hide', !isShown)
  document.querySelector('.revealOptsBtn')?.setAttribute('aria-expanded', String(isShown))
  document.querySelector('.revealOptsBtnShowHide')?.replaceChildren(isShown ? phrases.HideOptions : phrases.ShowOptions)
}

export const toggleOptions = (): void => showOptions(!document.querySelector('.reveal-options-flip'))

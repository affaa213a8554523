import { html, type Markup } from '#base'
import { filterType } from '#config'
import { type PhraseKey, phrases, previewReportOptions } from '#texts'
import { joined } from './engine/features.ts'

/** What some blocks hold besides fields: surfaces, wells and lists that other rooms find by id or class and fill. */

const well = (id: string, kind = ''): Markup =>
  html`<div id="${id}-well" class="well ${kind} hide"><div id="${id}" role="status"></div></div>`

/** Warnings about findings on an installation certificate, within and outside the scope of the work. */
export const observationWells = (): Markup => html`${well('observation-installation')}${well('observation-existing')}`

/** Speaks up when the overall assessment does not fit the findings. */
export const assessmentWell = (): Markup => well('assessment', 'bad')

/** Names the boards that a report leaves out. */
export const boardsLeftOutWell = (): Markup => well('boards-left-out', 'bad')

/** Counts what a condition report still lacks. */
export const gapsWell = (): Markup => well('gaps', 'warn')

/** Names the values that are not in order. */
export const wrongValuesWell = (): Markup => well('not-in-order', 'bad')

/** The list takes its name from the text that the chosen phrase goes into. */
export const phraseList = (): Markup =>
  html`<div class="fields"><div class="control-group w12"><label class="control-label" for="jsPhrase">${phrases.ChoosePhrase}</label><div class="controls"><select id="jsPhrase" class="jsPhrase whitetext" name="1*4*observationText*0*60*0"><option value=""></option></select><span></span></div></div></div>`

/** A rule hides a button with its row, the element two levels above it. */
const rowWithButton = (marks: string, text: string): Markup =>
  html`<div><span><button type="button" class="btn ${marks}">${text}</button></span></div>`

/** Copies a contact section of the job from the one before it. */
type Copy = readonly [marks: string, text: PhraseKey]

/** What can be done with a contact section as a whole. */
export const contactButtons = (copy?: Copy) => (): Markup =>
  html`${
    joined.has('contacts') &&
    html`<div class="form-buttons">${copy && rowWithButton(copy[0], phrases[copy[1]])}${rowWithButton('btnSaveContact', phrases.SaveToAddressBook)}</div>`
  }`

/** A note about a circuit, which becomes an observation. */
export const circuitNote = (): Markup =>
  html`<p class="form-end"><button type="button" class="btn ainfo">${phrases.AdditionalInformation}</button></p>`

/** Ticked while the job has an observation about the protective conductors of the installation. */
export const protectiveConductorNote = (): Markup =>
  html`<div class="fields"><div class="control-group w12"><label class="choice"><input type="checkbox" class="jsCPC">${phrases.NoteOnProtectiveConductors}</label></div></div>`

/** A record is deleted from the end of its own form. */
export const deletion = (mark: 'deleteBrd' | 'deleteCct' | 'deleteRCDBtn', text: PhraseKey) => (): Markup =>
  html`<p class="form-end"><button type="button" id="${mark}" class="btn ${mark}">${phrases[text]}</button></p>`

/** The circuits that an RCD protects, as links. */
export const protectedCircuits = (): Markup =>
  html`<div class="fields"><div class="control-group w12"><span class="control-label">${phrases.ProtectedCircuits}</span><div class="controls"><div class="jsCctList"></div><span></span></div></div></div>`

export const lightingCode = (): Markup =>
  html`<div class="fields"><div class="control-group w12"><span class="control-label">${phrases.LightingCode}</span><div class="controls"><output class="lgtCode"></output><span></span></div></div></div>`

const box = (option: string, title: PhraseKey, control: Markup): Markup =>
  html`<div class="control-group w6"><label class="control-label" id="${option}">${phrases[title]}</label><div class="controls">${control}<span></span></div></div>`
/** Until the user has chosen otherwise, a report is signed and lists its findings. */
const usual = [previewReportOptions.Signatures, previewReportOptions.ObservationsSummary]
const tick = (option: string, title: PhraseKey): Markup =>
  html`<div class="control-group w6"><div class="controls choice"><input type="checkbox" class="${option}" id="${option}-box"${usual.includes(option) && html` checked`}><label class="control-label" id="${option}" for="${option}-box">${phrases[title]}</label></div></div>`

const chart = (sequence: number, title: PhraseKey): Markup => {
  const id = `0***3*113*${sequence}`
  return html`<label class="choice"><input type="checkbox" class="saveControl" name='${id}' id='${id}'>${phrases[title]}</label>`
}
const data = (last: number, title: PhraseKey): Markup =>
  html`<label class="choice"><input type="radio" class="select-resultstable" name="resultstable*0" id="resultstable*${last}">${phrases[title]}</label>`

/** Print options, each a group whose label carries the option's class as its id: by it a report drops what it lacks. */
export const reportOptionsHtmlBlocks = (): { option: string; markup: Markup }[] => {
  const ticks: [string, PhraseKey][] = [
    [previewReportOptions.Signatures, 'PrintSignatures'],
    [previewReportOptions.CoverPage, 'PrintCoverPage'],
    [previewReportOptions.ContentsPage, 'PrintContentsPage'],
    [previewReportOptions.GlossaryPage, 'PrintGlossary'],
    [previewReportOptions.LandscapeBoards, 'PrintBoardsLandscape'],
    [previewReportOptions.NumberObservations, 'PrintObservationNumbers'],
    [previewReportOptions.ObservationsSummary, 'PrintObservationsSummary'],
    [previewReportOptions.PATImages, 'PrintApplianceImages'],
  ]
  const charts = html`<div class="radios select-charts">${chart(40, 'PrintResistanceChart')}${chart(41, 'PrintCurrentChart')}${chart(42, 'PrintVoltageChart')}</div>`
  // The last digit of the id is the choice: 0 none, 2 summary, 4 all. The third is chosen when none is.
  const results = html`<div class="radios">${data(0, 'PrintNoResults')}${data(2, 'PrintResultsSummary')}${data(4, 'PrintAllResults')}</div>`
  return [
    ...ticks.map(([option, title]) => ({ option, markup: tick(option, title) })),
    { option: previewReportOptions.Charts, markup: box(previewReportOptions.Charts, 'PrintCharts', charts) },
    {
      option: previewReportOptions.ResultsTable,
      markup: box(previewReportOptions.ResultsTable, 'PrintResultsTable', results),
    },
  ]
}

/** The report to preview and its print options; the list is filled for the open job, and its choice hides options. */
export function previewOptions(jobType: number): Markup {
  // The appliance-test page shows no title, and so not the button that stands in it.
  const preview =
    jobType === filterType.iPATFilter &&
    html`<p class="form-buttons"><button type="button" class="btn btn-blue downloadreport">${phrases.PreviewReport}</button></p>`
  const offline = html`<p class="form-buttons offline-certificate hide"><button type="button" class="btn create-report-offline">${phrases.PrintFromDevice}</button><span>${phrases.PrintFromDeviceHint}</span></p>`
  return html`<div class="fields"><div class="control-group w12"><label class="control-label" for="select-report-type">${phrases.ReportToPreview}</label><div class="controls"><select id="select-report-type" class="select-report-type"></select><span></span></div></div>${reportOptionsHtmlBlocks().map(({ markup }) => markup)}</div>${preview}${offline}`
}

export const testGroupsPreview = (): Markup =>
  html`<p class="form-buttons"><button type="button" class="btn btn-blue preview-test-groups">${phrases.PrintTestGroups}</button></p>`

/** Graphs and table of the result in use; their ids are built from that of the control that keeps it. */
export function testResultSurfaces(): Markup {
  const result = '1*44*resultsJSON*0*157*90'
  const series = [
    ['A', 'SeriesCurrent'],
    ['V', 'SeriesVoltage'],
    ['O', 'SeriesResistance'],
  ] as const
  const choices = series.map(
    ([code, title]) =>
      html`<label class="choice"><input type="radio" name="GraphAVO" class="GraphRadio" value="${code}" id='${result}*radio${code}'${code === 'O' && html` checked`}>${phrases[title]}</label>`,
  )
  return html`<p class="hv-no-result hide">${phrases.HVNoResult}</p>${
    joined.has('testers') && formButton('instumentButtons SerialTestButton', phrases.GetTestData)
  }<div class="radios chartFloatLeft hide" role="radiogroup" aria-label="${phrases.HVGraph}">${choices}</div><div class="cntlGraphCanvas hide"><canvas id='${result}*graph' role="img"></canvas></div><div id='${result}*resultstbl' class="hv-results-container"></div>`
}

const formButton = (marks: string, caption: string): Markup =>
  html`<p class="form-buttons"><button type="button" class="btn ${marks}">${caption}</button></p>`

export const correctionChartButton = (): Markup => formButton('jsCorrectionChart', phrases.HVCorrectionChart)

/** Switches between the optional parts of the user's own profile. */
export const profileSections = (): Markup => formButton('show-myprofile-sections', phrases.ShowMoreDetails)

import { html } from '#base'
import { tableIdent, tableLookup } from '#config'
import { buttonText, csOKButton, modalText, phrases } from '#texts'
import type { Dialogs } from '../entry.ts'
import { button, cancel, mainButton, progressBar, spinner, tick } from '../fields.ts'

/** What a running sync reports: its lines, its share done, and what failed. */
const syncPart = () => html`<div id="syncMessages">
    <p id="syncMessage" style="display: none"></p>
    <div id="syncProgression" style="display: none"></div>
    <div id="syncProgressBarDiv" class="progress" style="display: none"><div id="syncProgressBar" style="width: 0"></div></div>
    <div id="syncProgressDiv" style="display: none">${spinner}<p id="syncProgress"></p></div>
    <ul id="syncFailMessages" style="display: none"></ul>
    <span id="progressBarChunkLength" class="hide"></span><span id="syncIdentifier" class="hide"></span>
  </div>`

const { ciBoardTable, ciCircuitTable, ciRCDTable, ciObservationTable, ciScheduleInspectionTable, ciphraseTable } =
  tableIdent
const { ciInspectionTable, ciMasterPersonTable, ciCircuitMasterTable, ciMasterTestInstrumentTable } = tableIdent

/** In the order in which the check of a downloaded job goes through them. */
const downloaded = [
  ciBoardTable,
  ciCircuitTable,
  ciRCDTable,
  ciObservationTable,
  ciScheduleInspectionTable,
  ciphraseTable,
  ciInspectionTable,
  ciMasterPersonTable,
  ciCircuitMasterTable,
  ciMasterTestInstrumentTable,
]

const tables = (name: string, ids: readonly number[]) =>
  ids.map((value) => tick('', tableLookup.find((table) => table.iTable === value)?.sTable, { name, value }))

export const reports: Dialogs = {
  'preview-report-modal': () => ({
    title: html`<span id="trigger"></span>`,
    body: html`${syncPart()}
      <div id="previewReportStatus" role="status"></div><div id="status" role="alert"></div>
      <div id="previewMessages">${progressBar('progressBarDiv', 'progressBar')}
        <div id="progressDiv"><div id="progressReport" role="status"></div>${spinner}</div></div>
      <ul id="failMessages"></ul>`,
    buttons: cancel('cancel-preview-report-modal-button'),
  }),
  'monitor-sync-modal': () => ({
    title: html`<span id="syncModalTitle"></span>`,
    body: syncPart(),
    buttons: cancel('cancel-monitor-sync-modal-button'),
  }),
  'preview-report-options': () => ({
    title: phrases.ReportOptions,
    body: '',
    buttons: html`${mainButton(phrases.PreviewReport, '', { id: 'savePrintOptions' })}${cancel()}`,
  }),
  'downloaded-tables-modal': () => ({
    title: html`<span id="downloadedTablesHeader"></span>`,
    body: html`${tables('cblUploaded', downloaded)}`,
    buttons: html`${mainButton('', 'downloaded-tables-submit', { id: 'downloadButton', class: 'downloaded-tables-submit hide' })}
      ${cancel('cancel-uploaded-tables-button')}`,
  }),
  'upload-tables-modal': () => ({
    title: modalText.uploadTablesTitle,
    body: html`${tables('cblUpload', [
      ...downloaded,
      tableIdent.ciInspectionJobDataTable,
      tableIdent.ciSupplyTable,
      tableIdent.ciAssetTable,
      tableIdent.ciTestTable,
      tableIdent.ciSiteTable,
      tableIdent.ciLocationTable,
      tableIdent.ciCompanyTestGroupTable,
    ])}`,
    buttons: html`${mainButton(buttonText.upload, 'upload-tables-submit')}${cancel('cancel-upload-tables-button')}`,
  }),
  'download-table-progress-modal': () => ({
    title: modalText.contactImportTitle,
    body: html`<div class="modalSpinner imgProgressSpinner"></div><div id="progress" aria-live="polite"></div>`,
    buttons: button(csOKButton, { main: true, closes: true }),
  }),
}

import { html } from '#base'
import { tableIdent, tableLookup } from '#config'
import { button, cancel, type Dialogs, mainButton, tick } from '#shell'
import { buttonText, csOKButton, modalText } from '#texts'
import { syncMessages } from './progress/messages.ts'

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

export const dialogs = {
  'monitor-sync-modal': () => ({
    title: html`<span id="syncModalTitle"></span>`,
    body: syncMessages(),
    buttons: cancel('cancel-monitor-sync-modal-button'),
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
} satisfies Dialogs

import { html } from '#base'
import { cancel, type Dialogs, mainButton, progressBar, spinner } from '#shell'
import { syncMessages } from '#sync'
import { phrases } from '#texts'

export const dialogs = {
  'preview-report-modal': () => ({
    title: html`<span id="trigger"></span>`,
    body: html`${syncMessages()}
      <div id="previewReportStatus" role="status"></div><div id="status" role="alert"></div>
      <div id="previewMessages">${progressBar('progressBarDiv', 'progressBar')}
        <div id="progressDiv"><div id="progressReport" role="status"></div>${spinner}</div></div>
      <ul id="failMessages"></ul>`,
    buttons: cancel('cancel-preview-report-modal-button'),
  }),
  'preview-report-options': () => ({
    title: phrases.ReportOptions,
    body: '',
    buttons: html`${mainButton(phrases.PreviewReport, '', { id: 'savePrintOptions' })}${cancel()}`,
  }),
} satisfies Dialogs

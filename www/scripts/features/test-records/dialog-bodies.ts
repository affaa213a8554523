/*
 * Builds the title, body and buttons of the dialogs about test records, keyed by dialog ID.
 * `joinTestRecords` registers these IDs with a dynamic import of this module. Each entry is a
 * function, so its phrases are looked up when it is called and not on loading. An opener can hand
 * in finished markup, which two entries take apart by position from `body`.
 */
import { html } from '#base'
import { button, cancel, type Dialogs, fields, mainButton, textField } from '#shell'
import { buttonText, phrases } from '#texts'

/**
 * The classes and IDs in the markup are what handlers bind to: `new-test-submit`, for example,
 * runs `createTestBtnClick`. `satisfies` checks the entries while keeping their exact keys.
 */
export const dialogs = {
  'new-test-modal': () => ({
    title: phrases.HVNewTest,
    body: fields(textField('test-name-focus', phrases.TestName)),
    buttons: html`${mainButton(buttonText.create, 'new-test-submit')}${cancel()}`,
    focus: 'test-name-focus',
  }),
  // `rows` comes from `showCorrectionChart`, whose rows have two cells to match this head.
  tempCorrectionModal: ({ body: [rows] }) => ({
    title: phrases.HVTCModalTitle,
    body: html`<p>${phrases.HVFactorsTo20}</p><table class="hv-summary" tabindex="0">
      <thead><tr><th>${phrases.HVTemperature}</th><th class="num">${phrases.CorrectionFactor}</th></tr></thead><tbody>${rows}</tbody></table>`,
    buttons: button(buttonText.ok, { main: true, closes: true }),
  }),
  // What the user can choose depends on the page, so its opener shows it.
  'getdata-modal': () => ({
    title: html`<span id="getdatatitle">${phrases.getdata}</span>`,
    body: html`<div class="choices">
      ${button(html`<span>${phrases.ResultsOnThisDevice} (<span id="devicedatacount">0</span>)</span>`, { id: 'getdata_Device' })}
      ${button(phrases.FromAFile, { id: 'getdata_File', class: 'hide' })}
      ${button(phrases.ExportAFile, { id: 'getdata_FileExport', class: 'hide' })}
      ${button(phrases.ByCable, { id: 'getdata_Cable', class: 'hide' })}
      ${button(phrases.ByBluetooth, { id: 'getdata_Bluetooth', class: 'fillInstrumentDDL hide' })}
      ${button('QVB', { id: 'getdata_QVB', class: 'hide' })}</div>`,
    buttons: cancel(),
  }),
  'bluetooth-storage-modalHV': ({ body: [state, buttons] }) => ({
    // Writers compare this title, so nothing may stand beside it.
    title: html`<span id="btModalTitleHV">${phrases.HVInstrumentData}</span>`,
    body: html`<div id="btModalSelectHV">${state}</div>`,
    buttons: html`${buttons}${cancel()}`,
  }),
} satisfies Dialogs

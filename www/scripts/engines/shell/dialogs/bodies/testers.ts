import { html } from '#base'
import { buttonText, phrases } from '#texts'
import type { Dialogs } from '../entry.ts'
import { areaField, button, cancel, fields, mainButton, textField } from '../fields.ts'

const close = 'cancel-search-phrase-modal'
const key = (picture: string, text: string) =>
  html`<img src="../imgMain/${picture}" alt="${text}" width="72" height="48">`

export const testers: Dialogs = {
  'bluetooth-storage-modal': ({ body: [state] }) => ({
    title: html`<span id="btModalTitle">${phrases.ConnectTheTester}</span>`,
    body: html`<p id="btModalLbl"></p><div id="btModalSelect">${state}</div>`,
    buttons: html`${button(html`<span id="btBtnLblOK">${buttonText.ok}</span>`, { id: 'btBtnOK', class: 'hide' })}
      ${button(html`<span id="btBtnLblFail">${buttonText.csCancelButton}</span>`, { id: 'btBtnFail', main: true })}`,
  }),
  'bluetooth-storage-modalHV': ({ body: [state] }) => ({
    // Writers compare this title, so nothing may stand beside it.
    title: html`<span id="btModalTitleHV">${phrases.HVInstrumentData}</span>`,
    body: html`<div id="btModalSelectHV">${state}</div>`,
    buttons: button(buttonText.csCancelButton, { id: 'btBtnFail', closes: true }),
  }),
  HWN57RModal: () => ({
    title: html`<span id="contactsTitle">HWN57R ${phrases.HVInstrumentData}</span>`,
    close,
    body: html`<p>To prepare the HWN57R to download data, press</p>
      <p class="tester-keys">${key('HWN57Rsave.png', 'Save')}${key('HWN57Rsave.png', 'Save')}${key('HWN57Rok.png', 'OK')}${key('HWN57Rok.png', 'OK')}</p>
      <p>When the ‘bt’ text flashes press ‘Download’</p>
      <p class="HWN57Rbt"><span class="HWN57Rbtflash">bt</span></p>`,
    buttons: html`${mainButton('Download', 'HWN57R-download')}${cancel(close, 'btn1')}`,
  }),
  'getdata-modal': () => ({
    title: html`<span id="getdatatitle">${phrases.getdata}</span>`,
    body: html`<div class="choices">
      ${button(html`${phrases.ResultsOnThisDevice} (<span id="devicedatacount">0</span>)`, { id: 'getdata_Device' })}
      ${button(phrases.FromAFile, { id: 'getdata_File', class: 'hide' })}
      ${button(phrases.ExportAFile, { id: 'getdata_FileExport', class: 'hide' })}
      ${button(phrases.ByCable, { id: 'getdata_Cable', class: 'hide' })}
      ${button(phrases.ByBluetooth, { id: 'getdata_Bluetooth', class: 'fillInstrumentDDL hide' })}
      ${button('QVB', { id: 'getdata_QVB', class: 'hide' })}</div>`,
    buttons: cancel(),
  }),
  'qvb-bluetooth': () => ({
    title: 'QVB',
    body: html`<ul id="ListOfQVBInstrumentsUL" class="choices"></ul>
      <div class="choices">${[1, 2, 3, 4, 5, 6].map((command) => button(command, { id: `qvbBTsend${command}` }))}</div>
      ${fields(textField('qvbText', phrases.Command), areaField('qvbTextArea', phrases.AnswersOfTheTester))}
      ${button(phrases.Clear, { id: 'qvbClear' })} ${button(phrases.ExportAFile, { id: 'qvbExport' })}`,
    buttons: html`${button(phrases.PATDisconnectTitle, { id: 'qvbBTdisconnect' })}${cancel()}`,
  }),
  'new-test-modal': () => ({
    title: phrases.HVNewTest,
    body: fields(textField('test-name-focus', phrases.TestName)),
    buttons: html`${mainButton(buttonText.create, 'new-test-submit')}${cancel()}`,
    focus: 'test-name-focus',
  }),
  tempCorrectionModal: ({ body: [rows] }) => ({
    title: phrases.HVTCModalTitle,
    body: html`<p>${phrases.HVFactorsTo20}</p><table class="hv-summary" tabindex="0">
      <thead><tr><th>${phrases.HVTemperature}</th><th class="num">${phrases.CorrectionFactor}</th></tr></thead><tbody>${rows}</tbody></table>`,
    buttons: button(buttonText.ok, { main: true, closes: true }),
  }),
}

import { html } from '#base'
import { areaField, button, cancel, type Dialogs, fields, mainButton, textField } from '#shell'
import { buttonText, phrases } from '#texts'

const close = 'cancel-search-phrase-modal'
const key = (picture: string, text: string) =>
  html`<img src="../imgMain/${picture}" alt="${text}" width="72" height="48">`

/** One for each encoding. Only the second one is shown. */
const send = (encoding: number, mark = '') => button(phrases.SendCommand, { id: `qvbBTsend${encoding}`, class: mark })

export const dialogs = {
  'bluetooth-storage-modal': ({ body: [state] }) => ({
    title: html`<span id="btModalTitle">${phrases.ReadingKZRData}</span>`,
    body: html`<p id="btModalLbl"></p><div id="btModalSelect">${state}</div>`,
    buttons: html`${button(html`<span id="btBtnLblOK">${buttonText.ok}</span>`, { id: 'btBtnOK', class: 'hide', main: true })}
      ${button(html`<span id="btBtnLblFail">${buttonText.csCancelButton}</span>`, { id: 'btBtnFail', closes: true })}`,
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
  'qvb-bluetooth': () => ({
    title: 'QVB',
    body: html`<ul id="ListOfQVBInstrumentsUL" class="choices"></ul>${[1, 3, 4, 5, 6].map((encoding) => send(encoding, 'hide'))}
      <div id="qvbSending" class="hide">${fields(textField('qvbText', phrases.Command, { after: send(2) }))}</div>
      ${fields(areaField('qvbTextArea', phrases.AnswersOfTheTester))}
      ${button(phrases.Clear, { id: 'qvbClear' })} ${button(phrases.ExportAFile, { id: 'qvbExport' })}`,
    buttons: html`${button(phrases.PATDisconnectTitle, { id: 'qvbBTdisconnect', class: 'hide' })}${cancel()}`,
  }),
} satisfies Dialogs

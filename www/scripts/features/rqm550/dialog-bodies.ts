import { html } from '#base'
import { cancel, type Dialogs, fields, listField, mainButton, progressBar, radios } from '#shell'
import { buttonText, phrases } from '#texts'

export const dialogs = {
  'pat-data-import': () => ({
    title: phrases.HVImportTestResults,
    body: html`<p><b id="lblPatfilename"></b></p><p>${phrases.ChooseClientOfFile}</p>
      <table id="patdatatable" class="export-table wide-dialog"></table>`,
    buttons: cancel(),
  }),
  'pat-data-importpart2': () => ({
    title: html`<span id="lblPatCoName"></span>`,
    body: html`<div class="wide-dialog"></div>
      ${radios('patwithresults', phrases.WhatToImport, [
        { value: 'LASTTEST', label: phrases.AppliancesWithTheirLatest, checked: true },
        { value: 'JUSTASSET', label: phrases.AppliancesOnly },
      ])}
      ${radios('patexistingdata', phrases.AppliancesThatAreAlreadyIn, [
        { value: 'OVERWRITE', label: phrases.ReplaceWithTheImportedData },
        { value: 'SKIP', label: phrases.KeepAsTheyAre, checked: true },
      ])}
      <div id="patStatus" class="hide"><p id="status" aria-live="polite"></p>${progressBar('progressBarDiv', 'progressBar')}</div>
      <table id="tblPATCSVcontents" class="export-table"></table>`,
    buttons: html`${mainButton(phrases.Import, 'pat-data-import-submit')}${cancel()}`,
  }),
  'pat-data-export': () => ({
    title: phrases.filesmodaltitleexport,
    close: 'cancel-test-button',
    body: html`<div id="patExportOptions">
        ${radios('patExportOpt', '', [
          { value: 'JOB', id: 'radioExportJob', label: phrases.appliancesandlocationsJob },
          {
            value: 'CLIENT',
            id: 'radioExportClient',
            label: html`${phrases.appliancesandlocationsClient} <span id="spanExportOptionClientName"></span>`,
          },
          { value: 'ALL', id: 'radioExportAll', label: phrases.appliancesandlocationsOrvanta, checked: true },
        ])}
        ${fields(
          listField('selectExportDBVer', phrases.DatabaseVersion, [
            { value: '1.01', text: `1.01 ${phrases.OrHigher}` },
            { value: '1.0', text: '1.0' },
          ]),
        )}</div>
      <div id="patExportGenFile" class="hide"><progress aria-label="${phrases.Generatingfile}"></progress><p>${phrases.Generatingfile}</p></div>
      <div id="patExportDownload" class="hide"><p>${phrases.fileexportready}</p>
        <p><a id="aRQM550Download" class="btn btn-blue" download="ovrqm550.db"><i class="icon-download"></i> ovrqm550.db</a></p></div>`,
    buttons: html`${mainButton(buttonText.create, 'pat-data-export-create', { id: 'btnPATExportCreate' })}${cancel('cancel-board-button')}`,
  }),
} satisfies Dialogs

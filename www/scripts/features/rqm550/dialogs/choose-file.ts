/** From the button "Files" to the list of the clients in an export. */

import { GetClientForNewPATAsset } from '#assets'
import { html, showById, writeById } from '#base'
import { modalIDs, page } from '#config'
import { closeEmptyModal, displayAlertMessage, openDialog } from '#shell'
import { setStore } from '#store'
import { csOKButton, errAlert, phrases } from '#texts'
import { checkCSVfiledata, type Reading } from '../read/parse.ts'
import { csvRows, decodeExport } from '../read/rows.ts'
import { LoadPATCSVdataToTable } from './tables.ts'

function offerFiles(): void {
  writeById('getdatatitle', phrases.filesmodaltitle)
  showById('getdata_Device', false)
  showById('getdata_File', true)
  showById('getdata_FileExport', true)
  const picker = html`<input type="file" id="csvFileInput" accept=".csv,.txt,text/csv,text/comma-separated-values" hidden>`
  document.getElementById('modalBody')?.insertAdjacentHTML('beforeend', `${picker}`)
}

export async function PATDataImportClick(): Promise<void> {
  if (await GetClientForNewPATAsset()) await openDialog('getdata-modal', { callback: offerFiles })
}

export const GetExternalFilePAT = (): void => document.getElementById('csvFileInput')?.click()

async function read(file: File): Promise<Reading> {
  const bytes = await file.arrayBuffer().catch(() => undefined)
  if (!bytes) return { refusal: phrases.FileIsNotReadable }
  const text = decodeExport(new Uint8Array(bytes))
  // The copy for the service is sent as UTF-8, whatever the file was.
  page.RQM550CSVFile = new File([text], file.name, { type: 'text/csv' })
  void setStore('PATCSVName', file.name)
  return checkCSVfiledata(csvRows(text))
}

export async function readChosenFile(picker: HTMLInputElement): Promise<void> {
  const file = picker.files?.[0]
  if (!file) return
  const { filedata, refusal } = await read(file)
  page.RQM550json = { filedata: filedata ?? [] }
  if (filedata) return openDialog(modalIDs.PATDataImport, { callback: LoadPATCSVdataToTable })
  await closeEmptyModal()
  displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleError, sMessage: refusal, sButton: csOKButton })
}

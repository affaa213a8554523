import { on } from '#base'
import { modalIDs } from '#config'
import { screensAsks } from '#screens'
import { openDialog } from '#shell'
import { GetExternalFilePAT, PATDataImportClick, readChosenFile } from './dialogs/choose-file.ts'
import { createDatabaseFile, downloadOutsideApp } from './dialogs/export.ts'
import { PATDataImportClickPart2, startImport } from './dialogs/import.ts'

/** The files of the stand-alone appliance tester: its export comes in, its database goes out. */
export function joinRQM550(): void {
  screensAsks.loadPATDataImport.answer(PATDataImportClick)
  on('click', '.display-pat-data-import', () => void PATDataImportClick())
  on('click', '#getdata_File', GetExternalFilePAT)
  on('change', '#csvFileInput', (_event, picker) => void readChosenFile(picker as HTMLInputElement))
  on('click', '[name=patco]', (_event, client) => void PATDataImportClickPart2(Number(client.getAttribute('value'))))
  on('click', '.pat-data-import-submit', () => void startImport())
  on('click', '#getdata_FileExport', () => void openDialog(modalIDs.PATDataExport))
  on('click', '.pat-data-export-create', () => void createDatabaseFile())
  on('click', '#aRQM550Download', (event, link) => downloadOutsideApp(event, link as HTMLAnchorElement))
}

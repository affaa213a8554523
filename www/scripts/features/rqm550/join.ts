import { on } from '#base'
import { screensAsks } from '#screens'
import { registerDialogs } from '#shell'
import { GetExternalFilePAT, PATDataImportClick, readChosenFile } from './dialogs/choose-file.ts'
import { createDatabaseFile, downloadOutsideApp, openExport } from './dialogs/export.ts'
import { PATDataImportClickPart2, startImport } from './dialogs/import.ts'

/** The files of the stand-alone appliance tester: its export comes in, its database goes out. */
export function joinRQM550(): void {
  screensAsks.loadPATDataImport.answer(PATDataImportClick)
  registerDialogs(['pat-data-import', 'pat-data-importpart2', 'pat-data-export'], () => import('./dialog-bodies.ts'))
  on('click', '.display-pat-data-import', () => void PATDataImportClick())
  on('click', '#getdata_File', GetExternalFilePAT)
  on('change', '#csvFileInput', (_event, picker) => void readChosenFile(picker as HTMLInputElement))
  on('click', '[name=patco]', (_event, client) => void PATDataImportClickPart2(Number(client.getAttribute('value'))))
  on('click', '.pat-data-import-submit', () => void startImport())
  on('click', '#getdata_FileExport', () => void openExport())
  on('click', '.pat-data-export-create', () => void createDatabaseFile())
  on('click', '#aRQM550Download', (event, link) => downloadOutsideApp(event, link as HTMLAnchorElement))
}

/** Tells the user whether the open job can be worked on without a signal, and fetches what is missing. */
import { html, raw, stored, writeById } from '#base'
import { tableIdent } from '#config'
import { closeEmptyModal, openDialog } from '#shell'
import { getLocalStore } from '#store'
import { csFetchButton, csFullyDownloaded, csNoJobDownloaded, csPartlyDownloaded, fill, modalText } from '#texts'
import { part } from '../progress/lines.ts'
import { syncTable } from '../tables.ts'
import { downloadUserP } from './company.ts'
import { downloadinspectionP } from './job.ts'

const keyTables = [
  tableIdent.ciBoardTable,
  tableIdent.ciCircuitTable,
  tableIdent.ciRCDTable,
  tableIdent.ciObservationTable,
  tableIdent.ciScheduleInspectionTable,
  tableIdent.ciphraseTable,
  tableIdent.ciInspectionTable,
  tableIdent.ciMasterPersonTable,
  tableIdent.ciCircuitMasterTable,
  tableIdent.ciMasterTestInstrumentTable,
]

/** A table of the record database may be empty; a key-value table that was never stored is missing. */
function isPresent(iTable: number): boolean {
  const table = syncTable(iTable)
  return table?.sStorageType === 'database' || Boolean(table && getLocalStore(table.sStore))
}

/** Whether the device has every table that work on the open job needs. */
export const hasAllTables = (): boolean => keyTables.every(isPresent)

const boxes = (): HTMLInputElement[] => [...document.querySelectorAll<HTMLInputElement>('input[name="cblUploaded"]')]

/** Ticks the tables that the device has, where the dialog is open. True when it has all. */
export async function showDownloadedTables(): Promise<boolean> {
  for (const box of boxes()) box.checked = isPresent(Number(box.value))
  return hasAllTables()
}

export async function downloadedTablesModalClick(): Promise<void> {
  await openDialog('downloaded-tables-modal')
  const isComplete = await showDownloadedTables()
  const job = getLocalStore('inspectionName')
  const text = isComplete ? csFullyDownloaded : csPartlyDownloaded
  writeById('downloadedTablesHeader', raw(isComplete || job ? fill(text, stored(job)) : csNoJobDownloaded))
  const button = part('downloadButton')
  if (button) button.textContent = csFetchButton
  button?.classList.toggle('hide', isComplete || !job)
  offerUpload(button)
}

/** The repair that sends every row of a table again stands beside the one that fetches. */
function offerUpload(beside: HTMLElement | null): void {
  const markup = html`<button type="button" class="btn upload-tables">${modalText.uploadTablesTitle}</button>`
  beside?.insertAdjacentHTML('beforebegin', markup.toString())
}

/** Fetches the scopes that lack a table; what is there is not fetched again. */
export function downloadedTablesBtnClick(): void {
  const missing = boxes().filter((box) => !box.checked)
  const scopes = new Set(missing.map((box) => syncTable(Number(box.value))?.sTableType))
  void closeEmptyModal(() => {
    // Both tell the user themselves when a table does not come.
    if (scopes.has('company')) downloadUserP().catch(() => {})
    if (scopes.has('inspection')) downloadinspectionP(getLocalStore('inspectionID')).catch(() => {})
  })
}

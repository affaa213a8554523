/** Two dialogs for whole tables: one sends what is ticked, the other shows what the device has and fetches the rest. */
import { html, type Markup, raw, showById, stored, writeById } from '#base'
import { ciLogModify, type ModalID, modalIDs, tableIdent } from '#config'
import { displayEmptyModal, generateModalHTML2, hideModal, setPageLoaded, tick } from '#shell'
import { CreateMessageLogLocal } from '#store'
import { resetUploadTablesModal } from '#sync'
import { csFetchButton, csFullyDownloaded, csNoJobDownloaded, csPartlyDownloaded, fill } from '#texts'
import type { Appliers } from './answers.ts'
import type { Downloads } from './downloads.ts'
import { getStore } from './store.ts'
import { dialogTables, isOfJob, tableStringLookup } from './tables.ts'
import { type Uploads, uploadTable } from './upload.ts'

const boxes = (name: string): HTMLInputElement[] => [
  ...document.querySelectorAll<HTMLInputElement>(`input[name="${name}"]`),
]
const tables = (name: string): Markup =>
  html`${dialogTables.map(({ iTable, sTable }) => tick('', sTable, { name, value: iTable }))}`

/** The page's own dialog of this id, with the tables of these editions in it. */
async function open(modalID: ModalID, name: string, submit: string, onSubmit: () => unknown): Promise<void> {
  displayEmptyModal({ ...(await generateModalHTML2({ modalID })), sBody: tables(name), callback: undefined })
  document.querySelector(`.${submit}`)?.addEventListener('click', (event) => {
    // The page's own sync answers the same button.
    event.stopPropagation()
    onSubmit()
  })
}

export function createDialogs(uploads: Uploads, appliers: Appliers, downloads: Downloads) {
  /** Every row of the ticked tables, whatever its stamps say. After a failure the dialog stands, ready for another try. */
  async function uploadTablesBtnClick(): Promise<void> {
    const run = { iInspection: getStore('inspectionID'), sUserName: getStore('userName') }
    CreateMessageLogLocal({
      iLogType: ciLogModify,
      sDetails: 'uploadTablesBtnClick',
      sDetails2: `inspection: ${run.iInspection} | User: ${run.sUserName}`,
    })
    const ticked = boxes('cblUpload').flatMap((box) => (box.checked ? Number(box.value) : []))
    // The results of the job go with its record.
    const results = ticked.includes(tableIdent.ciInspectionTable) ? [5] : []
    const sent = [...ticked, ...results, tableIdent.ciInspectionLogTable].map((iTable) =>
      uploadTable(uploads, appliers, run, iTable, true),
    )
    try {
      await Promise.all(sent)
    } catch {
      // Each upload has logged its own failure.
      return
    }
    await hideModal(undefined, resetUploadTablesModal)
  }

  /** Ticks the tables that the device has, where the dialog is open. True when it has all. */
  function showDownloadedTables(): boolean {
    const isThere = dialogTables.map(({ sStore }) => Boolean(getStore(sStore)))
    for (const [at, box] of boxes('cblUploaded').entries()) box.checked = isThere[at] ?? false
    return isThere.every(Boolean)
  }

  /** Fetches the job's tables or the company's when one of them is missing. */
  function downloadedTablesBtnClick(): void {
    const missing = boxes('cblUploaded').flatMap((box) => (box.checked ? [] : tableStringLookup(Number(box.value))))
    if (missing.some((table) => table?.scope === 'company')) void downloads.downloadUserP()
    // What does not come now is asked for again by the next check.
    if (missing.some(isOfJob)) downloads.downloadinspectionP(getStore('inspectionID')).catch(() => {})
    void hideModal()
  }

  return {
    uploadTablesBtnClick,
    resetUploadTablesModal,
    showDownloadedTables,
    downloadedTablesBtnClick,

    async uploadTablesModalClick(): Promise<void> {
      await open(modalIDs.uploadTableModal, 'cblUpload', 'upload-tables-submit', uploadTablesBtnClick)
      setPageLoaded()
    },

    async downloadedTablesModalClick(): Promise<void> {
      await open(modalIDs.downloadTables, 'cblUploaded', 'downloaded-tables-submit', downloadedTablesBtnClick)
      const isComplete = showDownloadedTables()
      const job = getStore('inspectionName')
      const text = isComplete ? csFullyDownloaded : csPartlyDownloaded
      writeById('downloadedTablesHeader', raw(isComplete || job ? fill(text, stored(job)) : csNoJobDownloaded))
      writeById('downloadButton', csFetchButton)
      showById('downloadButton', !isComplete && job)
      setPageLoaded()
    },

    resetUploadedTablesModal(): void {
      for (const box of boxes('cblUploaded')) box.checked = false
    },
  }
}

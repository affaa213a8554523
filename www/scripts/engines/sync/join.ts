import { type Late, on } from '#base'
import { cloudAsks } from '#cloud'
import { tableIdent } from '#config'
import { findPage } from '#content'
import { checkBlockSaved, formsAsks } from '#forms'
import { CreateboardNavMenu, createMenuDiv } from '#screens'
import {
  checkForHelpPopupOnPageLoad,
  registerDialogs,
  setPageLoading,
  shellAsks,
  showHideEVInstallationType,
  showSyncState,
} from '#shell'
import { databaseOpened, getLocalStore, onStamped, storeAsks } from '#store'
import { asks } from './asks.ts'
import { clearUser } from './downloads/clear-user.ts'
import { downloadGroupingSettings, downloadUserP } from './downloads/company.ts'
import { downloadedTablesBtnClick, downloadedTablesModalClick } from './downloads/downloaded-tables.ts'
import { onReturnDetails } from './downloads/install.ts'
import { downloadinspectionP } from './downloads/job.ts'
import { uploadTablesBtnClick, uploadTablesModalClick } from './forced-upload.ts'
import { syncGroups } from './groups.ts'
import { updateParaOnModal } from './progress/lines.ts'
import { closeSyncModal, showSyncModal } from './progress/monitor.ts'
import { showOtherPagesWork, tableChanged } from './screen.ts'
import { countEverything, followConnection, noteChange, onSyncState } from './state.ts'
import { synchinspection } from './synchinspection.ts'
import { unsentWork } from './unsent.ts'

/** Forwards a late-bound call if it has been answered, else returns `undefined`. */
const pass =
  <F extends (...args: never[]) => unknown>(call: Late<F>) =>
  (...args: Parameters<F>): ReturnType<F> | undefined =>
    call.answered ? call(...args) : undefined

/** What the other rooms ask of the sync. */
function answerOthers(): void {
  storeAsks.onReturnDetails.answer(onReturnDetails)
  cloudAsks.updateParaOnModal.answer(updateParaOnModal)
  shellAsks.synchinspection.answer(synchinspection)
  shellAsks.unsentWork.answer(() => unsentWork())
  shellAsks.syncGroups.answer(syncGroups)
  shellAsks.downloadGroupingSettings.answer(downloadGroupingSettings)
  shellAsks.clearUser.answer(clearUser)
  shellAsks.downloadUserP.answer(downloadUserP)
  formsAsks.downloadinspectionP.answer(downloadinspectionP)
}

function answerOwn(): void {
  asks.checkBlockSaved.answer(async (callType) => checkBlockSaved(callType))
  asks.uploadLocalStorage.answer(pass(shellAsks.uploadLocalStorage))
  asks.createphraseListForSearch.answer(pass(shellAsks.createphraseListForSearch))
  asks.saveFileToAppStorageIfCordova.answer(async () => pass(shellAsks.saveFileToAppStorageIfCordova)())
  asks.tableChanged.answer((iTable) => {
    tableChanged(iTable)
    if (iTable === tableIdent.ciphraseTable) void asks.createphraseListForSearch()
  })
  asks.showSyncModal.answer(showSyncModal)
  asks.closeSyncModal.answer(closeSyncModal)
  asks.setPageLoading.answer(setPageLoading)
  asks.checkForHelpPopupOnPageLoad.answer(() => {
    const page = findPage(getLocalStore('sPage') ?? '')
    if (page) checkForHelpPopupOnPageLoad(page)
  })
  asks.showEVParts.answer(() => {
    void CreateboardNavMenu()
    void createMenuDiv()
    showHideEVInstallationType()
  })
}

/** The line that tells what was sent also tells which tables of the job are on the device. */
function openFromLine(): void {
  for (const line of document.querySelectorAll<HTMLElement>('.sync-state')) {
    line.role = 'button'
    line.tabIndex = 0
  }
  on('click', '.sync-state', () => void downloadedTablesModalClick())
  on('keydown', '.sync-state', (event) => {
    if (event instanceof KeyboardEvent && (event.key === 'Enter' || event.key === ' ')) {
      event.preventDefault()
      void downloadedTablesModalClick()
    }
  })
  on('click', '.upload-tables', () => void uploadTablesModalClick())
}

export function joinSync(): void {
  answerOthers()
  answerOwn()
  registerDialogs(
    ['monitor-sync-modal', 'downloaded-tables-modal', 'upload-tables-modal', 'download-table-progress-modal'],
    () => import('./dialog-bodies.ts'),
  )
  onStamped(noteChange)
  onSyncState(showSyncState)
  followConnection()
  showOtherPagesWork()
  databaseOpened.then(countEverything).catch(() => {})
  openFromLine()
  on('click', '.upload-tables-submit', () => void uploadTablesBtnClick())
  on('click', '.downloaded-tables-submit', downloadedTablesBtnClick)
}

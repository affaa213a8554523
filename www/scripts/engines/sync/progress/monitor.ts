import { closeEmptyModal, openDialog } from '#shell'
import { phrases } from '#texts'
import { part } from './lines.ts'

export async function showSyncModal(tables: number): Promise<void> {
  // The app logs in again while its user types in a dialog: the run is none that he waits for.
  if (part('empty-modal')?.hidden === false) return
  await openDialog('monitor-sync-modal')
  const texts = { syncModalTitle: phrases.Syncing, progressBarChunkLength: String(100 / tables) }
  for (const [id, text] of Object.entries(texts)) {
    const element = part(id)
    if (element) element.textContent = text
  }
  const bar = part('syncProgressBarDiv')
  if (bar) bar.style.display = ''
}

/** Only the dialog of a run: the user may have closed it and be in the middle of another. */
export async function closeSyncModal(): Promise<void> {
  if (part('syncModalTitle')) await closeEmptyModal()
}

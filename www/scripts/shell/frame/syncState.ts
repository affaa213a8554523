import { fill, phrases } from '../../texts/index.ts'

export type SyncState = 'sent' | 'pending' | 'offline' | 'failed'

/** The signs belong to the classes of the style sheet; a calm line says where the readings are. */
const lines: Record<SyncState, () => string> = {
  sent: () => fill(phrases.SyncSent, new Date().toLocaleTimeString([], { hour: '2-digit', minute: '2-digit' })),
  pending: () => phrases.SyncPending,
  offline: () => phrases.SyncOffline,
  failed: () => phrases.SyncFailed,
}

/** Shows in the status line, and under the job's name on small screens, whether the service has the device's changes. */
export function showSyncState(state: SyncState): void {
  for (const line of document.querySelectorAll('.sync-state')) {
    line.className = `sync-state ${state}`
    line.textContent = lines[state]()
  }
}

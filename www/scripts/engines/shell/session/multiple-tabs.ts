import { isApp } from '#platform'
import { errAlert, phrases } from '#texts'
import { showAlert } from '../dialogs/alerts.ts'

/** A tab that has heard a newer one start carries this name, through reloads too, and stays silent. */
const olderTab = 'orvanta'

/** Two tabs write to one store, so the newer tab warns. */
export function checkForMultipleTabs(): void {
  if (isApp()) return
  if (typeof BroadcastChannel === 'undefined') return
  const channel = new BroadcastChannel('tab')
  channel.postMessage('another-tab')
  channel.addEventListener('message', ({ data }) => {
    if (data === 'another-tab') {
      window.name = olderTab
      channel.postMessage('check-windowname')
    } else if (data === 'check-windowname' && window.name !== olderTab)
      showAlert({ sTitleSpn: errAlert.csAlertTitleWarning, sMessage: phrases.MultipleTabWarn })
  })
}

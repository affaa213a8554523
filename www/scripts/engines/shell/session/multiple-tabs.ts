import { endEvents } from '#base'
import { page, tableLookup } from '#config'
import { isApp } from '#platform'
import { errAlert, phrases } from '#texts'
import { showAlert } from '../dialogs/alerts.ts'

/** A tab that has heard a newer one start carries this name, through reloads too, and stays silent. */
const olderTab = 'orvanta'

/** Keys that say what a page shows: forms write into the records that these name. */
const place = new Set<string>(['currentBlock', 'sPage', ...tableLookup.map(({ sID }) => sID)])

/** A page that was left behind by another one starts anew where that has gone, before the user types into it. */
function followOtherTabs(): void {
  let isBehind = false
  window.addEventListener('storage', ({ key }) => {
    isBehind ||= key !== null && place.has(key)
  })
  window.addEventListener('focus', () => {
    if (!isBehind) return
    // The last control is saved when it is left or the page goes. What stands there belongs to another record.
    endEvents()
    page.saveCntFocus = undefined
    location.reload()
  })
}

/** Two tabs write to one store, so the newer tab warns. */
export function checkForMultipleTabs(): void {
  if (isApp()) return
  followOtherTabs()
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

import { csConfirmVersionLoad, errAlert } from '#texts'
import { displayAlertMessage } from '../dialogs/alerts.ts'
import { ask } from '../dialogs/ask.ts'

/**
 * Some parts of a page are loaded when they are first needed. A page that has outlived two releases does not find them
 * any more, and what the user pressed would do nothing.
 */
export function tellMissingParts(): void {
  addEventListener('vite:preloadError', tell, { once: true })
}

async function tell(): Promise<void> {
  // Without kept files a page that loads anew in a cellar would be gone.
  if (!navigator.serviceWorker?.controller)
    displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleSorry, sMessage: errAlert.csAlertCache })
  else if (await ask(errAlert.csAlertTitleInfo, csConfirmVersionLoad, { isAlone: true })) return location.reload()
  tellMissingParts()
}

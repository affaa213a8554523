import { csConfirmVersionLoad, errAlert } from '#texts'
import { announce } from '../dialogs/announce.ts'
import { ask } from '../dialogs/ask.ts'
import { told } from './told.ts'

/**
 * Some parts of a page are loaded when they are first needed. A page that has outlived two releases does not find them
 * any more, and what the user pressed would do nothing.
 */
export function tellMissingParts(): void {
  addEventListener('vite:preloadError', tell, { once: true })
}

function tell(): void {
  const { csAlertTitleInfo, csAlertTitleSorry, csAlertCache } = errAlert
  // Without kept files a page that loads anew in a cellar would be gone.
  const isKept = Boolean(navigator.serviceWorker?.controller)
  announce({
    title: isKept ? csAlertTitleInfo : csAlertTitleSorry,
    about: isKept ? csConfirmVersionLoad : csAlertCache,
    async open() {
      if (!isKept) await told(csAlertTitleSorry, csAlertCache)
      else if (await ask(csAlertTitleInfo, csConfirmVersionLoad)) return location.reload()
      tellMissingParts()
    },
  })
}

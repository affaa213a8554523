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
  // Without kept files a page that loads anew in a cellar would be gone.
  const isKept = Boolean(navigator.serviceWorker?.controller)
  const { csAlertTitleInfo, csAlertTitleSorry, csAlertCache } = errAlert
  const [title, about] = isKept ? [csAlertTitleInfo, csConfirmVersionLoad] : [csAlertTitleSorry, csAlertCache]
  announce({
    title,
    about,
    async open() {
      if (!isKept) await told(title, about)
      else if (await ask(title, about)) return location.reload()
      tellMissingParts()
    },
  })
}

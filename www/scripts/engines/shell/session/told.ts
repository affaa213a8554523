import { showAlert } from '../dialogs/alerts.ts'
import type { DialogText } from '../dialogs/clean-markup.ts'
import { closeEmptyModal, dialogFree, element, modal } from '../dialogs/modal.ts'

/**
 * Settles when the user has read it and pressed OK or closed it. An open dialog goes first: an alert inside one waits
 * for nobody, and what follows here often leaves the page.
 */
export async function told(sTitleSpn: string, sMessage: DialogText): Promise<void> {
  await closeEmptyModal()
  await new Promise<void>((resolve) => {
    let isRead = false
    let button: HTMLElement | null
    const done = () => {
      isRead = true
      modal()?.removeEventListener('dialoghidden', closed)
      resolve()
    }
    const show = () => {
      if (isRead) return
      showAlert({ sTitleSpn, sMessage, sOKAlertFunction: done })
      button = element('btnAlertOK')
    }
    const closed = () => {
      const isShown = !element('modalAlertContainer')?.classList.contains('hide') && element('btnAlertOK') === button
      // The close mark hides the alert as it stands. What has taken its place gives way to it again.
      if (isShown) done()
      else void dialogFree().then(show)
    }
    modal()?.addEventListener('dialoghidden', closed)
    show()
  })
}

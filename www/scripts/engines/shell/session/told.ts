import { showAlert } from '../dialogs/alerts.ts'
import type { DialogText } from '../dialogs/clean-markup.ts'
import { closeEmptyModal, element, modal } from '../dialogs/modal.ts'

/**
 * Settles when the user has read it and pressed OK or closed it. An open dialog goes first: an alert inside one waits
 * for nobody, and what follows here often leaves the page.
 */
export async function told(sTitleSpn: string, sMessage: DialogText): Promise<void> {
  await closeEmptyModal()
  await new Promise<void>((resolve) => {
    const done = () => {
      modal()?.removeEventListener('dialoghidden', closed)
      resolve()
    }
    // The close mark hides the alert as it stands; any other dialog on its way out has put it away.
    const closed = () => element('modalAlertContainer')?.classList.contains('hide') || done()
    modal()?.addEventListener('dialoghidden', closed)
    showAlert({ sTitleSpn, sMessage, sOKAlertFunction: done })
  })
}

import { displayAlertMessage } from '../dialogs/alerts.ts'
import { element, modal } from '../dialogs/modal.ts'

/**
 * Settles when the user has read it and pressed OK or closed it. No dialog may be open: an alert inside one does not
 * wait for anybody.
 */
export const told = (sTitleSpn: string, sMessage: string): Promise<void> =>
  new Promise((resolve) => {
    const closed = () => {
      // The close mark hides the dialog as it stands; any other dialog on its way out has put the alert away.
      if (element('modalAlertContainer')?.classList.contains('hide')) return
      done()
    }
    const done = () => {
      modal()?.removeEventListener('dialoghidden', closed)
      resolve()
    }
    modal()?.addEventListener('dialoghidden', closed)
    displayAlertMessage({ sTitleSpn, sMessage, sOKAlertFunction: done })
  })

import { displayConfirmMessage } from '../shell/index.ts'
import { csNoButton, csYesButton } from '../texts/index.ts'

/**
 * Asks a question with Yes and No; one that is closed without an answer is answered with No. Inside an open dialog No
 * leads back to the dialog, and the promise stays open with it.
 */
export function ask(sTitleSpn: string, sMessage: string): Promise<boolean> {
  return new Promise((resolve) => {
    displayConfirmMessage({
      sTitleSpn,
      sMessage,
      sButtonOK: csYesButton,
      sButtonFail: csNoButton,
      sHideBody: true,
      sOKConfirmFunction: () => resolve(true),
      sFailFunction: () => resolve(false),
      callback: () =>
        // The answers' functions run when the dialog has gone; what comes after them is a close without an answer.
        document
          .getElementById('empty-modal')
          ?.addEventListener('dialoghidden', () => setTimeout(() => resolve(false)), { once: true }),
    })
  })
}

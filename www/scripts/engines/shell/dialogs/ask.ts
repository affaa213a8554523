import { csNoButton, csYesButton } from '#texts'
import { type ConfirmParams, displayConfirmMessage } from './alerts.ts'
import type { DialogText } from './clean-markup.ts'
import { element } from './modal.ts'

type Choice = Partial<Pick<ConfirmParams, 'sButtonOK' | 'sButtonFail' | 'bNoAsDefault'>>

/**
 * Asks a question, with Yes and No when nothing else is said; one that is closed without an answer is answered with
 * No. Inside an open dialog No leads back to the dialog, and the promise stays open with it.
 */
export function ask(sTitleSpn: string, sMessage: DialogText, choice: Choice = {}): Promise<boolean> {
  return new Promise((resolve) => {
    displayConfirmMessage({
      sTitleSpn,
      sMessage,
      sButtonOK: csYesButton,
      sButtonFail: csNoButton,
      ...choice,
      sHideBody: true,
      sOKConfirmFunction: () => resolve(true),
      sFailFunction: () => resolve(false),
      callback: () =>
        // The answers' functions run when the dialog has gone; what comes after them is a close without an answer.
        element('empty-modal')?.addEventListener('dialoghidden', () => setTimeout(() => resolve(false)), {
          once: true,
        }),
    })
  })
}

import { csNoButton, csYesButton } from '#texts'
import { type ConfirmParams, displayConfirmMessage } from './alerts.ts'
import type { DialogText } from './clean-markup.ts'
import { element, modal } from './modal.ts'

interface Choice<Unanswered>
  extends Partial<Pick<ConfirmParams, 'sButtonOK' | 'sButtonFail' | 'bNoAsDefault' | 'callback'>> {
  /** What a question means that is closed without an answer: No, when nothing else is said. */
  unanswered?: Unanswered
}

/** Asks a question, with Yes and No when nothing else is said. Inside an open dialog No leads back to the dialog. */
export function ask<Unanswered = false>(
  sTitleSpn: string,
  sMessage: DialogText,
  { unanswered = false as Unanswered, ...choice }: Choice<Unanswered> = {},
): Promise<boolean | Unanswered> {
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
      callback() {
        choice.callback?.()
        element('confirm-footer')
          ?.querySelector('#btnCnfFail')
          ?.addEventListener('click', () => resolve(false))
        // The answers' functions run when the dialog has gone; what comes after them is a close without an answer.
        modal()?.addEventListener('dialoghidden', () => setTimeout(() => resolve(unanswered)), { once: true })
      },
    })
  })
}

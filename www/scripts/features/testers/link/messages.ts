import { byId, html, queue, wait } from '#base'
import { cleanMarkup, closeEmptyModal, type DialogText, displayAlertMessage, displayConfirmMessage } from '#shell'
import { setStore } from '#store'
import { csOKButton } from '#texts'
import type { TesterQuestion } from './low-energy.ts'

/** Time in ms after which a message or question of the shell stands. */
const appearing = 500
/** Time in ms between the end of a message and what follows it. */
const pause = 1000

/** A tester sends faster than dialogs open: each stands before the next one takes its place. */
const inTurn = queue()
let hideTimer: ReturnType<typeof setTimeout> | undefined
let count = 0

function takePlace(): Promise<void> {
  clearTimeout(hideTimer)
  return closeEmptyModal()
}

/** The results offer to be quiet about what looks in order. */
function keepQuiet(): void {
  const isTicked = byId('setDoNotDisplayKZRouput')?.querySelector<HTMLInputElement>('.dismiss-kzr-popup')?.checked
  if (isTicked) void setStore('doNotDisplayKZRouput', true)
}

export const output = (
  outputTitle: string,
  outputMessage: DialogText,
  hideTimeout = 0,
  callback?: () => void,
): Promise<void> =>
  inTurn(async () => {
    await takePlace()
    const id = `testerMessage${++count}`
    const followUp = () => void (callback && setTimeout(callback, pause))
    displayAlertMessage({
      sTitleSpn: outputTitle,
      sMessage: html`<div id="${id}">${cleanMarkup(outputMessage)}</div>`,
      sButton: csOKButton,
      sOKAlertFunction: () => {
        clearTimeout(hideTimer)
        keepQuiet()
        followUp()
      },
    })
    if (hideTimeout > 0)
      hideTimer = setTimeout(() => {
        // The user may have opened a dialog of his own meanwhile.
        if (byId(id)?.checkVisibility()) void closeEmptyModal(followUp)
      }, hideTimeout)
    await wait(appearing)
  })

export const confirmAction = (question: TesterQuestion): Promise<void> =>
  inTurn(async () => {
    await takePlace()
    displayConfirmMessage({
      sTitleSpn: question.confirmTitle,
      sMessage: question.confirmHTML,
      sButtonOK: question.sButtonOK,
      sButtonFail: question.sButtonFail,
      sOKConfirmFunction: () => question.sOKConfirmFunction?.(),
      sFailFunction: () => question.sFailFunction?.(),
      sHideBody: true,
    })
    await wait(appearing)
  })

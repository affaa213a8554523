/** Buttons on the board's form of one customer: one per pair of conductors, for several fields take the same test. */
import { isVisible } from '#base'
import { blockID } from '#config'
import { isPellmarLogin } from '#shell'

const buttons = '.kzr-vers[id]'

export const choosesByPointer = (block: number | null): boolean =>
  block === blockID.iBoardDetailsandTestResults &&
  isPellmarLogin() &&
  [...document.querySelectorAll(buttons)].some(isVisible)

/** Id of the button that the user pressed last. */
export const activePointer = (): string | undefined =>
  document.querySelector(`${buttons}.active-KZR-btn`)?.id || undefined

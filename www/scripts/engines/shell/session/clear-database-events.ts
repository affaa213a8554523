import { on } from '#base'
import { closeEmptyModal, element } from '../dialogs/modal.ts'
import { commenceLogout } from './logout.ts'
import { clearDataAndLogout } from './wipe.ts'

const setDisabled = (disabled: boolean): void =>
  void element('confirm-logout-with-clear')?.toggleAttribute('disabled', disabled)

/** Nothing outside an open dialog can empty the device. */
export const within = '#empty-modal:not([hidden])'

export function joinClearDatabaseDialog(): void {
  on('change', `${within} #select-delete-db`, (_event, box) => {
    const ticked = (box as HTMLInputElement).checked
    element('delete-db-msg')?.classList.toggle('hide', !ticked)
    if (!ticked) setDisabled(true)
  })
  on('click', `${within} .confirm-delete-db`, () => {
    element('delete-db-msg')?.classList.add('hide')
    setDisabled(false)
  })
  on('click', `${within} #confirm-logout-with-clear`, () => void closeEmptyModal().then(clearDataAndLogout))
  on('click', `${within} .confirm-logout-without-clear`, () => void closeEmptyModal().then(commenceLogout))
}

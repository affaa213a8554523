import { html, on } from '#base'
import { isOnline } from '#cloud'
import { ciLogLogin } from '#config'
import { isApp } from '#platform'
import { logEntry } from '#store'
import { buttonText, csOKButton, modalText, phrases } from '#texts'
import { closeEmptyModal, displayEmptyModal, element } from '../dialogs/modal.ts'
import { footer, head } from '../dialogs/parts.ts'
import { setPageLoaded, setPageLoading } from '../frame/busy.ts'
import { commenceLogout } from './logout.ts'
import { clearAllLocalData, clearDataAndLogout } from './wipe.ts'

const cancel = () => html`<button type="button" class="btn" data-dismiss="modal">${buttonText.csCancelButton}</button>`

const logoutFooter = () =>
  footer(html`<button type="button" class="btn btn-blue confirm-logout-submit">${csOKButton}</button>${cancel()}`)

/** Only with a connection can the device be emptied: its unsent work goes to the service first. */
export async function clearAllLocalDataInit(): Promise<void> {
  setPageLoading()
  const online = await isOnline('pageLoad')
  setPageLoaded()
  displayEmptyModal({
    sTitle: head(modalText.confirmLogoutTitle),
    // A browser holds one job at a time; the app has a file of each.
    sBody: html`<p>${isApp() ? phrases.LogoutKeepsJobs : phrases.LogoutKeepsLastJob}</p>${
      online
        ? html`<label class="choice"><input type="checkbox" id="LgoutChk1"> ${phrases.LogoutClearsDevice}</label>`
        : html`<p>${phrases.LogoutOffline}</p>`
    }`,
    sFooter: logoutFooter(),
  })
}

/** The dialog goes first: an alert of the wipe has to stand alone, so that it is read before the page is left. */
export async function checkDataToClear(): Promise<void> {
  const clear = element('LgoutChk1') instanceof HTMLInputElement && (element('LgoutChk1') as HTMLInputElement).checked
  await closeEmptyModal()
  logEntry('checkDataToClear', clear ? 'Clear local data and logout' : 'Logout without clearing local data', ciLogLogin)
  await (clear ? clearAllLocalData() : commenceLogout())
}

const setDisabled = (disabled: boolean): void =>
  void element('confirm-logout-with-clear')?.toggleAttribute('disabled', disabled)

/** Nothing outside an open dialog can empty the device. */
const within = '#empty-modal:not([hidden])'

export function joinLogoutDialogs(): void {
  on('click', `${within} .confirm-logout-submit`, () => void checkDataToClear())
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

import { html } from '#base'
import { modalText, phrases } from '#texts'
import { displayEmptyModal } from '../dialogs/modal.ts'
import { footer, head } from '../dialogs/parts.ts'

/** The records cannot be read, so nobody knows whether all of them were sent: the user decides, twice. */
export function openClearDatabaseDialog(): void {
  displayEmptyModal({
    sTitle: head(modalText.confirmLogoutTitle),
    sBody: html`<p>${phrases.DatabaseNotOpen}</p>
      <label class="choice"><input type="checkbox" id="select-delete-db"> ${phrases.LogoutClearsDevice}</label>
      <div id="delete-db-msg" class="well bad hide"><p>${phrases.DatabaseLosesUnsent}</p>
        <button type="button" class="btn confirm-delete-db">${phrases.DatabaseDeleteAnyway}</button></div>`,
    sFooter:
      footer(html`<button type="button" class="btn btn-blue confirm-logout-without-clear">${phrases.LogoutOnly}</button>
      <button type="button" class="btn" id="confirm-logout-with-clear" disabled>${phrases.LogoutAndClear}</button>`),
  })
}

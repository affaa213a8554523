import { html, raw } from '#base'
import { csOKButton } from '#texts'

/** The page's one dialog: its own contents, or in their place an alert. And the strip that names what waits to be opened. */
export function placeDialog(): void {
  if (document.getElementById('empty-modal')) return
  const strip = html`<div id="announced" role="status"><button type="button" class="hide"></button></div>`
  const line = document.querySelector('.statusline') ?? document.body
  line.insertAdjacentHTML('beforeend', `${strip}`)
  const markup = html`<div id="empty-modal" class="dialog" role="dialog" aria-modal="true" tabindex="-1" hidden>
    <div id="modalContainer">
      <div id="modalTitle"></div>
      <div id="alert-msg" class="well bad hide" role="alert"></div>
      <div id="modalBody"></div>
      <div id="confirm-msg" class="hide" role="alert"></div>
      <div id="modalFooter"></div>
    </div>
    <div id="modalAlertContainer" class="hide">
      <div class="modal-head"><h3 id="spnAlertTitle"></h3></div>
      <div id="pAlertMessage"></div>
      <div class="modal-buttons">
        <button type="button" id="btnAlertOK" class="btn btn-blue" data-dismiss="modal"><span id="spnAlertButton">${raw(csOKButton)}</span></button>
      </div>
    </div>
  </div>`
  document.body.insertAdjacentHTML('beforeend', `${markup}`)
}

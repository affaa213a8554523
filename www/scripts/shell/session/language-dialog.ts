import { html, type Markup, on } from '../../base/index.ts'
import {
  buttonText,
  ChangeLanguageModal,
  csOKButton,
  LanguageChanged,
  modalText,
  textsAsks,
} from '../../texts/index.ts'
import { displayEmptyModal } from '../dialogs/modal.ts'
import { footer, head } from '../dialogs/parts.ts'

const displayLanguageDialog = (body: Markup): void => {
  displayEmptyModal({
    sTitle: head(modalText.changeLanguageTitle),
    sBody: body,
    sFooter: footer(html`<button type="button" id="language-ok" class="btn btn-blue">${csOKButton}</button>
      <button type="button" class="btn" data-dismiss="modal">${buttonText.csCancelButton}</button>`),
    cntFocusID: 'dllChangeLanguage',
  })
}

export function joinLanguageDialog(): void {
  textsAsks.displayLanguageDialog.answer(displayLanguageDialog)
  on('click', '.btnChangeLang', ChangeLanguageModal)
  // Read before the dialog closes: that empties it. The page is loaded anew anyway.
  on('click', '#language-ok', LanguageChanged)
}

import { type Markup, on } from '#base'
import { modalIDs } from '#config'
import { ChangeLanguageModal, LanguageChanged, textsAsks } from '#texts'
import { openDialog, registerDialogs } from '../dialogs/catalogue.ts'

export function joinLanguageDialog(): void {
  registerDialogs(['change-langauge-modal'], () => import('./dialog-bodies.ts'))
  textsAsks.displayLanguageDialog.answer(
    (list: Markup) => void openDialog(modalIDs.changeLanguageModal, { bodyTextSubs: [list] }),
  )
  on('click', '.btnChangeLang', ChangeLanguageModal)
  on('click', '.change-language-submit', LanguageChanged)
}

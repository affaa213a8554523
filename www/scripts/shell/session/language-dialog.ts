/*
 * Answers the texts' request for a language dialog by opening it with the given list, and passes
 * clicks on its buttons back to them.
 */
import { type Markup, on } from '../../base/index.ts'
import { modalIDs } from '../../config/index.ts'
import { ChangeLanguageModal, LanguageChanged, textsAsks } from '../../texts/index.ts'
import { openDialog } from '../dialogs/catalogue.ts'

export function joinLanguageDialog(): void {
  textsAsks.displayLanguageDialog.answer(
    (list: Markup) => void openDialog(modalIDs.changeLanguageModal, { bodyTextSubs: [list] }),
  )
  on('click', '.btnChangeLang', ChangeLanguageModal)
  on('click', '.change-language-submit', LanguageChanged)
}

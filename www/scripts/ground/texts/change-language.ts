import { html } from '#base'
import { asks } from './asks.ts'
import { phrases } from './dictionary.ts'
import { languagesOffered } from './lang-list.ts'
import { DisplayLangCode } from './language.ts'

/** Opens the dialog in which the user chooses the language. */
export function ChangeLanguageModal(): void {
  const current = DisplayLangCode()
  const options = languagesOffered(localStorage.getItem('regionID')).map(
    ({ code, text }) => html`<option value="${code}"${code === current ? html` selected` : ''}>${text}</option>`,
  )
  asks.displayLanguageDialog(
    html`<div class="control-group"><label class="control-label" for="dllChangeLanguage">${phrases.Language}</label><div class="controls"><select id="dllChangeLanguage">${options}</select></div></div>`,
  )
}

/** Texts are bound when a document loads, so a new language needs a new document. */
export function LanguageChanged(): void {
  const code = document.querySelector<HTMLSelectElement>('#dllChangeLanguage')?.value
  if (!code) return
  localStorage.setItem('Lang', code)
  const tester = localStorage.getItem('macKZR')?.replaceAll('"', '')
  if (tester && tester !== 'null' && asks.disconnectTester.answered) void asks.disconnectTester(tester)

  const address = new URL(location.href)
  if (address.searchParams.has('Lang')) {
    // The address of a login page outranks the stored language.
    address.searchParams.set('Lang', code)
    location.replace(address)
  } else location.reload()
}

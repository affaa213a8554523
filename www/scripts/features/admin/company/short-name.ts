/** The company's short name begins the numbers of its certificates. It is chosen once. */
import { byId, html, type Markup, setMarkup, showById } from '#base'
import { modalIDs } from '#config'
import { ask, openDialog, radios } from '#shell'
import { getLocalStore, setStore } from '#store'
import { csDuplicateConfirmTitle, htmlWords, phrases } from '#texts'
import { setValues, typed } from '../controls.ts'
import { action, part } from '../markup.ts'
import type { EventRow } from '../page.ts'
import { ownCompany, runAjaxCall } from '../service.ts'

/**
 * The name is left empty here; showShortName writes it in, at load and after each save.
 */
export const drawShortName = (): Markup =>
  part(
    phrases.ShortNameOfTheCompany,
    html`<p class="setting">${htmlWords.CurrentUCN} <b id="companyShortName"></b>${action(htmlWords.ChooseNewUCN, 'btnChooseShortName')}</p>`,
  )

/** Until it has chosen one, a company goes by its number. */
export function showShortName(): void {
  // While the stored name still equals the company's number, the button for choosing is shown. For
  // company 512, "512" shows the button and "ACME" hides it, so saving a name also takes the
  // button away.
  const name = String(getLocalStore('companyShortName') ?? '')
  byId('companyShortName')?.replaceChildren(name)
  showById('btnChooseShortName', name === String(ownCompany()))
}

/** The dialog offers either to check the name or to save it. */
function offer(step: 'check' | 'save'): void {
  byId('spanShortName')?.replaceChildren(typed('newShortName').toUpperCase())
  showById('changeshortname-next', step === 'check')
  showById('changeshortname-submit', step === 'save')
}

/**
 * Shows the names the service suggests and goes back to the checking step. An empty list clears
 * earlier suggestions and hides their place, which is how typing in the field resets the dialog.
 */
function onShortNameList(suggestions: readonly string[]): void {
  const choices = suggestions.map((value) => ({ value, label: value, input: 'radiosuggestion' }))
  const place = byId('shortnameradio')
  if (place) setMarkup(place, radios('suggestion', '', choices))
  showById('defaultNewShortNameList', suggestions.length > 0)
  offer('check')
}

async function CheckShortName(): Promise<void> {
  const companyShortName = typed('newShortName')
  const answer = await runAjaxCall<{ available: boolean; suggestions?: string[] }>(
    'CheckSuggestCompanyShortName',
    { companyID: ownCompany(), companyShortName },
    phrases.NewUCNAError2,
  )
  // The user may have typed on while the service was answering. An answer about another name than
  // the one now in the field is dropped, or the save button would appear for a name that was not
  // checked.
  if (!answer || typed('newShortName') !== companyShortName) return
  if (!answer.available) return onShortNameList(answer.suggestions ?? [])
  offer('save')
  byId('changeshortname-submit')?.focus()
}

/**
 * A suggestion is a name the service has just offered as free, so it goes straight to the saving
 * step. Setting the value from code fires no input event, so the reset bound to typing does not
 * undo this.
 */
function pickSuggestion(radio: HTMLElement): void {
  setValues({ newShortName: (radio as HTMLInputElement).value })
  offer('save')
}

async function SaveNewShortName(): Promise<void> {
  // Read once, so the name in the question, the one sent and the one stored are the same.
  const companyShortName = typed('newShortName')
  if (!(await ask(csDuplicateConfirmTitle, html`${phrases.NewUCNAreyouSure} <b>'${companyShortName}'</b>`))) return
  const change = { companyID: ownCompany(), companyShortName }
  if (!(await runAjaxCall('UpdateCompanyShortName', change, phrases.NewUCNAError1))) return
  // Stored only after the service has taken the name; showShortName then reads it from there.
  setStore('companyShortName', companyShortName)
  showShortName()
}

/**
 * The input row is what keeps check and save in order: each edit hides the save button until the
 * new text has been checked or a suggestion picked.
 */
export const shortNameEvents: readonly EventRow[] = [
  ['click', '#btnChooseShortName', () => openDialog(modalIDs.shortNameModal)],
  ['input', '#newShortName', () => onShortNameList([])],
  ['click', '#changeshortname-next', CheckShortName],
  ['change', '.radiosuggestion', pickSuggestion],
  ['click', '#changeshortname-submit', SaveNewShortName],
]

import { html, type Markup } from '#base'
import { OVGNoCompanyName } from '#config'
import { button, fields, radios, textField } from '#shell'
import { buttonText, htmlWords } from '#texts'
import { typed } from '../controls.ts'
import type { EventRow } from '../page.ts'
import { tellError } from '../service.ts'
import { buildOVGadminTable, type TableID } from './tables.ts'

/** A search is known by the table that shows what it found; the ids of its other elements follow from that. */
type Search = Extract<TableID, `${string}ListTable${string}`>

function elementsOf(search: Search) {
  const ofUsers = search.startsWith('OVGuser')
  const [kind, use] = [ofUsers ? 'User' : 'Company', search.replace(/^.*ListTable/, '')]
  return {
    ofUsers,
    input: `OVGsearch${kind}Input${use}`,
    start: `OVGsearch${kind}Btn${use}`,
    searchBy: `OVGuserSearchBy${use}`,
  }
}

export function drawSearch(search: Search, label: string, ...moreButtons: Markup[]): Markup {
  const { ofUsers, input, start, searchBy } = elementsOf(search)
  const choices = [
    { value: 'name', label: htmlWords.UserName, checked: true },
    { value: 'email', label: htmlWords.Email },
  ]
  return html`${fields(textField(input, label, { type: 'search' }))}<div class="form-buttons">${button(
    html`<i class="icon-search"></i>${buttonText.csSearch}`,
    { id: start },
  )}${moreButtons}${ofUsers && radios(searchBy, '', choices, 'radios')}</div><div id="${search}" class="found"></div>`
}

/** False: the table keeps what it showed. */
export async function processSearchForOVGadminTable(search: Search, returnAll = false): Promise<boolean> {
  const { input, searchBy } = elementsOf(search)
  const searchTerm = typed(input).trim().toLowerCase()
  if (searchTerm.length < 2 && !returnAll) {
    tellError(OVGNoCompanyName)
    return false
  }
  const searchType = document.querySelector<HTMLInputElement>(`[name="${searchBy}"]:checked`)?.value ?? ''
  return buildOVGadminTable(search, { searchTerm, searchType, returnAll })
}

/** In the new table no row is chosen: `forget` empties what followed from the old one. */
export function searchEvents(search: Search, forget?: () => unknown): EventRow[] {
  const { start } = elementsOf(search)
  const run = async () => (await processSearchForOVGadminTable(search)) && forget?.()
  return [['click', `#${start}`, run]]
}

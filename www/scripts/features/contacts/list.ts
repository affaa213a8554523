/** The searches above the address book. */
import { html, type Markup } from '#base'
import { maxContactsToShowInInitialTable } from '#config'
import { fillTableData } from '#screens'
import { getLocalStore, setStore } from '#store'
import { noteAboveList } from '#tables'
import { buttonText, fill, modalText, phrases } from '#texts'
import { currentBlock, type RoleFlag } from './sections.ts'

const text = 'contactPageSearchInput'
const uprn = 'contactPageSearchInputUPRN'
const kind = 'contactPageSearchType'

/** Where a search in the address book looks. */
export const searched = ['name', 'tradingTitle', 'address1', 'postcode', 'town'] as const

const kinds = (): readonly (readonly [RoleFlag, string])[] => [
  ['personClient', phrases.Client],
  ['personOccupier', phrases.Occupier],
  ['personDesigner', phrases.DesignerLabel],
  ['personConstructor', phrases.ConstructorLabel],
  ['personInspector', phrases.InspectorLabel],
  ['personAuthoriser', phrases.AuthoriserLabel],
]

const box = (id: string, label: string): Markup =>
  html`<input type="search" id="${id}" class="contactPageSearch" placeholder="${label}" aria-label="${label}">`

export const contactsBar = (): Markup =>
  html`${box(text, modalText.contactSearchPlaceholder)}${box(uprn, phrases.UPRN)}<select id="${kind}" class="contactPageSearch" aria-label="${phrases.UsedAs}"><option value="">${phrases.AllContacts}</option>${kinds().map(
    ([flag, name]) => html`<option id="${flag}" value="${flag}">${name}</option>`,
  )}</select><button type="button" class="btn contactPageSearchButton" title="${buttonText.csSearch}"><i class="icon-search"></i></button>`

const filterText = (id: string): string => {
  const control = document.getElementById(id)
  const holds = control instanceof HTMLInputElement || control instanceof HTMLSelectElement
  return holds ? control.value.trim() : ''
}

/** Shows the contacts that the searches name. */
export async function createContactSearchList(): Promise<void> {
  const block = currentBlock()
  if (block === null) return
  const filters = [
    { id: `#${text}`, column: [...searched, 'uprn'], value: filterText(text).toLowerCase() },
    { id: `#${uprn}`, column: ['uprn'], value: filterText(uprn).toLowerCase() },
    { id: `#${kind}`, column: [filterText(kind)], value: filterText(kind) && 'true' },
  ]
  await setStore(
    'includeColVals',
    filters.filter(({ value }) => value),
  )
  await fillTableData(block)
}

/** A long list ends early: it says so. */
export const addTallyToContactResults = (): void =>
  noteAboveList(
    Number(getLocalStore('resultTally')) > maxContactsToShowInInitialTable &&
      fill(phrases.ShowingResults, maxContactsToShowInInitialTable),
  )

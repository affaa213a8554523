/** The dialogs in which a contact is looked up for a section of the job. */
import { html, setMarkup } from '#base'
import { maxContactsToShowInInitialSearch, modalIDs } from '#config'
import type { MasterPerson } from '#records'
import { isLive } from '#records'
import { openDialog } from '#shell'
import { getIDBStoreFromIndexPInclAll, getIDBStoreFromKeyP, getLocalStore, type SearchTerm, setStore } from '#store'
import { createListElement, getAddressRef, notInAddressBook } from '#tables'
import { fill, modalText, phrases } from '#texts'
import { searched } from './list.ts'
import { currentBlock, isSignOff, placeOf, wordOf } from './sections.ts'

type Kind = 'contact' | 'user' | 'uprn' | 'address'

interface Pane {
  input: string
  output: string
  column: readonly string[]
}

const panes: Readonly<Record<Kind, Pane>> = {
  contact: { input: 'matching-contact-focus', output: 'contactOutput', column: searched },
  user: { input: 'matching-user-focus', output: 'contactUsersOutput', column: searched },
  uprn: { input: 'matching-uprn-focus', output: 'UPRNOutput', column: ['uprn'] },
  address: { input: 'matching-address-focus', output: 'addressOutput', column: searched },
}

const textOf = (kind: Kind, person: MasterPerson): string =>
  kind === 'uprn'
    ? [person.uprn, getAddressRef({ ...person, uprn: null }, { postcode: true })].filter(Boolean).join(' @ ')
    : createListElement(person)

const isUser = ({ privateUserID }: MasterPerson): boolean =>
  Boolean(privateUserID) && privateUserID === getLocalStore('userID')

/** Contacts as entries of a list; the user finds himself by the icon. */
export const entries = (people: readonly MasterPerson[], kind: Kind = 'contact') =>
  html`<ul class="suggestions">${people
    .map((person) => ({ person, text: textOf(kind, person) }))
    .filter(({ text }) => text)
    .map(
      ({ person, text }) =>
        html`<li><a href="#" id="${person.personID}*contactSearch" class="select-contact">${isUser(person) && html`<i class="icon-user"></i> `}${text}</a></li>`,
    )}</ul>`

const none = (): string =>
  `${modalText.contactSearchNoResultsPre}${modalText.contactSearchContacts}${modalText.contactSearchNoResultsPost}`

const fillContactModalList = (kind: Kind, people: readonly MasterPerson[], without: string): void => {
  const output = document.getElementById(panes[kind].output)
  if (!output) return
  const list = entries(people, kind)
  setMarkup(output, people.length > 0 ? list : html`<p>${without}</p>`)
  const { length } = output.querySelectorAll('li')
  if (length === 0) return
  const tally = html`<p>${fill(phrases.ResultsShown, length)}</p><p><b>${phrases.EnterATermInTheBoxAbov}</b></p>`
  output.insertAdjacentHTML('beforeend', `${tally}`)
}

const byLabel = (a: MasterPerson, b: MasterPerson): number => createListElement(a).localeCompare(createListElement(b))

const notUsers = notInAddressBook.filter(({ column }) => column !== 'privatePerson')

const find = async (kind: Kind, ...terms: SearchTerm[]): Promise<MasterPerson[]> => {
  const inUsers = kind === 'user'
  const found = await getIDBStoreFromKeyP(
    'masterPerson',
    terms,
    inUsers ? notUsers : notInAddressBook,
    null,
    maxContactsToShowInInitialSearch,
    false,
    inUsers ? 'privateUserIDIndex' : null,
  )
  return found.sort(byLabel)
}

/** The user first, then his colleagues. Who signs off a job himself has a button for it and needs no entry. */
async function users(): Promise<MasterPerson[]> {
  const all = (await getIDBStoreFromIndexPInclAll('masterPerson', 'privateUserIDIndex')).filter(isLive)
  const others = all.filter((person) => !isUser(person)).sort(byLabel)
  return isSignOff() ? others : [...all.filter(isUser), ...others]
}

/** Number of the latest search of each list: a slower one before it must not replace what it found. */
const latest: Record<Kind, number> = { contact: 0, user: 0, uprn: 0, address: 0 }

async function show(kind: Kind, work: Promise<MasterPerson[]>, without: string): Promise<void> {
  const search = ++latest[kind]
  const output = document.getElementById(panes[kind].output)
  if (output) setMarkup(output, html`<p>${phrases.FetchingResults}</p><div class="imgProgressSpinner loading"></div>`)
  const people = await work
  if (search === latest[kind]) fillContactModalList(kind, people, without)
}

/** Before anything is searched for: the contacts that such a section had before. */
function createContactListLocalForModal(kind: Kind): Promise<void> {
  const place = placeOf(currentBlock())
  if (!place) return Promise.resolve()
  if (kind === 'user') return show(kind, users(), none())
  const { contactSearchEnterSearchNoContacts1: there, contactSearchEnterSearchTerm: enter } = modalText
  const { contactSearchEnterSearchNoContacts2: inList, contactSearchEnterSearchNoContacts3: yet } = modalText
  const without = `${there} ${place.plural()} ${inList} ${yet}.`
  const before: SearchTerm = { column: [place.flag], value: 'true' }
  // An empty text is in every reference, but not in none.
  if (kind === 'uprn') return show(kind, find(kind, before, { column: panes.uprn.column, value: '' }), without)
  return show(kind, find(kind, before), `${without} ${enter}`)
}

const inputOf = (kind: Kind): HTMLInputElement | null =>
  document.querySelector<HTMLInputElement>(`#${panes[kind].input}`)

/** The search of a list; an empty box shows its first entries again. */
export function searchContacts(kind: Kind): Promise<void> {
  const term = inputOf(kind)?.value.trim().toLowerCase()
  return term
    ? show(kind, find(kind, { column: panes[kind].column, value: term }), none())
    : createContactListLocalForModal(kind)
}

export function resetSearch(kind: Kind): Promise<void> {
  const input = inputOf(kind)
  if (input) input.value = ''
  input?.focus()
  return createContactListLocalForModal(kind)
}

/** Whom the open section looks for. */
function placeWord(): string {
  const place = placeOf(currentBlock())
  return place ? wordOf(place.role) : ''
}

function fillSearchDialog(): void {
  const title = document.getElementById('contactsTitle')
  const word = isSignOff() ? modalText.contactSearchSignOff : placeWord()
  if (title) title.textContent = `${modalText.contactSearchTitle} ${word}`
  for (const kind of ['contact', 'user', 'uprn'] as const) if (inputOf(kind)) void createContactListLocalForModal(kind)
}

function createSearchHelp(): string {
  const word = placeWord()
  const { contactSearchPopupP1: first, contactSearchPopupp2: second, contactSearchPopupp3: third } = modalText
  return `${first} ${word}${second} ${word} ${third}`
}

/** The search button beside a name. A job is signed off by a user of the company, not by anybody in the address book. */
export async function checkContactsSearchType(): Promise<void> {
  const place = placeOf(currentBlock())
  if (!place) return
  const { userSearchModal, contactSearchModalExtended, contactSearchModal } = modalIDs
  const dialog = isSignOff() ? userSearchModal : place.signs ? contactSearchModalExtended : contactSearchModal
  await openDialog(dialog, { titleTextSubs: [createSearchHelp()], callback: fillSearchDialog })
}

/** Who holds an instrument is chosen from its row in the list. */
export async function chooseHolder(cell: HTMLElement): Promise<void> {
  await setStore('currentTIID', cell.id)
  await checkContactsSearchType()
}

export const UPRNSearch = (): Promise<void> => openDialog(modalIDs.UPRNSearchModal, { callback: fillSearchDialog })

/** For an address alone. */
export const addressSearch = (): Promise<void> =>
  openDialog(modalIDs.addressSearchModal, { callback: () => void createContactListLocalForModal('address') })

/** Colleagues or the address book. */
export function selectSearchTab(tab: Element): void {
  for (const each of document.querySelectorAll('.search-contacts-modal-tab'))
    each.classList.toggle('active', each === tab)
  const isBook = tab.id === 'searchContactsAddressBook'
  const book = document.getElementById('search-contacts')
  const colleagues = document.getElementById('search-users-contacts')
  if (book) book.style.display = isBook ? '' : 'none'
  if (colleagues) colleagues.style.display = isBook ? 'none' : ''
  inputOf(isBook ? 'contact' : 'user')?.focus()
}

import { html, type Markup } from '../../base/index.ts'
import { type PhraseKey, phrases } from '../../texts/index.ts'

/** Buttons beside a control. The class is what the room that acts on the click listens for. */
const buttons = {
  searchContacts: { class: 'jsShowAllContact', icon: 'icon-search', title: 'SearchContacts' },
  searchContactsPAT: { class: 'jsShowAllContactWithAdd', icon: 'icon-search', title: 'SearchContacts' },
  addContact: { class: 'JsAddAContact', icon: 'icon-plus', title: 'AddContact' },
  editAuthoriser: { class: 'JsEditContact JsEditContactSpan hide', icon: 'icon-user', title: 'EditContact' },
  editClient: { class: 'JsEditContact2 JsEditContact2Span hide', icon: 'icon-user', title: 'EditContact' },
  myself: { class: 'jsUseMyContact', icon: 'icon-user', title: 'UseMyDetails' },
  searchUPRN: { class: 'jsSearchUPRN', icon: 'icon-search', title: 'SearchUPRN' },
  searchPhrases: { class: 'jsSearchPhrases', icon: 'icon-search', title: 'SearchPhrases' },
  openRCD: { class: 'jsOpenRCD', icon: 'icon-eye', title: 'OpenTheRCD' },
  tester: { class: 'connectBt kzr-vers hide', icon: 'icon-plug', title: 'ReadFromTester' },
} as const satisfies Record<string, { class: string; icon: string; title: PhraseKey }>

export type ButtonName = keyof typeof buttons

export const drawButtons = (names: readonly ButtonName[] = []): Markup =>
  html`${names.map((name) => {
    const { class: marks, icon, title } = buttons[name]
    return html`<button type="button" class="btn icon-btn ${marks}" title="${phrases[title]}"><i class="${icon}"></i></button>`
  })}`

import { html, type Markup } from '#base'
import { type PhraseKey, phrases } from '#texts'
import { type Feature, joined } from './features.ts'

interface Button {
  class: string
  icon: string
  title: PhraseKey
  /** The room that acts on the click. */
  feature?: Feature
}

/** Buttons beside a control. The class is what the room that acts on the click listens for. */
const buttons = {
  searchContacts: { class: 'jsShowAllContact', icon: 'icon-search', title: 'SearchContacts', feature: 'contacts' },
  searchContactsPAT: {
    class: 'jsShowAllContactWithAdd',
    icon: 'icon-search',
    title: 'SearchContacts',
    feature: 'appliance',
  },
  addContact: { class: 'JsAddAContact', icon: 'icon-plus', title: 'AddContact', feature: 'appliance' },
  editAuthoriser: {
    class: 'JsEditContact JsEditContactSpan hide',
    icon: 'icon-pen',
    title: 'EditContact',
    feature: 'appliance',
  },
  editClient: {
    class: 'JsEditContact2 JsEditContact2Span hide',
    icon: 'icon-pen',
    title: 'EditContact',
    feature: 'appliance',
  },
  myself: { class: 'jsUseMyContact', icon: 'icon-user', title: 'UseMyDetails', feature: 'contacts' },
  myselfPAT: { class: 'jsUseMyContact', icon: 'icon-user', title: 'UseMyDetails', feature: 'appliance' },
  searchUPRN: { class: 'jsSearchUPRN', icon: 'icon-search', title: 'SearchUPRN', feature: 'contacts' },
  searchPhrases: { class: 'jsSearchPhrases', icon: 'icon-search', title: 'SearchPhrases' },
  openRCD: { class: 'jsOpenRCD', icon: 'icon-eye', title: 'OpenTheRCD' },
  tester: { class: 'connectBt kzr-vers hide', icon: 'icon-plug', title: 'ReadFromTester' },
} as const satisfies Record<string, Button>

export type ButtonName = keyof typeof buttons

export const drawButtons = (names: readonly ButtonName[] = [], id?: string): Markup =>
  html`${names.map((name) => {
    const { class: marks, icon, title, feature }: Button = buttons[name]
    if (feature && !joined.has(feature)) return ''
    return html`<button type="button"${id && html` id="${id}"`} class="btn icon-btn ${marks}" title="${phrases[title]}"><i class="${icon}"></i></button>`
  })}`

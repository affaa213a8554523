/** A control's id is its binding: section, kind of control, record, field and place, joined by "*". */
import { type Content, html, type Markup } from '#base'
import { phrases } from '#texts'

export type Control = HTMLInputElement | HTMLTextAreaElement | HTMLSelectElement

/** Marks the controls whose change the page saves. */
export const saved = 'save-control-JSON'

export const fieldOf = ({ id }: Element): string => id.split('*')[3] ?? ''

export const boundControls = (): Control[] => [
  ...document.querySelectorAll<Control>(`#JsPlaceHolder :is(input, textarea, select).${saved}`),
]

/** By the whole name: "assetNo" is part of "assetNotes", and a reading's key of its limit's. */
export const controlOf = (field: string): Control | undefined =>
  boundControls().find((control) => fieldOf(control) === field)

export const iconButton = (mark: string, icon: string, title: string, id?: string): Markup =>
  html`<button type="button" ${id && html`id="${id}"`} class="icon-btn ${mark}" title="${title}"><i class="icon-${icon}"></i></button>`

export const box = (id: string, label: string, width: string, control: Content, mark?: string, note?: Markup): Markup =>
  html`<div class="control-group ${width}"><label class="control-label" for="${id}">${label}</label><div class="controls ${mark}">${control}</div>${note}</div>`

const choices = [
  ['P', 'yes_radio', '✓', 'Pass'],
  ['S', 'maybe_radio', '?', 'Skip'],
  ['F', 'no_radio', 'X', 'Fail'],
] as const

/** Pass, not decided or fail, for the key of the results document that the id names. */
export const threeWay = (id: string, key: string, label: string): Markup =>
  html`<div class="rad3" id="${id}" role="radiogroup" aria-label="${label}">${choices.map(
    ([value, mark, sign, name], i) =>
      html`<label title="${phrases[name]}"><input type="radio" name="${key}" id="${id}*${i + 1}" value="${value}" class="${mark}" aria-label="${phrases[name]}"><span aria-hidden="true">${sign}</span></label>`,
  )}</div>`

export const sectionHead = (title: string, button?: Markup): Markup =>
  html`<div class="sec-head"><h2>${title}</h2>${button}</div>`

export const passAllButton = (): Markup =>
  html`<button type="button" class="btn patSectionPassAllbtn">${phrases.PATSecTestPassAll}</button>`

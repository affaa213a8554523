/** Pieces that the sections of all three pages are made of. */
import { type Content, html, type Markup } from '#base'
import { button, fields } from '#shell'

export const part = (title: Content, ...content: Content[]): Markup =>
  html`<h3 class="part-title">${title}</h3>${content}`

export const note = (text: Content): Markup => html`<p class="part-note">${text}</p>`

export const buttons = (...row: Content[]): Markup => html`<p class="form-buttons">${row}</p>`

/** `name` is the class under which the click handler is bound. */
export const action = (label: Content, name: string, id = name): Markup => button(label, { id, class: name })

export const mainAction = (label: Content, name: string): Markup => button(label, { id: name, class: name, main: true })

export const listBox = (id: string, label: Content, several = false): Markup =>
  html`<div class="control-group w12"><label class="control-label" for="${id}">${label}</label><div class="controls"><select id="${id}" class="list-box" size="5" ${several && 'multiple'}></select></div></div>`

interface Side {
  list: Markup
  /** Of the button that takes the selected entries to the other list. */
  move: readonly [label: string, name: string]
}

/** Two lists, one above the other, and between them the buttons that move entries down and up. */
export const transfer = (upper: Side, lower: Side): Markup =>
  html`<div class="transfer">${fields(upper.list)}${buttons(
    action(html`<i class="icon-down"></i>${upper.move[0]}`, upper.move[1]),
    action(html`<i class="icon-up"></i>${lower.move[0]}`, lower.move[1]),
  )}${fields(lower.list)}</div>`

/** `mark` is the class under which the upload handler is bound; `kind` names the place for its progress. */
export const filePicker = (id: string, mark: string, kind: string, label: string, accept: string): Markup =>
  html`<input type="file" id="${id}" class="${mark} hide" accept="${accept}">${button(label, { id: `${id}*upl`, class: 'clickUploadControl' })}<span id="progressDisplay${kind}" aria-live="polite"></span>`

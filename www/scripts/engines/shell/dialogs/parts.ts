import { type Content, html, type Markup } from '#base'
import { buttonText } from '#texts'
import { cleanMarkup, type DialogText } from './clean-markup.ts'

/** A dialog's title with its close mark. */
export const head = (title: DialogText, closeClass = ''): Markup =>
  html`<h3>${cleanMarkup(title)}</h3>${closeMark(closeClass)}`

const closeMark = (closeClass = ''): Markup =>
  html`<button type="button" class="close icon-btn ${closeClass}" data-dismiss="modal" title="${buttonText.close}"><i class="icon-remove"></i></button>`

/** The button row, and the place for a question that is asked inside the dialog. */
export const footer = (buttons: Content): Markup =>
  html`<div id="1stFooter">${buttons}</div><div id="confirm-footer" class="hide"></div>`

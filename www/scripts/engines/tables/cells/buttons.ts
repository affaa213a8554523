import { html, type Markup, stored } from '#base'
import { blobAddress } from '#config'
import { phrases } from '#texts'
import type { Row } from '../kind.ts'
import { type Cell, idPart, type Renderer, shorten } from './cell.ts'

/** Beside a cut name a note with the whole one. Notes hold markup, in which a name is text. */
export const wholeName = (title: string, name: string): Markup =>
  html` rel="right-popover" data-original-title="${title}" data-content="${String(html`${name}`)}"`

/** A row's name, which opens its record. */
export function createNavigationCell(
  recordID: string,
  name: string,
  columnName: string,
  maxLength: number | undefined,
  opens: boolean,
): Markup {
  const whole = name || phrases.PleaseAddData
  const shown = shorten(whole, maxLength)
  const id = `${recordID}*${idPart(shown)}*${columnName}`
  if (!opens) return html`<span class="nameCell" id="${id}">${shown}</span>`
  if (shown === whole) return html`<a href="#" class="btn detailLink hoverable nameCell" id="${id}">${shown}</a>`
  return html`<a href="#" class="btn detailLink hoverable nameCell info-pop paddedl-r5" id="${id}"${wholeName(columnName, whole)}>${shown}</a>`
}

/** What a count is called where the column's head is out of sight. */
const counted: Readonly<Record<string, (row: Row) => string>> = {
  Circuit: ({ hasStrings }) => (hasStrings ? phrases.Strings : phrases.Circuits),
  RCD: () => phrases.Rcds,
  Observation: () => phrases.Obs,
  Test: () => phrases.HVTests,
}
/** Fields that the rows hold for columns whose own field is the record's id. */
const countFields: Readonly<Record<string, string>> = { Observation: 'obsCount', Test: 'testCount' }

/** Leads to what is counted; "+" adds the first one. */
export const count: Renderer = ({ column, row, recordID, table }) => {
  const field = countFields[column.buttonRoutine] ?? column.entryField
  const value = row[field] ?? ''
  const none = value === 0 || value === '' || value === phrases.csNone
  if (!table.offers()) return html`<p>${stored(value)}</p>`
  const shown = none ? '+' : String(value)
  const noun = counted[column.buttonRoutine]?.(row)
  return html`<a href="#" class="cell-link detailLink" id="${recordID}*${idPart(shown)}*${column.buttonRoutine}"${
    noun && html` data-th="${noun}"`
  }${none && html` title="${column.displayText}"`}>${stored(shown)}</a>`
}

export const createButton: Renderer = ({ column, id, classes, table }) => {
  if (!table.offers(column.buttonRoutine)) return html``
  const { buttonText, buttonRoutine, displayText } = column
  const isIcon = buttonText.startsWith('icon')
  return html`<a href="#" class="btn ${buttonRoutine} ${classes.btn}" id="${id}"${isIcon && html` title="${displayText}"`}>${
    isIcon ? html`<i class="${buttonText}"></i>` : buttonText
  }</a>`
}

/** Stands where a link is still missing; a click chooses it. */
export const placeholder = ({ column, classes, id, table }: Cell): Markup =>
  table.offers(column.buttonRoutine)
    ? html`<a href="#" class="${classes.div}${column.buttonRoutine}" id="${id}" title="${column.displayText}">+</a>`
    : html``

/** Where the signal went before a thumbnail was sent, the picture itself stands in for it. */
const pictures = [
  ['obsThumbFile', 'obsthumbs'],
  ['assetThumbFile', 'assetthumbs'],
  ['obsImageFile', 'images'],
  ['assetImageFile', 'assetimages'],
] as const

export function pictureOf(row: Cell['row']): string | undefined {
  const [field, container] = pictures.find(([name]) => row[name]) ?? []
  if (!field || !container) return undefined
  const file = String(row[field])
  return blobAddress(container, file.startsWith('undefined') ? 'cloud.png' : file)
}

export const createThumbImageHTML: Renderer = ({ row, column, classes, id, table }) => {
  const source = pictureOf(row)
  if (source)
    return html`<a href="#" class="${classes.img}"><img id="${id}" class="${column.buttonRoutine} height50" src="${source}" alt="${column.displayText}" loading="lazy"></a>`
  if (!table.offers(column.buttonRoutine)) return html``
  return html`<a href="#" class="icon-btn ${classes.div}${column.buttonRoutine}" id="${id}" title="${phrases.AddAPhotograph}"><i class="icon-camera"></i></a>`
}

/** Cells of the appliance lists, which a phone shows as blocks of picture, name and date. */
import { dateToDisplay, html, stored } from '#base'
import { phrases } from '#texts'
import type { Row } from '../kind.ts'
import { pictureOf } from './buttons.ts'
import { getValue, type Renderer } from './cell.ts'

const text = (row: Row, entryField: string): string => getValue({ entryField }, row)

/** First letters of the first three words of a number: what stands in place of a missing picture. */
export const initials = (assetNo: string): string =>
  assetNo
    .split(' ')
    .filter(Boolean)
    .slice(0, 3)
    .map((word) => word.charAt(0))
    .join('')

/** The picture, or what stands in its place: initials on a phone, elsewhere the button that adds it. */
export const createPATMobileImage: Renderer = ({ row, column, table }) => {
  const source = pictureOf(row)
  if (source) return html`<img class="PATImgContainer" src="${source}" alt="" loading="lazy">`
  return html`<span class="PATImgContainer PATImgText" aria-hidden="true">${initials(text(row, 'assetNo'))}</span>${
    table.offers(column.buttonRoutine) &&
    html`<a href="#" class="icon-btn ${column.buttonRoutine}" title="${phrases.AddAPhotograph}"><i class="icon-camera"></i></a>`
  }`
}

const verdictLooks: Readonly<Record<string, string>> = { P: 'ok', F: 'danger' }

export const createPATVerdict: Renderer = ({ row }) => {
  const look = verdictLooks[String(row.verdict)]
  return html`<span class="PATStatus${look && ` lozenge ${look}`}">${text(row, 'testStatus')}</span>`
}

export const createPATMobileNameIDLoc: Renderer = ({ row }) =>
  html`<div class="PATNameIDLocContainer"><span class="PATAssetName">${stored(row.assetName)}</span>${
    row.isNumberShared === true && html`<div class="help-inline">${phrases.PATNumberShared}</div>`
  }</div>`

/** The day where the device is. Imported tests hold their local time without a zone; a shorter text is no date. */
export const testDay = (testDate: string): string =>
  /^(\d\d\/){2}\d{4}$/.exec(dateToDisplay(testDate).replace(/^(\d{4})-(\d\d)-(\d\d).*/, '$3/$2/$1'))?.[0] ?? ''

export const createPATMobileDate: Renderer = ({ row }) => {
  const tested = text(row, 'testDate')
  return html`<div class="PATMobileDate"><span class="hidden-table-span">${tested}</span><span class="PATTestDate">${testDay(tested)}</span></div>`
}

export const createPATTestGroupMobileDescr: Renderer = ({ row }) =>
  html`<div class="PATTGDescrContainer"><span class="PATTGDescr">${stored(row.testGroupDescription)}</span></div>`

/** Local date and time of the last change. */
export function getUpdatedDateTime({ lastUpdatedDate }: Row): string {
  if (!lastUpdatedDate) return ''
  const changed = new Date(String(lastUpdatedDate))
  return Number.isNaN(changed.getTime())
    ? String(dateToDisplay(lastUpdatedDate))
    : `${changed.toLocaleDateString()} ${changed.toLocaleTimeString()}`
}

export const createPATTestGroupMobileDate: Renderer = ({ row }) =>
  html`<div class="PATMobileDate"><span class="hidden-table-span">${row.lastUpdatedDate as string}</span><span>${getUpdatedDateTime(row)}</span></div>`

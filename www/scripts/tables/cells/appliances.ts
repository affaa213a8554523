/** Cells of the appliance lists, which a phone shows as blocks of picture, name and date. */
import { dateToDisplay, html, stored } from '../../base/index.ts'
import { blobAddress } from '../../config/index.ts'
import type { Row } from '../kind.ts'
import { getValue, type Renderer } from './cell.ts'

/**
 * Takes the bare field name, so that the renderers below read a cell's text through the same
 * getValue as other cells.
 */
const text = (row: Row, entryField: string): string => getValue({ entryField }, row)

/** First letters of the first three words of a number: what stands in place of a missing picture. */
export const initials = (assetNo: string): string =>
  assetNo
    .split(' ')
    .filter(Boolean)
    .slice(0, 3)
    .map((word) => word.charAt(0))
    .join('')

const verdicts: Readonly<Record<string, { look: string; sign: string }>> = {
  P: { look: 'ok', sign: '✓' },
  F: { look: 'danger', sign: '✕' },
}

export const createPATMobileImage: Renderer = ({ row }) => {
  // An empty file name falls through to the initials, so a row without a picture still fills its
  // block.
  const file = text(row, 'assetThumbFile')
  if (file)
    return html`<div class="PATImgContainer"><img src="${blobAddress('assetthumbs', file)}" alt="" loading="lazy"></div>`
  // A verdict other than P or F, or none at all, finds no entry here, and the badge below is then
  // left out.
  const verdict = verdicts[String(row.verdict)]
  // An assetNo of "Kettle 2 Main Hall" shows as K2M.
  return html`<div class="PATImgContainer"><div class="PATImgText">${initials(text(row, 'assetNo'))}</div>${
    verdict &&
    html`<span class="PATStatusImg ${verdict.look}" title="${row.testStatus as string}">${verdict.sign}</span>`
  }</div>`
}

export const createPATMobileNameIDLoc: Renderer = ({ row }) =>
  html`<div class="PATNameIDLocContainer"><span class="PATAssetName">${stored(row.assetName)}</span></div>`

/** "2023-05-07T10:00:00" as 07/05/2023; a shorter text is no date. */
export const testDay = (testDate: string): string => {
  // Only the start of the text is matched and no Date is made, so the device's zone cannot move
  // the day: "2023-05-07T23:30:00Z" is 07/05/2023 everywhere. Without a match the empty array
  // leaves year undefined, which gives the empty text below.
  const [, year, month, day] = /^(\d{4})-(\d\d)-(\d\d)/.exec(testDate) ?? []
  return year ? `${day}/${month}/${year}` : ''
}

export const createPATMobileDate: Renderer = ({ row }) => {
  // The hidden span keeps the stored text beside the day: in ISO form its text order is also date
  // order, which 07/05/2023 does not give.
  const tested = text(row, 'testDate')
  return html`<div class="PATMobileDate"><span class="hidden-table-span">${tested}</span><span class="PATTestDate">${testDay(tested)}</span></div>`
}

export const createPATTestGroupMobileDescr: Renderer = ({ row }) =>
  html`<div class="PATTGDescrContainer"><span class="PATTGDescr">${stored(row.testGroupDescription)}</span></div>`

/** Local date and time of the last change. */
export function getUpdatedDateTime({ lastUpdatedDate }: Row): string {
  if (!lastUpdatedDate) return ''
  // Unlike testDay, this converts to the device's zone: a time ending in Z can land on another day
  // than the stored one.
  const changed = new Date(String(lastUpdatedDate))
  // An unreadable date has NaN as its time. The stored value then goes to dateToDisplay, as the
  // locale methods would only give "Invalid Date".
  return Number.isNaN(changed.getTime())
    ? String(dateToDisplay(lastUpdatedDate))
    : `${changed.toLocaleDateString()} ${changed.toLocaleTimeString()}`
}

export const createPATTestGroupMobileDate: Renderer = ({ row }) =>
  html`<div class="PATMobileDate"><span class="hidden-table-span">${row.lastUpdatedDate as string}</span><span>${getUpdatedDateTime(row)}</span></div>`

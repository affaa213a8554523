/** Cells that show a value of the record, and controls that change it in place. */
import { dateToDisplay, html, type Markup, stored } from '#base'
import { choiceText, type JobTypeEntry, reportFilters } from '#content'
import { usefulPhrases } from '#texts'
import type { NamedLink, Row } from '../kind.ts'
import { getValue, type Renderer } from './cell.ts'

/** Opens the cell editor. */
export const createValueHTML: Renderer = ({ column, row, id, controlClass }) => {
  const { placeHolderText: hint, words } = column
  const value = getValue(column, row)
  return html`<div class="text-entry ${controlClass}" id="${id}"${hint && html` placeholder="${hint}"`}${words && html` data-words="${words}" data-value="${value}"`}>${words ? choiceText(words, value) : value}</div>`
}

/** The name of a linked record; the last part of the id is what the record keeps. */
export const linked: Renderer = ({ column, row, id, controlClass }) => {
  const { sValue = '', name = '' } = (row[column.entryField] ?? {}) as Partial<NamedLink>
  return html`<div class="text-entry ${controlClass}" id="${id}*${sValue}">${stored(name)}</div>`
}

const isoDate = /^\d{4}-\d\d-\d\dT/

/** Dates show as people write them and sort as they follow each other. */
const text = (given: unknown): Markup =>
  typeof given === 'string' && isoDate.test(given)
    ? html`<span class="hidden-table-span">${given}</span>${dateToDisplay(given)}`
    : stored(given)

export const createLabelHTML: Renderer = ({ column, row }) => html`<p>${text(row[column.entryField])}</p>`

/** The date as it is typed; the calendar beside it fills the hidden field. */
export const createDateHTML: Renderer = ({ column, row, id, controlClass }) => {
  const shown = dateToDisplay(getValue(column, row))
  return html`<div class="cell-date" data-title="${column.displayText}"><input type="text" class="date saveControl ${controlClass.replace('kitepara', '').trim()}" id="${id}" value="${shown}" size="10" aria-label="${column.displayText}"><input type="hidden" class="datepickeralt" id="${id}*dpa" value="${shown}"></div>`
}

export const createCheckBoxHTML: Renderer = ({ column, row, id, controlClass }) =>
  html`<input type="checkbox" class="${controlClass}" name="${id}" id="${id}" aria-label="${column.displayText}"${row[column.entryField] ? html` checked` : ''}>`

/** The table sorts by the hidden text, which follows every save. A board without a place in the order shows "+". */
export const createTextInputCell: Renderer = ({ column, row, id, classes }) => {
  const shown = getValue(column, row)
  return html`<span class="hidden-table-span">${shown}</span><input type="text" inputmode="numeric" class="saveControl boardDisplayOrder ${classes.tableCssClass}" id="${id}" value="${shown}" placeholder="+" aria-label="${column.displayText}">`
}

/** The service gives a job its number; until then the job is known by its file. */
export const fillUCN: Renderer = ({ column, row }) => {
  const number = getValue(column, row)
  if (!number) return html`<p>${usefulPhrases.offlineFile}</p>`
  const issue = getValue({ entryField: 'inspectionIssueNo' }, row)
  return html`<p>${issue ? `${number}-${issue}` : number}</p>`
}

export const addressLines = ['Address1', 'Address2', 'Address3', 'Town', 'Postcode']

export const createinstallationAddress: Renderer = ({ row }) => {
  const read = (field: string): string => getValue({ entryField: `installation${field}` }, row)
  const name = read('Name')
  return html`<p>${name && html`<b>${name}</b> `}${addressLines.map(read).filter(Boolean).join(', ')}</p>`
}

export const typeOfJob = (row: Row): JobTypeEntry | undefined =>
  reportFilters.find(({ filterID }) => filterID === row.filterID)

export const jobType: Renderer = ({ row }) => {
  const type = typeOfJob(row)
  return type ? html`<abbr title="${type.reportAbbrLong}">${type.jobAbbrShort}</abbr>` : html`<p></p>`
}

/** The circuits that an RCD protects. */
export const getcircuitsForRCDHTML: Renderer = ({ row, table }) => {
  const circuits = (row.protectedCircuits ?? []) as NamedLink[]
  const names = circuits.map(({ sValue, name }, i) => {
    const shown = table.offers() ? html`<a href="#" class="rcd-link-circuits" id="${sValue}">${name}</a>` : name
    return i === 0 ? shown : [', ', shown]
  })
  return html`<p>${names}</p>`
}

/** The tables of companies and users that support staff find. Every value is shown as the text that it is. */
import { byId, type Content, html, type Markup, setMarkup } from '#base'
import { appCall } from '#cloud'
import {
  gcs_ovadminConnection,
  OVGCompanyDetailsTableHeaders,
  OVGCompanyListTableHeaders,
  OVGTableNoResults,
  OVGUserListExtendedTableHeaders,
  OVGUserListTableHeaders,
} from '#config'
import { ownCompany, type Params, runAjaxCall } from '../service.ts'

type Row = Record<string, string | number | null>

interface Kind {
  method: string
  heads: readonly string[]
  cells(row: Row): Content[]
  /** Of a table in which one row is chosen: the field that is the row's id, and its classes. */
  choice?: readonly [idField: string, classes: string]
}

const marked = (name: string, value: Content): Markup => html`<span class="${name}">${value}</span>`
const link = (name: string, id: string, text: Content): Markup =>
  html`<a href="#" id="${id}" class="${name}">${text}</a>`

const companyChoice = (classes = ''): Kind => ({
  method: 'GetCompaniesFromSearch',
  heads: OVGCompanyListTableHeaders,
  cells: (row) => [marked('company-name-rolestable', row.CompanyName), row.CompanyNameShort],
  choice: ['CompanyID', `company-search-link ${classes}`],
})

const userChoice: Kind = {
  method: 'GetUsersFromSearch',
  heads: [...OVGUserListTableHeaders, ...OVGUserListExtendedTableHeaders.slice(-2)],
  cells: (row) => [row.userName, row.userEmail, row.userPhoneNo, row.userStatus, row.companyID, row.companyName],
  choice: ['userID', 'user-search-link'],
}

const kinds = {
  OVGcompanyListTable: {
    method: 'GetCompaniesFromSearch',
    heads: OVGCompanyListTableHeaders,
    cells: (row) => [
      link('OVGcompDetailsLink', `OVGcompDetails*${row.CompanyID}`, row.CompanyName),
      row.CompanyNameShort,
    ],
  },
  OVGcompanyListTableForCreateComp: companyChoice(),
  OVGcompanyListTableForRoleMan: companyChoice('company-list-role-row'),
  OVGcompanyListTableForGroups: companyChoice('company-list-group-row'),
  OVGcompanyListTableForDelComp: companyChoice(),
  OVGcompanyDetailsTable: {
    method: 'GetCompanyDetails',
    heads: OVGCompanyDetailsTableHeaders,
    cells: (row) => [row.CompanyName, row.CompanyID, row.CompanyNameShort, row.CompanyType, row.DateTimeCompanyCreated],
  },
  OVGuserDetailsTable: {
    method: 'GetListCompUserDetails',
    heads: OVGUserListTableHeaders,
    cells: (row) => [
      link('OVGuserDetailsLink', `OVGcompDetailsUsrID*${row.userID}`, row.userName),
      row.userEmail,
      row.userPhoneNo,
      row.userStatus,
    ],
  },
  OVGuserListTableForUserManagement: {
    method: 'GetUsersFromSearch',
    heads: OVGUserListExtendedTableHeaders,
    cells: (row) => [
      marked('user-row-firstname', row.userFirstName),
      marked('user-row-lastname', row.userLastName),
      marked('user-row-email', row.userEmail),
      row.userPhoneNo,
      row.userStatus,
      marked('user-row-companyid', row.companyID),
      link('OVGuserCompanyLink', `OVGcompDetailsUsr*${row.companyID}`, row.companyName),
    ],
    choice: ['userID', 'user-search-link-usrman'],
  },
  OVGuserListTableForUserMoveFrom: userChoice,
  OVGuserListTableForUserMoveTo: userChoice,
  OVGuserListTableForDeleteUser: userChoice,
} satisfies Record<string, Kind>

export type TableID = keyof typeof kinds

/** A radio in its first cell lets the keyboard choose a row, and shows which one is chosen. */
function drawRow(tableID: TableID, row: Row): Markup {
  const { heads, cells, choice }: Kind = kinds[tableID]
  const content = cells(row).map((value, at) => {
    const shown =
      choice && at === 0 ? html`<label class="choice"><input type="radio" name="${tableID}">${value}</label>` : value
    return html`<td data-th="${heads[at]}">${shown}</td>`
  })
  return html`<tr ${choice && html`id="${row[choice[0]]}" class="${choice[1]}"`}>${content}</tr>`
}

function drawTable(tableID: TableID, rows: readonly Row[]): Markup {
  if (rows.length === 0) return html`<p class="part-note">${OVGTableNoResults}</p>`
  const heads = kinds[tableID].heads.map((head) => html`<th class="header">${head}</th>`)
  return html`<table class="full-width-table"><thead><tr>${heads}</tr></thead><tbody>${rows.map((row) => drawRow(tableID, row))}</tbody></table>`
}

/** Replaces the table by what the service finds. False: it keeps what it showed. */
export async function buildOVGadminTable(tableID: TableID, params: Params): Promise<boolean> {
  const route = { kind: appCall, prefix: gcs_ovadminConnection }
  const rows = await runAjaxCall<Row[]>(kinds[tableID].method, { ...params, companyID: ownCompany() }, undefined, route)
  const place = byId(tableID)
  if (!rows || !place) return false
  setMarkup(place, drawTable(tableID, rows))
  return true
}

export const activeRow = (tableID: TableID): HTMLElement | null => document.querySelector(`#${tableID} tr.active`)

/** What a marked cell of the chosen row says. */
export const activeText = (tableID: TableID, mark: string): string =>
  activeRow(tableID)?.querySelector(`.${mark}`)?.textContent ?? ''

export function markRow(row: HTMLElement): void {
  for (const other of row.parentElement?.children ?? []) other.classList.toggle('active', other === row)
}

/** Whoever follows the choice of a row listens for the change of its radio. */
export const chooseRow = (row: Element | null | undefined): void => row?.querySelector('input')?.click()

export const chooseFirstRow = (tableID: TableID): void => chooseRow(byId(tableID)?.querySelector('tbody tr'))

/** The company and the user that support staff have open, and the ways from one to the other. */
import { byId, showById } from '#base'
import { blockID, csUserRoleWebmaster } from '#config'
import { hasRole, MoveToBlock } from '#screens'
import { getLocalStore, setStore } from '#store'
import { empty, setValues } from '../controls.ts'
import { userListBoxDataBind } from '../users/accounts.ts'
import { fillSelectedUserSignature } from '../users/signature.ts'
import { activeRow, activeText, buildOVGadminTable, chooseFirstRow } from './tables.ts'

const users = 'OVGuserListTableForUserManagement'
const roleCompanies = 'OVGcompanyListTableForRoleMan'

export const chosenUser = (): string | undefined => activeRow(users)?.id
export const companyOfChosenUser = (): string => activeText(users, 'user-row-companyid')

/** A link's id ends with that of the company or user that it leads to. */
const targetOf = (link: HTMLElement): string => link.id.split('*')[1] ?? ''

/** The role manager follows to the company that is being looked at. */
async function prepareRoleManager(searchTerm: string): Promise<void> {
  if (!searchTerm || !hasRole(csUserRoleWebmaster)) return
  if (!(await buildOVGadminTable(roleCompanies, { searchTerm, searchType: 'id', returnAll: false }))) return
  chooseFirstRow(roleCompanies)
  setValues({ OVGsearchCompanyInputForRoleMan: activeText(roleCompanies, 'company-name-rolestable') })
}

/** Without a chosen row the form is empty. */
export function clickUserSearchTableLink(): Promise<unknown> {
  setValues({
    currentUsernameSelectedUserLogin: activeText(users, 'user-row-email'),
    currentUsernameSelectedUserFName: activeText(users, 'user-row-firstname'),
    currentUsernameSelectedUserLName: activeText(users, 'user-row-lastname'),
  })
  empty('newPassword', 'confirmNewPassword')
  return Promise.all([fillSelectedUserSignature(chosenUser), prepareRoleManager(companyOfChosenUser())])
}

async function openUser(searchTerm: string | undefined): Promise<boolean> {
  if (!searchTerm || !(await buildOVGadminTable(users, { searchTerm, searchType: 'id', returnAll: true }))) return false
  chooseFirstRow(users)
  return true
}

export async function clickUserFromCompanyDetailsPage(link: HTMLElement): Promise<void> {
  if (!(await openUser(targetOf(link)))) return
  setValues({ OVGsearchUserInputForUserManagement: link.textContent })
  await MoveToBlock(blockID.iUserLogin)
}

export function showCompanyView(shown: boolean): void {
  showById('OVGcompanySearchResultsSection', shown)
  showById('OVGcompanySearchSection', !shown)
}

async function fillUsersOfCompany(): Promise<void> {
  const queryCompanyID = Number(getLocalStore('queryCompanyID'))
  await Promise.all([
    buildOVGadminTable('OVGuserDetailsTable', { queryCompanyID }),
    userListBoxDataBind(queryCompanyID),
  ])
}

/** The view opens with the company's details: never with the tables of the company before it. */
export async function buildOVGCompanyDetailsPageFromSearch(link: HTMLElement): Promise<void> {
  const company = targetOf(link)
  if (!(await buildOVGadminTable('OVGcompanyDetailsTable', { queryCompanyID: Number(company) }))) return
  setStore('queryCompanyID', company)
  byId('OVGcompanyDetailsHeader')?.replaceChildren(link.textContent ?? '')
  byId('OVGuserDetailsTable')?.replaceChildren()
  showCompanyView(true)
  await MoveToBlock(blockID.iViewCompanyDetails)
  await Promise.all([fillUsersOfCompany(), prepareRoleManager(company)])
}

const isCompanyOpen = (): boolean => byId('OVGcompanySearchResultsSection')?.classList.contains('hide') === false

/** The chosen user as he is now, among the others that were found. */
async function renewChosenUser(): Promise<void> {
  const rows = [...document.querySelectorAll(`#${users} tbody tr`)]
  const place = rows.findIndex(({ id }) => id === chosenUser())
  if (!(await openUser(chosenUser()))) return
  activeRow(users)?.before(...rows.slice(0, place))
  activeRow(users)?.after(...rows.slice(place + 1))
}

/** After a change to an account, wherever that user is shown. */
export const showUsersAnew = (): Promise<unknown> =>
  Promise.all([renewChosenUser(), isCompanyOpen() && fillUsersOfCompany()])

/** The lists from which users are deleted and restored stay those of the open company. */
export const listUsersAnew = (): Promise<unknown> =>
  userListBoxDataBind(isCompanyOpen() ? Number(getLocalStore('queryCompanyID')) : 0)

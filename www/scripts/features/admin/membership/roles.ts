/*
 * Fills the role manager and adds or deletes roles in it. After a successful change everything is
 * read anew through `roleListBoxDataBind`, which loads roles and users, fills both drop-downs and
 * then lets `fillFamily` load the lists that depend on them. Roles are handled by name, so a new
 * one can be chosen by the text that was typed.
 */
import { csroleNameRequired, phrases } from '#texts'
import { empty, typed } from '../controls.ts'
import { chosenIn, fillItemDDL, filterOutUserStatus, type Item } from '../lists.ts'
import { ownCompany, runAjaxCall, tellError } from '../service.ts'
import { families } from './families.ts'
import { fillFamily, getCompanyID } from './pairs.ts'
import { showMembersPane } from './panes.ts'

/** Fills the role manager, with the users of `role` when one is given. False: a list did not come. */
export async function roleListBoxDataBind(role?: string): Promise<boolean> {
  // With no company to look at, 0 is sent instead of null.
  const params = { companyID: getCompanyID(families.userRole) ?? 0 }
  const [roles, users] = await Promise.all(
    ['GetRoleList', 'GetUserList'].map((method) => runAjaxCall<Item[]>(method, params)),
  )
  // These two ids are the `choice` of the panes of `userRole`, which `fillFamily` reads below;
  // they must be filled before it runs.
  fillItemDDL('roleListBoxUser', roles, role)
  fillItemDDL('userListBoxRole', filterOutUserStatus(users, 'D'))
  empty('currentUsernameSelected')
  showMembersPane(families.userRole)
  await fillFamily(families.userRole)
  return Boolean(roles && users)
}

export async function addRole(): Promise<void> {
  const roleName = typed('addRoleText').trim()
  if (!roleName) return tellError(phrases.EnterRoleName)
  if (!(await runAjaxCall('AddRole', { roleName, companyID: ownCompany() }, phrases.NameNotAdded))) return
  empty('addRoleText')
  await roleListBoxDataBind(roleName)
}

export async function deleteRole(): Promise<void> {
  const roleName = chosenIn('roleListBoxUser')
  if (!roleName) return tellError(csroleNameRequired)
  if (await runAjaxCall('DeleteRole', { roleName })) await roleListBoxDataBind()
}

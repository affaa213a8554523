import * as config from '#config'
import type { User } from '../accounts.ts'
import type { Call, Methods } from '../service.ts'

/** Roles that every company has. The role manager shows the first one when its page opens. */
const usual = [
  config.csUserRoleAccountManager,
  config.csUserRoleAddressManager,
  config.csUserRoleCertificateSignOff,
  config.csUserRoleGroupManager,
  config.csUserRolePAT,
  config.csUserRoleUser,
  config.csUserRoleViewerOnly,
]
/** A role that support staff add is kept with their own company and offered to all. */
export const rolesOf = ({ service }: Call): string[] => [
  ...usual,
  ...service.accounts.companies.flatMap(({ roles }) => roles),
]

/** They reach every company, so nobody hands them out here. */
const supportRoles: readonly string[] = [config.csUserRoleWebmaster, config.csUserRoleUserAdmin]

const managers = ({ service, subject }: Call): User[] =>
  service.accounts
    .usersOf(subject.companyID)
    .filter(({ roles, status }) => status === 'O' && roles.includes(config.csUserRoleAccountManager))

const chosenUsers = (call: Call): User[] =>
  call.service.accounts
    .usersOf(call.subject.companyID)
    .filter(({ userID }) => call.list('childSelected').includes(userID))

export const roleMethods: Methods = {
  AddRole: (call) => {
    const role = call.text('roleName').trim()
    if (!call.isSupport || !role || [...rolesOf(call), ...supportRoles].includes(role)) return false
    call.subject.roles.push(role)
    call.service.accounts.save()
    return true
  },
  DeleteRole: (call) => {
    const role = call.text('roleName')
    if (!call.isSupport || !call.subject.roles.includes(role)) return false
    call.subject.roles = call.subject.roles.filter((known) => known !== role)
    for (const user of call.service.accounts.users) user.roles = user.roles.filter((known) => known !== role)
    call.service.accounts.save()
    return true
  },

  AddMembersToRole: (call) => {
    const roles = call.list('parentSelected').filter((role) => rolesOf(call).includes(role))
    for (const user of chosenUsers(call)) user.roles = [...new Set([...user.roles, ...roles])]
    call.service.accounts.save()
    return true
  },
  DeleteMembersFromRole: (call) => {
    const roles = call.list('parentSelected')
    const users = chosenUsers(call)
    const left = (user: User) => user.roles.filter((role) => !roles.includes(role))
    const leavesNoManager =
      roles.includes(config.csUserRoleAccountManager) && managers(call).every((manager) => users.includes(manager))
    if (leavesNoManager || users.some((user) => !left(user).length)) return false
    for (const user of users) user.roles = left(user)
    call.service.accounts.save()
    return true
  },

  RolesForUserValidate: (call) => (call.managed('roleUserID')?.roles.length ?? 0) > (call.id('numSelected') ?? 1),
  RolesForUserAMValidate: (call) =>
    // The question names no company, so support staff learn of a last manager from the move itself.
    call.isSupport ||
    call.text('role') !== config.csUserRoleAccountManager ||
    managers(call).length > (call.id('numSelected') ?? 1),
}

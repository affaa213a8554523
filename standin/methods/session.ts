import { companyNameOf, ownContact } from '../own-contact.ts'
import type { Methods } from '../service.ts'
import { groupedTables } from './groups.ts'

/** Layout of the data on the devices; an older one makes the app convert what it holds. */
const version = '7.0.6.0'

export const sessionMethods: Methods = {
  IsTokenValid: ({ service, token, user }) => ({ authenticationToken: service.accounts.renew(token, user) }),

  EndSession: ({ service, token }) => service.accounts.endSession(token),

  checkConnection: (call) => {
    const { service, user, company } = call
    const nextID = Math.min(call.id('nextID') ?? -2, user.nextID)
    if (nextID !== user.nextID) {
      user.nextID = nextID
      service.accounts.save()
    }
    return {
      user: user.userName,
      userDisplayName: `${user.forename} ${user.lastname}`.trim(),
      userID: user.userID,
      userRoles: user.roles,
      companyID: company.companyID,
      companyName: companyNameOf(company, ownContact(call.books, 'privateCompanyID', company.companyID)),
      companyShortName: company.companyShortName,
      regionID: company.regionID,
      version,
      maxZsScale: company.maxZsScale,
      defaultPATRegCompliedWith: company.defaultPATRegCompliedWith,
      strictSignature: company.strictSignature,
      forename: user.forename,
      lastname: user.lastname,
      initials: `${user.forename.charAt(0)}${user.lastname.charAt(0)}`.toUpperCase(),
      phone: user.phone,
      nextID,
      device: service.accounts.device(call.value('gDevice')),
    }
  },

  ReturnGroupsForUser: ({ user, company, books }) => ({
    userGroups: company.groups.filter(({ groupID }) => user.groups.includes(groupID)),
    companyTablesGrouped: groupedTables(books),
  }),
}

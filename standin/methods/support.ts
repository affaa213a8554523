import type { Company, User } from '../accounts.ts'
import type { Call, Methods } from '../service.ts'

const companyRow = ({ companyID, companyName, companyShortName, companyType, created }: Company) => ({
  CompanyID: companyID,
  CompanyName: companyName,
  CompanyNameShort: companyShortName,
  CompanyType: companyType,
  DateTimeCompanyCreated: created,
})

const userRow = ({ service }: Call, user: User) => ({
  userID: user.userID,
  userName: `${user.forename} ${user.lastname}`,
  userFirstName: user.forename,
  userLastName: user.lastname,
  userEmail: user.userName,
  userPhoneNo: user.phone,
  userStatus: user.status,
  companyID: user.companyID,
  companyName: service.accounts.company(user.companyID)?.companyName,
})

const holds = (term: string, ...texts: string[]): boolean => texts.some((text) => text.toLowerCase().includes(term))

/** Searches of the operator's support staff, over all companies. */
export const supportMethods: Methods = {
  GetCompaniesFromSearch: (call) => {
    const term = call.text('searchTerm').toLowerCase()
    const found = call.service.accounts.companies.filter((company) =>
      call.text('searchType') === 'id'
        ? String(company.companyID) === term
        : call.flag('returnAll') || holds(term, company.companyName, company.companyShortName, company.owner.email),
    )
    return found.map(companyRow)
  },
  GetUsersFromSearch: (call) => {
    const term = call.text('searchTerm').toLowerCase()
    const searches: Record<string, (user: User) => boolean> = {
      id: (user) => user.userID === term,
      email: (user) => holds(term, user.userName),
      name: (user) => holds(term, `${user.forename} ${user.lastname}`),
    }
    const matches =
      searches[call.text('searchType')] ?? ((user: User) => searches.name?.(user) || searches.email?.(user))
    return call.service.accounts.users.filter((user) => matches(user)).map((user) => userRow(call, user))
  },
  GetCompanyDetails: ({ subject }) => [companyRow(subject)],
  GetListCompUserDetails: (call) =>
    call.service.accounts.usersOf(call.subject.companyID).map((user) => userRow(call, user)),
}

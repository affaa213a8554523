import { csUserRoleAccountManager, csUserRoleUser, csUserRoleWebmaster } from '#config'
import { type Company, firstRoles, type User } from '../accounts.ts'
import { addCompanyContact, addUserContact, ownContact, renameUserContact } from '../own-contact.ts'
import { addTestGroups } from '../seeds/company.ts'
import type { Call, Methods } from '../service.ts'
import { jobTable } from '../sync/tables.ts'

const shortestPassword = 5

async function addUser(call: Call, company: Company, roles: string[]): Promise<{ userCreated: boolean }> {
  const { accounts } = call.service
  const userName = call.text('email').trim()
  const password = call.text('password')
  if (!userName || password.length < shortestPassword || accounts.userNamed(userName)) return { userCreated: false }
  const [forename, lastname, phone] = [call.text('firstName'), call.text('lastName'), call.text('phoneNo')]
  const user = await accounts.addUser(company, { userName, forename, lastname, phone, roles }, password)
  accounts.save()
  addUserContact(call.service.books(company.companyID), user)
  return { userCreated: true }
}

function changeUser(call: Call, user: User | undefined, changes: Partial<User>): boolean {
  if (!user) return false
  Object.assign(user, changes)
  call.service.accounts.save()
  return true
}

export const userMethods: Methods = {
  EditUsername: (call) => {
    const [forename, lastname] = [call.text('userFName').trim(), call.text('userLName').trim()]
    const user = call.managed('selectedUserID')
    if (!user || !forename || !lastname) return false
    changeUser(call, user, { forename, lastname })
    renameUserContact(call.service.books(user.companyID), user)
    return true
  },
  EditUserEmail: (call) => {
    const userName = call.text('userEmail').trim()
    if (!userName || call.service.accounts.userNamed(userName)) return false
    return changeUser(call, call.managed('selectedUserID'), { userName })
  },

  DeleteUserSoft: (call) => {
    const user = call.managed('deleteUserID')
    const userIsAccountManager = user?.roles.includes(csUserRoleAccountManager) ?? false
    const deleted = !userIsAccountManager && changeUser(call, user, { status: 'D' })
    return { authorised: user !== undefined, userIsAccountManager, deleted }
  },
  RestoreUser: (call) => changeUser(call, call.managed('restoreUserID'), { status: 'O', failures: 0 }),
  UnlockUser: (call) => changeUser(call, call.managed('unlockUserID'), { failures: 0 }),

  AddUserToCompany: (call) => addUser(call, call.subject, [csUserRoleUser]),
  AddCompanyAndUser: async (call) => {
    const { accounts } = call.service
    const [companyName, companyShortName] = [call.text('companyName').trim(), call.text('companyNameAbbr').trim()]
    const email = call.text('email').trim()
    if (!call.isSupport || !companyName || !companyShortName || !email || accounts.userNamed(email))
      return { userCreated: false }
    const owner = {
      firstName: call.text('firstName'),
      lastName: call.text('lastName'),
      telephone: call.text('phoneNo'),
      email,
    }
    const company = accounts.addCompany({ companyName, companyShortName, owner })
    const books = call.service.books(company.companyID)
    addCompanyContact(books, company)
    addTestGroups(books, company)
    return addUser(call, company, firstRoles)
  },
}

export const jobMoves: Methods = {
  /** Empty when the jobs have moved, else the reason for the user. */
  MoveJobs: (call) => {
    const [from, to] = [call.managed('userFromID'), call.managed('userToID')]
    if (!from || !to) return 'Choose two users whom you may manage.'
    if (from.companyID !== to.companyID) return 'Jobs can only move between users of one company.'
    const books = call.service.books(from.companyID)
    const jobs = [...books.shelf(jobTable).rows.values()].filter((job) => job.inspectionCreateUserID === from.userID)
    if (jobs.length) books.turn(jobTable)
    for (const job of jobs)
      books.put(jobTable, {
        ...job,
        inspectionCreateUserID: to.userID,
        inspectionCreateUserName: `${to.forename} ${to.lastname}`,
      })
    return ''
  },
}

/** Every user changes his own password with the current one; managers set those of others without it. */
export const passwordMethods: Methods = {
  ChangePassword: async (call) => {
    const newPassword = call.text('newPassword')
    const isOwn = call.text('passwordUserID') === call.user.userID
    const user = isOwn ? call.user : call.managed('passwordUserID')
    if (!user || newPassword.length < shortestPassword) return false
    const isFree = !isOwn && call.has(csUserRoleAccountManager, csUserRoleWebmaster)
    if (!isFree && !(await call.service.accounts.checkPassword(user, call.text('currentPassword')))) return false
    await call.service.accounts.setPassword(user, newPassword, call.token)
    return true
  },
}

export const companyContact = (call: Call): unknown => {
  const { subject, subjectBooks } = call
  return (ownContact(subjectBooks, 'privateCompanyID', subject.companyID) ?? addCompanyContact(subjectBooks, subject))
    .personID
}

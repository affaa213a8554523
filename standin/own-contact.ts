import { decodeHTML, getNextGuid, htmlEscape } from '#base'
import { tableIdent } from '#config'
import type { Row } from '#engines/sync/answers.ts'
import { recordFields } from '#records'
import type { Company, User } from './accounts.ts'
import type { Books } from './sync/books.ts'
import { withFormerName } from './sync/kept.ts'
import { type Member, setLink } from './sync/members.ts'
import { tableOf } from './sync/tables.ts'

const contacts = () => tableOf(tableIdent.ciMasterPersonTable)

export const ownContact = (books: Books, field: 'privateUserID' | 'privateCompanyID', id: unknown): Row | undefined =>
  [...books.shelf(contacts()).rows.values()].find((row) => row[field] === id)

const blank = (): Row => ({ ...recordFields.masterPerson, personID: getNextGuid(), statusCode: 'A' })

const nameOf = ({ forename, lastname }: User): string => htmlEscape(`${forename} ${lastname}`.trim())

/** Where contacts are shared by user group, nobody sees one without a group. */
function shared(books: Books, contact: Row, by: Member): Row {
  const [everybody] = by.groups
  if (everybody && books.isGrouped(contacts())) setLink(books, contacts(), contact.personID, everybody, true, by)
  return contact
}

/** Every user has a contact of his own: it holds his signature and fills the inspector's section of his jobs. */
export function addUserContact(books: Books, user: User, more: Row = {}): Row {
  books.turn(contacts())
  const contact = books.put(contacts(), {
    ...blank(),
    name: nameOf(user),
    email: user.userName,
    mobile: user.phone,
    privatePerson: true,
    privateUserID: user.userID,
    personInspector: true,
    ...more,
  })
  return shared(books, contact, user)
}

/** Reports name a user as his contact does. */
export function renameUserContact(books: Books, user: User): void {
  const contact = ownContact(books, 'privateUserID', user.userID)
  if (!contact) return
  books.turn(contacts())
  books.put(contacts(), withFormerName({ ...contact, name: nameOf(user) }, contact))
}

/** The company's own contact holds its address and logos. */
export function addCompanyContact(books: Books, company: Company, more: Row = {}): Row {
  books.turn(contacts())
  const contact = books.put(contacts(), {
    ...blank(),
    name: company.companyName,
    tradingTitle: company.companyName,
    telephone: company.owner.telephone,
    email: company.owner.email,
    privateCompany: true,
    privateCompanyID: company.companyID,
    ...more,
  })
  return shared(books, contact, { userID: '', groups: company.groups.map(({ groupID }) => groupID) })
}

/** What the company calls itself now. A new one has its first name in both fields of its contact. */
export function companyNameOf({ companyName }: Company, own: Row | undefined): string {
  const names = [own?.tradingTitle, own?.name].map((name) => String(name ?? '').trim())
  return names.find((name) => name && decodeHTML(name) !== companyName) ?? htmlEscape(companyName)
}

import { tableIdent } from '#config'
import type { Row } from '#engines/sync/answers.ts'
import { ownContact } from '../own-contact.ts'
import type { Call } from '../service.ts'
import { tableOf } from '../sync/tables.ts'
import { isOfUser } from './file-rights.ts'

const contacts = tableOf(tableIdent.ciMasterPersonTable)

/** The contact of a user whom the caller may manage. */
export function signatureOwner(call: Call, userField: string): Row | undefined {
  const user = call.managed(userField)
  return user && ownContact(call.service.books(user.companyID), 'privateUserID', user.userID)
}

/** Pages for administrators show signatures of users whose contact their device does not hold: it is changed here. */
export function changeSignature(call: Call, userField: string, changes: Row): void {
  if (call.text('sContainer') !== 'signatures' || !isOfUser(call)) return
  const user = call.managed(userField)
  const contact = signatureOwner(call, userField)
  if (!user || !contact) return
  const books = call.service.books(user.companyID)
  books.turn(contacts)
  books.put(contacts, { ...contact, ...changes })
}

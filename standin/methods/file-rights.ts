import { tableIdent } from '#config'
import type { BlobOwner } from '../disk.ts'
import { ownContact } from '../own-contact.ts'
import type { Call } from '../service.ts'
import { jobOfSender, openJob } from '../sync/answer.ts'
import { mayChangeContact } from '../sync/kept.ts'
import { jobTables, tableOf } from '../sync/tables.ts'

const contacts = tableOf(tableIdent.ciMasterPersonTable)

/** Pages for administrators name a user where others name a record. */
export const isOfUser = (call: Call): boolean => call.flag('bGetPrivatePersonRecordFromUserID')

/** Whose a file becomes that comes with this call; nothing when the caller has no part in the job or user it names. */
export function ownerOf(call: Call, userField: string): BlobOwner | undefined {
  const { companyID } = (isOfUser(call) ? call.managed(userField) : call.user) ?? {}
  if (companyID === undefined) return
  if (!jobTables.some(({ iTable }) => iTable === call.id('iTable'))) return { companyID }
  const job = jobOfSender(call.books, call.user, call.id('iInspection'))
  return job === undefined ? undefined : { companyID, job }
}

/**
 * Names of documents begin with their job's number, so others could take them first. Records have ids that nobody
 * guesses.
 */
function isNumberOfOthers(call: Call, name: string): boolean {
  const [number = ''] = name.split(/[|/]/)
  return /^\d+$/.test(number) && jobOfSender(call.books, call.user, number) === undefined
}

/** Whether a file, also one still to come, is one of the company and of a job that the caller sees. */
export function seesFile(
  call: Call,
  container: string,
  name: string,
  companyID = call.user.companyID,
  findJob = openJob,
): boolean {
  const known = call.service.blobs.ownerOf(container, name)
  if (!known) return !isNumberOfOthers(call, name)
  const sees = known.job === undefined || findJob(call.books, call.user, known.job) !== undefined
  return known.companyID === companyID && sees
}

/** Names of signatures and logos begin with the contact whose they are, or with its user. */
function isOfOtherContact(call: Call, name: string): boolean {
  const [owner] = name.split('|')
  const contact = call.books.shelf(contacts).rows.get(String(owner)) ?? ownContact(call.books, 'privateUserID', owner)
  return contact !== undefined && !mayChangeContact(call.user, contact)
}

/** Whether the caller may store, replace or remove what lies under a name. */
export const mayChangeFile = (call: Call, container: string, name: string, owner: BlobOwner): boolean =>
  seesFile(call, container, name, owner.companyID, jobOfSender) && !isOfOtherContact(call, name)

/** What a contact section of a job takes from a contact, and the other way round. Texts stay as they are stored. */
import { guidEmpty } from '#config'
import { clearMarker, type Inspection, type MasterPerson, recordFields, type Values } from '#records'
import { linkOf, type Role } from './sections.ts'

type Person = Partial<MasterPerson>
type Job = Partial<Inspection>
type Pair = readonly [attribute: string, field: keyof MasterPerson]

const ofPerson: readonly Pair[] = [
  ['Name', 'name'],
  ['Position', 'position'],
  ['UPRN', 'uprn'],
]
const email: readonly Pair[] = [['Email', 'email']]
const phones: readonly Pair[] = [
  ['Telephone', 'telephone'],
  ['Mobile', 'mobile'],
  ['FaxNumber', 'faxNumber'],
]
const tradingTitle: readonly Pair[] = [['TradingTitle', 'tradingTitle']]
const address: readonly Pair[] = [
  ['Address1', 'address1'],
  ['Address2', 'address2'],
  ['Address3', 'address3'],
  ['Town', 'town'],
  ['County', 'county'],
  ['Postcode', 'postcode'],
  ['Country', 'country'],
]
const registration: readonly Pair[] = [
  ['EnrolNo', 'enrolNo'],
  ['BranchNo', 'branchNo'],
  ['UKASReg', 'ukasreg'],
]
/** Each comes whole from the contact or, when he has nothing of it, from the company. */
const groups = [email, phones, tradingTitle, address, registration]
/** What a company's own contact takes from the section of an inspector; a user may have each group of his own. */
export const companyGroups = [email, phones, [...tradingTitle, ...address], registration]
const all = [ofPerson, ...groups].flat()

export const signing: readonly Role[] = ['designer', 'constructor', 'inspector', 'authoriser']

const isField = (name: string): boolean => name in recordFields.inspection

/** The attributes that a section has. */
const known = (role: Role, values: Record<string, unknown>): Values<Inspection> =>
  Object.fromEntries(
    Object.entries(values)
      .map(([attribute, value]) => [role + attribute, value] as const)
      .filter(([name]) => isField(name)),
  )

const undertakenFor = (role: Role, title: unknown, name: unknown): Values<Inspection> =>
  role === 'client' ? { clientUndertakenFor: (title || name || clearMarker) as string } : {}

/**
 * The whole section is replaced: what the contact lacks is cleared. The company's own details stand in for those that
 * somebody who signs does not have.
 */
export function sectionFrom(person: Person, role: Role, company?: Person): Values<Inspection> {
  const stand = signing.includes(role) ? company : undefined
  const values: Record<string, unknown> = { PersonID: person.personID || clearMarker }
  for (const [attribute, field] of ofPerson) values[attribute] = person[field] || clearMarker
  for (const group of groups) {
    const source = stand && !group.some(([, field]) => person[field]) ? stand : person
    for (const [attribute, field] of group) values[attribute] = source[field] || clearMarker
  }
  // A user of the company decides himself whether his signature is printed.
  if (signing.includes(role)) values.SignaturePermission = Boolean(stand) && !person.privateUserID
  return { ...known(role, values), ...undertakenFor(role, person.tradingTitle, person.name) }
}

/** Fields of a contact about which these sections say nothing: they stay as they are. */
const silent = new Map<Role, readonly Pair[]>([
  ['client', registration],
  ['designer', registration],
  ['constructor', registration],
  ['installation', [...registration, ...all.filter(([attribute]) => attribute === 'Position')]],
])

/** The section as an entry of the address book. Which contact that is never changes. */
export function contactFrom(job: Job, role: Role): Values<MasterPerson> {
  const values = job as Record<string, unknown>
  return Object.fromEntries(
    all
      .filter((pair) => !silent.get(role)?.includes(pair))
      .map(([attribute, field]) => [field, values[role + attribute] || clearMarker]),
  )
}

/**
 * Links a section to another contact, or with the clear marker to none: nobody has approved that one's signature yet.
 */
export const linkTo = (role: Role, personID: string): Values<Inspection> => ({
  [linkOf(role)]: personID,
  ...(signing.includes(role) && { [`${role}SignaturePermission`]: false }),
})

/** One section from another of the same job. */
export function sectionFromSection(job: Job, from: Role, to: Role): Values<Inspection> {
  const values = job as Record<string, unknown>
  const of = (attribute: string): unknown => values[from + attribute] || clearMarker
  const person = values[linkOf(from)]
  const isSame = isLinked(person) && person === values[linkOf(to)]
  const link = linkTo(to, isLinked(person) ? person : clearMarker)
  const isRegistered = from === 'inspector' && to === 'authoriser'
  const pairs = isRegistered ? all : all.filter((pair) => !registration.includes(pair))
  return {
    ...(isSame ? {} : link),
    ...known(to, Object.fromEntries(pairs.map(([attribute]) => [attribute, of(attribute)]))),
    ...undertakenFor(to, values[`${from}TradingTitle`], values[`${from}Name`]),
  }
}

export const isLinked = (link: unknown): link is string => Boolean(link) && link !== guidEmpty && link !== 'null'

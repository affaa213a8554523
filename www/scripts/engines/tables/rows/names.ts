/** How records are called in tables. */
import { decodeHTML } from '#base'
import type { Board, Circuit, MasterPerson, Rcd } from '#records'
import { isLive } from '#records'
import { usefulJoins } from '#texts'

/**
 * The RCD ahead of a board: the one that protects the circuit which feeds it. Only the next board up is looked at.
 */
export function getParentRCDFromReferenceArray(
  board: Pick<Board, 'boardCircuitSupplySource' | 'boardSupplySource'> | undefined,
  from: {
    circuits: ReadonlyMap<unknown, Circuit>
    boards: ReadonlyMap<unknown, Board>
    rcds: ReadonlyMap<unknown, Rcd>
  },
): string {
  const feeding = from.circuits.get(board?.boardCircuitSupplySource ?? '')
  const rcd = feeding && isLive(feeding) ? from.rcds.get(feeding.rcdid ?? '') : undefined
  if (!rcd) return ''
  return `${from.boards.get(board?.boardSupplySource)?.boardName ?? ''}${usefulJoins.hyphenSpaces}${rcd.rcdname ?? ''}`
}

type Person = Partial<MasterPerson>

const naming = ['name', 'position', 'email', 'telephone', 'mobile', 'faxNumber'] as const

export const getMasterPersonName = (person: Person): string =>
  decodeHTML(naming.map((field) => person[field]).find(Boolean) as string | undefined)

/** The shortest address by which people know a contact; nothing when there is none. */
export function getAddressRef(person: Person, { uprn = false, address1 = false, postcode = false }): string | null {
  const joined = (...parts: unknown[]): string => parts.filter(Boolean).join(', ')
  const end = postcode && person.postcode
  if (person.tradingTitle || (uprn && person.uprn))
    return joined(person.tradingTitle || person.uprn, address1 && person.address1, end)
  if (person.address1) return joined(person.address1, end)
  const parts = [person.postcode, person.address2, person.address3, person.town, person.county]
  return (parts.find(Boolean) as string | undefined) ?? null
}

/** A contact in a list: its name, else its property number, then where it is. */
export function createListElement(person: Person): string {
  const name = getMasterPersonName(person)
  const first = name.trim() ? name : person.uprn
  const where = getAddressRef(person, { uprn: Boolean(name.trim()) || !person.uprn, address1: !first, postcode: true })
  return decodeHTML([first, where].filter(Boolean).join(' @ '))
}

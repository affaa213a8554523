/** Contacts as the entries of a drop-down list. */
import { parseUpperCase, sort_by } from '#base'
import type { Item } from '#forms'
import { isLive, type MasterPerson } from '#records'
import { createListElement, readAll } from '#tables'

async function choicesOf(isOffered: (person: MasterPerson) => boolean): Promise<Item[]> {
  const people = (await readAll('masterPerson')).filter((person) => isLive(person) && isOffered(person))
  return people
    .map((person) => ({ keyValue: person.personID, keyName: createListElement(person) }))
    .sort(sort_by('keyName', false, parseUpperCase))
}

/** All but the users of the company, who have profiles. */
export const returnContactListLocal = (): Promise<Item[]> => choicesOf(({ privatePerson }) => !privatePerson)

export const returnContactListByPersonLocal = (personName: string): Promise<Item[]> =>
  choicesOf(({ name }) => name === personName)

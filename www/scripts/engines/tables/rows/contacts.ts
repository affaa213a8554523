/*
 * Loads two lists: the contacts that a store search finds, and the test instruments of one status.
 * Contacts pass from `search` through naming and sorting to a cut at the maximum number of rows.
 * Instruments are chosen by the requested block and joined to the person who holds them.
 */
import { parseLowerCase, sort_by } from '#base'
import { ciDefaultLengthLong, maxContactsToShowInInitialTable, TIStatus } from '#config'
import type { MasterPerson } from '#records'
import { isLive } from '#records'
import { getIDBStoreFromKeyP } from '#store'
import { phrases, usefulPhrases } from '#texts'
import { noLink, type TableKind } from '../kind.ts'
import { readFilters } from './filters.ts'
import { createListElement, getMasterPersonName } from './names.ts'
import { byId, readAll, readList, traceRows } from './stores.ts'

/** The user's own record and the company's stand in their profiles, not in the address book. */
export const notInAddressBook = [
  { column: 'statusCode', value: 'D' },
  { column: 'privatePerson', value: true },
  { column: 'privateCompany', value: true },
]

/**
 * A failed read is traced and gives an empty list, so the table is still drawn, only without
 * contacts.
 */
async function search(): Promise<MasterPerson[]> {
  try {
    return await getIDBStoreFromKeyP('masterPerson', readFilters(), notInAddressBook)
  } catch (error) {
    traceRows(`Promise rejected: masterPerson | ${error}`)
    return []
  }
}

export const contacts: TableKind = {
  table: 'person',
  row: 'psn',
  rowClass: 'PersonSumm-link',
  look: 'list',
  name: () => phrases.Contact_2,
  nameField: 'name',
  nameMaxLength: ciDefaultLengthLong,
  idField: 'personID',
  joined: ['name'],
  async load() {
    // Each is named once: there may be tens of thousands.
    const people = (await search()).map((person) => {
      const name = createListElement(person)
      return { person, name, place: parseLowerCase(name) }
    })
    // The table sorts by UPRN; those without one follow by name.
    people.sort(sort_by('place', false))
    // The cut has to follow the sort, or the rows kept would not be the first in order. The label,
    // such as "Ann Bell @ Mill & Co, AB1", replaces the record's own `name`.
    return { rows: people.slice(0, maxContactsToShowInInitialTable).map(({ person, name }) => ({ ...person, name })) }
  },
}

/** Block 46 lists the instruments in use, block 154 those that were archived. */
const archivedInstruments = 154

export const instruments: TableKind = {
  table: 'ti',
  row: 'ti',
  rowClass: 'TISumm-link',
  look: 'list',
  name: () => usefulPhrases.csTestInstrument,
  nameField: 'tiserialNo',
  nameMaxLength: ciDefaultLengthLong,
  idField: 'testInstrumentID',
  joined: ['tiissuedToID'],
  // A missing part leaves no stray space: serial number "A1" without a model gives "A1".
  rowName: (row) => [row.tiserialNo, row.timodel].filter(Boolean).join(' '),
  async load({ iBlock }) {
    // Every block other than 154 gets the active instruments.
    const status = iBlock === archivedInstruments ? TIStatus.csArchived : TIStatus.csActive
    const holders = byId(await readAll('masterPerson'), 'personID')
    const rows = readList('masterTestInstrument')
      .filter((instrument) => isLive(instrument) && instrument.statusCode === status)
      .map((instrument) => {
        // An instrument whose holder is not found keeps its row and gets `noLink`.
        const holder = holders.get(instrument.tiissuedToID)
        return {
          ...instrument,
          tiissuedToID: holder ? { sValue: holder.personID, name: getMasterPersonName(holder) } : noLink,
        }
      })
    return { rows }
  },
}

/** Names that users give stay unique by asking: a second one is stored when the user confirms it. */

import { html, type Markup, stored } from '#base'
import type { TableName } from '#config'
import { isLive } from '#records'
import { getIDBStoreInclEmptyP, getLocalStore, type RecordOf, setStore } from '#store'
import { csConfirmDupContactAdd1, csConfirmDupContactName, csConfirmDupContactTT } from '#texts'
import { getcircuitName } from '../lists/circuit-name.ts'

export interface NameRequest {
  /** As names are stored: escaped. */
  dupName: string
  sTable: NameKind
  /** The record whose name changes; none for a new one. */
  iID?: string | number | null
  /** Board or job within which the name is unique. */
  iParent?: string | number | null
  /** Trading title and address of a new contact. */
  dupTT?: string
  dupAdd1?: string
}

export interface NameAnswer {
  keyValue: NameKind
  /** The name that is taken; markup for a new contact. */
  keyName: string | Markup
  /** "Dup" with the number of records that have the name, or "". */
  keyOther: string
}

type Row = Record<string, unknown>

interface Scope {
  store: TableName
  /** Kept whole in the key-value store. */
  listed?: true
  name: string | ((row: Row) => string)
  /** The record's own id, which is not compared with itself. */
  own?: string
  /** Field that must equal `iParent`. */
  parent?: string
  /** One match is enough. */
  first?: true
  /** Only these records count; else all but deleted ones. */
  status?: string
  /** The answer names what was asked for in small letters. */
  lower?: true
}

const ofCircuit = ({ circuitNo, circuitPhase }: Row): string =>
  getcircuitName(circuitNo as string | null, circuitPhase as string | null)
const board = { store: 'board', name: 'boardName', first: true } as const
const circuit = { store: 'circuit', name: ofCircuit, parent: 'boardID', lower: true } as const
const instrument = { store: 'masterTestInstrument', listed: true, name: 'timodel' } as const
const template = { store: 'circuitMaster', name: 'circuitDefaultRef' } as const

const scopes = {
  job: { store: 'inspection', name: 'inspectionName', own: 'inspectionID' },
  board: { ...board, own: 'boardID' },
  newboard: board,
  circuit: { ...circuit, own: 'circuitID' },
  newcircuit: circuit,
  RCD: { store: 'rcd', listed: true, name: 'rcdname', own: 'rcdid', parent: 'boardID' },
  newSupply: { store: 'supply', name: 'supplyName', parent: 'inspectionID', lower: true },
  'test instrument': { ...instrument, own: 'testInstrumentID' },
  'new test instrument': instrument,
  'circuit template': { ...template, own: 'circuitMasterID' },
  'new circuit template': template,
  newtest: { store: 'test', name: 'testName', first: true },
  newasset: { store: 'asset', name: 'assetName', first: true, status: 'O' },
} as const satisfies Record<string, Scope>

export type NameKind = keyof typeof scopes | 'new contact' | 'contactOncert'

const small = (value: unknown): string => String(value ?? '').toLowerCase()
const isSame = (a: unknown, b: unknown): boolean => String(a) === String(b)
/** A job keeps its status in a field of another name. */
const isListed = (row: Row): boolean => isLive({ statusCode: row.statusCode ?? row.inspectionStatus })

/** An unreadable table has no duplicates. */
const read = <Name extends TableName>(store: Name): Promise<RecordOf<Name>[]> =>
  getIDBStoreInclEmptyP(store).catch(() => [])

const answer = (keyValue: NameKind, keyName: string | Markup, count: number): NameAnswer => ({
  keyValue,
  keyName: count ? keyName : '',
  keyOther: count ? `Dup${count}` : '',
})

/** The records that have the name already. */
function matching(rows: readonly Row[], scope: Scope, request: Pick<NameRequest, 'dupName' | 'iID' | 'iParent'>) {
  const { name, own, parent, status } = scope
  const nameOf = typeof name === 'string' ? (row: Row) => String(row[name] ?? '') : name
  const wanted = small(request.dupName)
  return rows
    .filter(
      (row) =>
        nameOf(row) !== '' &&
        small(nameOf(row)) === wanted &&
        (status ? row.statusCode === status : isListed(row)) &&
        !(own && isSame(row[own], request.iID)) &&
        !(parent && !isSame(row[parent], request.iParent)),
    )
    .map(nameOf)
}

async function newContact(request: NameRequest): Promise<NameAnswer> {
  const fields = [
    ['name', request.dupName, csConfirmDupContactName],
    ['tradingTitle', request.dupTT, csConfirmDupContactTT],
    ['address1', request.dupAdd1, csConfirmDupContactAdd1],
  ] as const
  const contacts = (await read('masterPerson')).filter(isListed)
  const found = fields.map(([field, wanted, text]) => {
    const same = wanted ? contacts.filter((row) => row[field] && small(row[field]) === small(wanted)) : []
    return { text, count: same.length, last: same.at(-1)?.[field] }
  })
  const paragraphs = found.filter(({ count }) => count).map(({ text, last }) => html`<p>${text} '${stored(last)}'</p>`)
  return answer(
    request.sTable,
    html`${paragraphs}`,
    found.reduce((sum, { count }) => sum + count, 0),
  )
}

/** Contacts that a section of the job may mean are kept for the list that asks which. */
async function contactOfSection(request: NameRequest): Promise<NameAnswer> {
  const same = (await read('masterPerson')).filter(
    (row) => isListed(row) && row.name && small(row.name) === small(request.dupName),
  )
  if (same.length) void setStore('duplicateContacts', same)
  return answer(request.sTable, '', same.length)
}

/** Looks a name up among the records of its kind on the device. */
export async function checkDupNameLocal(request: NameRequest): Promise<NameAnswer> {
  if (request.sTable === 'new contact') return newContact(request)
  if (request.sTable === 'contactOncert') return contactOfSection(request)
  const scope: Scope = scopes[request.sTable]
  const rows = scope.listed ? (getLocalStore(scope.store) ?? []) : await read(scope.store)
  const names = matching(rows, scope, request)
  const name = scope.lower ? small(names[0]) : ((scope.first ? names[0] : names.at(-1)) ?? '')
  return answer(request.sTable, name, scope.first ? Math.min(names.length, 1) : names.length)
}

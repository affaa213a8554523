import { type KeyOf, type KeyValues, setKeys, setStore } from '#store'

export type RecordKind = 'circuit' | 'rcd' | 'ti' | 'circuitDefault'

/** The keys that a clicked element's id fills, and from which part of the id on. */
interface Selection {
  at: number
  id: KeyOf<string>
  name: KeyOf<string>
  clears?: KeyValues
}

const nothingElse = { obsTable: '', observationGUID: undefined } as const
const person: Selection = { at: 1, id: 'personID', name: 'personName' }
const instrument: Selection = { at: 1, id: 'testInstrumentID', name: 'tiName' }

const selections: Readonly<Record<string, Selection>> = {
  'person-details': person,
  'test-instruments': instrument,
  'test-instruments-archived': instrument,
  'circuit-defaults': { at: 1, id: 'circuitMasterID', name: 'circuitDefaultName' },
  'boardDetails circuit': {
    at: 3,
    id: 'circuitID',
    name: 'circuitName',
    clears: { ...nothingElse, rcdid: undefined, rcdname: '' },
  },
  'boardDetails rcd': {
    at: 3,
    id: 'rcdid',
    name: 'rcdname',
    clears: { ...nothingElse, circuitID: undefined, circuitName: '' },
  },
}

/** Makes the record that the clicked element stands for the one that the next block shows. */
export function selectRecord(page: string | null, elementID: string, kind: RecordKind | undefined): void {
  const selection = selections[page === 'boardDetails' ? `${page} ${kind}` : (page ?? '')]
  if (!selection) return
  const parts = elementID.split('*')
  setKeys(selection.clears ?? {})
  setStore(selection.id, parts[selection.at])
  setStore(selection.name, parts[selection.at + 1])
}

/** The records that the courses of events work on. */
import { tableOf } from '../sync/tables.ts'
import type { App } from './device.ts'

/** Tables of both kinds of store, of the job and of the company: constructor, edit routine, two text fields. */
export const kinds = [
  { iTable: 6, make: 'board', edit: 'editboardLocal', fields: ['boardComments', 'boardLocation'] },
  { iTable: 8, make: 'circuit', edit: 'editcircuitLocal', fields: ['circuitDesignation', 'circuitPolarity'] },
  { iTable: 12, make: 'rcd', edit: 'editRCDLocal', fields: ['rcdname', 'rcdtestButton'] },
  { iTable: 4, make: 'observation', edit: 'editObservationLocal', fields: ['observationText', 'workRequired'] },
  { iTable: 22, make: 'masterPerson', edit: 'editMasterPersonLocal', fields: ['town', 'county'] },
  { iTable: 42, make: 'asset', edit: 'editAssetLocal', fields: ['assetNotes', 'model'] },
  {
    iTable: 23,
    make: 'masterTestInstrument',
    edit: 'editMasterTestInstrumentLocal',
    fields: ['tiassetNo', 'tiissuedTo'],
  },
] as const
export type Kind = (typeof kinds)[number]

/** Makes a record on a device as its screens do. */
export async function makeRecord({ records, store }: App, kind: Kind, id: string, value: string): Promise<void> {
  const row = records[kind.make]({
    [tableOf(kind.iTable).sID]: id,
    boardID: kind.iTable === 6 ? id : 'b',
    [kind.fields[0]]: value,
  } as object)
  const { sStore, sStorageType } = tableOf(kind.iTable)
  const list = sStorageType === 'database' ? [] : (store.getLocalStore(sStore) ?? [])
  await store.setStore(sStore, [...list, row])
}

/** The records that the courses of events work on. */
import { enter } from '#features/appliance/results/entries.ts'
import type { Books } from '../sync/books.ts'
import { tableOf } from '../sync/tables.ts'
import type { App } from './device.ts'

/** Tables of both kinds of store, of the job and of the company: constructor, edit routine, two text fields. */
export const kinds = [
  { iTable: 6, make: 'board', edit: 'editboardLocal', fields: ['boardComments', 'boardLocation'] },
  { iTable: 8, make: 'circuit', edit: 'editcircuitLocal', fields: ['circuitDesignation', 'circuitPolarity'] },
  { iTable: 12, make: 'rcd', edit: 'editRCDLocal', fields: ['rcdname', 'rcdtestButton'] },
  { iTable: 4, make: 'observation', edit: 'editObservationLocal', fields: ['observationText', 'workRequired'] },
  { iTable: 44, make: 'test', edit: 'editTestLocal', fields: ['testNotes', 'locationID'] },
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
export const applianceTest = kinds[4]
const appliance = { testName: 'PAT', assetType: 'CLASS1', companyTestGroupID: 'SC1', testStatus: 'S' }

/** Makes a record on a device as its screens do. */
export async function makeRecord({ records, store }: App, kind: Kind, id: string, value: string): Promise<void> {
  const row = records[kind.make]({
    [tableOf(kind.iTable).sID]: id,
    boardID: kind.iTable === 6 ? id : 'b',
    ...(kind === applianceTest && appliance),
    [kind.fields[0]]: value,
  } as object)
  const { sStore, sStorageType } = tableOf(kind.iTable)
  const list = sStorageType === 'database' ? [] : (store.getLocalStore(sStore) ?? [])
  await store.setStore(sStore, [...list, row])
}

const atomicTests = [
  { companyAtomicTestID: 'a1', testType: 'BOND', testLimit: '0.1' },
  { companyAtomicTestID: 'a2', testType: 'INSULATION', testLimit: '1' },
]

/** What the results of the simulated appliances are judged by. */
export function fileTestGroup(books: Books): void {
  const table = tableOf(50)
  books.turn(table)
  for (const test of atomicTests) books.put(table, { ...test, companyTestGroupID: 'SC1', statusCode: 'O' })
}

/** Types a reading or a remark into the results of an appliance. Returns what is stored then, if the device has it. */
export async function measure({ appliance }: App, testID: string, key: string, text: string): Promise<unknown> {
  const test = await appliance.changeResults(testID, (results, plan) => enter(results, plan, key, text))
  return test && appliance.resultsOf(test)?.[key]
}

import { parseUpperCase } from '#base'
import { tableLookup } from '#config'
import { keyValue } from '#platform'
import { getIDBStoreFromPrimaryKeyP, getIDBStoreInclEmptyP, getLocalStore, localStoreKeys } from '#store'
import { headerKeys } from './header.ts'
import { type Section, writeBody, writeSection } from './sections.ts'

/** "Full" holds the company's phrases too; "Nophrase" goes to the service; the others follow a question. */
export type FileKind = 'Full' | 'Nophrase' | 'NoSync' | 'Offline' | 'OK'

/** The session, lists that every device gets, and what test instruments have sent, perhaps for another company. */
const leftOut = new Set([
  'authToken',
  'HVStreamedfileData',
  'TEST_INSTRUMENT_RESULTS',
  'InstrumentStreamObj',
  'help',
  'htmlBlock',
  'iTimeout',
  'lastfired',
  'length',
  'lookUpMaxZs',
  'masterTestInstrumentModel',
  'obsType',
  'outcome',
  'phraseListA1',
  'phraseListA2',
  'regulation',
  'scheduleItem',
  'scheduleItemGroup',
  'scheduleItemRegNo',
  'soITMaster',
  'soITMasterscheduleItem',
  ...[28, 29, 30, 39, 41, 42, 44, 46, 52].map((block) => `ruvoControls${block}`),
])

const writeHeader = (dDate: Date): string[] =>
  headerKeys.map(([label, key]) => {
    const value = key && (keyValue.get(key) === null ? undefined : getLocalStore(key))
    return writeSection({ key: label, text: key ? String(value) : dDate.toUTCString() })
  })

const keyValueItems = (): Section[] => localStoreKeys().map((key) => ({ key, text: keyValue.get(key) ?? '' }))

async function databaseItems(): Promise<Section[]> {
  const tables = tableLookup.filter(
    ({ sStorageType, sTableType }) => sStorageType === 'database' && sTableType === 'inspection',
  )
  const [job, ...lists] = await Promise.all([
    getIDBStoreFromPrimaryKeyP('inspection', getLocalStore('inspectionID')),
    ...tables.map(({ sStore }) => getIDBStoreInclEmptyP(sStore)),
  ])
  const items = tables.map(({ sStore }, i) => ({ key: sStore, text: JSON.stringify(lists[i]) }))
  return job ? [...items, { key: 'inspection', text: JSON.stringify(job) }] : items
}

const byKey = (a: Section, b: Section): number => {
  const [one, other] = [parseUpperCase(a.key), parseUpperCase(b.key)]
  return one < other ? -1 : one > other ? 1 : 0
}

function createReturnTextData(items: readonly Section[], sType: FileKind): string[] {
  const isWanted = ({ key }: Section): boolean => !leftOut.has(key) && (key !== 'phrase' || sType === 'Full')
  return items.filter(isWanted).sort(byKey).map(writeBody)
}

/**
 * The open job as the sections of its file, header first. Rejects when a table cannot be read, or when the job is left
 * meanwhile: a file without its records would take the place of a good one.
 */
export async function createLocalStorage(sType: FileKind, dDate: Date): Promise<string[]> {
  const items = keyValueItems()
  const header = writeHeader(dDate)
  const inspectionID = getLocalStore('inspectionID')
  if (inspectionID) items.push(...(await databaseItems()))
  // The tables that were read last are already empty, or another job's.
  if (getLocalStore('inspectionID') !== inspectionID) throw new Error(`Job ${inspectionID} was left`)
  return [...header, ...createReturnTextData(items, sType)]
}

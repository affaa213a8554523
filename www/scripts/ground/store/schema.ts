/** The object stores of the record database, derived from the table registry. */
import { ciLogCreate, type TableRow, tableLookup } from '#config'
import { brief, briefStore, keepBrief } from './brief.ts'
import { CreateMessageLogLocal } from './log.ts'

const generatedKey = (row: TableRow): boolean => row.sKey === 'autoincrement'
const indexedFields = (row: TableRow): string[] => (row.lstIndexes ?? []).map(({ indexField }) => indexField)

/** Group links are found by item and group together. */
export const compoundIndex = (row: TableRow): string => indexedFields(row).join('-')

interface Layout {
  keyPath: string
  autoIncrement: boolean
  indexes: { name: string; keyPath: string | string[]; unique: boolean }[]
}

function layoutOf(row: TableRow): Layout {
  const indexes: Layout['indexes'] = (row.lstIndexes ?? []).map(({ indexField, unique }) => ({
    name: `${indexField}Index`,
    keyPath: indexField,
    unique,
  }))
  if (!generatedKey(row)) return { keyPath: row.sKey ?? '', autoIncrement: false, indexes }
  const compound = { name: compoundIndex(row), keyPath: indexedFields(row), unique: false }
  return { keyPath: 'id', autoIncrement: true, indexes: [...indexes, compound] }
}

const fits = (store: IDBObjectStore, layout: Layout): boolean =>
  store.keyPath === layout.keyPath &&
  [...store.indexNames].sort().join() ===
    layout.indexes
      .map(({ name }) => name)
      .sort()
      .join()

function createStore(
  database: IDBDatabase,
  row: TableRow,
  { keyPath, autoIncrement, indexes }: Layout,
): IDBObjectStore {
  CreateMessageLogLocal({
    iLogType: ciLogCreate,
    sDetails: 'createIDBStores',
    sDetails2: `Creating store: ${row.sStore}`,
  })
  const store = database.createObjectStore(row.sStore, { keyPath, autoIncrement })
  for (const index of indexes) store.createIndex(index.name, index.keyPath, { unique: index.unique })
  return store
}

/** Made anew with every version, which may show other fields. What is written to the table from here on goes there, too. */
function createBriefs(
  database: IDBDatabase,
  row: TableRow,
  { keyPath, indexes }: Layout,
  hasRoom: boolean,
): IDBObjectStore | undefined {
  const name = briefStore(row.sStore)
  if (!name) return undefined
  if (database.objectStoreNames.contains(name)) database.deleteObjectStore(name)
  if (!hasRoom) return undefined
  const store = database.createObjectStore(name, { keyPath })
  for (const index of indexes) store.createIndex(index.name, index.keyPath)
  return store
}

/** One record that the new layout has no place for must not undo the upgrade. */
function putBack(store: IDBObjectStore, record: unknown): void {
  try {
    store.put(record).onerror = (event) => {
      event.preventDefault()
      event.stopPropagation()
    }
  } catch {
    // It lacks the new key.
  }
}

/** What the page has written into the key-value store, by its key. */
export const copiesStore = 'keyCopies'

export function createCopies(database: IDBDatabase): void {
  if (database.objectStoreNames.contains(copiesStore)) return
  database.createObjectStore(copiesStore, { keyPath: 'key' }).createIndex('at', 'at')
}

/**
 * Within an upgrade: leaves a store that fits as it is and makes the others anew. Their records stay: some of them may
 * not have reached the service.
 */
export function UpdateIndexDBAddOnlyTheseTables(
  tableIdArray: readonly number[],
  event: IDBVersionChangeEvent,
  hasRoom = true,
): void {
  const { result: database, transaction } = event.target as IDBOpenDBRequest
  for (const row of tableLookup) {
    if (row.sStorageType !== 'database' || !tableIdArray.includes(row.iTable ?? Number.NaN)) continue
    const layout = layoutOf(row)
    const old = database.objectStoreNames.contains(row.sStore) && transaction?.objectStore(row.sStore)
    const briefs = createBriefs(database, row, layout, hasRoom)
    if (!old) createStore(database, row, layout)
    else if (!fits(old, layout)) {
      const reading = old.getAll()
      reading.onsuccess = () => {
        database.deleteObjectStore(row.sStore)
        const store = createStore(database, row, layout)
        if (briefs) keepBrief(briefs.transaction, row.sStore)
        for (const record of reading.result) putBack(store, record)
      }
    } else if (briefs) {
      const walk = old.openCursor()
      walk.onsuccess = () => {
        if (!walk.result) return
        briefs.put(brief(row.sStore, walk.result.value))
        walk.result.continue()
      }
    }
  }
}

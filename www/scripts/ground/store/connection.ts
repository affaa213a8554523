/** The page's one connection to the record database, and the transactions on it. */
import { tableLookup } from '#config'
import { briefStore, keepBrief, wholeStore } from './brief.ts'
import { refuseOtherJob } from './own.ts'
import { createCopies, UpdateIndexDBAddOnlyTheseTables } from './schema.ts'

export const databaseName = 'newDatabase'

/**
 * Raised by every version that adds a table or changes a table's key or indexes. Such a version that was taken back comes
 * again with a higher number: the one in between has written briefs without its fields.
 */
export const IDBCurrentVersion = 28

export class DatabaseClosed extends Error {
  constructor() {
    super('The record database is not open')
  }
}

let connection: IDBDatabase | undefined
let closings = 0
const writes = new Map<string, number>()
/** Tells whether this page may have changed the table since it last told the same number. */
export const countWrites = (sStore: string): number => closings + (writes.get(sStore) ?? 0)
let storeNames = new Set<string>()
let tellOpen = (): void => {}
/** Settles with the page's first connection. */
export const databaseOpened: Promise<void> = new Promise((open) => {
  tellOpen = open
})
/** The browser closed the connection, as Safari does with pages in the background: it may be opened again. */
let lost = false
let reopening: Promise<IDBDatabase> | undefined

export const isDatabaseOpen = (): boolean => connection !== undefined || lost
/** Lists read the records themselves where a full device had no room for their briefs. */
const keptIn = (sStore: string): string => (storeNames.has(sStore) ? sStore : (wholeStore(sStore) ?? sStore))
export const hasStore = (sStore: string): boolean => storeNames.has(keptIn(sStore))

function open(version?: number, hasRoom?: boolean): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open(databaseName, version)
    if (version !== undefined)
      request.onupgradeneeded = (event) => {
        const tables = tableLookup.flatMap(({ iTable }) => iTable ?? [])
        UpdateIndexDBAddOnlyTheseTables(tables, event, hasRoom)
        createCopies(request.result)
      }
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })
}

/** Without a version it opens as it is. The stores come with every version, also after the user has cleared the site's data. */
export const openDatabase = (version?: number): Promise<IDBDatabase> =>
  open(version).catch((error) => {
    if (version === undefined) throw error
    // An update that was taken back has left its own: this version finds all that it knows there.
    if (error?.name === 'VersionError') return open()
    return open(version, false)
  })

export function useConnection(database: IDBDatabase): void {
  if (connection !== database) connection?.close()
  connection = database
  lost = false
  storeNames = new Set(database.objectStoreNames)
  tellOpen()
  database.onclose = () => {
    if (connection !== database) return
    connection = undefined
    lost = true
  }
  // Another page upgrades or deletes the database and waits until this one lets go. It is not opened
  // again here: this page's code or its user may no longer fit what is stored.
  database.onversionchange = () => {
    database.close()
    if (connection === database) closeConnection()
  }
}

export function closeConnection(): void {
  closings += 1
  connection?.close()
  connection = undefined
  lost = false
  storeNames = new Set()
}

const running = new Set<IDBTransaction>()
let left: Promise<never> | undefined

function abort(transaction: IDBTransaction): void {
  try {
    transaction.abort()
  } catch {
    // It has ended already.
  }
}

/**
 * Safari freezes a page that was left, amid its transactions too, and every other page would wait for them. It starts
 * anew when it comes back: until then nobody there gets an answer.
 */
export function leaveDatabase(): void {
  left = new Promise(() => {})
  for (const transaction of running) abort(transaction)
}

function reopen(): Promise<IDBDatabase> {
  reopening ??= openDatabase(IDBCurrentVersion)
    .then((database) => {
      useConnection(database)
      return database
    })
    .finally(() => {
      reopening = undefined
    })
  return reopening
}

const closedByBrowser = (error: unknown): boolean =>
  lost || (error instanceof DOMException && error.name === 'InvalidStateError')

export const answer = <T>(request: IDBRequest<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })

export type StoreOf = (sStore: string) => IDBObjectStore
type Scope = readonly [sStore: string, ...beside: string[]]
type Work<T> = (store: IDBObjectStore, storeOf: StoreOf) => T | Promise<T>

async function attempt<T>(
  database: IDBDatabase,
  [sStore, ...beside]: Scope,
  mode: IDBTransactionMode,
  work: Work<T>,
): Promise<T> {
  const transaction = database.transaction([sStore, ...beside.filter(hasStore)].map(keptIn), mode)
  // Held until the work is done: a browser may forget what was put on an object that nobody holds.
  const stores = new Map(Array.from(transaction.objectStoreNames, (name) => [name, transaction.objectStore(name)]))
  if (mode === 'readwrite') for (const name of stores.keys()) keepBrief(transaction, name)
  const complete = new Promise<void>((resolve, reject) => {
    transaction.oncomplete = () => resolve()
    transaction.onabort = () => reject(transaction.error ?? new DOMException('Transaction aborted', 'AbortError'))
  })
  running.add(transaction)
  void complete.catch(() => {}).finally(() => running.delete(transaction))
  try {
    const storeOf: StoreOf = (name) => stores.get(keptIn(name)) ?? transaction.objectStore(name)
    const result = await work(storeOf(sStore), storeOf)
    // A put that reported success is still lost when the commit finds no space.
    await complete
    return result
  } catch (error) {
    abort(transaction)
    if (left) return left
    throw error
  }
}

/**
 * Runs the work in one transaction on a store, and on those `beside` it. The transaction opens before this returns, so
 * calls on a store are carried out in the order in which they were made. The work may await nothing but the database.
 */
export async function transact<T>(
  sStore: string,
  mode: IDBTransactionMode,
  work: Work<T>,
  beside: readonly string[] = [],
): Promise<T> {
  if (mode === 'readwrite') refuseOtherJob(sStore)
  if (left) return left
  const named = [sStore, ...beside]
  const briefs = mode === 'readwrite' ? named.flatMap((name) => briefStore(name) ?? []) : []
  const scope: Scope = [sStore, ...beside, ...briefs]
  if (mode === 'readwrite') for (const name of scope) writes.set(name, (writes.get(name) ?? 0) + 1)
  if (connection)
    try {
      return await attempt(connection, scope, mode, work)
    } catch (error) {
      if (!closedByBrowser(error)) throw error
    }
  else if (!lost) throw new DatabaseClosed()
  return attempt(await reopen(), scope, mode, work)
}

/**
 * Deletes the record database. Other pages let go of it when asked, this one when its transactions have ended: until
 * then the deletion waits, and nothing can call it off.
 */
export function deleteDatabase(): Promise<void> {
  closeConnection()
  return new Promise((resolve, reject) => {
    const request = indexedDB.deleteDatabase(databaseName)
    request.onsuccess = () => resolve()
    request.onerror = () => reject(request.error)
  })
}

/** Opening the record database at the start of every page. */
import { ciLogError, consoleLogType } from '#config'
import { keyValue } from '#platform'
import { asks } from './asks.ts'
import { closeConnection, hasStore, IDBCurrentVersion, openDatabase, useConnection } from './connection.ts'
import { readEntry, writeEntry } from './entries.ts'
import { CreateMessageLogLocal } from './log.ts'
import { IDBReferenceTypesAddedToCurrentVersion, listedRows } from './moved.ts'
import { putRows } from './put.ts'
import { registryRow } from './registry.ts'

/** The schema version of devices from before the version was kept. */
const firstKeptVersion = 8

/** Moves the tables that this version took out of the key-value store, once. */
export async function checkStoresUpToDate(): Promise<void> {
  const moved = Number.parseInt(String(readEntry('IDBCurrentVersion') || firstKeptVersion), 10)
  if (moved >= IDBCurrentVersion) return
  for (const { refName } of IDBReferenceTypesAddedToCurrentVersion) {
    const row = registryRow(refName)
    if (!row || !hasStore(refName)) return
    const rows = listedRows(refName) ?? []
    // What the database refused stays where it was, and the next start tries again.
    if (rows.length > 0 && (await putRows(row, rows)).length > 0) return
    keyValue.remove(refName)
  }
  writeEntry('IDBCurrentVersion', IDBCurrentVersion)
}

async function open(version: number | undefined, occasion: string): Promise<IDBDatabase> {
  try {
    return await openDatabase(version)
  } catch (error) {
    CreateMessageLogLocal({
      iLogType: ciLogError,
      iConsoleLogType: consoleLogType.ciLogError,
      sDetails: 'createIDBStores',
      sDetails2: `The ${occasion} open request failed: ${error}`,
    })
    // The handle is absent, so the user is asked before anything is wiped.
    closeConnection()
    if (asks.clearAllLocalData.answered) asks.clearAllLocalData({ clearLS: true })
    throw error
  }
}

/**
 * Opens and upgrades the record database. A page starts when this resolves, so that everything later
 * finds the stores in place. Rejects when the database cannot be opened.
 */
export async function createIDBStores(): Promise<void> {
  // Tells a database that cannot be opened at all from one whose upgrade fails.
  const present = await open(undefined, 'first (without a version)')
  present.close()
  useConnection(await open(IDBCurrentVersion, 'second (with a version)'))
  await checkStoresUpToDate()
}

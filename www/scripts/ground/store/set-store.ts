import { ciLogMonitor, consoleLogType, type TableRow } from '#config'
import { hasStore, isDatabaseOpen } from './connection.ts'
import { writeEntry } from './entries.ts'
import { tellNotSaved } from './failure.ts'
import type { KeyValues, PlainKeys, RecordOf, StoreName } from './keys.ts'
import { CreateMessageLogLocal } from './log.ts'
import { movedTable, putListedRows } from './moved.ts'
import { type FailedPut, putRows, type StoredRow } from './put.ts'
import { registryRow } from './registry.ts'
import { changesOfList } from './rules.ts'

const log = (text: string): void =>
  void CreateMessageLogLocal({
    iLogType: ciLogMonitor,
    iConsoleLogType: consoleLogType.ciLogInfo,
    sDetails: 'setStore',
    sDetails2: text,
  })

const named = (row: TableRow, { record, cause }: FailedPut): string => `${record[row.sKey ?? '']} (${cause})`

async function writeTable(row: TableRow, value: unknown): Promise<void> {
  const { sStore } = row
  if (!isDatabaseOpen()) {
    log(`no db: error setting value to store: ${sStore}`)
    throw tellNotSaved(sStore)
  }
  const records: StoredRow[] = Array.isArray(value) ? value : []
  if (!hasStore(sStore)) {
    const moved = movedTable(sStore)
    if (moved) return putListedRows(sStore, moved.refUniqueID, records)
    log(`no store: error setting value to store: ${sStore}`)
    throw tellNotSaved(sStore)
  }
  if (records.length === 0) return
  let failed: FailedPut[]
  try {
    failed = await putRows(row, records)
  } catch (cause) {
    log(`onerror: error setting store: ${sStore} | ${cause}`)
    throw tellNotSaved(sStore, cause)
  }
  if (failed.length > 0)
    log(`onerror: error setting store: ${sStore} | Records: ${failed.map((one) => named(row, one)).join(', ')}`)
  if (failed.length === records.length) throw tellNotSaved(sStore, failed[0]?.cause)
}

async function writeKey(key: string, value: unknown): Promise<void> {
  const follow = changesOfList(key, value)
  writeEntry(key, value)
  await follow()
}

/**
 * Writes a value under its name. Key-value entries are replaced whole and stand when this returns.
 * Of a table in the record database the given records are put, the others stay.
 *
 * Rejects when nothing was kept, after telling the user: await it before showing a change as saved.
 */
export function setStore<Key extends keyof PlainKeys>(key: Key, value: KeyValues[Key]): Promise<void>
export function setStore<Name extends StoreName>(sStore: Name, records: readonly RecordOf<Name>[]): Promise<void>
export function setStore(sStore: string, value: unknown): Promise<void> {
  return setAnyStore(sStore, value)
}

export function setKeys(values: KeyValues): void {
  for (const [key, value] of Object.entries(values)) void setAnyStore(key, value)
}

/** For keys that are known only at run time: nobody checks the value. */
export function setAnyStore(sStore: string, value: unknown): Promise<void> {
  const row = registryRow(sStore)
  const written = row?.sStorageType === 'database' ? writeTable(row, value) : writeKey(sStore, value)
  // Callers that go on without waiting leave the refusal to the alert.
  written.catch(() => {})
  return written
}

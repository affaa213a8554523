import { ciLogError, type RetiredTable } from '#config'
import { readField } from './entries.ts'
import type { PlainKeys, RecordOf, StoreName } from './keys.ts'
import { CreateMessageLogLocal } from './log.ts'
import { pageValues } from './own.ts'

/** The stored value of a key, or the records of a table that is kept whole; nothing when it was never written. */
export function getLocalStore<Key extends keyof PlainKeys>(field: Key): PlainKeys[Key] | null
export function getLocalStore<Name extends StoreName>(field: Name): RecordOf<Name>[] | null
export function getLocalStore(field: string): unknown {
  return getAnyStore(field)
}

/** For keys that are known only at run time: nobody checks what the value is. */
export function getAnyStore(field: string): unknown {
  const { value, refused } = readField(field)
  if (refused !== undefined)
    CreateMessageLogLocal({
      iLogType: ciLogError,
      sDetails: 'getLocalStore',
      sDetails2: `getLocalStore | ID Non-numeric | Field: ${field} | Value: ${refused}`,
      bOnlyInConsoleLogs: true,
    })
  return value
}

/** Rejects when the key holds nothing; an empty list is something. */
export async function getLocalStoreP<Name extends StoreName>(sStore: Name): Promise<RecordOf<Name>[]> {
  const value = getLocalStore(sStore)
  if (!value) throw { sStore }
  return value
}

export const removeLocalStore = (field: keyof PlainKeys | StoreName | RetiredTable): void => pageValues.remove(field)
export const clearLocalStore = (): void => pageValues.clear()
export const localStoreKeys = (): string[] => pageValues.keys()

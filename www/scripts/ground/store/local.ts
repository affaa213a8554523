import { ciLogError } from '#config'
import { keyValue } from '#platform'
import { readField } from './entries.ts'
import { CreateMessageLogLocal } from './log.ts'

/** Keys whose value has one known form. Any other key is read with its type: `getLocalStore<string[]>('userRoles')`. */
interface KnownKeys {
  inspectionID: number
  currentBlock: number
  filterID: number
  sPage: string
  authToken: string
  userID: string
  inspectionName: string
}

/** The stored value of a key; nothing when it was never written. */
export function getLocalStore<Key extends keyof KnownKeys>(field: Key): KnownKeys[Key] | null
export function getLocalStore<Value = unknown>(field: string): Value | null
export function getLocalStore(field: string): unknown {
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
export async function getLocalStoreP<Value = unknown>(sStore: string): Promise<Value> {
  const value = getLocalStore<Value>(sStore)
  if (!value) throw { sStore }
  return value
}

export const removeLocalStore = (field: string): void => keyValue.remove(field)
export const clearLocalStore = (): void => keyValue.clear()
export const localStoreKeys = (): string[] => keyValue.keys()

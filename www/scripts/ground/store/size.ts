import { keyValue } from '#platform'
import { trace } from './log-entry.ts'

/** Characters take two bytes each. */
const megabytes = (length: number): string => `${((length * 2) / 1024 / 1024).toFixed(2)} MB`

/** Tells the console what takes up the room of the key-value storage. */
export function findLocalStorageSize(): void {
  let total = 0
  for (const key of keyValue.keys()) {
    const { length } = keyValue.get(key) ?? ''
    total += length
    trace('findLocalStorageSize', `${key}=${megabytes(length)}`)
  }
  trace('findLocalStorageSize', `total cache=${megabytes(total)}`)
}

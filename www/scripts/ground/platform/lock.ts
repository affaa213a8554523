/** A lock that the open pages of the app share through the key-value storage. */
import { keyValue } from './key-value.ts'

/** Times in milliseconds. */
interface LockParams {
  /** How long a written record counts as held. */
  timeout?: number
  /** Between writing the record and looking whether it is still there. */
  lockWriteTime?: number
  /** Before a new attempt. */
  checkTime?: number
  /** Whether to try again while another page holds the lock. */
  retry?: boolean
}

interface LockRecord {
  id: string
  time: number
}

function readLock(key: string): LockRecord | undefined {
  try {
    const record = JSON.parse(keyValue.get(key) ?? '') as Partial<LockRecord>
    return typeof record.time === 'number' ? (record as LockRecord) : undefined
  } catch {
    return undefined
  }
}

/**
 * Runs the action once no other page holds the lock of that key. The storage has no atomic step, so the record
 * is read back after a moment: of two pages that wrote together only the later one goes on.
 */
export function runWithLock(key: string, action: () => void, lockParams: LockParams = {}): void {
  const { retry = true } = lockParams
  const tryAgain = (): void => {
    if (retry) setTimeout(runWithLock, lockParams.checkTime || 10, key, action, lockParams)
  }
  const held = readLock(key)
  if (held && held.time >= Date.now() - (lockParams.timeout || 1000)) {
    tryAgain()
    return
  }
  const id = `${Date.now()}:${Math.random()}`
  keyValue.set(key, JSON.stringify({ id, time: Date.now() }))
  setTimeout(() => {
    const written = readLock(key)
    if (written && written.id !== id) tryAgain()
    if (written?.id !== id) return
    try {
      action()
    } finally {
      keyValue.remove(key)
    }
  }, lockParams.lockWriteTime || 50)
}

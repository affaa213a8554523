/** Key-value entries as JSON, read and written silently. Nothing here logs, so the logger can stand on it. */
import { tellNotSaved } from './failure.ts'
import { pageValues, refuseOtherJob } from './own.ts'

export const logKey = 'inspectionLog'

/** Kept without the quotes of JSON, for whoever reads them beside the app. */
const plainTexts = new Set(['OV_VERSION', 'xmlUploadGroupID', 'xmlUploadInspStatus', 'xmlUploadDoTestData'])

export function readEntry(key: string): unknown {
  const text = pageValues.get(key)
  if (text === null || plainTexts.has(key)) return text
  try {
    return JSON.parse(text)
  } catch {
    // Settings like the language are written plain.
    return text
  }
}

/** Keys that hold whole numbers; -1 under them means none. */
const idKeys = new Set(['currentBlock', 'inspectionID', 'filterID'])

/** `refused` names an id that counts as none, for whoever may log it. */
export function readField(key: string): { value: unknown; refused?: unknown } {
  const value = readEntry(key)
  if (!value || !idKeys.has(key)) return { value }
  return value === -1 ? { value: null, refused: value } : { value: Number.parseInt(String(value), 10) }
}

/**
 * The activity log shares the space with RCDs and observations and grows while the device is offline:
 * its older half goes before a reading is refused.
 */
function dropOldestLogEntries(): boolean {
  const entries = readEntry(logKey)
  if (!Array.isArray(entries) || entries.length === 0) return false
  pageValues.set(logKey, JSON.stringify(entries.slice(Math.ceil(entries.length / 2))))
  return true
}

/** The text is made anew after log entries were dropped, for the log itself is written this way too. */
export function tryWriteText(key: string, text: () => string): boolean {
  for (;;) {
    try {
      pageValues.set(key, text())
      return true
    } catch {
      if (!dropOldestLogEntries()) return false
    }
  }
}

/** How far a page was scrolled costs nobody work. Every alert notes it, so that an alert about it would never end. */
const dispensable = new Set(['previousBlockPos'])

/** Written when it returns; throws NotSaved, after telling the user, when there is no space. What was stored before stays. */
export function writeEntry(key: string, value: unknown): void {
  refuseOtherJob(key)
  const text = plainTexts.has(key) && typeof value === 'string' ? value : JSON.stringify(value)
  if (text === undefined) pageValues.remove(key)
  else if (!tryWriteText(key, () => text) && !dispensable.has(key))
    throw tellNotSaved(key, new DOMException('', 'QuotaExceededError'))
}

import { ciLogMonitor } from '#config'
import { classicSerial, lowEnergyLinks, usbSerial } from '#platform'
import { filesUnderWay, hasAnnounced } from '#shell'
import { getLocalStore, logEntry, setStore } from '#store'

/**
 * After hours of work web views of older devices run out of memory. A visit to an empty document and back frees it;
 * the user finds the same page and block again.
 */
function visitEmptyDocument(routine: string, how: string): void {
  logEntry(routine, `Message: ${how} heap refresh performed`, ciLogMonitor)
  location.assign('../refresh.html')
}

/** Only the day of the month is compared: a new day starts a new period without a visit. */
export function isRefreshDue(last: Date, now: Date, minutes: number): boolean {
  return last.getDate() === now.getDate() && Math.round((now.getTime() - last.getTime()) / 60_000) > minutes
}

/** No link outlives its page, and a reading may be on its way. */
const holdsTester = (): boolean => lowEnergyLinks.size > 0 || classicSerial.link() !== undefined || usbSerial.isOpen()

export function doHeapRefreshCheck(minutes: number): void {
  if (holdsTester() || filesUnderWay.size > 0 || hasAnnounced()) return
  const key = 'heapLastRefreshed'
  const now = new Date()
  const last = new Date(getLocalStore(key) ?? '')
  const known = !Number.isNaN(last.getTime())
  const due = known && isRefreshDue(last, now, minutes)
  if (due || !known || last.getDate() !== now.getDate()) setStore(key, now.toISOString())
  if (due) visitEmptyDocument('doHeapRefreshCheck', 'auto')
}

export const doManualHeapRefresh = (): void => visitEmptyDocument('doManualHeapRefresh', 'manual')

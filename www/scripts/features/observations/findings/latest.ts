import { wait } from '#base'
import { isOnline, shortTimeout } from '#cloud'
import { synchTypeName } from '#config'
import { setPageLoading } from '#shell'
import { synchinspection } from '#sync'

/** `occasion` and `label` name the reason to the service and in the log. */
export async function synchronise(occasion: string, label: string): Promise<void> {
  if (await isOnline(occasion)) await synchinspection(synchTypeName.csUploadSynchCall, label)
}

/**
 * Brings boards, circuits and phrases of colleagues onto the device before the user chooses among them. Without a
 * connection, with a weak one or after a failed run he goes on with what the device has.
 */
export async function withLatest(occasion: string, label: string, open: () => unknown): Promise<void> {
  setPageLoading()
  await Promise.race([synchronise(occasion, label).catch(() => undefined), wait(shortTimeout)])
  await open()
}

import { setPageLoaded } from '#shell'
import { logError } from '#store'

/** Runs what the user asked for. What the device did not keep the store has told him; the page must not stay busy. */
export async function carryOut(work: () => unknown): Promise<void> {
  try {
    await work()
  } catch (error) {
    logError('jobs', error instanceof Error ? String(error.stack) : String(error))
    setPageLoaded()
  }
}

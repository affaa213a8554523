import { displayAlertMessage, setPageLoaded, setPageLoading } from '#shell'
import { logError, NotSaved } from '#store'
import { errAlert, phrases } from '#texts'

/** When the work fails the user is told, what he filled in stays as it is, and the answer is false. */
export async function performQuietly(routine: string, work: () => Promise<unknown>): Promise<boolean> {
  try {
    await work()
    return true
  } catch (error) {
    logError(routine, `Error: ${error}`)
    // The store tells of what it did not keep itself.
    if (!(error instanceof NotSaved))
      displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleError, sMessage: phrases.NothingWasChanged })
    return false
  }
}

/** Work that the user has asked for and waits for: the page is busy until it is done. */
export function perform(routine: string, work: () => Promise<unknown>): Promise<boolean> {
  setPageLoading()
  return performQuietly(routine, work).finally(setPageLoaded)
}

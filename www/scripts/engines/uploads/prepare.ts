import { isOnline } from '#cloud'
import { synchTypeName } from '#config'
import { removeConfirmAlertMessages, setPageLoading } from '#shell'
import { synchinspection } from '#sync'
import { errAlert, fill, modalText, phrases } from '#texts'
import { Stopped, throughLogin } from './failure.ts'
import { errorLineBeside } from './profile-dialog.ts'

interface Purpose {
  /** Completes "You cannot ... because you are offline". */
  action: string
  /** Names the occasion to the service: on a page, and in the profile dialog. */
  occasion: string
  occasionInProfile?: string
  /** Names it in the log. */
  label: string
}

/**
 * Files are kept by the service alone, and it ties them to records that it has. So it must be in reach, and it gets
 * the device's changes first: a job made without a signal has its id after that.
 */
export async function prepare(control: Element, purpose: Purpose): Promise<void> {
  const errorLine = errorLineBeside(control)
  // What a dialog said about the last try no longer holds.
  errorLine?.replaceChildren()
  if (control.closest('#empty-modal')) removeConfirmAlertMessages()
  if (!(await isOnline((errorLine && purpose.occasionInProfile) || purpose.occasion))) {
    if (!errorLine)
      throw new Stopped(fill(errAlert.csAlertNoConnUploadImage, purpose.action), errAlert.csAlertTitleNoConn)
    errorLine.textContent = modalText.editProfileUploadError
    errorLine.scrollIntoView({ block: 'nearest' })
    throw new Stopped()
  }
  const synchronise = () => synchinspection(synchTypeName.csUploadSynchCall, purpose.label)
  if (!(await throughLogin(synchronise, (isDone) => !isDone))) throw new Stopped(phrases.UploadNeedsSync)
  // A table that the run has drawn anew has ended the wait.
  setPageLoading()
}

/** Beside the user's work: he may type elsewhere by then. What cannot leave now goes with the next run. */
export const sendChanges = (label: string): Promise<boolean> => synchinspection(synchTypeName.csMinuteSynchCall, label)

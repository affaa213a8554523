/** What the user is told about observations that the app keeps by itself. */
import { displayAlertMessage, setPageLoaded } from '#shell'
import { csOKButton, errAlert, fill, insideSentence, usefulPhrases } from '#texts'

function warn(sMessage: string): void {
  displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleWarning, sMessage, sButton: csOKButton })
  setPageLoaded()
}

export const onExceedNCObsAdded = (): void => warn(errAlert.csAlertObsAddFR)
/** A cleared box leaves the note to the inspector, who is told where it stands. */
export const onCPCObsDeleted = (): void =>
  warn(fill(errAlert.csAlertObsDeleteCPC, insideSentence(usefulPhrases.installation)))
export const onAInfoObsDeleted = (): void =>
  warn(fill(errAlert.csAlertObsDeleteAInfo, insideSentence(usefulPhrases.csCircuit)))

import { appCall, request } from '#cloud'
import { getLocalStore, setStore } from '#store'
import { csDefaultPATRegulationsNotUpdated, errAlert } from '#texts'
import { displayAlertMessage } from '../dialogs/alerts.ts'

/**
 * The regulations that the company's new appliance-test jobs follow. They hold on this device at once. False: the
 * service does not have them, and the user has been told.
 */
export async function ChangePATRegs(regulations: string): Promise<boolean> {
  void setStore('DefaultPATRegCompliedWith', regulations)
  const params = { companyID: getLocalStore('companyID'), DefaultPATRegCompliedWith: regulations }
  const outcome = await request({ kind: appCall, method: 'UpdateCompanyDefaultPATRegCompliedWith', params })
  if (outcome.answer && outcome.answer.result !== false) return true
  if (outcome.answer || !outcome.told)
    displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleError, sMessage: csDefaultPATRegulationsNotUpdated })
  return false
}

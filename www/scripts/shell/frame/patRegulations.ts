import { getAjaxP } from '../../cloud/index.ts'
import { getLocalStore, setStore } from '../../store/index.ts'
import { csDefaultPATRegulationsNotUpdated, csOKButton, errAlert } from '../../texts/index.ts'
import { displayAlertMessage } from '../dialogs/alerts.ts'

/** The regulations that the company's new appliance-test jobs follow. They hold on this device at once. */
export async function ChangePATRegs(regulations: string): Promise<void> {
  void setStore('DefaultPATRegCompliedWith', regulations)
  const { result } = await getAjaxP('UpdateCompanyDefaultPATRegCompliedWith', {
    companyID: getLocalStore('companyID'),
    DefaultPATRegCompliedWith: regulations,
  })
  if (result === false)
    displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleError,
      sMessage: csDefaultPATRegulationsNotUpdated,
      sButton: csOKButton,
    })
}

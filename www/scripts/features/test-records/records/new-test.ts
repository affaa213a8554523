/** The dialog that adds a test to the current asset. */
import { htmlEscape } from '#base'
import { blockID, htmlPage, modalIDs } from '#config'
import { mayUseName, perform } from '#forms'
import { gotoPage } from '#screens'
import { closeEmptyModal, displayAlertMessage, once, openDialog } from '#shell'
import { getLocalStore, setStore } from '#store'
import { csOKButton, errAlert, fill, phrases } from '#texts'
import { addNewTestLocal } from './add.ts'

export const newTestModalClick = (): Promise<unknown> => openDialog(modalIDs.newTestModal)

/** To the current test's form, or to its observations. */
export function gotoTest(block: number): Promise<void> {
  void setStore('currentBlock', block)
  return gotoPage(htmlPage.csTest)
}

async function createTest(name: string): Promise<void> {
  const add = () => addNewTestLocal(getLocalStore('inspectionID'), getLocalStore('assetID'), name)
  if (!(await perform('addNewTestLocal', add))) return
  await closeEmptyModal()
  await gotoTest(blockID.iTestResult)
}

export const createTestBtnClick = once(async () => {
  const field = document.querySelector<HTMLInputElement>('#test-name-focus')
  if (!field) return
  const name = htmlEscape(field.value.trim())
  if (!name) {
    displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleError,
      sMessage: fill(errAlert.csAlertBlank, phrases.HVTestName),
      sButton: csOKButton,
    })
    return
  }
  if (await mayUseName({ dupName: name, sTable: 'newtest' }, phrases.HVatestcalled)) await createTest(name)
})

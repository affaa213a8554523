/*
 * Adds a contact from the dialog for a new person. The save button reads three fields, asks about
 * a possible duplicate, stores the record, makes it the active row and closes the dialog. Then the
 * new contact is either put into the appliance details or opened. `addNewPersonLocal` does the
 * storing alone and needs no dialog.
 */
import { getNextGuid, html, htmlEscape, raw } from '#base'
import { blockID, modalIDs } from '#config'
import { checkDupNameLocal, perform } from '#forms'
import { type MasterPerson, masterPerson, type Values } from '#records'
import { ask, closeEmptyModal, displayAlertMessage, once, openDialog, setStatus } from '#shell'
import { setStore } from '#store'
import { setCurrentActiveRowToStore } from '#tables'
import {
  csConfirmDupContact,
  csConfirmDupContact2,
  csConfirmDuplicateMultiple,
  csDuplicateConfirmTitle,
  csOKButton,
  errAlert,
  fill,
  phrases,
} from '#texts'
import { changeMaster } from './choose.ts'
import { openContact } from './open.ts'
import { isApplianceDetails } from './sections.ts'

export const newPersonModalClick = (): Promise<void> => openDialog(modalIDs.newPersonModal)

/**
 * A control that is missing or is no input counts as empty. The text is escaped here, so the
 * duplicate check and the store get the same form.
 */
const typedIn = (id: string): string => {
  const control = document.getElementById(id)
  return control instanceof HTMLInputElement ? htmlEscape(control.value.trim()) : ''
}

/** Stores a new contact and answers his id. */
export async function addNewPersonLocal(values: Values<MasterPerson>): Promise<string> {
  // The id is made here and set after the spread, so one that comes in `values` cannot replace it.
  const personID = getNextGuid()
  await setStore('masterPerson', [masterPerson({ ...values, personID })])
  return personID
}

async function isWanted(name: string, tradingTitle: string, address1: string): Promise<boolean> {
  const found = await checkDupNameLocal({
    sTable: 'new contact',
    dupName: name,
    dupTT: tradingTitle,
    dupAdd1: address1,
  })
  // Only a `keyOther` that begins with "Dup" leads to the question; otherwise the contact is added
  // without asking.
  if (!found.keyOther.startsWith('Dup')) return true
  const question = fill(
    csConfirmDuplicateMultiple,
    csConfirmDupContact,
    html`${found.keyName}`,
    html`${raw(csConfirmDupContact2)}`,
  )
  return ask(csDuplicateConfirmTitle, question)
}

/** The save button of the dialog for a new contact. */
export const createPersonBtnClick = once(async () => {
  const name = typedIn('person-name-focus')
  const tradingTitle = typedIn('person-tt-focus')
  const address1 = typedIn('person-add1-focus')
  // One of the three is enough: a contact with just an address line passes, and his name is then
  // an empty text.
  if (!(name || tradingTitle || address1)) {
    displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleError,
      sMessage: errAlert.csAlertMultipleBlank,
      sButton: csOKButton,
    })
    return
  }
  if (!(await isWanted(name, tradingTitle, address1))) return
  setStatus(phrases.Adding, 2000)
  let personID = ''
  const isAdded = await perform('addNewPersonLocal', async () => {
    personID = await addNewPersonLocal({ name, tradingTitle, address1 })
  })
  if (!isAdded) return
  // Both lists of contacts get the new one as their active row, whichever of them is shown next.
  for (const list of [blockID.iPersonSummary, blockID.iPersonPositionSummary])
    setCurrentActiveRowToStore(list, personID, true)
  await closeEmptyModal()
  await (isApplianceDetails() ? changeMaster(personID) : openContact(personID, name))
})

import { blockID, csUserRoleAddressManager } from '#config'
import { getLocalStore } from '#store'
import { hasRole } from '../place.ts'
import { setEditable, showRows } from './rows.ts'

/** Contacts of the address book are changed by its managers only, from a section of a job too. */
export const offerSavingContact = (): void => showRows('.btnSaveContact', hasRole(csUserRoleAddressManager))

export function restrictAddressPermissions(): void {
  const manager = hasRole(csUserRoleAddressManager)
  offerSavingContact()
  for (const field of document.querySelectorAll('.jsAddAdd, .jsConAdd')) setEditable(field, manager)
  for (const tools of document.querySelectorAll(`#JsPlaceHolder${blockID.iPersonDetails} .photo-tools`))
    tools.classList.toggle('hide', !manager)
}

export function restrictPrivatePersonPermissions(): void {
  for (const field of document.querySelectorAll('.form-control-static')) setEditable(field, false)
}

/** A new test group gets its name first: the record that the other fields are stored in comes with it. */
export function restrictNewTestGroupInput(): void {
  const created = Boolean(getLocalStore('companyTestGroupID'))
  for (const field of document.querySelectorAll(`#JsPlaceHolder${blockID.iPATTestGroupDetail} .saveControl`))
    setEditable(field, created || field.id.includes('testGroupShortname'))
}

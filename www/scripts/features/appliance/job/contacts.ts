/** The client of the job and who signs it off: chosen from the address book, corrected in a dialog. */
import { decodeHTML } from '#base'
import { modalIDs, type TableName } from '#config'
import { confirmSaveContact, serveApplianceRole } from '#contacts'
import { perform, storedText } from '#forms'
import { editinspectionLocal } from '#records'
import { closeEmptyModal, openDialog, refreshBlock } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore } from '#store'

const fields = (): HTMLInputElement[] => [...document.querySelectorAll<HTMLInputElement>('.jsEditPATContact')]

export async function editContact(role: 'client' | 'authoriser'): Promise<void> {
  const job = await getIDBStoreFromPrimaryKeyP<TableName>('inspection', getLocalStore('inspectionID'))
  await openDialog(role === 'client' ? modalIDs.PATEditClient : modalIDs.PATEditAuthoriser)
  for (const field of fields()) field.value = decodeHTML(job?.[field.id] as string | null)
}

/** The client's entry in the address book follows; a user keeps his own in his profile. */
export async function saveContact(): Promise<void> {
  const values = Object.fromEntries(fields().map(({ id, value }) => [id, storedText(value.trim())]))
  if (!(await perform('saveContact', () => editinspectionLocal(getLocalStore('inspectionID'), values)))) return
  await closeEmptyModal()
  // The job holds the values, whatever the user answers about the address book.
  refreshBlock()
  if (!('clientName' in values)) return
  serveApplianceRole('client')
  await confirmSaveContact(true)
}

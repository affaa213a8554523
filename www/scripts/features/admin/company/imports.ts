/** Contacts and jobs from files. The uploads carry the file, and find the options of the import under three keys. */
import { byId, html, type Markup } from '#base'
import { contactColumns } from '#config'
import { fields, listField, tick } from '#shell'
import { getLocalStore, setStore } from '#store'
import { fill, htmlWords, phrases } from '#texts'
import { typed } from '../controls.ts'
import { itemText } from '../lists.ts'
import { buttons, filePicker, note, part } from '../markup.ts'

/**
 * The groups come from the local store. When none are stored, the list is drawn without groups and
 * the rest of the form still stands.
 */
export function drawImports(): Markup {
  const groups = getLocalStore('userGroupList') ?? []
  // The letters become the option values and so end up in the store under xmlUploadInspStatus; the
  // words are only what the user reads. Object.entries keeps the order written here, so O is
  // listed first and A last.
  const statuses = {
    O: htmlWords.CurrentJobs,
    F: htmlWords.JobsForApproval,
    C: htmlWords.ApprovedJobs,
    A: htmlWords.Archived,
  }
  // The page listens for changes on the class xml-option. An option drawn without it would still
  // show, but a change to it would not reach the store.
  const look = { width: 6, class: 'xml-option' } as const
  return html`${part(
    htmlWords.ImportAddressesFromCSV,
    note(fill(phrases.ContactImportColumns, contactColumns.join(', '))),
    buttons(filePicker('CSVUpload', 'jsCSVUpload', 'csv', htmlWords.UploadAFile, '.csv,text/csv')),
  )}${part(
    htmlWords.ImportFromVelmora,
    fields(
      listField(
        'xmlChooseGroupID',
        htmlWords.SelectGroup_2,
        groups.map(({ groupID, groupName }) => ({ value: groupID, text: itemText(groupName) })),
        look,
      ),
      listField(
        'xmlChooseInspStatus',
        htmlWords.SelectJobStatus,
        Object.entries(statuses).map(([value, text]) => ({ value, text })),
        look,
      ),
      html`<div class="control-group w12">${tick('xmlDoTestData', htmlWords.ImportTestData, { class: 'xml-option', checked: true })}</div>`,
    ),
    buttons(filePicker('XMLUpload', 'jsXMLUpload', 'xml', htmlWords.UploadAFile, '.xml,text/xml')),
  )}`
}

/** What is sent with the file is what the form shows. */
export function keepImportOptions(): void {
  setStore('xmlUploadGroupID', typed('xmlChooseGroupID'))
  setStore('xmlUploadInspStatus', typed('xmlChooseInspStatus'))
  // The tick is stored as text, 'true' or 'false'. Whoever reads it has to compare strings,
  // because the text 'false' is itself truthy.
  setStore('xmlUploadDoTestData', String(byId<HTMLInputElement>('xmlDoTestData')?.checked))
}

/** Contacts and jobs from files. The uploads carry the file, and find the options of the import under three keys. */
import { byId, html, type Markup } from '#base'
import { fields, listField, tick } from '#shell'
import { getLocalStore, setStore } from '#store'
import { words } from '#texts'
import { typed } from '../controls.ts'
import { itemText } from '../lists.ts'
import { buttons, filePicker, part } from '../markup.ts'

export function drawImports(): Markup {
  const groups = getLocalStore('userGroupList') ?? []
  const statuses = { O: words.CurrentJobs, F: words.JobsForApproval, C: words.ApprovedJobs, A: words.Archived }
  const look = { width: 6, class: 'xml-option' } as const
  return html`${part(words.ImportAddressesFromCSV, buttons(filePicker('CSVUpload', 'jsCSVUpload', 'csv', words.UploadAFile, '.csv,text/csv')))}${part(
    words.ImportFromVelmora,
    fields(
      listField(
        'xmlChooseGroupID',
        words.SelectGroup_2,
        groups.map(({ groupID, groupName }) => ({ value: groupID, text: itemText(groupName) })),
        look,
      ),
      listField(
        'xmlChooseInspStatus',
        words.SelectJobStatus,
        Object.entries(statuses).map(([value, text]) => ({ value, text })),
        look,
      ),
      html`<div class="control-group w12">${tick('xmlDoTestData', words.ImportTestData, { class: 'xml-option', checked: true })}</div>`,
    ),
    buttons(filePicker('XMLUpload', 'jsXMLUpload', 'xml', words.UploadAFile, '.xml,text/xml')),
  )}`
}

/** What is sent with the file is what the form shows. */
export function keepImportOptions(): void {
  setStore('xmlUploadGroupID', typed('xmlChooseGroupID'))
  setStore('xmlUploadInspStatus', typed('xmlChooseInspStatus'))
  setStore('xmlUploadDoTestData', String(byId<HTMLInputElement>('xmlDoTestData')?.checked))
}

/** The photo of an observation that stands in a table or a schedule. */
import { html, stored, withParts } from '#base'
import { blobAddress, tableIdent } from '#config'
import { pictureControl } from '#content'
import { storedField, targetOf } from '#forms'
import { displayEmptyModal, footer, head, refreshBlock } from '#shell'
import { errAlert, phrases } from '#texts'
import { attempt } from './failure.ts'
import { prepare } from './prepare.ts'

const table = tableIdent.ciObservationTable
const captionLength = 300

async function showDialog(cellID: string): Promise<void> {
  const { recordID } = targetOf(cellID)
  const [file, caption] = await Promise.all(
    ['obsImageFile', 'obsImageTitle'].map((field) => storedField({ table, field, recordID })),
  )
  const pictureID = withParts(cellID, { updateRow: 0, table, field: 'obsImageFile', entry: 2 })
  const captionID = withParts(cellID, { updateRow: 1, table, field: 'obsImageTitle', entry: 0 })
  displayEmptyModal({
    sTitle: head(file ? phrases.Photo : phrases.AddAPhotograph),
    sBody: html`${pictureControl(pictureID, phrases.Photo, file ? blobAddress('images', String(file)) : undefined)}
      <div class="fields"><div class="control-group w12"><label class="control-label" for="${captionID}">${phrases.PhotoCaption}</label>
        <div class="controls"><input type="text" id="${captionID}" class="saveControl" value="${stored(caption)}" maxlength="${captionLength}"
          autocapitalize="off" placeholder="${phrases.BriefDescriptionOfPh}"></div></div></div>`,
    sFooter: footer(html`<button type="button" class="btn btn-blue" data-dismiss="modal">${phrases.csClose}</button>`),
  })
  // However it is closed, the row shows what has changed.
  document.getElementById('empty-modal')?.addEventListener('dialoghidden', refreshBlock, { once: true })
}

/** `link` is the camera of a row without a photo, or holds its thumbnail. */
export async function selectImage(event: Event, link: Element): Promise<void> {
  event.preventDefault()
  const { id } = link.querySelector('img') ?? link
  await attempt('selectImage', async () => {
    await prepare(link, {
      action: errAlert.csAlertUploadFile,
      occasion: 'obsImage',
      label: 'Observation - select image',
    })
    await showDialog(id)
  })
}

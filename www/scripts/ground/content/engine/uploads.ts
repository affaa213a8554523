/** The controls with which a picture or a document is chosen, turned and removed. The uploads answer them. */
import { html, type Markup, numberOf, partOf, withParts } from '#base'
import { getAppShellPlatform } from '#platform'
import { phrases } from '#texts'

export const noPicture = '../imgMain/no_img.png'

/** By field: the class of the picker, the kind of upload, and the two letters that end the ids of the buttons. */
const uploads: Record<string, { picker: string; kind: string; code?: string }> = {
  addImageFile: { picker: 'jsAddUpload', kind: 'add', code: 'dl' },
  regImageFile: { picker: 'jsRegUpload', kind: 'reg', code: 'da' },
  sigImageFile: { picker: 'jsSigUpload', kind: 'sig', code: 'ds' },
  obsImageFile: { picker: 'jsImageUpload', kind: 'obs', code: 'di' },
  inspectionExtentFileOrig: { picker: 'jsExtUpload', kind: 'ext', code: 'de' },
  inspectionGenCondOfInstFileOrig: { picker: 'jsGcoiUpload', kind: 'gcoi', code: 'dg' },
  supplySchematicFileOrig: { picker: 'jsExtUpload', kind: 'ext' },
}

/** `id` is that of the control that shows the file; its picker stands one place before it. */
function tools(id: string, label: string): Markup {
  const field = partOf(id, 'field') ?? ''
  const upload = uploads[field]
  if (!upload) throw new Error(`No upload for ${field}`)
  const { picker, kind, code } = upload
  const isPicture = !field.endsWith('Orig')
  const isPhoto = kind === 'obs'
  const pickerId = withParts(id, {
    updateRow: 4,
    field: isPicture ? `${field}Orig` : field,
    entry: 0,
    sequence: numberOf(id, 'sequence') - 1,
  })
  // The camera of iOS writes its pictures upright.
  const turns = isPicture && getAppShellPlatform() !== 'ios'
  return html`<div class="photo-tools" role="group" aria-label="${label}">
    <input type="file" id='${pickerId}' class="${picker} ${isPhoto && 'takes-photo'} hide" accept="${isPicture ? 'image/*' : 'application/pdf'}">
    <button type="button" id='${pickerId}*upl' class="btn clickUploadControl">${isPhoto ? phrases.ChoosePhoto : phrases.ChooseFile}</button>
    ${
      turns &&
      html`<button type="button" id='${id}*rl*${code}' class="btn rotateLeft" title="${phrases.TurnLeft}"><i class="icon-left"></i></button>
        <button type="button" id='${id}*rr*${code}' class="btn rotateRight" title="${phrases.TurnRight}"><i class="icon-right"></i></button>`
    }
    ${code && html`<button type="button" id='${id}*${code}' class="btn deleteFile">${phrases.Remove}</button>`}
    <span id="progressDisplay${kind}" class="upload-progress" role="status"></span>
  </div>`
}

export const pictureControl = (id: string, label: string, address = noPicture): Markup =>
  html`<figure class="picture"><img id='${id}' src="${address}" alt="${label}"><figcaption>${phrases.PictureOutOfReach}</figcaption>${tools(id, label)}</figure>`

export const documentControl = (id: string, label: string, classes: string): Markup =>
  html`<input type="text" id='${id}' class="${classes}" readonly placeholder="${phrases.NoFileChosen}">${tools(id, label)}`

/** `saves` is the class of the button, which tells whose signature it is. */
export const signaturePad = (saves: string): Markup =>
  html`<div class="signing"><p class="control-label">${phrases.EditProfileDrawNewSignature}</p>
      <signature-pad id="editProfileSignature"></signature-pad>
      <div class="photo-tools"><button type="button" class="btn ${saves}">${phrases.EditProfileSaveSig}</button>
        <button type="button" class="btn clear-signature">${phrases.Clear}</button></div></div>`

import { byId, html, type Markup } from '#base'
import { blobAddress } from '#config'
import { noPicture } from '#content'
import { button } from '#shell'
import { getLocalStore } from '#store'
import { htmlWords, phrases } from '#texts'
import { buttons, filePicker, part } from '../markup.ts'
import { ownCompany, runAjaxCall } from '../service.ts'

/** Control ids of the contact's signature, from which the uploads tell what a button acts on. */
const picture = '0*22*sigImageFile*2*63*2'
const picker = '4*22*sigImageFileOrig*0*63*1'

export const userSignature = (): Markup =>
  part(
    phrases.Signature,
    html`<img id="${picture}" class="user-signature" src="${noPicture}" alt="${phrases.Signature}"><span id="currentImgSrc" class="hide"></span>`,
    buttons(
      filePicker(picker, 'jsSigUpload', 'sig', htmlWords.UploadSignature, 'image/*'),
      html`<button type="button" id="${picture}*rl*ds" class="btn rotateLeft" title="${phrases.TurnLeft}"><i class="icon-left"></i></button>`,
      html`<button type="button" id="${picture}*rr*ds" class="btn rotateRight" title="${phrases.TurnRight}"><i class="icon-right"></i></button>`,
      button(phrases.Remove, { id: `${picture}*ds`, class: 'deleteFile' }),
    ),
  )

/** Blurred: whoever manages a user knows his signature again, and cannot take it from the screen. */
function showSignature(file = ''): void {
  const image = byId<HTMLImageElement>(picture)
  image?.setAttribute('src', file ? blobAddress('signatures', file) : noPicture)
  image?.classList.toggle('blur', file !== '')
  byId('currentImgSrc')?.replaceChildren(file)
}

export const aboutUser = (selectedUserID: string) => ({
  companyID: ownCompany(),
  userID: getLocalStore('userID'),
  selectedUserID,
})

/** An answer for a user who is no longer the chosen one is dropped. */
export async function fillSelectedUserSignature(chosen: () => string | undefined): Promise<void> {
  showSignature()
  const userID = chosen()
  const file = userID && (await runAjaxCall<string>('GetUserSignature', aboutUser(userID)))
  if (file && file !== 'NA' && chosen() === userID) showSignature(file)
}

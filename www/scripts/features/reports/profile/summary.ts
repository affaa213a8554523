/** What the dialog shows of the records: who is missing, and the pictures that the report will carry. */
import { type Content, html, writeById } from '#base'
import { type BlobContainer, blobAddress } from '#config'
import { modalText, phrases } from '#texts'
import { showInSummary } from '#uploads'
import type { Needs, Profile, Signer } from './needs.ts'

const names: Readonly<Record<Signer, string>> = {
  authoriser: phrases.Authoriser,
  constructor: phrases.Constructor,
  designer: phrases.Designer,
  inspector: phrases.Inspector,
}

const row = (title: string, cellID: string, content?: Content) =>
  html`<tr><th scope="row">${title}</th><td id="${cellID}">${content}</td></tr>`

function showPicture(field: string, container: BlobContainer, file: string | null | undefined, title: string): void {
  const address = file ? blobAddress(container, file) : undefined
  if (address) document.querySelector(`#modalBody img[id*="*${field}*"]`)?.setAttribute('src', address)
  showInSummary(container, address, title)
}

export function updateEditProfileModal({ user, company }: Profile, { emptySections, keepsLogos }: Needs): void {
  const { editProfileTitleYourSig, editProfileTitleYourAccrLogo, editProfileTitleYourCompLogo } = modalText
  writeById(
    'editProfileACDInote',
    html`<h4>${phrases.EditProfileHdrTitleJobDetailsMissing}</h4><p>${modalText.editProfileMissingACID1}</p>
      ${emptySections.map((role) => html`<p><strong>${names[role]}</strong></p>`)}<p>${modalText.editProfileMissingACID2}</p>`,
  )
  writeById(
    'editProfileModalDetailsSummary',
    html`<table>${row(editProfileTitleYourSig, 'editProfileSigImgContainer')}${
      keepsLogos && [
        row(editProfileTitleYourAccrLogo, 'editProfileRegImgContainer'),
        row(editProfileTitleYourCompLogo, 'editProfileLogoImgContainer'),
        row(
          modalText.editProfileTitleYourCompColo,
          'editProfileCompanyColourCurrent',
          html`<span id="txtSelectedColor"></span>`,
        ),
      ]
    }</table>`,
  )
  showPicture('sigImageFile', 'signatures', user.sigImageFile, editProfileTitleYourSig)
  showPicture('regImageFile', 'accreditation', company.regImageFile, editProfileTitleYourAccrLogo)
  showPicture('addImageFile', 'logos', company.addImageFile, editProfileTitleYourCompLogo)
  if (!keepsLogos) writeById('editProfileModalQuestion', phrases.EditProfileWouldYouLike2)
}

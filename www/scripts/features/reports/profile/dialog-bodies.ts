import { type Content, html, type Markup } from '#base'
import { pictureControl, signaturePad } from '#content'
import { button, cancel, type Dialogs, mainButton, tick } from '#shell'
import { buttonText, modalText, phrases } from '#texts'

/** First the question whether to add what is missing, then the controls that add it. */
const section = (
  name: string,
  title: string,
  question: string,
  content: Content,
): Markup => html`<section id="${name}Section" class="hide">
    <h4>${title}</h4>
    <p id="${name}SectionNoDetails">${question}</p>
    <div id="${name}SectionDetails" class="hide">${content}</div>
  </section>`

const at = 'editProfileModal'

export const dialogs = {
  'edit-profile-modal': () => ({
    title: html`<span id="editProfileModalTitle">${modalText.editProfileHdrTitleMain}</span>`,
    body: html`<div class="edit-profile"><p id="editProfileError" class="help-inline" role="alert"></p>
      <div id="editProfileACDInote"></div>
      ${section(
        `${at}AddDetails`,
        phrases.EditProfileHdrTitleYourSig,
        phrases.EditProfileNoSig,
        html`${pictureControl('0*22*sigImageFile*2*NA*1', phrases.EditProfileCurrentSig)}
          <span id="editProfileSignatureNotAdded"></span>
          ${signaturePad('editProfileModalSignature')}`,
      )}
      ${section(`${at}AddDetailsAccrLogo`, phrases.EditProfileHdrTitleYourAccrLogo, phrases.EditProfileNoAccrLogo, pictureControl('0*22*regImageFile*2*NA*16', phrases.AccreditationLogo))}
      ${section(`${at}AddDetailsCompLogo`, phrases.EditProfileHdrTitleYourCompLogo, phrases.EditProfileNoCompLogo, pictureControl('0*22*addImageFile*2*NA*18', phrases.CompanyLogoTitle))}
      <section id="editProfileModalAddDetailsCompColSection" class="hide"><h4>${phrases.EditProfileHdrTitleYourCompColo}</h4>
        <p>${phrases.EditProfileWouldYouLike3}</p><div id="mycp"></div></section>
      <section id="editProfileModalConfirmSection" class="hide"><p id="editProfileModalQuestion">${phrases.EditProfileWouldYouLike}</p>
        <div id="editProfileModalDetailsSummary"></div>${button(buttonText.editDetails, { id: 'editProfileModalEdit' })}
        ${tick('editProfileModalDecline', phrases.DoNotShowThisMessage)}</section></div>`,
    buttons: html`${mainButton(buttonText.ok, '', { id: 'editProfileModalSubmit' })}
      ${mainButton(buttonText.addNow, 'hide', { id: 'editProfileModalAddNow' })}
      ${mainButton(buttonText.next, 'hide', { id: 'editProfileModalDone' })}
      ${button(buttonText.skip, { id: 'editProfileModalNext', class: 'hide' })}
      ${button(buttonText.previous, { id: 'editProfileModalPrevious', class: 'hide' })}${cancel()}`,
  }),
} satisfies Dialogs

import { type Content, html, type Markup } from '#base'
import { cancel, type Dialogs, fields, mainButton, searchBox, textField } from '#shell'
import { buttonText, modalText, phrases } from '#texts'

const close = 'cancel-search-phrase-modal'

/** The opener completes the heading with the section that the contact is for. */
const contactsTitle = (title: string, help?: Content): Markup => html`<span id="contactsTitle">${title}</span>
  ${help && html`<a href="#" id="contentSearchPopover" class="icon-btn" title="${phrases.MoreInformation}" rel="bottom-popover" data-content="${help}"><i class="icon-info"></i></a>`}`

const addressBook = () =>
  searchBox(
    'matching-contact-focus',
    modalText.contactSearchPlaceholder,
    'searchContactsBtn',
    'contactOutput',
    'resetSearchContacts',
  )

export const dialogs = {
  'address-search-modal': () => ({
    title: contactsTitle(modalText.addressSearchTitle, modalText.contactSearchPopupInstaller),
    close,
    body: searchBox(
      'matching-address-focus',
      modalText.addressSearchPlaceholder,
      'searchAddressesBtn',
      'addressOutput',
    ),
    buttons: html`${mainButton(buttonText.csSearch, 'searchAddressesBtn')}${cancel(close, 'btn1')}`,
    focus: 'matching-address-focus',
  }),
  'contact-search-modal': ({ title: [help] }) => ({
    title: contactsTitle(modalText.contactSearchTitle, help),
    close,
    body: addressBook(),
    buttons: cancel(close, 'btn1'),
    focus: 'matching-contact-focus',
  }),
  'user-search-modal': ({ title: [help] }) => ({
    title: contactsTitle(modalText.contactSearchTitle, help),
    close,
    body: searchBox(
      'matching-user-focus',
      modalText.contactSearchExtendedPlaceholder,
      'searchUsersBtn',
      'contactUsersOutput',
      'resetSearchUsers',
    ),
    buttons: cancel(close, 'btn1'),
    focus: 'matching-user-focus',
  }),
  'contact-search-modal-extended': ({ title: [help] }) => ({
    title: contactsTitle(modalText.contactSearchTitle, help),
    close,
    body: html`<div class="lists">
        <a href="#" id="searchContactsUsers" class="search-contacts-modal-tab active">${modalText.contactSearchCompanyUsers}</a>
        <a href="#" id="searchContactsAddressBook" class="search-contacts-modal-tab">${modalText.contactSearchContactsBook}</a>
      </div>
      <div id="search-users-contacts">${searchBox('matching-user-focus', modalText.contactSearchExtendedPlaceholder, 'searchUsersBtn', 'contactUsersOutput', 'resetSearchUsers')}</div>
      <div id="search-contacts" style="display: none">${searchBox('matching-contact-focus', modalText.contactSearchUsersSearchPlaceholder, 'searchContactsBtn', 'contactOutput', 'resetSearchContacts')}</div>`,
    buttons: cancel(close, 'btn1'),
    focus: 'matching-user-focus',
  }),
  'uprn-search-modal': () => ({
    title: modalText.UPRNSearchTitle,
    close,
    body: searchBox('matching-uprn-focus', modalText.UPRNSearchPlaceholder, 'searchUPRNBtn', 'UPRNOutput'),
    buttons: html`${mainButton(buttonText.csSearch, 'searchUPRNBtn')}${cancel(close, 'btn1')}`,
    focus: 'matching-uprn-focus',
  }),
  'contact-duplicate-search-modal': () => ({
    title: contactsTitle(modalText.dupContactTitle),
    body: html`<p>${modalText.dupContactWarn}</p><div id="contactOutput" class="results"></div>`,
    buttons: html`${mainButton(phrases.AddAsNewContact, '', { id: 'duplicate-contact-name-submit' })}${cancel()}`,
  }),
  'new-person-modal': () => ({
    title: modalText.newPersonTitle,
    close: 'cancel-person-button',
    body: fields(
      textField('person-name-focus', phrases.FullName),
      textField('person-tt-focus', phrases.TradingTitle),
      textField('person-add1-focus', phrases.AddressLine1),
    ),
    buttons: html`${mainButton(buttonText.saveChanges, 'new-person-submit')}${cancel('cancel-person-button')}`,
    focus: 'person-name-focus',
  }),
} satisfies Dialogs

import { type Content, html } from '#base'
import { optionsOf } from '#content'
import { jobTypeHas } from '#screens'
import {
  areaField,
  blank,
  button,
  cancel,
  type Dialog,
  type Dialogs,
  fields,
  listField,
  mainButton,
  tick,
} from '#shell'
import { buttonText, csOKButton, modalText, phrases } from '#texts'

const close = 'cancel-search-phrase-modal'

/** Type-ahead over the standard phrases. `control` is the form control that a chosen phrase goes to. */
const phraseSearch = (control: Content): Content =>
  html`<div id="search-phrases"><input type="search" class="typeahead" id="matching-phrase-focus" name="${control}"
    placeholder="${phrases.SearchPhrases}" aria-label="${phrases.SearchPhrases}"></div>`

const automatic =
  (title: () => string): Dialog =>
  () => ({
    title: title(),
    body: html`<p id="obsText"></p>${tick('', phrases.DoNotAskAgainForThisField, { class: 'dismiss-obs-popup' })}`,
    buttons: html`${mainButton(csOKButton, 'accept-auto-obs', { closes: true })}${cancel('decline-auto-obs')}`,
  })

export const dialogs = {
  'add-auto-obs-modal': automatic(() => phrases.AddAnObservation),
  'rm-auto-obs-modal': automatic(() => phrases.RemoveTheObservation),
  'search-phrase-modal': ({ body: [control] }) => ({
    title: modalText.searchPhraseTitle,
    close,
    body: phraseSearch(control),
    buttons: button(buttonText.close, { class: close, closes: true }),
    focus: 'matching-phrase-focus',
  }),
  'obs-obs-text-search': ({ body: [box, control] }) => ({
    title: phrases.ObservationLabel,
    close,
    body: html`${phraseSearch(control)}${fields(areaField(String(box), phrases.Description, { class: 'jsObsDesc' }))}`,
    buttons: html`${mainButton(buttonText.csSave, 'save-observation-description')}${cancel(close)}`,
    focus: String(box),
  }),
  'search-si-phrase-modal': ({ body: [box, list, row, item] }) => ({
    title: phrases.ObservationLabel,
    close,
    body: html`${phraseSearch(String(box).replace(/\*mod$/, ''))}
      ${fields(
        listField(String(list), phrases.ChoosePhrase, [], { class: 'jsPhrase', name: String(list) }),
        areaField(String(box), phrases.Description, { class: 'jsObsDesc' }),
      )}
      <div id="addNewOptionArea"><span id="${item}"></span>
        <div class="with-button"><input type="text" id="${row}" name="otherphrase-name-focus" class="otherphrase-name-focus"
          placeholder="${phrases.NewPhrase}" aria-label="${phrases.NewPhrase}">${button(buttonText.addItem, { class: 'new-otherphrase-submit' })}</div></div>`,
    buttons: html`${mainButton(buttonText.csSave, 'save-observation-description')}${cancel(close)}`,
    focus: String(box),
  }),
  'set-default-modal': ({ body: [sections] }) => ({
    title: modalText.setSectionOptions,
    close: 'cancel-set-default-button',
    body: sections,
    buttons: html`${mainButton(buttonText.saveChanges, 'new-default-submit')}${cancel('cancel-set-default-button')}`,
  }),
  'checklist-not-chosen-warning-modal': () => ({
    title: modalText.regNotChosenWarningTitle,
    body: fields(
      listField('checklist-type', phrases.Checklist, [blank, ...optionsOf('checklists')], {
        class: 'jsChecklistTypeModal',
      }),
    ),
    buttons: mainButton(csOKButton, 'checklist-type-submit', { closes: true }),
    focus: 'checklist-type',
  }),
  'reg-not-chosen-warning-modal': () => ({
    title: modalText.regNotChosenWarningTitle,
    body: fields(
      listField('reg-complied-with', phrases.RegulationEdition, [blank, ...optionsOf('wiringEditions')], {
        class: 'jsRegCompliedWithModal',
      }),
    ),
    buttons: mainButton(csOKButton, 'reg-complied-with-submit', { closes: true }),
    focus: 'reg-complied-with',
  }),
  'new-ainfo-modal': () => ({
    title: jobTypeHas('bJobTypeSolar') ? modalText.newAInfoTitleSolar : modalText.newAInfoTitle,
    body: html`<div id="divAInfoInput"></div>`,
    buttons: html`${mainButton(buttonText.saveChanges, 'new-ainfo-submit')}${cancel()}`,
  }),
  'new-cpc-modal': () => ({
    title: phrases.ProtectiveSize,
    body: html`<div id="divCPCInput"></div>`,
    buttons: html`${mainButton(buttonText.saveChanges, 'new-cpc-submit')}${cancel()}`,
  }),
} satisfies Dialogs

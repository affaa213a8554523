import { type Content, html } from '#base'
import { buttonText, csOKButton, modalText, phrases } from '#texts'
import type { Dialog, Dialogs } from '../entry.ts'
import { areaField, button, cancel, fields, listField, mainButton, radios, tick } from '../fields.ts'
import { sectionRows, showPrintOrder, untickHiddenSections } from '../job-choices.ts'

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

export const observations: Dialogs = {
  'change-obs-order': () => ({
    title: phrases.PrintOrderOfTheObservations,
    body: html`<div id="obsPrintOrderRadioButtonsContainer" style="display: none">${radios('obsOrder', '', [
      { value: 1, label: phrases.OutcomeBoardObsDesc },
      { value: 2, label: phrases.OutcomeObsDescBoard },
    ])}</div>`,
    buttons: html`${mainButton(buttonText.csSave, 'change-obs-order-submit')}${cancel()}`,
    onShow: () => void showPrintOrder(),
  }),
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
  'set-default-modal': () => ({
    title: modalText.setSectionOptions,
    close: 'cancel-set-default-button',
    body: sectionRows(),
    buttons: html`${mainButton(buttonText.saveChanges, 'new-default-submit')}${cancel('cancel-set-default-button')}`,
    onShow: () => void untickHiddenSections(),
  }),
}

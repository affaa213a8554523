import { html } from '#base'
import { cancel, type Dialogs, fields, mainButton, textField, tick } from '#shell'
import { buttonText, modalText, phrases } from '#texts'

/** What stands in place of a reading, on one row of keys. The values are the editor's. */
const replacements = () =>
  ['N/A', 'LIM', 'N/V', 'X'].map(
    (text, value) =>
      html`<label class="${value === 3 && 'gen-autofill-fault'}"><input type="radio" name="gen-autofill" class="gen-autofill" value="${value}">${text}</label>`,
  )

export const dialogs = {
  'gen-modal': () => ({
    title: html`<span id="genTitle"></span>`,
    body: html`<p id="genRecord"></p>
      <div id="genModalControl"></div>
      <p id="genLimit" aria-live="polite"></p>
      <button type="button" id="tableOtherValBtn" class="btn hide">${phrases.OtherValue}</button>
      <div id="genAutofillChoice" class="hide">${replacements()}<button type="button" class="gen-beyond-range hide" title="${phrases.MoreThanTheTesterMeasures}">&gt;</button></div>
      <div id="controlDefaultsCheckboxWrapper" class="hide">${tick('controlDefaultsCheckbox', phrases.AlsoFillTheEmptyFieldsOfThis)}
        <a href="#" id="popoverDefaultCheckbox" class="icon-btn" title="${phrases.MoreInformation}" rel="right-popover" data-content="${phrases.EveryRowOfThisBoardWhoseField}"><i class="icon-info"></i></a></div>`,
    buttons: html`${mainButton(buttonText.done, 'gen-modal-focus-control', { id: 'saveGenControl' })}${cancel()}`,
  }),
  'new-other-modal': ({ body: [id] }) => ({
    title: phrases.EnterAnotherValue,
    body: html`${fields(textField(String(id), phrases.TypedValue, { name: 'other-name-focus', class: 'otherName gen-modal-focus-control' }))}
      <div id="controlDefaultsCheckboxWrapper">${tick('controlDefaultsCheckbox', phrases.AlsoFillTheEmptyFieldsOfThis)}</div>`,
    buttons: html`${mainButton(buttonText.create, 'new-other-submit gen-modal-focus-control', { id: 'otherModalControl' })}${cancel()}`,
    focus: String(id),
  }),
  'new-other-area-modal': ({ body: [id] }) => ({
    title: phrases.EnterANewArea,
    body: fields(textField(String(id), phrases.Area, { name: 'other-area-focus' })),
    buttons: html`${mainButton(buttonText.create, 'new-other-area-submit')}${cancel()}`,
    focus: String(id),
  }),
  'new-other-circuit-modal': () => ({
    title: modalText.othCctModalTitle,
    body: fields(textField('other-circuit-name-focus', phrases.CircuitNumber)),
    buttons: html`${mainButton(buttonText.saveChanges, 'new-other-circuit-submit')}${cancel()}`,
    focus: 'other-circuit-name-focus',
  }),
} satisfies Dialogs

import { html } from '#base'
import { button, cancel, type Dialogs, fields, mainButton, textField } from '#shell'
import { buttonText, phrases } from '#texts'

export const dialogs = {
  'new-test-modal': () => ({
    title: phrases.HVNewTest,
    body: fields(textField('test-name-focus', phrases.TestName)),
    buttons: html`${mainButton(buttonText.create, 'new-test-submit')}${cancel()}`,
    focus: 'test-name-focus',
  }),
  tempCorrectionModal: ({ body: [rows] }) => ({
    title: phrases.HVTCModalTitle,
    body: html`<p>${phrases.HVFactorsTo20}</p><table class="hv-summary" tabindex="0">
      <thead><tr><th>${phrases.HVTemperature}</th><th class="num">${phrases.CorrectionFactor}</th></tr></thead><tbody>${rows}</tbody></table>`,
    buttons: button(buttonText.ok, { main: true, closes: true }),
  }),
} satisfies Dialogs

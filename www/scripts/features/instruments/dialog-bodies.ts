import { html } from '#base'
import { cancel, type Dialogs, fields, listField, mainButton, textField } from '#shell'
import { buttonText, modalText, phrases } from '#texts'

export const dialogs = {
  'new-ti-modal': () => ({
    title: modalText.newTestInstTitle,
    close: 'cancel-ti-button',
    body: fields(listField('ti-model-id-focus', phrases.Model), textField('ti-name-focus', phrases.OrItsName)),
    buttons: html`${mainButton(buttonText.saveChanges, 'new-ti-submit', { id: 'new-ti-submit' })}${cancel('cancel-ti-button')}`,
  }),
} satisfies Dialogs

import { html } from '#base'
import { csOKButton, modalText } from '#texts'
import type { Dialogs } from '../dialogs/entry.ts'
import { cancel, mainButton } from '../dialogs/fields.ts'

export const dialogs = {
  'change-langauge-modal': ({ body: [languages] }) => ({
    title: modalText.changeLanguageTitle,
    body: languages,
    buttons: html`${mainButton(csOKButton, 'change-language-submit', { closes: true })}${cancel()}`,
  }),
} satisfies Dialogs

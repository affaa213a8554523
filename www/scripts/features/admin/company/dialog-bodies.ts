/*
 * Builds the dialog in which a new short name is typed, checked and saved. It opens with the save
 * button and the suggestions hidden; the handlers in short-name.ts find its parts by these ids.
 */
import { html } from '#base'
import { cancel, type Dialogs, fields, mainButton, textField } from '#shell'
import { buttonText, phrases } from '#texts'

export const dialogs = {
  'new-ShortNameModal': () => ({
    title: phrases.ShortNameOfTheCompany,
    body: html`${fields(textField('newShortName', phrases.csCode))}
      <p><b id="spanShortName"></b></p>
      <div id="defaultNewShortNameList" class="hide"><p>${phrases.ThisNameIsTakenTheseAreFree}</p><div id="shortnameradio"></div></div>`,
    buttons: html`${mainButton(phrases.Check, '', { id: 'changeshortname-next' })}
      ${mainButton(buttonText.csSave, 'hide', { id: 'changeshortname-submit' })}${cancel()}`,
    focus: 'newShortName',
  }),
} satisfies Dialogs

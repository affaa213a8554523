import { html, type Markup } from '#base'
import { keyboardButtonText, phrases } from '#texts'

const key = (name: string, kind: string, caption = name, spoken = ''): Markup =>
  html`<button type="button" tabindex="-1" class="btn ${kind}" data-key="${name}" ${spoken && html`aria-label="${spoken}"`}>${caption}</button>`

const digits = (row: string): Markup[] => [...row].map((digit) => key(digit, 'key-digit'))

/** Four rows of four places. Whoever has a keyboard types into the field itself, so no key is a tab stop. */
export const keys = (): Markup =>
  html`${digits('789')}<div class="key-pair">${key('<', 'key-less')}${key('>', 'key-greater')}</div>
    ${digits('456')}${key('{bksp}', 'key-action', '⌫', phrases.KeyboardBackspace)}
    ${digits('123')}${key('{clear}', 'key-action', keyboardButtonText.csClear)}
    ${key('0', 'key-digit key-large')}${key('.', 'key-point')}${key('{ok}', 'key-action btn-blue', keyboardButtonText.csDone)}`

import { html, type Markup } from '../base/index.ts'
import { phrases } from '../texts/index.ts'

const button = (name: string) => (): Markup =>
  html`<button type="button" class="btn ${name}">${phrases.SetDefaults}</button>`

/** Beside the buttons above the tables: one value for all rows that lack it. */
export const circuitsBar = button('set-circuit-default')
export const rcdsBar = button('set-rcd-default')

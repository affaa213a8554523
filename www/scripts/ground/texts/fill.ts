import { html, type Markup } from '#base'

export type Filling = Markup | string | number | null | undefined

/**
 * Puts the values in place of {0}, {1} ... in a text that is shown as markup. Values are escaped; what is
 * Markup already passes. One pass: a placeholder or "$&" inside a value stays as the user typed it.
 */
export function fill(text: string, ...values: Filling[]): string {
  return text.replace(/\{(\d+)\}/g, (whole, place) =>
    Number(place) < values.length ? `${html`${values[Number(place)]}`}` : whole,
  )
}

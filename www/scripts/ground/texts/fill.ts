import { html, type Markup } from '#base'

type Filling = Markup | string | number | null | undefined

/** A word that stands in the code would be English in every language: a value that begins with one does not compile. */
type Said<Value> = Value extends `${infer First}${string}`
  ? string extends First
    ? Value
    : Uppercase<First> extends Lowercase<First>
      ? Value
      : never
  : Value

/**
 * Puts the values in place of {0}, {1} ... in a text that is shown as markup. Values are escaped; what is
 * Markup already passes. One pass: a placeholder or "$&" inside a value stays as the user typed it.
 */
export function fill<Values extends readonly Filling[]>(
  text: string,
  ...values: Values & { [place in keyof Values]: Said<Values[place]> }
): string {
  return text.replace(/\{(\d+)\}/g, (whole, place) =>
    Number(place) < values.length ? `${html`${values[Number(place)]}`}` : whole,
  )
}

const isNamed = (part: string, values: readonly Filling[]): boolean => {
  const place = part.match(/\{(\d+)\}/)?.[1]
  return place === undefined || `${values[Number(place)] ?? ''}` !== ''
}

/** For a text that ends in names, as "...: board {0}, circuit {1}": what has no name yet is left out. */
export function fillNames(text: string, ...values: Filling[]): string {
  const [sentence = '', names = ''] = text.split(/: (?=[^:]*$)/)
  const known = names.split(', ').filter((part) => isNamed(part, values))
  return fill(known.length > 0 ? `${sentence}: ${known.join(', ')}` : sentence, ...values)
}

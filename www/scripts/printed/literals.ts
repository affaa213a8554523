const quotes: Record<string, string> = { "'": '&apos;', '"': '&quot;' }

/** A help icon holds the markup of its help in an attribute. */
const tag = /(<\/?[a-z](?:"[^"]*"|[^"<>])*>)/i

/**
 * A text as a line of these files holds it. Readers put it into markup, also into attributes, so quotes stand as
 * entities; only those of its own tags are quotes.
 */
export const quoted = (text: string): string =>
  `"${text
    .split(tag)
    .map((part, i) => part.replace(i % 2 ? /'/g : /['"]/g, (sign) => quotes[sign] ?? sign))
    .join('')
    .replaceAll('\\', '\\\\')
    .replaceAll('"', '\\u0022')
    .replaceAll('\n', '\\n')
    .replaceAll('\u00a0', '\\u00A0')}"`

export type Value = string | number | boolean | readonly Value[] | { readonly [key: string]: Value }

/** Tables with a line for each entry, so that two editions can be compared. */
export function literal(value: Value, indent = ''): string {
  if (typeof value === 'number' || typeof value === 'boolean') return `${value}`
  if (typeof value === 'string') return quoted(value)
  const inner = `${indent}\t`
  const lines = Array.isArray(value)
    ? value.map((each) => literal(each, inner))
    : Object.entries(value).map(([key, each]) => `${key}:${literal(each, inner)}`)
  const [open, close] = Array.isArray(value) ? '[]' : '{}'
  return `${open}\n${lines.map((line) => `${inner}${line},\n`).join('')}${indent}${close}`
}

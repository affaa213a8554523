/** Member names of older job files and of some answers, as the records of today name them. */
export function camelCase(text: string): string {
  let made = ''
  let leading = true
  for (let at = 0; at < text.length; at++) {
    let letter = text[at] as string
    if (/[ _-]/.test(letter)) {
      const next = text[at + 1] ?? ''
      made += next.toUpperCase()
      if (!/[ _-]/.test(next)) at++
      continue
    }
    if (/[a-z]/.test(letter)) leading = false
    else if (leading) letter = letter.toLowerCase()
    made += letter
  }
  return made
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && [Object.prototype, null].includes(Object.getPrototypeOf(value))

/** A copy with every member name converted, at any depth; what is neither record nor list is taken over. */
export function toCamel<T = unknown>(value: unknown): T {
  if (Array.isArray(value)) return value.map((element) => toCamel(element)) as T
  if (!isRecord(value)) return value as T
  return Object.fromEntries(Object.entries(value).map(([name, member]) => [camelCase(name), toCamel(member)])) as T
}

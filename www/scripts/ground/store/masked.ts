/** What may be printed or logged of a value: passwords and tokens are covered. */
const secret = /passw|token|secret|credential/i
const cover = '•••'
/** Characters of a text that are worth printing: a result can be millions long, which the console copies. */
const longest = 2000

/** Looks into records and short lists, three levels deep: deeper lies bulk data, which is printed as it is. */
export function masked(value: unknown, depth = 3): unknown {
  if (typeof value === 'string') return value.length > longest ? `${value.slice(0, longest)}…` : value
  if (depth === 0 || typeof value !== 'object' || value === null || value instanceof Date) return value
  if (Array.isArray(value)) return value.length > 20 ? value : value.map((one) => masked(one, depth - 1))
  if (Object.getPrototypeOf(value) !== Object.prototype) return value
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [
      name,
      member && secret.test(name) ? cover : masked(member, depth - 1),
    ]),
  )
}

/** The same for JSON text, whole or cut. */
export const maskedText = (json: string): string =>
  json.replace(
    /("[^"\\]*(?:passw|token|secret|credential)[^"\\]*"\s*:\s*)("(?:[^"\\]|\\.)*"?|[^,}\]]+)/gi,
    `$1"${cover}"`,
  )

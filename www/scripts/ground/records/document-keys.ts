/**
 * A field can hold a flat document as JSON text. Its changed keys then stand among the record's changed fields, like
 * "resultsJSON.class1Bond", so that two people's work on one document can be put together.
 */
type Row = Record<string, unknown>

export const documentKey = (field: string, key: string): string => `${field}.${key}`

function split(name: string): [field: string, key?: string] {
  const end = name.indexOf('.')
  return end < 0 ? [name] : [name.slice(0, end), name.slice(end + 1)]
}

function documentIn(text: unknown): Row | undefined {
  try {
    const found: unknown = JSON.parse(String(text || '{}'))
    return found && typeof found === 'object' && !Array.isArray(found) ? (found as Row) : undefined
  } catch {
    return undefined
  }
}

/** The value of a field, or of one key of its document. */
export function valueNamed(row: Row, name: string): unknown {
  const [field, key] = split(name)
  return key === undefined ? row[field] : documentIn(row[field])?.[key]
}

/** `row` with what `source` has under these names. A text that is no document is never written over. */
export function withNamed(row: Row, source: Row, names: readonly string[]): Row {
  const joined = { ...row }
  for (const name of names) {
    const [field, key] = split(name)
    const value = valueNamed(source, name)
    if (key === undefined) joined[field] = value
    else if (value !== valueNamed(joined, name) && documentIn(joined[field]))
      joined[field] = JSON.stringify({ ...documentIn(joined[field]), [key]: value })
  }
  return joined
}

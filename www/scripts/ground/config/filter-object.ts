/** A list field always gives a list, so that callers test it without further checks. */
type Found<Row, Field extends keyof Row> =
  NonNullable<Row[Field]> extends readonly unknown[] ? Row[Field] : Row[Field] | readonly never[]

/**
 * The first row of a configuration list whose key equals the given one, or one field of that row. The key may
 * be a number or a text that starts with one, as stores, records and dialog buttons hold it.
 */
export function filterObject<Row extends object>(rows: readonly Row[], keyField: keyof Row, key: unknown): Row | null
export function filterObject<Row extends object, Field extends keyof Row>(
  rows: readonly Row[],
  keyField: keyof Row,
  key: unknown,
  resultField: Field,
): Found<Row, Field>
export function filterObject<Row extends object>(
  rows: readonly Row[],
  keyField: keyof Row,
  key: unknown,
  resultField?: keyof Row,
): unknown {
  // biome-ignore lint/correctness/useParseIntRadix: a hexadecimal prefix counts
  const id = Number.parseInt(String(key))
  const row = rows.find((each) => each[keyField] === id)
  if (resultField === undefined) return row ?? null
  return row ? row[resultField] : []
}

/** Comparators for lists of records. */
type Primer = ((value: never) => unknown) | false | null | undefined
type Comparator = (a: object, b: object) => number

const field = (record: object, name: string): unknown => (record as Record<string, unknown>)[name]

/**
 * One order for every mixture: numbers (an empty value counts as 0), then texts by character code,
 * then what cannot be ordered (absent, failed conversions). A comparator that answers 0 for those
 * would leave a list in an order that depends on where they stood.
 */
function order(a: unknown, b: unknown): number {
  if (typeof a === 'string' && typeof b === 'string') return a > b ? 1 : a < b ? -1 : 0
  const [x, y] = [key(a), key(b)]
  if (x.rank !== y.rank) return x.rank - y.rank
  return x.value > y.value ? 1 : x.value < y.value ? -1 : 0
}

function key(value: unknown): { rank: number; value: number | string } {
  if (typeof value === 'string') return { rank: 1, value }
  const number = value === undefined ? Number.NaN : Number(value)
  return Number.isNaN(number) ? { rank: 2, value: 0 } : { rank: 0, value: number }
}

const primed = (value: unknown, primer: Primer): unknown =>
  primer ? (primer as (value: unknown) => unknown)(value) : value

export const sort_by =
  (name: string, reverse: boolean, primer?: Primer): Comparator =>
  (a, b) =>
    order(primed(field(a, name), primer), primed(field(b, name), primer)) * (reverse ? -1 : 1)

/** Here a primer never sees an empty value, so `parseInt` leaves nothing at 0. */
export function sort_by_two(
  first: string,
  second: string,
  reverse: boolean,
  primer1?: Primer,
  primer2?: Primer,
): Comparator {
  const filled = (record: object, name: string, primer: Primer): unknown => {
    const value = field(record, name)
    return value ? primed(value, primer) : value
  }
  return (a, b) =>
    (order(filled(a, first, primer1), filled(b, first, primer1)) ||
      order(filled(a, second, primer2), filled(b, second, primer2))) * (reverse ? -1 : 1)
}

/** Records without a value come last in both directions. */
export const sort_byorder =
  (name: string, ascending: boolean): Comparator =>
  (a, b) => {
    const [x, y] = [field(a, name) ?? null, field(b, name) ?? null]
    if (x === null || y === null) return Number(x === null) - Number(y === null)
    return order(x, y) * (ascending ? 1 : -1)
  }

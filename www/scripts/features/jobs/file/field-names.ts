import { camelCase, toCamel } from '#base'

export type Row = Record<string, unknown>

/**
 * Names of older files become those of today. Many fields of today have a "_" of their own, so a name that a record
 * declares stays as it is.
 */
export function currentNames(declared: object): (record: Row) => Row {
  const names = new Map(Object.keys(declared).map((name) => [camelCase(name), name]))
  const isCurrent = (name: string): boolean => Object.hasOwn(declared, name)
  return (record) => {
    if (Object.keys(record).every(isCurrent)) return record
    const renamed = Object.entries(record).map(([name, value]) => {
      if (isCurrent(name)) return [name, value]
      const converted = camelCase(name)
      return [names.get(converted) ?? converted, toCamel(value)]
    })
    return Object.fromEntries(renamed)
  }
}

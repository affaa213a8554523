import { getIDBStoreInclEmptyP, getLocalStore, type RecordOf, type StoreName, trace } from '#store'

/** For the console: a table shows what could be read. */
export const traceRows = (details: string): void => trace('createTableVariableList', details)

/** Every record of a store of the record database; one that cannot be read counts as empty. */
export async function readAll<Name extends StoreName>(store: Name): Promise<RecordOf<Name>[]> {
  try {
    return await getIDBStoreInclEmptyP(store)
  } catch (error) {
    traceRows(`Promise rejected: ${store} | ${error instanceof Error ? error.message : error}`)
    return []
  }
}

/** A table that the key-value store keeps whole. */
export const readList = <Name extends StoreName>(store: Name): RecordOf<Name>[] => {
  const list = getLocalStore(store)
  return Array.isArray(list) ? list : []
}

/** Records by id, for joins. */
export const byId = <Record extends object>(records: readonly Record[], field: keyof Record): Map<unknown, Record> =>
  new Map(records.map((record) => [record[field], record]))

export function countBy<Record extends object>(
  records: readonly Record[],
  field: keyof Record,
): (id: unknown) => number {
  const counts = new Map<unknown, number>()
  for (const record of records) counts.set(record[field], (counts.get(record[field]) ?? 0) + 1)
  return (id) => counts.get(id) ?? 0
}

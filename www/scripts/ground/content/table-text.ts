import { phrases } from '#texts'

/** Rows of a tab-separated table whose first line names the fields. `\n` in a cell is a line break. */
export function tableRows<Field extends string>(table: string): Record<Field, string>[] {
  const [head = [], ...rows] = table
    .trimEnd()
    .split('\n')
    .map((line) => line.split('\t'))
  return rows.map(
    (cells) =>
      Object.fromEntries(head.map((field, i) => [field, (cells[i] ?? '').replaceAll('\\n', '\n')])) as Record<
        Field,
        string
      >,
  )
}

/** An empty cell is nothing, never 0 or an empty text: readers compare strictly. */
export const numberOrNone = (cell: string): number | null => (cell === '' ? null : Number(cell))
export const textOrNone = (cell: string): string | null => cell || null

/** The text of the chosen language. The English one stands in the table itself, so that other pages need not load it. */
export const translated = (phraseKey: string, english: string): string =>
  (phrases as Partial<Record<string, string>>)[phraseKey] ?? english

/** A table is large: it is read on first use and then kept. */
export function onFirstUse<Table>(read: () => Table): () => Table {
  let table: Table | undefined
  return () => {
    table ??= read()
    return table
  }
}

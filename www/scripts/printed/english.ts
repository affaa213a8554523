/*
 * Turns four tab-separated tables into records of English texts by phrase key. The head row tells
 * which columns hold keys, and the cell to the right of each is its text.
 */
import groups from '#ground/content/schedule/groups.tsv?raw'
import helps from '#ground/content/schedule/helps.tsv?raw'
import items from '#ground/content/schedule/items.tsv?raw'
import findings from '#ground/content/schedule/phrases.tsv?raw'

/** The English texts that stand in a table, each in the column after its key. */
function textsIn(table: string): Record<string, string> {
  const [head = [], ...rows] = table
    .trimEnd()
    .split('\n')
    .map((line) => line.split('\t'))
  // One row can fill several pairs; an empty key is skipped, and a repeated key keeps its last
  // text.
  const columns = head.flatMap((title, column) => (title.startsWith('phraseKey') ? [column] : []))
  return Object.fromEntries(
    rows.flatMap((cells) =>
      columns.flatMap((column) =>
        cells[column] ? [[cells[column], (cells[column + 1] ?? '').replaceAll('\\n', '\n')]] : [],
      ),
    ),
  )
}

/**
 * On a shared key, items win over helps, and helps over groups.
 */
export const scheduleTexts = { ...textsIn(groups), ...textsIn(helps), ...textsIn(items) }
export const standardPhrases = textsIn(findings)

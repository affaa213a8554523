import { saveTextFileWeb } from '#platform'

/** Spreadsheets of other languages than the page's read plain words for the two signs. */
const plain = (text: string): string => text.replaceAll('Ω', 'Ohms').replaceAll('°', 'Degrees')

/** What a spreadsheet would calculate. A reading below zero, with its unit, is none. */
const isFormula = (text: string): boolean => /^[=+\-@\t\r]/.test(text) && !/^[+-] ?\d[\w. %]*$/.test(text)

/** A comma, quote or line break inside a cell would shift the columns behind it. */
export function csvCell(given: string): string {
  const text = isFormula(given) ? `'${given}` : given
  return /[",\r\n]/.test(text) ? `"${text.replaceAll('"', '""')}"` : text
}

const cellText = (cell: HTMLTableCellElement): string => {
  const paragraphs = [...cell.querySelectorAll('p')]
  const text = paragraphs.length > 0 ? paragraphs.map((each) => each.textContent).join('  ') : (cell.textContent ?? '')
  return plain(text.trim())
}

const tableAsCSV = (table: HTMLTableElement): string =>
  [...table.rows].map((row) => `${[...row.cells].map((cell) => csvCell(cellText(cell))).join(',')}\r\n`).join('')

/** Puts the table as it stands among the user's downloads. */
export function fillCSVfileFromLogHistoryTable(): void {
  const table = document.getElementById('testInstResultLogHistoryTable')
  if (!(table instanceof HTMLTableElement)) return
  const now = new Date()
  const name = `${now.getDate()}${now.getMonth() + 1}${now.getFullYear()}-OrvantaTIlog.csv`
  saveTextFileWeb(new Blob([tableAsCSV(table)], { type: 'text/csv' }), name)
}

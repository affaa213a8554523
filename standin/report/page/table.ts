import type { Content, TableCell } from 'pdfmake/interfaces'
import type { Column, Table } from '../parts.ts'
import { covered, drawCell } from './cells.ts'
import { colours, ruled } from './look.ts'

/** From here on the type is small and the readings stand in the middle of their columns. */
const many = 10

/** A schedule of so many rows is not cut by the end of a page. */
const rowsTogether = 20

const overAll = (cell: Content, span: number, more: object = {}): TableCell[] => [
  { ...(cell as object), colSpan: span, bold: true, ...more } as TableCell,
  ...covered(span, { text: '', ...more }),
]

/** Neighbours of one group share a title. */
function groupHeads(columns: readonly Column[]): TableCell[] {
  const begins = columns.flatMap(({ group }, i) => (i === 0 || group !== columns[i - 1]?.group ? [i] : []))
  return begins.flatMap((start, i) =>
    overAll({ text: columns[start]?.group ?? '' }, (begins[i + 1] ?? columns.length) - start),
  )
}

/** The heads, and with them the title, stand again on every page. */
export function drawTable({ title, columns, rows, isTwofold }: Table): Content {
  const count = columns.length
  const isDense = count >= many || isTwofold === true
  const padding = isDense ? 2.5 : 4
  const place = (i: number) => (isDense && i > 0 && !columns[i]?.isWide ? { alignment: 'center' } : {})
  const heads = [
    ...(title
      ? [
          overAll({ text: title }, count, {
            fontSize: 10,
            border: [false, false, false, false],
            margin: [-padding, 0, 0, 0],
          }),
        ]
      : []),
    ...(columns.some(({ group }) => group) ? [groupHeads(columns)] : []),
    columns.map(({ head, unit }, i) => ({
      text: [{ text: head, bold: true }, ...(unit ? [{ text: ` ${unit}`, color: colours.faint }] : [])],
      ...place(i),
    })),
  ]
  const body = rows.map((row) =>
    row.length === 1 && count > 1
      ? overAll(drawCell(row[0] ?? ''), count, { headlineLevel: 3 })
      : row.map((cell, i) => ({ ...(drawCell(cell) as object), ...place(i) })),
  )
  return {
    table: {
      headerRows: heads.length,
      keepWithHeaderRows: 2,
      dontBreakRows: true,
      widths: columns.map(({ isWide }) => (isWide ? '*' : 'auto')),
      body: [...heads, ...body] as TableCell[][],
    },
    layout: {
      ...ruled(padding),
      hLineWidth: (line) => (title && line === 0 ? 0 : 0.5),
      fillColor: (row) => (row < heads.length && !(title && row === 0) ? colours.band : null),
    },
    fontSize: isDense ? 7.5 : 8.5,
    marginTop: isTwofold ? 0 : title ? 8 : 4,
    unbreakable: isDense && rows.length <= rowsTogether,
  }
}

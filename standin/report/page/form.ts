import type { Content, ContentTable, TableCell } from 'pdfmake/interfaces'
import type { Box, Form } from '../parts.ts'
import { covered, drawPicture } from './cells.ts'
import { breaks, colours, filled, innerWidth, ruled } from './look.ts'

/** Points of a place to sign. */
const signingHeight = 34
/** The name of a form stands in the margin beside it, this wide and this far away. */
const margin = 92
const gap = 10
const padding = 4
/** Characters of a text that may take more than half a page. */
const long = 1500

function drawValue({ text, signature }: Box): Content {
  if (signature === undefined) return { text, ...breaks(text) }
  return signature === 'by hand'
    ? { text: text || ' ', marginBottom: signingHeight - 10 }
    : { columns: [{ stack: [drawPicture(signature, [150, signingHeight])] }, { text, width: 'auto' }] }
}

const drawBox = (box: Box): TableCell => ({
  stack: [{ text: box.label, fontSize: 7, bold: false, ...(!box.tone && { color: colours.faint }) }, drawValue(box)],
  colSpan: box.width,
  ...filled(box.tone),
})

function rowsOf(boxes: readonly Box[]): TableCell[][] {
  const rows: TableCell[][] = []
  let room = 0
  for (const box of boxes) {
    if (room === 0) rows.push([])
    rows.at(-1)?.push(drawBox(box), ...covered(box.width))
    room = (room || 12) - box.width
  }
  return rows
}

export const drawBoxes = (boxes: readonly Box[], width: number): ContentTable => ({
  table: { widths: Array(12).fill(width / 12 - 2 * padding - 0.5), dontBreakRows: true, body: rowsOf(boxes) },
  layout: ruled(padding),
  fontSize: 9,
})

const drawNote = ({ note }: Form): Content[] => (note ? [{ text: note, fontSize: 8, margin: [0, 3, 0, 4] }] : [])

const whole = (columns: Content[], forms: readonly Form[]): Content => ({
  columns,
  columnGap: gap,
  marginTop: 6,
  unbreakable: !forms.some(({ boxes }) => boxes.some(({ text }) => text.length > long)),
})

export function drawForm(form: Form): Content {
  const name: Content[] = form.form
    ? [{ ...{ width: margin }, text: form.form, bold: true, fontSize: 8.5, marginTop: 3 }]
    : []
  const width = innerWidth(false) - (form.form ? margin + gap : 0)
  return whole([...name, { stack: [...drawNote(form), drawBoxes(form.boxes, width)] }], [form])
}

/** A page on its side has room for two beside each other. */
export function drawPair(forms: readonly Form[]): Content {
  const width = (innerWidth(true) - gap) / 2
  return whole(
    forms.map((form) => ({
      width,
      stack: [
        { text: form.form, bold: true, fontSize: 8.5, marginBottom: 2 },
        ...drawNote(form),
        drawBoxes(form.boxes, width),
      ],
    })),
    forms,
  )
}

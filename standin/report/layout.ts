import { imageSize } from '../images.ts'
import { type Colour, linesOf, Pdf, widthOf } from './pdf.ts'

/** What a report is made of, in reading order. */
export type Part =
  | { heading: string; wide?: boolean }
  | { pairs: [label: string, value: string][] }
  | { heads: string[]; rows: string[][]; shares: number[] }
  | { note: string }
  | { picture: Buffer; angle: number; caption: string; isWide?: true }

export interface Cover {
  title: string
  company: string
  colour: Colour
  about: [label: string, value: string][]
  footer: string
}

const portrait = [595, 842] as const
const margin = 36
const bottom = 44
const grey: Colour = [95, 108, 116]
const pale: Colour = [240, 243, 245]

/** Sets a report in A4 pages. Tables of many columns get pages on their side. */
export function setReport({ title, company, colour, about, footer }: Cover, parts: Part[]): Buffer {
  const pdf = new Pdf()
  let y = 0

  const turnPage = (wide: boolean): void => {
    const [width, height] = portrait
    if (wide) pdf.addPage(height, width)
    else pdf.addPage(width, height)
    pdf.area(0, 0, pdf.page.width, 6, colour)
    y = margin
  }
  const room = (height: number): boolean => {
    if (y + height <= pdf.page.height - bottom) return false
    turnPage(pdf.page.width > pdf.page.height)
    return true
  }
  const inner = (): number => pdf.page.width - 2 * margin

  const setPairs = (pairs: [string, string][]): void => {
    const column = inner() / 2
    for (let i = 0; i < pairs.length; i += 2) {
      const cells = pairs
        .slice(i, i + 2)
        .map(([label, value]) => ({ label, lines: linesOf(value || '-', 9, column - 12) }))
      const height = 14 + Math.max(...cells.map(({ lines }) => lines.length)) * 11 + 5
      room(height)
      cells.forEach(({ label, lines }, at) => {
        const x = margin + at * column
        pdf.text(x, y + 8, 7, label, false, grey)
        pdf.lines(x, y + 19, 9, lines, 11)
      })
      y += height
    }
    y += 4
  }

  const setTable = ({ heads, rows, shares }: { heads: string[]; rows: string[][]; shares: number[] }): void => {
    const sum = shares.reduce((all, share) => all + share, 0)
    const size = heads.length > 9 ? 6.5 : 8
    const columns = shares.map((share) => (share / sum) * inner())
    const setRow = (cells: string[], bold: boolean, ground?: Colour): void => {
      const lines = cells.map((cell, i) => linesOf(cell, size, (columns[i] ?? 0) - 5))
      const height = Math.max(...lines.map((some) => some.length)) * (size + 2) + 5
      if (room(height) && !bold) setRow(heads, true, pale)
      if (ground) pdf.area(margin, y, inner(), height, ground)
      let x = margin
      lines.forEach((some, i) => {
        pdf.lines(x + 2, y + size + 2, size, some, size + 2, bold)
        x += columns[i] ?? 0
      })
      y += height
      pdf.area(margin, y - 0.4, inner(), 0.4, [205, 212, 217])
    }
    setRow(heads, true, pale)
    for (const row of rows) setRow(row, false)
    y += 10
  }

  turnPage(false)
  pdf.text(margin, y + 14, 11, company, true, colour)
  const titleLines = linesOf(title, 20, inner())
  pdf.lines(margin, y + 42, 20, titleLines, 24, true)
  y += 46 + titleLines.length * 24
  setPairs(about)

  for (const part of parts) {
    if ('heading' in part) {
      if (part.wide !== undefined && part.wide !== pdf.page.width > pdf.page.height) turnPage(part.wide)
      // A heading stays with the beginning of what follows.
      room(130)
      pdf.text(margin, y + 16, 13, part.heading, true)
      y += 26
    } else if ('pairs' in part) setPairs(part.pairs)
    else if ('rows' in part) setTable(part)
    else if ('note' in part) {
      const lines = linesOf(part.note, 9, inner())
      for (const line of lines) {
        room(12)
        pdf.text(margin, y + 9, 9, line)
        y += 12
      }
      y += 6
    } else {
      const { width, height } = imageSize(part.picture) ?? { width: 4, height: 3 }
      const [w, h] = part.angle % 180 ? [height, width] : [width, height]
      const scale = Math.min((part.isWide ? 500 : 240) / w, 180 / h)
      room(h * scale + 20)
      pdf.picture(margin, y, w * scale, h * scale, part.picture, part.angle)
      pdf.text(margin, y + h * scale + 11, 8, part.caption, false, grey)
      y += h * scale + 20
    }
  }

  pdf.pages.forEach((page, i) => {
    const number = `${i + 1} / ${pdf.pages.length}`
    const line = page.height - 22
    pdf.page = page
    pdf.text(margin, line, 7, footer, false, grey)
    pdf.text(page.width - margin - widthOf(number, 7), line, 7, number, false, grey)
  })
  return pdf.toBuffer()
}

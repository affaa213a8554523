import { imageObject, onWhite } from './pictures.ts'

/** Widths of Helvetica's characters from the blank on, in thousandths of the type size. */
const widths = [
  278, 278, 355, 556, 556, 889, 667, 191, 333, 333, 389, 584, 278, 333, 278, 278, 556, 556, 556, 556, 556, 556, 556,
  556, 556, 556, 278, 278, 584, 584, 584, 556, 1015, 667, 667, 722, 722, 667, 611, 778, 722, 278, 500, 667, 556, 833,
  722, 778, 667, 778, 722, 667, 611, 722, 667, 944, 667, 667, 611, 278, 278, 278, 469, 556, 333, 556, 556, 500, 556,
  556, 278, 556, 556, 222, 222, 500, 222, 833, 556, 556, 556, 556, 333, 500, 278, 556, 500, 722, 500, 500, 500, 334,
  260, 334, 584,
]

/** The fonts that every reader has know one alphabet; these signs have another place in it, or a word instead. */
const signs: Record<string, string> = {
  '€': '\x80',
  '…': '\x85',
  '‘': '\x91',
  '’': '\x92',
  '“': '\x93',
  '”': '\x94',
  '•': '\x95',
  '–': '\x96',
  '—': '\x97',
  Ω: 'ohm',
  μ: 'µ',
  '≥': '>=',
  '≤': '<=',
  '✓': 'Yes',
  Δ: 'd',
  '₀': '0',
}
const known = (text: string): string =>
  text.normalize('NFC').replace(/[^\n\x20-\x7e\xa0-\xff]/g, (sign) => signs[sign] ?? (/\s/.test(sign) ? ' ' : '?'))

export const widthOf = (text: string, size: number): number =>
  [...known(text)].reduce((sum, sign) => sum + (widths[sign.charCodeAt(0) - 32] ?? 556), 0) * (size / 1000)

/** Breaks a text into lines that fit; a word that is too long for a line is cut. */
export function linesOf(text: string, size: number, width: number): string[] {
  const lines: string[] = []
  for (const paragraph of text.split('\n')) {
    let line = ''
    for (let word of paragraph.split(/\s+/).filter(Boolean)) {
      if (line && widthOf(`${line} ${word}`, size) > width) {
        lines.push(line)
        line = ''
      }
      while (!line && word.length > 1 && widthOf(word, size) > width) {
        let fits = word.length - 1
        while (fits > 1 && widthOf(word.slice(0, fits), size) > width) fits -= 1
        lines.push(word.slice(0, fits))
        word = word.slice(fits)
      }
      line = line ? `${line} ${word}` : word
    }
    lines.push(line)
  }
  return lines
}

export type Colour = readonly [red: number, green: number, blue: number]
const paint = (colour: Colour): string => colour.map((part) => (part / 255).toFixed(3)).join(' ')

interface Page {
  width: number
  height: number
  drawn: string[]
}

/** A document of text, lines, areas and pictures. Lengths are points, counted from the top left corner. */
export class Pdf {
  readonly pages: Page[] = []
  /** The page that is drawn on. */
  page: Page = { width: 0, height: 0, drawn: [] }
  private readonly pictures: Buffer[] = []

  addPage(width: number, height: number): void {
    this.page = { width, height, drawn: [] }
    this.pages.push(this.page)
  }

  text(x: number, y: number, size: number, text: string, bold = false, colour: Colour = [22, 35, 43]): void {
    const escaped = known(text).replace(/[\\()]/g, '\\$&')
    const at = `${x.toFixed(1)} ${(this.page.height - y).toFixed(1)}`
    this.page.drawn.push(`BT ${paint(colour)} rg /F${bold ? 2 : 1} ${size} Tf ${at} Td (${escaped}) Tj ET`)
  }

  /** Sets lines below each other. */
  lines(x: number, y: number, size: number, texts: string[], leading: number, bold = false): void {
    for (const [i, text] of texts.entries()) this.text(x, y + i * leading, size, text, bold)
  }

  area(x: number, y: number, width: number, height: number, colour: Colour): void {
    const corner = `${x.toFixed(1)} ${(this.page.height - y - height).toFixed(1)}`
    this.page.drawn.push(`${paint(colour)} rg ${corner} ${width.toFixed(1)} ${height.toFixed(1)} re f`)
  }

  /** Draws a picture turned to the left by a number of degrees. */
  picture(x: number, y: number, width: number, height: number, bytes: Buffer, angle = 0): void {
    this.pictures.push(bytes)
    const turn = (angle * Math.PI) / 180
    const [cos, sin] = [Math.round(Math.cos(turn)), Math.round(Math.sin(turn))]
    const [w, h] = angle % 180 ? [height, width] : [width, height]
    // The middle of the unit square goes to the middle of the place.
    const left = x + width / 2 - (cos * w - sin * h) / 2
    const bottom = this.page.height - y - height / 2 - (sin * w + cos * h) / 2
    const matrix = [cos * w, sin * w, -sin * h, cos * h, left, bottom].map((part) => part.toFixed(2)).join(' ')
    this.page.drawn.push(`q ${matrix} cm /I${this.pictures.length} Do Q`)
  }

  toBuffer(): Buffer {
    const objects: Buffer[] = []
    const add = (text: string, stream?: Buffer): number => {
      const head = Buffer.from(text, 'latin1')
      objects.push(stream ? Buffer.concat([head, Buffer.from('\nstream\n'), stream, Buffer.from('\nendstream')]) : head)
      return objects.length
    }
    const font = (name: string) =>
      add(`<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`)
    const fonts = `/F1 ${font('Helvetica')} 0 R /F2 ${font('Helvetica-Bold')} 0 R`
    const range = (parts: number): string => `[${'0 1 '.repeat(parts)}]`
    const blend = add(
      `<< /FunctionType 4 /Domain ${range(4)} /Range ${range(3)} /Length ${onWhite.length} >>`,
      Buffer.from(onWhite),
    )
    const images = this.pictures.map((bytes, i) => `/I${i + 1} ${add(...imageObject(bytes, blend))} 0 R`)
    // Every page names the list of pages, which stands after all of them.
    const list = objects.length + this.pages.length * 2 + 1
    const kids = this.pages.map(({ width, height, drawn }) => {
      const stream = Buffer.from(drawn.join('\n'), 'latin1')
      const content = add(`<< /Length ${stream.length} >>`, stream)
      const resources = `<< /Font << ${fonts} >> /XObject << ${images.join(' ')} >> >>`
      const box = `/MediaBox [0 0 ${width} ${height}] /Resources ${resources}`
      return `${add(`<< /Type /Page /Parent ${list} 0 R ${box} /Contents ${content} 0 R >>`)} 0 R`
    })
    add(`<< /Type /Pages /Kids [${kids.join(' ')}] /Count ${kids.length} >>`)
    const root = add(`<< /Type /Catalog /Pages ${list} 0 R >>`)

    const parts = [Buffer.from('%PDF-1.4\n%\xe2\xe3\xcf\xd3\n', 'latin1')]
    const places: number[] = []
    let size = parts[0]?.length ?? 0
    objects.forEach((object, i) => {
      places.push(size)
      const part = Buffer.concat([Buffer.from(`${i + 1} 0 obj\n`), object, Buffer.from('\nendobj\n')])
      parts.push(part)
      size += part.length
    })
    const table = places.map((place) => `${String(place).padStart(10, '0')} 00000 n \n`).join('')
    const count = objects.length + 1
    parts.push(
      Buffer.from(`xref\n0 ${count}\n0000000000 65535 f \n${table}`),
      Buffer.from(`trailer\n<< /Size ${count} /Root ${root} 0 R >>\nstartxref\n${size}\n%%EOF\n`),
    )
    return Buffer.concat(parts)
  }
}

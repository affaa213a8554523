import { createRequire } from 'node:module'
import pdfmake from 'pdfmake'
import type { Part } from '../parts.ts'
import { drawParts, pageBreakBefore } from './flow.ts'
import { drawHead, type Head } from './head.ts'
import { colours, innerWidth, margin } from './look.ts'

export interface Cover extends Head {
  /** Of the company: #rrggbb. */
  colour: string
  /** Stands on every page: the number and the name of the job. */
  footer: string
}

/** The typeface of the app, whole: its files for the browser are cut up by alphabets. */
const fontFile = (weight: string): string =>
  createRequire(import.meta.url).resolve(`@expo-google-fonts/ibm-plex-sans/${weight}/IBMPlexSans_${weight}.ttf`)

/** Sets a report in A4 pages. */
export function setReport(cover: Cover, written: readonly Part[]): Promise<Buffer> {
  const isLast = (part: Part): boolean => 'table' in part && part.table.isLast === true
  const parts = [...written.filter((part) => !isLast(part)), ...written.filter(isLast)]
  const { title, company, colour, footer } = cover
  const [normal, bold] = [fontFile('400Regular'), fontFile('600SemiBold')]
  pdfmake.setFonts({ Plex: { normal, bold } })
  pdfmake.setLocalAccessPolicy((path) => path === normal || path === bold)
  pdfmake.setUrlAccessPolicy(() => false)

  const [first, ...others] = parts
  const isWide = parts.find((part) => 'section' in part)?.wide === true
  return pdfmake
    .createPdf({
      info: { title, author: company },
      pageSize: 'A4',
      pageOrientation: isWide ? 'landscape' : 'portrait',
      pageMargins: [margin, margin, margin, 44],
      defaultStyle: { font: 'Plex', fontSize: 9, color: colours.ink },
      header: (_page, _count, { width }) => ({
        canvas: [{ type: 'rect', x: 0, y: 0, w: width, h: 6, color: colour }],
      }),
      footer: (page, count) => ({
        columns: [{ text: footer }, { text: `Page ${page} of ${count}`, alignment: 'right' }],
        fontSize: 8,
        color: colours.faint,
        margin: [margin, 14, margin, 0],
      }),
      pageBreakBefore,
      content: [
        ...drawHead(cover, innerWidth(isWide)),
        // Some reports are called like their first section.
        ...drawParts(first && 'section' in first && first.section === title ? others : parts, isWide),
      ],
    })
    .getBuffer()
}

import type { Column, Content } from 'pdfmake/interfaces'
import type { Box, Picture, Verdict } from '../parts.ts'
import { drawPicture } from './cells.ts'
import { drawBoxes } from './form.ts'
import { colours, filled } from './look.ts'

export interface Head {
  title: string
  company: string
  /** Its address and telephone. */
  contact: string
  /** Its own and that of its accreditation body. */
  logos: readonly Picture[]
  verdict: Verdict | undefined
  about: readonly Box[]
}

const drawVerdict = ({ label, text, tone, more }: Verdict): Content => ({
  table: {
    widths: ['auto', '*'],
    body: [
      [
        {
          stack: [
            { text: label, fontSize: 8, bold: false },
            { text, fontSize: 20 },
          ],
          ...filled(tone),
        },
        { text: more, alignment: 'right', fontSize: 10, verticalAlignment: 'middle', ...filled(tone) },
      ],
    ],
  },
  layout: { hLineWidth: () => 0, vLineWidth: () => 0, paddingLeft: () => 10, paddingRight: () => 10 },
  marginBottom: 10,
})

/** The top of the first page: whose report it is, on what, and how it has ended. */
export const drawHead = ({ title, company, contact, logos, verdict, about }: Head, width: number): Content[] => [
  {
    columns: [
      [
        {
          text: [
            { text: company, bold: true, fontSize: 11 },
            { text: `   ${contact}`, color: colours.faint },
          ],
          fontSize: 8,
        },
        { text: title, bold: true, fontSize: 20, margin: [0, 2, 0, 10] },
      ],
      ...logos.map((logo): Column => ({ stack: [drawPicture(logo, [140, 46])], width: 'auto' })),
    ],
    columnGap: 10,
  },
  ...(verdict ? [drawVerdict(verdict)] : []),
  ...(about.length > 0 ? [drawBoxes(about, width)] : []),
]

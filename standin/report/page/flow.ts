import type { Content } from 'pdfmake/interfaces'
import type { Part } from '../parts.ts'
import { drawPicture } from './cells.ts'
import { drawForm, drawPair } from './form.ts'
import { colours, filled, ruled } from './look.ts'
import { drawTable } from './table.ts'

type Simple = Exclude<Part, { section: string } | { form: string }>

function drawSimple(part: Simple): Content {
  if ('table' in part) {
    const table = drawTable(part.table)
    // Below other things the library leaves the first column after a few rows.
    return part.table.isTwofold
      ? { columns: [{ stack: [table] }, { text: '' }], snakingColumns: true, pageBreak: 'before' }
      : table
  }
  if ('heading' in part)
    return { text: part.heading, fontSize: 11.5, bold: true, headlineLevel: 2, margin: [0, 14, 0, 0] }
  if ('note' in part)
    return {
      table: { widths: ['*'], body: [[{ text: part.note, ...filled(part.tone) }]] },
      layout: ruled(6, 0),
      marginTop: 8,
    }
  if ('endsPage' in part)
    return part.endsPage === 'cover'
      ? { text: '' }
      : { toc: { title: { text: 'Contents', fontSize: 15, bold: true, marginBottom: 8 } } }
  return {
    stack: part.pictures.map((picture) => ({
      stack: [drawPicture(picture, [500, 180]), { text: picture.caption, fontSize: 8, color: colours.faint }],
      unbreakable: true,
      marginTop: 8,
    })),
  }
}

/** The parts one after the other. `startsWide` tells how the page lies on which they begin. */
export function drawParts(parts: readonly Part[], startsWide: boolean): Content[] {
  const content: Content[] = []
  let isWide = startsWide
  for (let i = 0; i < parts.length; i += 1) {
    const [part, next] = [parts[i] as Part, parts[i + 1]]
    if ('section' in part) {
      const { section: text, wide = false, ownPage = false } = part
      const pageBreak = wide !== isWide || (ownPage && i > 0 && !('endsPage' in (parts[i - 1] as Part)))
      isWide = wide
      content.push({
        ...{ text, fontSize: 15, bold: true, headlineLevel: 1, tocItem: true, margin: [0, pageBreak ? 0 : 20, 0, 2] },
        ...(pageBreak && { pageBreak: 'before', pageOrientation: wide ? 'landscape' : 'portrait' }),
      })
    } else if ('endsPage' in part) {
      isWide = next !== undefined && 'section' in next && next.wide === true
      const pageOrientation = isWide ? 'landscape' : 'portrait'
      content.push({ ...(drawSimple(part) as object), pageBreak: 'after', pageOrientation } as Content)
    } else if (!('form' in part)) content.push(drawSimple(part))
    else if (!isWide) content.push(drawForm(part))
    else if (next && 'form' in next) {
      content.push(drawPair([part, next]))
      i += 1
    } else content.push(drawPair([part]))
  }
  return content
}

import type { Content, TDocumentDefinitions } from 'pdfmake/interfaces'
import type { Part } from '../parts.ts'
import { drawPicture } from './cells.ts'
import { drawForm, drawPair } from './form.ts'
import { colours, filled, ruled } from './look.ts'
import { drawTable } from './table.ts'

/** The first section, where a cover or contents stand before it. */
const afterOpening = 'after opening'
/** A report of no more pages has its cover, its contents and its first section together. */
const fewPages = 4

/** A heading does not stand alone at the foot of a page, nor a long report on its cover. */
export const pageBreakBefore: NonNullable<TDocumentDefinitions['pageBreakBefore']> = (
  { id, headlineLevel, pages },
  { getFollowingNodesOnPage },
) =>
  (id === afterOpening && pages > fewPages) ||
  (headlineLevel !== undefined && getFollowingNodesOnPage().every((node) => node.headlineLevel !== undefined))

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
  if ('opening' in part)
    return part.opening === 'cover'
      ? { stack: [] }
      : { toc: { title: { text: 'Contents', fontSize: 15, bold: true, margin: [0, 20, 0, 4] } } }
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
      const isFirst = i > 0 && 'opening' in (parts[i - 1] as Part)
      const pageBreak = wide !== isWide || (ownPage && i > 0 && !isFirst)
      isWide = wide
      content.push({
        ...{ text, fontSize: 15, bold: true, headlineLevel: 1, tocItem: true, margin: [0, pageBreak ? 0 : 20, 0, 2] },
        ...(isFirst && { id: afterOpening }),
        ...(pageBreak && { pageBreak: 'before', pageOrientation: wide ? 'landscape' : 'portrait' }),
      })
    } else if (!('form' in part)) content.push(drawSimple(part))
    else if (!isWide) content.push(drawForm(part))
    else if (next && 'form' in next) {
      content.push(drawPair([part, next]))
      i += 1
    } else content.push(drawPair([part]))
  }
  return content
}

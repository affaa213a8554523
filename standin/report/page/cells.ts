import type { Content, TableCell } from 'pdfmake/interfaces'
import { turned } from '../../images.ts'
import type { Cell, Line, Picture } from '../parts.ts'
import { breaks, colours, filled } from './look.ts'

export function drawPicture({ type, bytes, angle }: Picture, fit: [number, number]): Content {
  const drawing = angle ? turned(type, bytes, angle) : undefined
  return drawing
    ? { svg: drawing.toString('utf8'), fit }
    : { image: `data:${type};base64,${bytes.toString('base64')}`, fit }
}

const drawLine = ({ label, text, tone }: Line): Content => {
  const value = tone ? { text, color: tone === 'bad' ? colours.bad : colours.ink, bold: true } : { text }
  return { text: label ? [{ text: `${label}: `, color: colours.faint }, value] : [value], ...breaks(text) }
}

export function drawCell(cell: string | Cell): Content {
  if (typeof cell === 'string') return { text: cell, ...breaks(cell) }
  const { lines, tone, pictures = [] } = cell
  return { stack: [...lines.map(drawLine), ...pictures.map((each) => drawPicture(each, [180, 130]))], ...filled(tone) }
}

/** The places that a cell over several columns covers. */
export const covered = (span: number, cell: object = {}): TableCell[] =>
  Array.from({ length: span - 1 }, () => cell as TableCell)

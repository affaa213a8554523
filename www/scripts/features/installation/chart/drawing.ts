/** The drawing of a board chart: what hangs on a box stands in a column at its right. */
import { html, type Markup, stored } from '#base'
import type { ChartNode } from './nodes.ts'

/** px */
const box = { width: 150, height: 25 }
const step = { x: 190, y: 40 }
const margin = 10
/** A longer text is drawn closer. */
const fullWidth = 18

interface Placed {
  node: ChartNode
  x: number
  y: number
  before?: Placed
}

function place(nodes: readonly ChartNode[]): Placed[] {
  const known = new Set(nodes.map(({ Id }) => Id))
  const placed: Placed[] = []
  let bottom = margin
  const put = (column: readonly ChartNode[], x: number, before?: Placed): void => {
    for (const [i, node] of column.entries()) {
      if (i > 0) bottom += step.y
      const here = { node, x, y: bottom, ...(before && { before }) }
      placed.push(here)
      put(
        nodes.filter(({ Manager }) => Manager === node.Id),
        x + step.x,
        here,
      )
    }
  }
  // A board whose circuit is no longer there stands on its own.
  put(
    nodes.filter(({ Manager }) => !Manager || !known.has(Manager)),
    margin,
  )
  return placed
}

const middle = box.height / 2

const line = ({ x, y, before }: Placed): Markup | undefined =>
  before &&
  html`<path d="M${before.x + box.width} ${before.y + middle}h${(step.x - box.width) / 2}V${y + middle}H${x}" fill="none" stroke="black" stroke-width="2"/>`

const label = ({ Role }: ChartNode): Markup =>
  html`<text x="${box.width / 2}" y="${middle}" text-anchor="middle" dominant-baseline="central" font-family="Arial, sans-serif" font-size="13"${Role.length > fullWidth && html` textLength="${box.width - margin}" lengthAdjust="spacingAndGlyphs"`}>${stored(Role)}</text>`

/** A picture of its own, so that it can be stored and printed. */
export function drawChart(nodes: readonly ChartNode[]): Markup {
  const placed = place(nodes)
  const width = Math.max(...placed.map(({ x }) => x)) + box.width + margin
  const height = Math.max(...placed.map(({ y }) => y)) + box.height + margin
  return html`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${placed.map(line)}${placed.map(
    ({ node, x, y }) =>
      html`<g transform="translate(${x} ${y})"><rect width="${box.width}" height="${box.height}" fill="${node.Type === 'Board' ? '#FAC72E' : '#aaa'}" stroke="black" stroke-width="2"/>${label(node)}</g>`,
  )}</svg>`
}

/** As a JPG in a data URL, on white paper and fine enough for print. */
export async function pictureOf(chart: Markup): Promise<string> {
  const image = new Image()
  image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(`${chart}`)}`
  await image.decode()
  const canvas = document.createElement('canvas')
  const context = canvas.getContext('2d')
  canvas.width = image.width * 2
  canvas.height = image.height * 2
  if (!context) throw new Error('This device cannot draw pictures')
  context.fillStyle = 'white'
  context.fillRect(0, 0, canvas.width, canvas.height)
  context.drawImage(image, 0, 0, canvas.width, canvas.height)
  return canvas.toDataURL('image/jpeg')
}

/** The picture of a label. Measures are pixels, ten to the millimetre. */
import { encode } from 'uqr'
import { html, type Markup } from '#base'
import { code128 } from './code128.ts'
import type { Label } from './content.ts'

const width = 853
const height = 275
const textLeft = 278

function qrCode(text: string): Markup {
  // The free border keeps the barcode beside it readable, too.
  const { size, data } = encode(text, { border: 4 })
  const modules = data.flatMap((row, y) => row.flatMap((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : [])))
  return html`<g id="gQRCode" transform="translate(1 4) scale(${271 / size})"><path id="pathQRCode" d="${modules.join('')}"/></g>`
}

const longestBarcode = 12
/** The blank that a reader needs behind the last bar, in modules. */
const quietZone = 10

function barcode(text: string): Markup | undefined {
  const widths = text.length <= longestBarcode ? code128(text) : undefined
  if (!widths) return undefined
  const left = 280
  const modules = widths.reduce((sum, one) => sum + one, quietZone)
  // Whole pixels keep the edges sharp; a long number gets narrower bars, so that it ends on the label.
  const module = Math.min(4, Math.floor((width - left) / modules))
  let x = 0
  const bars = widths.map((one, i) => {
    const from = x
    x += one * module
    return i % 2 === 0 ? `M${from} 0H${x}v48H${from}z` : ''
  })
  return html`<g id="gBarcode" transform="translate(${left} 193)"><path d="${bars.join('')}"/>
    <text y="68" font-size="20">${text}</text></g>`
}

/** XML has no place for control characters: one of them would spoil the whole picture. */
const line = (id: string, y: number, text: string): Markup =>
  html`<text id="${id}" x="${textLeft}" y="${y}"><tspan>${text.replace(/\p{Cc}/gu, ' ')}</tspan></text>`

const labelSVG = (label: Label): Markup =>
  html`<svg id="svg1" xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"
    font-family="Arial, sans-serif" font-size="33.4" shape-rendering="crispEdges">
    <rect width="${width}" height="${height}" fill="#fff"/>
    ${qrCode(label.qr)}
    ${line('txtCompany', 52, label.company)}
    ${line('txtAsset', 93, label.description)}
    ${line('txtTestDate', 132, label.date)}
    <g font-family="monospace" font-weight="bold" font-size="48">${line('txtTestResult', 180, label.result)}</g>
    ${barcode(label.assetNo)}
  </svg>`

async function drawInlineSVG(svg: Markup, context: CanvasRenderingContext2D | null): Promise<void> {
  const image = new Image()
  image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg.toString())}`
  await image.decode()
  context?.drawImage(image, 0, 0)
}

export async function drawLabel(label: Label): Promise<HTMLCanvasElement> {
  const canvas = Object.assign(document.createElement('canvas'), { id: 'canvasPrint', width, height })
  await drawInlineSVG(labelSVG(label), canvas.getContext('2d'))
  return canvas
}

import { marksFor } from './chart-scale.ts'

export interface Series {
  label: string
  /** Red, green and blue, 0 to 255. */
  colour: string
  /** How the room below the line is coloured, if it is. */
  area?: 'plain' | 'fading'
  /** None: straight from point to point; more: rounder. */
  tension?: number
  /** The line has a gap where a value is missing. */
  values: (number | null)[]
}

export interface LineChart {
  canvas: HTMLCanvasElement
  labels: string[]
  series: Series[]
  /** For a picture, which has `density` pixels for each of these. Without it the chart fills the canvas on the screen. */
  size?: { width: number; height: number; density: number }
  lineWidth?: number
  pointRadius?: number
  /** The scale spans the values alone, and need not begin at 0. */
  closeUp?: boolean
}

type Context = CanvasRenderingContext2D
type Point = [x: number, y: number]

/** Where the lines are drawn. */
interface Plot {
  left: number
  right: number
  top: number
  bottom: number
  x(place: number): number
  y(value: number): number
}

/** In pixels */
const gap = 12
const textLine = 22
const font = '13px "IBM Plex Sans Variable", sans-serif'
const ink = { text: '#14212b', axis: '#47555f', grid: '#d5dbdf' }

/** Readings come once a second: labels so many readings apart fall on round times. */
const clockSteps = [1, 2, 5, 10, 15, 30, 60, 120, 300, 600, 1200, 1800, 3600]

const widest = (context: Context, texts: readonly string[]): number =>
  context.measureText(texts.reduce((a, b) => (b.length > a.length ? b : a), '')).width

/** In as many lines as it needs; answers where it ends. */
function drawLegend(context: Context, series: readonly Series[], width: number): number {
  const swatch = 22
  let [x, y] = [gap, textLine / 2 + 4]
  for (const { label, colour } of series) {
    const needed = swatch + 6 + context.measureText(label).width
    if (x > gap && x + needed > width) [x, y] = [gap, y + textLine]
    context.fillStyle = `rgb(${colour})`
    context.fillRect(x, y - 3, swatch, 5)
    context.fillStyle = ink.text
    context.fillText(label, x + swatch + 6, y)
    x += needed + 2 * gap
  }
  return y + textLine
}

function drawAxes(context: Context, plot: Plot, marks: readonly number[], labels: readonly string[]): void {
  context.strokeStyle = ink.grid
  context.fillStyle = ink.axis
  for (const mark of marks) {
    context.beginPath()
    context.moveTo(plot.left, plot.y(mark))
    context.lineTo(plot.right, plot.y(mark))
    context.stroke()
    context.fillText(String(mark), plot.right + gap, plot.y(mark))
  }
  // Only as many labels as stand clear of each other.
  const least = Math.ceil((widest(context, labels) + 2 * gap) / (plot.x(1) - plot.x(0)))
  const every = clockSteps.find((step) => step >= least) ?? least
  context.textAlign = 'center'
  for (const [i, label] of labels.entries())
    if (i % every === 0) context.fillText(label, plot.x(i), plot.bottom + textLine * 0.7)
}

function trace(context: Context, points: readonly Point[], tension: number): void {
  points.forEach(([x, y], i) => {
    const before = points[i - 1]
    if (!before) {
      context.moveTo(x, y)
      return
    }
    const ahead = points[i + 1] ?? [x, y]
    const behind = points[i - 2] ?? before
    context.bezierCurveTo(
      before[0] + (x - behind[0]) * tension,
      before[1] + (y - behind[1]) * tension,
      x - (ahead[0] - before[0]) * tension,
      y - (ahead[1] - before[1]) * tension,
      x,
      y,
    )
  })
}

/** The points between one gap and the next. */
function stretches(values: Series['values'], plot: Plot): Point[][] {
  const all: Point[][] = []
  for (const [i, value] of values.entries()) {
    if (value === null) continue
    if ((values[i - 1] ?? null) === null) all.push([])
    all.at(-1)?.push([plot.x(i), plot.y(value)])
  }
  return all
}

function areaStyle(context: Context, plot: Plot, { colour, area }: Series): string | CanvasGradient {
  const plain = `rgb(${colour} / 50%)`
  if (area === 'plain') return plain
  const fading = context.createLinearGradient(0, plot.top, 0, plot.bottom)
  fading.addColorStop(0, plain)
  fading.addColorStop(1, `rgb(${colour} / 0%)`)
  return fading
}

function drawSeries(context: Context, plot: Plot, series: Series, pointRadius: number): void {
  const floor = Math.min(plot.bottom, Math.max(plot.top, plot.y(0)))
  context.strokeStyle = `rgb(${series.colour})`
  for (const points of stretches(series.values, plot)) {
    context.beginPath()
    trace(context, points, series.tension ?? 0)
    context.stroke()
    if (series.area) {
      context.lineTo(points.at(-1)?.[0] ?? 0, floor)
      context.lineTo(points[0]?.[0] ?? 0, floor)
      context.fillStyle = areaStyle(context, plot, series)
      context.fill()
    }
    // Points that would run into each other only thicken the line.
    if (points.length > 1 && plot.x(1) - plot.x(0) < 2 * pointRadius) continue
    context.fillStyle = context.strokeStyle
    for (const [x, y] of points) {
      context.beginPath()
      context.arc(x, y, pointRadius, 0, 2 * Math.PI)
      context.fill()
    }
  }
}

/** Draws the whole chart anew: lines over their areas, the scale at the right, a legend above. */
export function drawChart({ canvas, labels, series, size, lineWidth = 2, pointRadius = 0, closeUp }: LineChart): void {
  const context = canvas.getContext('2d')
  const { width, height } = size ?? { width: canvas.clientWidth, height: canvas.clientHeight }
  if (!context || width === 0) return
  const sharpness = size?.density ?? (devicePixelRatio || 1)
  canvas.width = width * sharpness
  canvas.height = height * sharpness
  context.scale(sharpness, sharpness)
  // A picture without ground is black in many viewers.
  context.fillStyle = '#fff'
  context.fillRect(0, 0, width, height)
  context.font = font
  context.textBaseline = 'middle'

  const known = series.flatMap(({ values }) => values.filter((value) => value !== null))
  const marks = marksFor(known, closeUp)
  const [lowest = 0, highest = 1] = [marks[0], marks.at(-1)]
  const count = Math.max(2, labels.length, ...series.map(({ values }) => values.length))
  const left = gap + widest(context, labels) / 2
  const right = width - Math.max(left, widest(context, marks.map(String)) + 2 * gap)
  const [top, bottom] = [drawLegend(context, series, width), height - textLine - 6]
  const plot: Plot = {
    left,
    right,
    top,
    bottom,
    x: (place) => left + ((right - left) * place) / (count - 1),
    y: (value) => bottom - ((bottom - top) * (value - lowest)) / (highest - lowest),
  }
  drawAxes(context, plot, marks, labels)
  context.lineWidth = lineWidth
  context.lineJoin = 'round'
  for (const each of series) drawSeries(context, plot, each, pointRadius)
}

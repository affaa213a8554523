/**
 * Draws a line chart on a canvas from labels and series of values. One scale, taken from the
 * highest value of all series, serves every line, and points are spread evenly over the width by
 * their index. The grid and labels come first, then the series in their order, so later ones lie
 * over earlier ones.
 */
export interface Series {
  label: string
  /** Red, green and blue, 0 to 255. */
  colour: string
  /** 0: straight from point to point; more: rounder. */
  tension: number
  values: number[]
}

export interface LineChart {
  canvas: HTMLCanvasElement
  labels: string[]
  series: Series[]
}

type Point = [x: number, y: number]

const margin = { top: 34, right: 44, bottom: 26, left: 12 }
const font = '13px "IBM Plex Sans Variable", sans-serif'

/** The next round number above the highest value, so that the scale has whole steps. */
const top = (series: readonly Series[]): number => {
  // The 1 keeps the logarithm defined when there are no values or only zeros. A highest value of
  // 230 has the step 100 and gives 300; exactly 100 stays 100.
  const highest = Math.max(1, ...series.flatMap(({ values }) => values))
  const step = 10 ** Math.floor(Math.log10(highest))
  return Math.ceil(highest / step) * step
}

function trace(context: CanvasRenderingContext2D, points: readonly Point[], tension: number): void {
  points.forEach(([x, y], i) => {
    const before = points[i - 1]
    if (!before) {
      context.moveTo(x, y)
      return
    }
    // At either end the missing neighbour is replaced by the nearest point. With x at 0, 10, 20
    // and tension 0.25, the last piece has its control points at 15 and 17.5; tension 0 puts them
    // on the end points, which makes it straight.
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

/** Draws the whole chart anew: lines over their areas, the scale at the right, a legend above. */
export function drawChart({ canvas, labels, series }: LineChart): void {
  const context = canvas.getContext('2d')
  if (!context) return
  const [width, height] = [canvas.clientWidth, canvas.clientHeight]
  const sharpness = devicePixelRatio || 1
  // Setting the size clears the canvas and resets its state, so the scale does not add up over
  // redraws, and the font must be set afterwards.
  canvas.width = width * sharpness
  canvas.height = height * sharpness
  context.scale(sharpness, sharpness)
  context.font = font

  // At least two places, or the division by count - 1 in x would be by zero.
  const count = Math.max(2, labels.length, ...series.map(({ values }) => values.length))
  const highest = top(series)
  const floor = height - margin.bottom
  const x = (i: number) => margin.left + ((width - margin.left - margin.right) * i) / (count - 1)
  // Canvas heights grow downwards: zero lies on the floor and the highest value at the top margin.
  const y = (value: number) => floor - ((floor - margin.top) * value) / highest

  context.strokeStyle = '#d5dbdf'
  context.fillStyle = '#47555f'
  context.textBaseline = 'middle'
  for (let i = 0; i <= 5; i++) {
    const value = (highest * i) / 5
    context.beginPath()
    context.moveTo(margin.left, y(value))
    context.lineTo(width - margin.right, y(value))
    context.stroke()
    context.fillText(String(Number(value.toFixed(2))), width - margin.right + 8, y(value))
  }
  context.textAlign = 'center'
  labels.forEach((label, i) => {
    context.fillText(label, x(i), height - margin.bottom / 2)
  })

  context.textAlign = 'left'
  context.lineWidth = 2
  let legend = margin.left
  for (const { label, colour, tension, values } of series) {
    const points = values.map((value, i): Point => [x(i), y(value)])
    context.strokeStyle = `rgb(${colour})`
    context.fillStyle = `rgb(${colour} / 50%)`
    const [first, last] = [points[0], points.at(-1)]
    if (first && last) {
      context.beginPath()
      trace(context, points, tension)
      context.stroke()
      // The line is already stroked, so these two corners on the floor shape only the filled area.
      context.lineTo(last[0], floor)
      context.lineTo(first[0], floor)
      context.fill()
    }
    context.fillRect(legend, 8, 22, 12)
    context.fillStyle = '#14212b'
    context.fillText(label, legend + 28, 14)
    legend += context.measureText(label).width + 48
  }
}

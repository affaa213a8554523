import { on, wait } from '#base'
import { startPage } from '../session/start.ts'
import { drawChart, type LineChart, type Series } from './line-chart.ts'

const readings = 20
/** Time between two readings, in ms. */
const pace = 1000

const live: Record<string, Omit<Series, 'values'>> = {
  'can-amps': { label: 'Amps', colour: '200 30 40' },
  'can-ohms': { label: 'Ohms', colour: '30 130 70', tension: 0.2 },
  'can-volts': { label: 'Volts', colour: '20 90 180' },
}

const lastYear: Record<string, number[]> = {
  'can-amps': [1.7, 2.5, 5.7, 3, 3.5, 5, 5.2, 5.3, 5.2, 2, 8, 7.4, 7, 6.3, 9, 9.4, 9.7, 9.5, 9.8, 10],
  'can-volts': [0.7, 1.5, 2.7, 5, 5.5, 5.1, 5.2, 6.3, 6.2, 4, 5, 6.4, 6.7, 4.3, 4.9, 5.4, 5.7, 5.5, 5, 5.2],
  'can-ohms': [3.7, 3.5, 3.7, 3, 3.5, 4, 5.2, 6.3, 6.2, 7, 8, 7.4, 8, 8.3, 8.9, 9.4, 9.7, 7.5, 8, 8.7],
}

const charts = new Map<string, LineChart>()

function addData(n: number): void {
  for (const chart of charts.values()) {
    chart.labels.push(String(n))
    chart.series[0]?.values.push(1 + Math.random() * 9)
    drawChart(chart)
  }
}

/** Simulated readings of a tester, one a second. */
async function Start(): Promise<void> {
  for (let n = 1; n <= readings; n++) {
    addData(n)
    await wait(pace)
  }
}

function overlayLastYear(): void {
  for (const [id, values] of Object.entries(lastYear)) {
    const chart = charts.get(id)
    if (!chart) continue
    chart.series.push({ label: 'Last Year', colour: '110 120 128', area: 'plain', values })
    drawChart(chart)
  }
}

function exportCanvasAsImage(id: string): void {
  const canvas = charts.get(id)?.canvas
  if (!canvas) return
  const link = Object.assign(document.createElement('a'), {
    download: 'ChartImage.png',
    href: canvas.toDataURL('image/png'),
  })
  document.body.append(link)
  link.click()
  link.remove()
}

export async function startChartPage(): Promise<void> {
  for (const [id, series] of Object.entries(live)) {
    const canvas = document.getElementById(id) as HTMLCanvasElement
    charts.set(id, { canvas, labels: [], series: [{ ...series, area: 'plain', values: [] }] })
  }
  const drawAll = () => charts.forEach(drawChart)
  drawAll()
  window.addEventListener('resize', drawAll)
  on('click', '#start-readings', () => void Start())
  on('click', '#btn-overlayLastYear', overlayLastYear)
  on('click', '[data-chart]', (_event, button) => exportCanvasAsImage(button.dataset.chart ?? ''))
  await startPage()
}

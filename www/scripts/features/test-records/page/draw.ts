/** The result on the page of its test: a graph, the readings and the summary. */
import { html, setMarkup } from '#base'
import { drawChart } from '#shell'
import { getLocalStore, logError } from '#store'
import { performTempCorrection } from '../result/correction.ts'
import { type Graph, graphOf, type SeriesCode } from '../result/graphs.ts'
import { hasDirections, readingsTable } from '../result/readings.ts'
import { listOf, readResult, type ScaledResult, withScale } from '../result/result.ts'
import { summaryTable } from '../result/summary.ts'
import { keepResult } from './keep.ts'

export const control = (selector: string) => document.querySelector<HTMLInputElement>(selector)

/** Holds the result. A form has one graph with a choice of quantities, or three. */
export const resultControl = () => control('.GraphData, .Graphx3Data')

/** Graphs and table have ids that begin with that of the control which holds the result. */
const surface = (name: 'resultstbl' | 'graph' | `graph${SeriesCode}`) =>
  document.getElementById(`${resultControl()?.id}*${name}`)

export function show(selector: string, isShown: boolean): void {
  for (const element of document.querySelectorAll(selector)) element.classList.toggle('hide', !isShown)
}

/** While a tester still sends, there is only the graph. */
const isFinal = (): boolean => getLocalStore('finalResult') !== 'N'

function resultOnPage(): ScaledResult | undefined {
  const given = readResult(resultControl()?.value ?? '')
  if (!given) return undefined
  const result = withScale(given)
  return isFinal() ? performTempCorrection(result, control('.hvtempCorrectionFactor')?.value ?? '') : result
}

let watcher: ResizeObserver | undefined

/** Of three small graphs each shows one line, unless the ohmmeter has measured in more directions. */
function LoadGraphDataX3(result: ScaledResult): [HTMLElement | null, Graph][] {
  const plain = { ...result, a2: [], a3: [], OhmsTC: [] }
  return (['A', 'V', 'O'] as const).map((code) => [surface(`graph${code}`), graphOf(plain, code, 'screen')])
}

function graphsOf(result: ScaledResult): [HTMLElement | null, Graph][] {
  if (control('.Graphx3Data')) return LoadGraphDataX3(result)
  const choice = control('.GraphRadio:checked')
  return choice ? [[surface('graph'), graphOf(result, choice.value as SeriesCode, 'screen')]] : []
}

/** Draws as soon as a canvas has its size, and again whenever a turned phone or the side menu changes that. */
export function DrawGraph(result: ScaledResult): void {
  const graphs = new Map(graphsOf(result))
  watcher?.disconnect()
  watcher = new ResizeObserver((sized) => {
    for (const { target } of sized) {
      const graph = graphs.get(target as HTMLElement)
      if (graph) drawChart({ ...graph, canvas: target as HTMLCanvasElement })
    }
  })
  for (const [canvas, graph] of graphs) {
    canvas?.setAttribute('aria-label', graph.series.map(({ label }) => label).join(', '))
    if (canvas) watcher.observe(canvas)
  }
}

/** The user has chosen another quantity. */
export function LoadGraphData(): void {
  const result = resultOnPage()
  if (result) DrawGraph(result)
}

/** One reading of the ohmmeter makes no line. */
const hasGraph = (result: ScaledResult): boolean => listOf(result, 'ts').length > (hasDirections(result) ? 1 : 0)

export function DrawResultsTable(result: ScaledResult | undefined): void {
  const place = surface('resultstbl')
  if (place) setMarkup(place, html`${result && [readingsTable(result), summaryTable(result)]}`)
  const type = control('.jsTestType')
  if (!type) return
  // The tester has said what kind of test it made.
  type.readOnly = Boolean(result?.TestType)
  if (result?.TestType) type.value = String(result.TestType)
}

let isNew = false

/** The next drawing shows a result that the user has just given to the test: it comes into view. */
export function expectNewResult(): void {
  isNew = true
}

function bringIntoView(result: ScaledResult): void {
  isNew = false
  control(hasGraph(result) ? '.cntlGraphCanvas' : '.hv-results-container')?.scrollIntoView({ block: 'center' })
}

/** One after the other, so that the record ends with what was drawn last. */
let keeping: Promise<void> = Promise.resolve()

/** After the form was filled and after a change of the correction factor. Settles when the test has what is shown. */
export function ReloadTestChartAndSummaryData(): Promise<void> {
  const result = resultOnPage()
  const testID = getLocalStore('testID')
  show('.hv-no-result', !result)
  show('.cntlGraphCanvas, .chartFloatLeft', result !== undefined && hasGraph(result))
  if (result) DrawGraph(result)
  DrawResultsTable(isFinal() ? result : undefined)
  if (result && isNew) bringIntoView(result)
  if (result && testID && isFinal())
    keeping = keeping
      .then(() => keepResult(testID, result))
      // The store has told the user of a write that it refused.
      .catch((error) => logError('keepResult', `Test: ${testID} | Error: ${error}`))
  return keeping
}

/** What an instrument sends, on the page of the test that it is for. */
import { refreshBlock } from '#shell'
import { getLocalStore, setStore } from '#store'
import { type InstrumentResult, withScale } from '../result/result.ts'
import { control, DrawGraph, DrawResultsTable, resultControl, show } from './draw.ts'

/** The test whose page is open, or nothing. To it belongs what an instrument begins to measure. */
export const testOnPage = (): string => (resultControl() && getLocalStore('testID')) || ''

export const isOnPage = (testID: string): boolean => testID !== '' && testID === testOnPage()

/** Whether the open test has a result already. */
export const isTestDataPopulated = (): boolean => Boolean(resultControl()?.value)

/** For a result that may be of another kind. The record keeps its kind of test until the result has come. */
function ClearTestType(): void {
  const type = control('.jsTestType')
  if (type) type.value = ''
}

/**
 * Draws a result that is still growing, while the test is open that it was begun on. Nothing is stored yet: at the end
 * `offerStream` gives the test its result.
 */
export function UpdateTestScreen(testID: string, result: InstrumentResult): void {
  const holder = resultControl()
  if (!holder || !isOnPage(testID)) return
  const isFirst = getLocalStore('finalResult') !== 'N'
  if (isFirst) ClearTestType()
  void setStore('finalResult', 'N')
  // The choice of another quantity draws from here.
  holder.value = JSON.stringify(result)
  show('.hv-no-result', false)
  show('.cntlGraphCanvas, .chartFloatLeft', true)
  DrawResultsTable(undefined)
  DrawGraph(withScale(result))
  if (isFirst) document.querySelector('.cntlGraphCanvas')?.scrollIntoView({ block: 'center' })
}

/** Ends the drawing of a result that the test does not get: its page shows what is stored. */
export function leaveTestScreen(testID: string): void {
  if (testID === getLocalStore('testID')) void setStore('finalResult', 'Y')
  if (isOnPage(testID)) refreshBlock()
}

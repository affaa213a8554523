/** What an instrument sends, on the page of the test that it is for. */
import { refreshBlock } from '#shell'
import { getLocalStore, setStore } from '#store'
import { type InstrumentResult, withScale } from '../result/result.ts'
import { control, DrawGraph, DrawResultsTable, resultControl, show } from './draw.ts'
import { putResult } from './keep.ts'

/** Whether the open page is that of the test. */
export const isOnPage = (testID: string): boolean => testID === getLocalStore('testID') && resultControl() !== null

/** Whether the open test has a result already. */
export const isTestDataPopulated = (): boolean => Boolean(resultControl()?.value)

/** For a result that may be of another kind. The record keeps its kind of test until the result has come. */
export function ClearTestType(): void {
  const type = control('.jsTestType')
  if (type) type.value = ''
}

/**
 * Draws a result that is still growing. `testID` is the test that it was begun on: while another one is open, nothing is
 * shown or stored. The last call puts the result on the test, and rejects when the device did not keep it.
 */
export async function UpdateTestScreen(testID: string, result: InstrumentResult, isLast: boolean): Promise<void> {
  const holder = resultControl()
  if (!holder || !isOnPage(testID)) return
  void setStore('finalResult', isLast ? 'Y' : 'N')
  if (isLast) {
    await putResult(testID, result)
    if (isOnPage(testID)) refreshBlock()
    return
  }
  // The choice of another quantity draws from here.
  holder.value = JSON.stringify(result)
  show('.hv-no-result', false)
  show('.cntlGraphCanvas, .chartFloatLeft', true)
  DrawResultsTable(undefined)
  DrawGraph(withScale(result))
}

/** Ends the drawing of a result that the test does not get: its page shows what is stored. */
export function leaveTestScreen(testID: string): void {
  if (!isOnPage(testID)) return
  void setStore('finalResult', 'Y')
  refreshBlock()
}

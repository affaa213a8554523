/** The certificate prints what the page has worked out: the corrected readings and a picture of each graph. */
import { breathe, decodeHTML, htmlEscape } from '#base'
import { changeTest, clearMarker, type Test, type Values } from '#records'
import { drawChart } from '#shell'
import { getIDBStoreFromPrimaryKeyP, updateIDBStoreRecord } from '#store'
import { keepOnList } from '../records/keep-on-list.ts'
import { performTempCorrection } from '../result/correction.ts'
import { graphOf, type SeriesCode } from '../result/graphs.ts'
import {
  hasFailed,
  type InstrumentResult,
  measured,
  readResult,
  type ScaledResult,
  withScale,
} from '../result/result.ts'
import { FindTestInstrumentforTest } from './instrument.ts'

/** 1,200 by 400 pixels, with figures that can still be read when that is the width of a sheet of paper. */
const size = { width: 750, height: 250, density: 1.6 }

/** A long test takes a while to draw, so the user gets a word in before each picture. */
async function GraphSnapShot(result: ScaledResult, code: SeriesCode): Promise<string> {
  await breathe()
  const canvas = document.createElement('canvas')
  drawChart({ ...graphOf(result, code, 'picture'), canvas, size })
  return canvas.toDataURL('image/png')
}

const valuesOf = async (result: ScaledResult): Promise<Values<Test>> => ({
  resultsJSON: htmlEscape(JSON.stringify(result)),
  testType: htmlEscape(result.TestType ?? ''),
  oGraph: await GraphSnapShot(result, 'O'),
  vGraph: await GraphSnapShot(result, 'V'),
  aGraph: await GraphSnapShot(result, 'A'),
})

/**
 * Stores the result as it is shown, its kind of test and its pictures, all or none. A test that has them already is
 * left alone: looking at it must not send old pictures over those of a colleague's newer result. Neither does this
 * write over a result that a synchronisation has brought since the page was filled.
 */
export async function keepResult(testID: string, result: ScaledResult): Promise<void> {
  const json = JSON.stringify(result)
  const testType = htmlEscape(result.TestType ?? '')
  const isOfResult = (test: Test) => measured(decodeHTML(test.resultsJSON)) === measured(json)
  const isComplete = (test: Test) =>
    decodeHTML(test.resultsJSON) === json &&
    (!testType || test.testType === testType) &&
    Boolean(test.oGraph && test.vGraph && test.aGraph)

  const test = await getIDBStoreFromPrimaryKeyP('test', testID)
  if (!test || isComplete(test)) return
  const values = await valuesOf(result)
  await updateIDBStoreRecord('test', (now: Test) => (isOfResult(now) ? changeTest(now, values) : now), testID, values)
}

const instrumentOf = ({ SerialNumber }: InstrumentResult): string =>
  FindTestInstrumentforTest(String(SerialNumber ?? ''))

/**
 * Gives a test the result of an instrument in place of any former one, with all that hangs on it, in one write. Nothing
 * when the device has no such test.
 */
export async function putResult(testID: string, given: InstrumentResult): Promise<Test | undefined> {
  const test = await getIDBStoreFromPrimaryKeyP('test', testID)
  const json = decodeHTML(test?.resultsJSON)
  const former = readResult(json)
  const isReplaced = former && measured(json) !== measured(JSON.stringify(given))
  const isPassedBefore = !former && test?.testStatus === 'P'
  const values = await valuesOf(performTempCorrection(withScale(given), String(test?.tempCorrectionFactor ?? '')))
  const changes: Values<Test> = {
    ...values,
    testType: values.testType || clearMarker,
    // The verdict was about the former result, or came before the first.
    ...((isReplaced || (isPassedBefore && hasFailed(given))) && { testStatus: clearMarker }),
    blobStoreFileRef: String(given.blobStoreFileRef ?? '') || clearMarker,
    // That of the former result goes with it. One that the user has chosen stays until another is known.
    instrumentID: instrumentOf(given) || (former && instrumentOf(former) === test?.instrumentID ? clearMarker : ''),
  }
  return updateIDBStoreRecord('test', (now: Test) => keepOnList(changeTest(now, changes)), testID, changes)
}

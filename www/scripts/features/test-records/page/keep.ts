/** The certificate prints what the page has worked out: the corrected readings and a picture of each graph. */
import { decodeHTML, htmlEscape } from '#base'
import { changeTest, type Test } from '#records'
import { drawChart } from '#shell'
import { getIDBStoreFromPrimaryKeyP, updateIDBStoreRecord } from '#store'
import { graphOf, type SeriesCode } from '../result/graphs.ts'
import { readResult, type ScaledResult } from '../result/result.ts'

/** 1,200 by 400 pixels, with figures that can still be read when that is the width of a sheet of paper. */
const size = { width: 750, height: 250, density: 1.6 }

function GraphSnapShot(result: ScaledResult, code: SeriesCode): string {
  const canvas = document.createElement('canvas')
  drawChart({ ...graphOf(result, code, 'picture'), canvas, size })
  return canvas.toDataURL('image/png')
}

/** What the tester gave, without what a page adds to it. */
function measured(json: string): string {
  const { OhmScale: _scale, OhmsTC: _corrected, ...given } = readResult(json) ?? {}
  return JSON.stringify(given)
}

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
  const values = {
    resultsJSON: htmlEscape(json),
    testType,
    oGraph: GraphSnapShot(result, 'O'),
    vGraph: GraphSnapShot(result, 'V'),
    aGraph: GraphSnapShot(result, 'A'),
  }
  await updateIDBStoreRecord('test', (now: Test) => (isOfResult(now) ? changeTest(now, values) : now), testID, values)
}

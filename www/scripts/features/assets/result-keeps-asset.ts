/** Who takes an asset out of a job has not seen the result that a colleague gives one of its tests meanwhile. */
import type { Test } from '#records'
import { changeTest, isLive, isOwn } from '#records'
import type { Change, Rule } from '#store'
import { applianceTest } from '#test-records'
import { testStatus } from './statuses.ts'

type Row = Change['after'] | Test

const isLink = ({ testName }: Row): boolean => testName === 'LINK'
const placeOf = ({ inspectionID, assetID }: Row): string => `${inspectionID}*${assetID}`
const hasResult = ({ testStatus, resultsJSON }: Row): boolean => Boolean(testStatus || resultsJSON)

const isNewResult = ({ before, after }: Change): boolean =>
  hasResult(after) && (before?.testStatus !== after.testStatus || before?.resultsJSON !== after.resultsJSON)

/** Records of one table that were changed later have a higher one, also on other devices. */
function tickerOf({ updateTicker, additionTicker }: Row): number {
  const tickers = [updateTicker, additionTicker].map((ticker) => Number(ticker ?? 0))
  // Changed during a synchronisation, which has not ended yet.
  return tickers.includes(-1) ? Number.POSITIVE_INFINITY : Math.max(...tickers)
}

/** Lists and certificates show only assets with a link to their job. */
export const resultKeepsAsset: Rule = {
  tables: ['test'],
  async settle(all, { read, change }) {
    // No appliance has a link, and its job may have thousands of tests.
    const changes = all.filter(({ sStore, after }) => sStore === 'test' && after.testName !== applianceTest)
    const news = new Set(changes.filter(isNewResult).map(({ after }) => after.testID))
    if (news.size === 0 && !changes.some(({ arrived }) => arrived)) return
    const tests = (await read('test')).filter((test) => isLink(test) || (isLive(test) && hasResult(test)))
    const linked = new Set(tests.filter((test) => isLink(test) && isLive(test)).map(placeOf))

    const before = new Map(changes.map((one) => [one.after.testID, one.before]))
    /** The service stamps a removal anew: only the former stamp tells what was seen before it. */
    const cutAt = (link: Test): number => {
      const former = before.get(link.testID)
      return tickerOf(former && !isLive(former) ? former : link)
    }
    const cut = tests.filter((test) => isLink(test) && !linked.has(placeOf(test))).sort((a, b) => cutAt(a) - cutAt(b))
    const last = new Map(cut.map((link) => [placeOf(link), link]))
    const isUnseen = (test: Test, link: Test): boolean =>
      (isOwn(link) && news.has(test.testID)) || (test.deviceID !== link.deviceID && tickerOf(test) >= cutAt(link))
    const missing = tests.flatMap((test) => {
      const link = last.get(placeOf(test))
      return link && !isLink(test) && isUnseen(test, link) ? link : []
    })
    await change('test', [...new Set(missing)], (link) => changeTest(link, { statusCode: testStatus.link }))
  },
}

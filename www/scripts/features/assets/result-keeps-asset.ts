/** Who takes an asset out of a job has not seen the result that a colleague gives its test meanwhile. */
import type { Test } from '#records'
import { changeTest, isLive, isOwn } from '#records'
import type { Change, Rule } from '#store'
import { testStatus } from './statuses.ts'

const hasNewResult = ({ sStore, arrived, before, after }: Change): boolean =>
  sStore === 'test' &&
  Boolean(arrived && before && after.testStatus) &&
  isLive(after) &&
  before?.testStatus !== after.testStatus

/** Lists show only assets with a link to their job. */
export const resultKeepsAsset: Rule = {
  tables: ['test'],
  async settle(changes, { read, change }) {
    const tested = changes.filter(hasNewResult).map(({ after }) => `${after.inspectionID}*${after.assetID}`)
    if (tested.length === 0) return
    const links = (await read('test')).filter(({ testName }) => testName === 'LINK')
    const placeOf = ({ inspectionID, assetID }: Test): string => `${inspectionID}*${assetID}`
    const linked = new Set(links.filter((link) => isLive(link)).map(placeOf))
    // Who has taken the asset out hears of the result after that: only his device can tell that he did not know it.
    const cut = new Map(links.filter((link) => !isLive(link) && isOwn(link)).map((link) => [placeOf(link), link]))
    const missing = [...new Set(tested)].flatMap((place) => (linked.has(place) ? [] : (cut.get(place) ?? [])))
    await change('test', missing, (link) => changeTest(link, { statusCode: testStatus.link }))
  },
}

/** Two devices each make a test for one appliance when neither has heard of the other's. */
import { csDeleted } from '#config'
import { changedFields, changeTest, type Test } from '#records'
import type { Rule } from '#store'
import { applianceTest, openTest } from './add.ts'

/** As it was made: any reading, tick, cross or choice of a class leaves a key in the document. */
export const isUntouched = ({ resultsJSON, testStatus }: Test): boolean =>
  !testStatus && (!resultsJSON || resultsJSON === '{}')

const isEarlier = (a: Test, b: Test): boolean => `${a.testDate} ${a.testID}` < `${b.testDate} ${b.testID}`

/** What a user may have said of the appliance without testing it. */
const details = ['assetName', 'siteID', 'locationID'] as const

/** The appliance's other test in the job to which an untouched one gives way: on every device the same. */
export const testInsteadOf = (untouched: Test, tests: readonly Test[]): Test | undefined =>
  tests.find(
    (other) =>
      other.assetID === untouched.assetID &&
      other.inspectionID === untouched.inspectionID &&
      other.testID !== untouched.testID &&
      other.testName === applianceTest &&
      other.statusCode === openTest &&
      (!isUntouched(other) || isEarlier(other, untouched)) &&
      details.every((field) => !untouched[field] || untouched[field] === other[field]),
  )

/** Not named as a change of the user's: what a colleague has found with the test meanwhile wins over it. */
function takeOffList(test: Test & { [changedFields]?: string[] | undefined }): void {
  const named = test[changedFields]
  changeTest(test, { statusCode: csDeleted })
  test[changedFields] = named
}

export const untouchedTestsGiveWay: Rule = {
  tables: ['test'],
  async settle(changes, { read, change }) {
    if (!changes.some(({ sStore, arrived }) => arrived && sStore === 'test')) return
    const ofAppliance = new Map<string | null, Test[]>()
    for (const test of await read('test'))
      if (test.testName === applianceTest && test.statusCode === openTest)
        ofAppliance.set(test.assetID, [...(ofAppliance.get(test.assetID) ?? []), test])
    const second = [...ofAppliance.values()].flatMap((tests) =>
      tests.filter((test) => isUntouched(test) && testInsteadOf(test, tests)),
    )
    await change('test', second, takeOffList)
  },
}

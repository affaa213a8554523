import { getNextGuid } from '#base'
import { masterCompanyAtomicTest, masterCompanyTestGroup } from '#records'
import { setStore } from '#store'
import { freeCopyName } from './copy-rules.ts'
import { newRecord, status } from './statuses.ts'
import { readAtomicTests, readTestGroups } from './test-groups.ts'

/** Copies a group with the tests that are switched on in it. Answers the id of the copy. */
export async function copyTestGroup(sourceID: string): Promise<string> {
  const [groups, tests] = await Promise.all([readTestGroups(), readAtomicTests(sourceID)])
  const source = groups.find(({ companyTestGroupID }) => companyTestGroupID === sourceID)
  if (!source) throw new Error(`The company has no test group ${sourceID}`)
  const now = new Date()
  const companyTestGroupID = getNextGuid()
  const common = {
    ...newRecord(),
    companyID: source.companyID,
    companyTestGroupID,
    createDate: now,
    lastUpdatedDate: now,
  }

  // The tests first: a group that lacks some of them would pass appliances that its source fails.
  await setStore(
    'companyAtomicTest',
    tests
      .filter(({ statusCode }) => statusCode !== status.deleted)
      .map(({ testType, testSubtype, duration, testLimit, repetition }) =>
        masterCompanyAtomicTest({
          ...common,
          ...{ testType, testSubtype, duration, testLimit, repetition },
          companyAtomicTestID: getNextGuid(),
        }),
      ),
  )
  await setStore('companyTestGroup', [
    masterCompanyTestGroup({
      ...common,
      testGroupShortname: freeCopyName(
        source.testGroupShortname,
        groups.map(({ testGroupShortname }) => testGroupShortname),
      ),
      testGroupDescription: source.testGroupDescription,
      class: source.class,
      voltageOutput: source.voltageOutput,
      provenance: 'Orvanta',
    }),
  ])
  return companyTestGroupID
}

import { queue } from '#base'
import { testsClass } from '#content'
import {
  changedFields,
  changeTest,
  clearMarker,
  documentKey,
  type MasterCompanyAtomicTest,
  type Test,
  type Values,
} from '#records'
import { getIDBStoreFromPrimaryKeyP, getIDBStoreInclEmptyP, getLocalStore, updateIDBStoreRecord } from '#store'
import { keepOnList } from '#test-records'
import { isDecisive, keysOf } from './kinds.ts'
import { type Results, testsWithoutLine } from './rows.ts'
import { type Plan, updateOverallStatus } from './status.ts'

export const EmptyPATObject = (): Results => ({})

/** Nothing for a text that is no document: it is never written over. */
export function resultsOf({ resultsJSON }: Pick<Test, 'resultsJSON'>): Results | undefined {
  try {
    const results: unknown = resultsJSON ? JSON.parse(resultsJSON) : EmptyPATObject()
    return results && typeof results === 'object' && !Array.isArray(results) ? (results as Results) : undefined
  } catch {
    return undefined
  }
}

/** Changes of tests run one after the other, in the order in which the user made them. */
const inTurn = queue()

/** The test with every change that was asked for before. */
export const readTest = (testID: string | null): Promise<Test | undefined> =>
  inTurn(async () => (testID ? getIDBStoreFromPrimaryKeyP('test', testID) : undefined))

export async function getPATTestResultJSON(testID: string | null): Promise<Results | undefined> {
  const test = await readTest(testID).catch(() => undefined)
  return test && resultsOf(test)
}

export const updatePATtestDate = (now = new Date()) => ({
  testDate: now.toISOString(),
  testTime: now.toTimeString().slice(0, 8),
})

export type TestOfGroup = MasterCompanyAtomicTest & { ofClass?: unknown }

/** Each with the class that its group is for. */
export async function readAtomicTests(): Promise<TestOfGroup[]> {
  const [tests, groups] = await Promise.all([
    getIDBStoreInclEmptyP('companyAtomicTest'),
    getIDBStoreInclEmptyP('companyTestGroup'),
  ])
  const classes = new Map(groups.map((group) => [group.companyTestGroupID, group.class]))
  return tests.map((test) => ({ ...test, ofClass: classes.get(test.companyTestGroupID) }))
}

export const isInUse = ({ statusCode }: { statusCode: string | null }): boolean =>
  statusCode === 'O' || statusCode === 'A'

/**
 * An import or a colleague may have changed the class and left the group, or the group has another class since: that of
 * Class II would pass an appliance whose earth nobody has tested.
 */
export const planOf = ({ assetType, companyTestGroupID }: JudgedBy, all: readonly TestOfGroup[]): Plan => ({
  assetType,
  atomicTests: all.filter(
    (each) =>
      companyTestGroupID &&
      each.companyTestGroupID === companyTestGroupID &&
      isInUse(each) &&
      (!each.ofClass || testsClass(each.ofClass, assetType)),
  ),
})

/** What a test is judged by. */
type JudgedBy = Pick<Test, 'assetType' | 'companyTestGroupID'>

export const isAlike = (a: JudgedBy, b: JudgedBy): boolean =>
  (a.assetType || null) === (b.assetType || null) && (a.companyTestGroupID || null) === (b.companyTestGroupID || null)

export type Noted = Test & { [changedFields]?: string[] }

/** Notes the keys that the user changed in place of the whole document: a colleague may be at work on other lines. */
function store(test: Noted, values: Values<Test>, keys: readonly string[]): Test {
  const before = test[changedFields] ?? []
  changeTest(test, values)
  if (before.includes('resultsJSON')) return test
  const fields = (test[changedFields] ?? []).filter((name) => name !== 'resultsJSON')
  test[changedFields] = [...new Set([...fields, ...keys.map((key) => documentKey('resultsJSON', key))])]
  return test
}

/** Stands among the changed keys beside that of a line whose fail the user has seen and lifted. */
export const liftedFail = (key: string): string => `${key} lifted`

export const changedKeys = (before: Results, after: Results): string[] =>
  Object.keys(after).filter((key) => after[key] !== before[key])

/**
 * The one way to change the results of a test. The change, the results that follow from it, the states of the sections
 * and the status of the test are stored in one transaction, together with the date and time of now or, where the class
 * or the group changes, with these. What leaves all as it was writes nothing.
 * Returns the stored test, or `undefined` when the device has none with this id; rejects when it was not kept.
 */
export const changeResults = (
  testID: string | null,
  change: (results: Results, plan: Plan, former: Plan) => void,
  judgedBy?: JudgedBy,
): Promise<Test | undefined> =>
  inTurn(async () => {
    if (!testID) return undefined
    const all = await readAtomicTests()
    const changed = (test: Test): Test => {
      const results = resultsOf(test)
      if (!results) throw new Error(`The results of test ${testID} cannot be read`)
      const [former, plan] = [planOf(test, all), planOf({ ...test, ...judgedBy }, all)]
      let keys: string[] = []
      let lifted: string[] = []
      const testStatus = updateOverallStatus(results, plan, () => {
        const before = { ...results }
        change(results, plan, former)
        keys = changedKeys(before, results)
        // A result follows its reading later.
        lifted = keys
          .flatMap((key) => [key, keysOf(key).result])
          .filter((key) => before[key] === 'F')
          .map(liftedFail)
      })
      const isAsBefore = judgedBy
        ? isAlike(test, judgedBy) && testStatus === (test.testStatus || 'S')
        : keys.length === 0
      if (isAsBefore) return test
      // Anything else, like the interval to the next test, says nothing about the appliance.
      if (!judgedBy && !keys.some(isDecisive)) {
        const own = Object.fromEntries(keys.map((key) => [key, results[key]]))
        return store(
          test,
          { ...updatePATtestDate(), resultsJSON: JSON.stringify({ ...resultsOf(test), ...own }) },
          keys,
        )
      }
      const fields = judgedBy
        ? {
            assetType: judgedBy.assetType || clearMarker,
            companyTestGroupID: judgedBy.companyTestGroupID || clearMarker,
          }
        : { ...updatePATtestDate(), instrumentID: test.instrumentID ?? getLocalStore('PAT_local_testInstrument') }
      const stored = store(test, { ...fields, resultsJSON: JSON.stringify(results), testStatus }, [...keys, ...lifted])
      return judgedBy ? stored : keepOnList(stored)
    }
    return updateIDBStoreRecord('test', changed, testID, undefined)
  })

/**
 * No appliance passes by a group that asks for more tests of a kind than the results hold. A pass in the open job may
 * come from an older app, or be older than the group's second test.
 */
export async function judgeFormerPasses(): Promise<void> {
  const all = await readAtomicTests()
  const lacksLine = ({ ofClass, companyTestGroupID }: TestOfGroup): boolean => {
    const { assetType, atomicTests } = planOf({ assetType: String(ofClass), companyTestGroupID }, all)
    return testsWithoutLine(assetType, atomicTests).length > 0
  }
  const groups = new Set(all.filter(lacksLine).map(({ companyTestGroupID }) => companyTestGroupID))
  if (groups.size === 0) return
  const ofJob = (await getIDBStoreInclEmptyP('test')).filter(
    ({ inspectionID }) => inspectionID === getLocalStore('inspectionID'),
  )
  for (const test of ofJob)
    if (test.testStatus === 'P' && groups.has(test.companyTestGroupID)) await changeResults(test.testID, () => {}, test)
}

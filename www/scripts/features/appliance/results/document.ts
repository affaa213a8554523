import { decodeHTML, queue } from '#base'
import { testsClass } from '#content'
import {
  changedFields,
  changeTest,
  clearMarker,
  documentKey,
  isLive,
  type MasterCompanyAtomicTest,
  type Test,
  type Values,
  yielding,
} from '#records'
import { getIDBStoreFromPrimaryKeyP, getIDBStoreInclEmptyP, getLocalStore, updateIDBStoreRecord } from '#store'
import type { Copies, Judge } from '#sync'
import { hasFailed, keepOnList, measured } from '#test-records'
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

type TestOfGroup = MasterCompanyAtomicTest & { ofClass?: unknown }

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

const isAlike = (a: JudgedBy, b: JudgedBy): boolean =>
  (a.assetType || null) === (b.assetType || null) && (a.companyTestGroupID || null) === (b.companyTestGroupID || null)

type Noted = Test & { [changedFields]?: string[] }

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
const liftedFail = (key: string): string => `${key} lifted`

const changedKeys = (before: Results, after: Results): string[] =>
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
        : updatePATtestDate()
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

/** What is made of an insulation test's result, and the verdict, which is given by hand. */
const ofResult = ['resultsJSON', 'testType', 'oGraph', 'vGraph', 'aGraph', 'testStatus'] as const
const ofTester = ['instrumentID', 'blobStoreFileRef'] as const

const isAsCorrected = (a: Test, b: Test): boolean =>
  String(a.tempCorrectionFactor ?? '') === String(b.tempCorrectionFactor ?? '')

const resultOf = (test: Test | undefined): string => measured(decodeHTML(test?.resultsJSON))

function hasNewResult(before: Test, after: Test): boolean {
  if (after.testName === 'PAT') return changedKeys(resultsOf(before) ?? {}, resultsOf(after) ?? {}).some(isDecisive)
  return resultOf(after) !== resultOf(before) || (after.testStatus || '') !== (before.testStatus || '')
}

/** Who takes a test off the list speaks of what he saw: with a result that a colleague has given it since it stays. */
const keptWithResult = ({ online, local }: Copies<Noted>, joined: Noted): Test =>
  !isLive(joined) && isLive(online) && hasNewResult(local, joined) ? yielding(online, joined, 'statusCode') : joined

/**
 * The verdict of an insulation test stays with the result that it speaks of. A fail stands, unless who has passed the
 * test knew of it. Who has only corrected a result for its temperature has measured nothing.
 */
function withOwnVerdict({ online, merged, local, seen }: Copies<Test>): Test {
  const [theirs, own, before] = [online, local, seen].map(resultOf)
  const isSeen = (test: Test): boolean =>
    (test.testStatus || '') === (seen?.testStatus || '') && resultOf(test) === before
  if (own === theirs) {
    const isLifted = online.testStatus === 'F' && merged.testStatus === 'P' && !isSeen(online)
    return isLifted ? { ...merged, testStatus: 'F' } : merged
  }
  const isNewFail = (test: Test): boolean =>
    !isSeen(test) && (test.testStatus === 'F' || (!test.testStatus && hasFailed(JSON.parse(resultOf(test)))))
  const isMeasured = own !== before
  const isOwn = isNewFail(local) || (isMeasured && !isNewFail(online))
  const standing = isOwn ? local : online
  // The tester may have been chosen by hand: it gives way only together with what was measured.
  const fields = [...ofResult, ...(isOwn === isMeasured ? [] : ofTester)]
  const result = Object.fromEntries(fields.map((field) => [field, standing[field]]))
  // The next page that shows the test draws it anew.
  return { ...merged, ...result, ...(!isAsCorrected(standing, merged) && { oGraph: '' }) }
}

/** A line that a colleague has failed stands, like a cut flex, unless who has passed it had seen that. */
function withUnseenFails(theirs: Results, joined: Results, { local, seen }: Copies<Noted>): Results {
  const isSeen = (key: string): boolean | undefined =>
    seen?.testStatus === 'F' && local[changedFields]?.includes(documentKey('resultsJSON', liftedFail(key)))
  const failed = Object.keys(theirs)
    .filter((key) => theirs[key] === 'F' && !isSeen(key))
    .flatMap((key) => [key.replace(/Result$/, ''), key])
  return { ...joined, ...Object.fromEntries(failed.map((key) => [key, theirs[key]])) }
}

/** A line that the device did not touch stays as the colleague found it. */
function withJoinedResults(copies: Copies<Test>, all: readonly TestOfGroup[]): Test {
  const { online, merged } = copies
  const [results, joined] = [resultsOf(online), resultsOf(merged)]
  const { testDate, testTime } = (online.testDate ?? '') > (merged.testDate ?? '') ? online : merged
  const isJudged = !isAlike(merged, online) || changedKeys(results ?? {}, joined ?? {}).some(isDecisive)
  if (!results || !joined || !isJudged) return { ...merged, testDate, testTime, testStatus: online.testStatus }
  const own = withUnseenFails(results, joined, copies)
  const testStatus = updateOverallStatus(results, planOf(merged, all), () => Object.assign(results, own))
  return { ...merged, testDate, testTime, resultsJSON: JSON.stringify(results), testStatus }
}

/** Judges a test anew that the sync has put together from the service's copy and the changes of this device. */
export async function judgeMergedTests(): Promise<Judge<Test>> {
  const all = await readAtomicTests()
  return (copies) =>
    keptWithResult(copies, copies.merged.testName === 'PAT' ? withJoinedResults(copies, all) : withOwnVerdict(copies))
}

import { queue } from '#base'
import { changedFields, changeTest, type MasterCompanyAtomicTest, type Test, type Values } from '#records'
import { getIDBStoreFromPrimaryKeyP, getIDBStoreInclEmptyP, updateIDBStoreRecord } from '#store'
import type { Results } from './rows.ts'
import { type Plan, settle } from './status.ts'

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

export const readAtomicTests = (): Promise<MasterCompanyAtomicTest[]> => getIDBStoreInclEmptyP('companyAtomicTest')

export const isInUse = ({ statusCode }: { statusCode: string | null }): boolean =>
  statusCode === 'O' || statusCode === 'A'

export const planOf = ({ assetType, companyTestGroupID }: Test, all: readonly MasterCompanyAtomicTest[]): Plan => ({
  assetType,
  atomicTests: all.filter(
    (each) => companyTestGroupID && each.companyTestGroupID === companyTestGroupID && isInUse(each),
  ),
})

/** The status follows from these. The sync must never put one device's status beside another's readings. */
const judgedTogether = ['resultsJSON', 'testStatus', 'assetType', 'companyTestGroupID']

/**
 * The one way to change the results of a test. The change, the results that follow from it, the states of the sections
 * and the status of the test are stored in one transaction, together with `fields`: by default the date and time of now.
 * Returns the stored test, or `undefined` when the device has none with this id; rejects when it was not kept.
 */
export const changeResults = (
  testID: string | null,
  change: (results: Results, plan: Plan) => void,
  fields: Values<Test> = updatePATtestDate(),
): Promise<Test | undefined> =>
  inTurn(async () => {
    if (!testID) return undefined
    const all = await readAtomicTests()
    const judged = (test: Test): Test => {
      const results = resultsOf(test)
      if (!results) throw new Error(`The results of test ${testID} cannot be read`)
      const plan = planOf(changeTest(test, fields), all)
      const testStatus = settle(results, plan, () => change(results, plan))
      const changed: Test & { [changedFields]?: string[] } = changeTest(test, {
        resultsJSON: JSON.stringify(results),
        testStatus,
      })
      changed[changedFields] = [...new Set([...(changed[changedFields] ?? []), ...judgedTogether])]
      return changed
    }
    return updateIDBStoreRecord('test', judged, testID, undefined)
  })

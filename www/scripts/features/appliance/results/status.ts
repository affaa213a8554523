/** How a results document comes to its pass or fail. Nothing here looks at the page. */
import { applianceClass } from '#content'
import { isBlank, judge, type Outcome } from './judge.ts'
import { isDecisive, testerResult, visualChecks } from './kinds.ts'
import { type AtomicTest, hasLimit, type ResultRow, type Results, resultRows, testsWithoutLine } from './rows.ts'

/** What a test is judged by. */
export interface Plan {
  assetType: string | null
  /** The live atomic tests of its test group. */
  atomicTests: readonly AtomicTest[]
}

export const rowsOf = ({ assetType, atomicTests }: Plan, results: Results): ResultRow[] =>
  resultRows(assetType, atomicTests, results)

export const verdictOf = (row: ResultRow, results: Results): Outcome | undefined =>
  judge(results[row.reading], results[row.limit], row.kind)

/** A fail wins over everything; a pass needs all of them, and at least one. */
function worst(outcomes: readonly unknown[]): Outcome {
  if (outcomes.includes('F')) return 'F'
  return outcomes.length > 0 && outcomes.every((outcome) => outcome === 'P') ? 'P' : 'S'
}

/** The group's limit where the document has none, and "not decided" for every line without a result. */
export function setMissingValuesInJsonResults(results: Results, plan: Plan): void {
  for (const { kind, limit, result, asked } of rowsOf(plan, results)) {
    if (hasLimit(kind) && !results[limit] && !isBlank(asked?.testLimit)) results[limit] = String(asked?.testLimit)
    results[result] ||= 'S'
  }
}

/**
 * A limit of the former test group gives way to the new one's. One that the user or a tester gave stays, unless a group
 * of the company has the same and the new one is stricter: it may be left from a group before the former one.
 */
export function takeLimitsOfGroup(results: Results, plan: Plan, former: Plan, ofCompany: readonly AtomicTest[]): void {
  const given = new Map(rowsOf(former, results).map(({ limit, asked }) => [limit, asked?.testLimit]))
  for (const { kind, limit, asked } of rowsOf(plan, results)) {
    if (isBlank(asked?.testLimit)) continue
    const [stored, own] = [results[limit], String(asked?.testLimit)]
    const isOfGroup = ofCompany.some((test) => test.testType === asked?.testType && String(test.testLimit) === stored)
    if (String(given.get(limit)) === stored || (isOfGroup && judge(stored, own, kind) === 'F')) results[limit] = own
  }
}

/** Whether anything was measured, ticked or crossed. */
export const hasFindings = (results: Results): boolean =>
  Object.entries(results).some(
    ([key, value]) => isDecisive(key) && !/limit$/i.test(key) && !isBlank(value) && value !== 'S',
  )

/**
 * Without a test group nobody has said what there is to measure, and what has no line nobody has measured: then a class
 * can fail, but not pass.
 */
function stateOfClass(results: Results, plan: Plan): Outcome {
  const tester = results[testerResult]
  const state = worst([...rowsOf(plan, results).map(({ result }) => results[result]), ...(tester ? [tester] : [])])
  const { assetType, atomicTests } = plan
  const isWhole = atomicTests.length > 0 && testsWithoutLine(assetType, atomicTests).length === 0
  return state === 'P' && !isWhole ? 'S' : state
}

export const sectionStates = (results: Results, plan: Plan): { visual: Outcome; ofClass: Outcome } => ({
  visual: worst(Object.keys(visualChecks).map((key) => results[key])),
  ofClass: stateOfClass(results, plan),
})

function outcomeOf(row: ResultRow, before: Results, after: Results): Results[string] {
  const [isNewReading, isNewLimit, isNewResult] = [row.reading, row.limit, row.result].map(
    (key) => String(before[key] ?? '') !== String(after[key] ?? ''),
  )
  const verdict = verdictOf(row, after)
  // The old result spoke of the old reading.
  if (isNewReading && !isNewResult) return verdict ?? 'S'
  // A pass that a limit has given goes with it.
  if (!verdict) return !isNewResult && after[row.result] === 'P' && verdictOf(row, before) ? 'S' : after[row.result]
  // Else a reading can make a result worse, but not better: a tester may have failed it for more than its figure.
  const hasOtherFault = before[row.result] === 'F' && verdictOf(row, before) !== 'F'
  return isNewLimit && !isNewResult && !hasOtherFault ? verdict : worst([verdict, after[row.result]])
}

/** Makes a change, and brings results and section states in line with it. Answers the status of the whole test. */
export function updateOverallStatus(results: Results, plan: Plan, change?: (results: Results) => void): Outcome {
  setMissingValuesInJsonResults(results, plan)
  const before = { ...results }
  change?.(results)
  setMissingValuesInJsonResults(results, plan)

  // A line that only its reading kept on the page takes its result with it.
  const rows = [...rowsOf(plan, before), ...rowsOf(plan, results)]
  Object.assign(results, Object.fromEntries(rows.map((row) => [row.result, outcomeOf(row, before, results)])))

  const { visual, ofClass } = sectionStates(results, plan)
  const statusKey = applianceClass(plan.assetType)?.statusKey
  results.visualOverallStatus = visual === 'S' ? null : visual
  if (statusKey) results[statusKey] = ofClass === 'S' ? null : ofClass
  return worst([visual, ofClass])
}

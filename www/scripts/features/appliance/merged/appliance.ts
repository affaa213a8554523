/** The results of an appliance that two people have changed side by side. */
import { changedFields, documentKey, type Test } from '#records'
import type { Copies } from '#sync'
import {
  changedKeys,
  isAlike,
  liftedFail,
  type Noted,
  planOf,
  resultsOf,
  type TestOfGroup,
} from '../results/document.ts'
import { isDecisive } from '../results/kinds.ts'
import type { Results } from '../results/rows.ts'
import { updateOverallStatus } from '../results/status.ts'

/** A line that a colleague has failed stands, like a cut flex, unless who has passed it had seen that. */
function withUnseenFails(theirs: Results, joined: Results, { local, seen }: Copies<Noted>): Results {
  const known = (seen && resultsOf(seen)) ?? {}
  const isLifted = (key: string) => local[changedFields]?.includes(documentKey('resultsJSON', liftedFail(key)))
  // What had failed may have been measured again, and failed again.
  const isSame = (reading: string): boolean => !(reading in known) || known[reading] === theirs[reading]
  const isSeen = (key: string): boolean | undefined =>
    seen?.testStatus === 'F' && isSame(key.replace(/Result$/, '')) && (known[key] === 'F' || isLifted(key))
  const failed = Object.keys(theirs)
    .filter((key) => theirs[key] === 'F' && !isSeen(key))
    .flatMap((key) => [key.replace(/Result$/, ''), key])
  return { ...joined, ...Object.fromEntries(failed.map((key) => [key, theirs[key]])) }
}

/** A line that the device did not touch stays as the colleague found it. */
export function withJoinedResults(copies: Copies<Test>, all: readonly TestOfGroup[]): Test {
  const { online, merged } = copies
  const [results, joined] = [resultsOf(online), resultsOf(merged)]
  const { testDate, testTime } = (online.testDate ?? '') > (merged.testDate ?? '') ? online : merged
  const isJudged = !isAlike(merged, online) || changedKeys(results ?? {}, joined ?? {}).some(isDecisive)
  if (!results || !joined || !isJudged) return { ...merged, testDate, testTime, testStatus: online.testStatus }
  const own = withUnseenFails(results, joined, copies)
  const testStatus = updateOverallStatus(results, planOf(merged, all), () => Object.assign(results, own))
  return { ...merged, testDate, testTime, resultsJSON: JSON.stringify(results), testStatus }
}

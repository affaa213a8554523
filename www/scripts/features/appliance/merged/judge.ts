/** What becomes of a test that two people have changed side by side. */
import { isLive, type Test, yielding } from '#records'
import type { Copies, Judge } from '#sync'
import { keepOnList } from '#test-records'
import { changedKeys, type Noted, readAtomicTests, resultsOf } from '../results/document.ts'
import { hasFindings } from '../results/status.ts'
import { withJoinedResults } from './appliance.ts'
import { resultOf, withOwnVerdict } from './insulation.ts'

function hasNewResult(before: Test, after: Test): boolean {
  if (after.testName === 'PAT') {
    const [former, results] = [resultsOf(before) ?? {}, resultsOf(after) ?? {}]
    return hasFindings(Object.fromEntries(changedKeys(former, results).map((key) => [key, results[key]])))
  }
  return resultOf(after) !== resultOf(before) || (after.testStatus || '') !== (before.testStatus || '')
}

/** Who takes a test off the list speaks of what he saw: with a result that he does not know it stays. */
function keptWithResult({ online, local }: Copies<Noted>, joined: Noted): Test {
  if (isLive(joined)) return joined
  if (isLive(online)) return hasNewResult(local, joined) ? yielding(online, joined, 'statusCode') : joined
  return isLive(local) && hasNewResult(online, joined) ? keepOnList({ ...joined }) : joined
}

/** Judges a test anew that the sync has put together from the service's copy and the changes of this device. */
export async function judgeMergedTests(): Promise<Judge<Test>> {
  const all = await readAtomicTests()
  return (copies) =>
    keptWithResult(copies, copies.merged.testName === 'PAT' ? withJoinedResults(copies, all) : withOwnVerdict(copies))
}

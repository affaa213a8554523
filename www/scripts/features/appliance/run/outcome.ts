/** What a tester has found becomes the result of a test, as if it had been typed. */
import { phrases } from '#texts'
import { changeResults, resultsOf } from '../results/document.ts'
import { judge, type Outcome } from '../results/judge.ts'
import type { AtomicKind } from '../results/kinds.ts'
import { hasLimit, type ResultRow } from '../results/rows.ts'

export interface Found {
  hasPassed: boolean
  reading: string
}

const size = (reading: string): number => Number.parseFloat(reading.replace(/^[\s<>]+/, '').replace(',', '.'))

/** The one that says most against the appliance. */
function worstReading(readings: readonly string[], { comparisonType }: AtomicKind): string {
  const sorted = readings.filter((reading) => Number.isFinite(size(reading))).sort((a, b) => size(a) - size(b))
  return (comparisonType === 'LESS-THAN' ? sorted.at(-1) : sorted[0]) ?? ''
}

/**
 * One result for all sockets of a lead: a fail of any decides, a pass needs every one. Nothing while sockets are still
 * to be tested.
 */
export function joined(
  all: readonly (Found | undefined)[],
  kind: AtomicKind,
): { outcome: Outcome; reading: string } | undefined {
  const found = all.filter((each) => each !== undefined)
  const failed = found.filter(({ hasPassed }) => !hasPassed)
  if (failed.length === 0 && found.length < all.length) return undefined
  const outcome = failed.length > 0 ? 'F' : 'P'
  if (kind.comparisonType === 'PASS-FAIL') return { outcome, reading: outcome === 'P' ? phrases.Pass : phrases.Fail }
  const readings = (failed.length > 0 ? failed : found).map(({ reading }) => reading)
  return { outcome, reading: hasLimit(kind) ? worstReading(readings, kind) : '' }
}

/** Answers the result as it was stored: without a limit a reading decides nothing. Rejects when it was not kept. */
export async function keepOutcome(
  testID: string | null,
  { kind, reading, limit, result }: ResultRow,
  found: { outcome: Outcome; reading: string },
): Promise<unknown> {
  // The former result goes first: it would count as the new one where both are the same.
  await changeResults(testID, (results) => Object.assign(results, { [reading]: '', [result]: 'S' }))
  const test = await changeResults(testID, (results) => {
    const verdict = hasLimit(kind) ? (judge(found.reading, results[limit], kind) ?? 'S') : 'P'
    Object.assign(results, { [reading]: found.reading, [result]: found.outcome === 'P' ? verdict : found.outcome })
  })
  if (!test) throw new Error(`The device has no test ${testID}`)
  return resultsOf(test)?.[result]
}

/** What a tester has found becomes the result of a test, as if it had been typed. */
import { phrases } from '#texts'
import { changeResults, resultsOf } from '../results/document.ts'
import { judge, type Outcome } from '../results/judge.ts'
import type { AtomicKind } from '../results/kinds.ts'
import { hasLimit, type ResultRow, type Results } from '../results/rows.ts'

export interface Found {
  outcome: Outcome
  reading: string
}

const size = (reading: string): number => Number.parseFloat(reading.replace(/^[\s<>]+/, '').replace(',', '.'))

/** The one that says most against the appliance. */
function worstReading(readings: readonly string[], { comparisonType }: AtomicKind): string {
  const sorted = readings.filter((reading) => Number.isFinite(size(reading))).sort((a, b) => size(a) - size(b))
  return (comparisonType === 'LESS-THAN' ? sorted.at(-1) : sorted[0]) ?? ''
}

/**
 * One result for all sockets of a lead: a fail of any decides, then one that could not be tested; a pass needs every
 * one. Nothing while sockets are still to be tested.
 */
export function joined(all: readonly (Found | undefined)[], kind: AtomicKind): Found | undefined {
  const found = all.filter((each) => each !== undefined)
  const outcome = (['F', 'S'] as const).find((one) => found.some((each) => each.outcome === one)) ?? 'P'
  if (outcome === 'S') return { outcome, reading: '' }
  if (outcome === 'P' && found.length < all.length) return undefined
  if (kind.comparisonType === 'PASS-FAIL') return { outcome, reading: outcome === 'P' ? phrases.Pass : phrases.Fail }
  const readings = found.filter((each) => each.outcome === outcome).map(({ reading }) => reading)
  return { outcome, reading: hasLimit(kind) ? worstReading(readings, kind) : '' }
}

/** Answers the result as it was stored: without a limit a reading decides nothing. Rejects when it was not kept. */
export async function keepOutcome(
  testID: string | null,
  { kind, reading, limit, result }: ResultRow,
  found: Found,
): Promise<unknown> {
  // The former result goes first: it would count as the new one where both are the same.
  const cleared = await changeResults(testID, (results) => {
    // A fail outlasts a test that could not be carried out.
    if (found.outcome !== 'S' || results[result] !== 'F') Object.assign(results, { [reading]: '', [result]: 'S' })
  })
  const decide = (results: Results): void => {
    const verdict = hasLimit(kind) ? (judge(found.reading, results[limit], kind) ?? 'S') : 'P'
    Object.assign(results, { [reading]: found.reading, [result]: found.outcome === 'P' ? verdict : found.outcome })
  }
  const test = found.outcome === 'S' ? cleared : await changeResults(testID, decide)
  if (!test) throw new Error(`The device has no test ${testID}`)
  return resultsOf(test)?.[result]
}

/** What the user's entries make of a results document. */
import { judge, type Outcome, twoDecimals } from './judge.ts'
import { hasLimit, type Results } from './rows.ts'
import { type Plan, rowsOf, verdictOf } from './status.ts'

/** A reading, a limit or a choice from a list. */
export function enter(results: Results, plan: Plan, key: string, text: string): void {
  const row = rowsOf(plan, results).find(({ kind, reading, limit }) => hasLimit(kind) && [reading, limit].includes(key))
  if (!row || key.includes('limit')) results[key] = text.trim()
  else if (key === row.reading)
    results[key] = twoDecimals(text, row.kind.unit, (reading) => judge(reading, results[row.limit], row.kind))
  // A limit is filled up with zeros, but never rounded.
  else results[key] = twoDecimals(text, row.kind.unit, (limit) => Number.parseFloat(limit.replace(',', '.')))
}

/**
 * A text that was cut off while it was typed: "0" may have been the start of "0.5". False where it would pass the
 * appliance, now or as a limit of what is measured next: then nothing changes, and the user has to complete it.
 */
export function enterCutOff(results: Results, plan: Plan, key: string, text: string): boolean {
  const before = results[key]
  enter(results, plan, key, text)
  const row = rowsOf(plan, results).find(({ reading, limit }) => [reading, limit].includes(key))
  if (!row || (key === row.reading && verdictOf(row, results) !== 'P')) return true
  results[key] = before
  return false
}

/** Pass, skip or fail by hand. False where a reading says otherwise: then nothing changes. */
export function choose(results: Results, plan: Plan, key: string, outcome: Outcome): boolean {
  const row = rowsOf(plan, results).find(({ result }) => result === key)
  const verdict = row && verdictOf(row, results)
  if (verdict && verdict !== outcome) return false
  results[key] = outcome
  return true
}

/**
 * Passes all that nothing speaks against: who crosses a cracked plug and then passes the rest must not pass the plug.
 * False when a reading has kept a line from passing.
 */
export function passAll(results: Results, plan: Plan, keys: readonly string[]): boolean {
  const measured = rowsOf(plan, results).filter(({ reading }) => results[reading])
  const isByHand = (key: string) => !measured.some(({ result }) => result === key)
  return keys.map((key) => (results[key] === 'F' ? isByHand(key) : choose(results, plan, key, 'P'))).every(Boolean)
}

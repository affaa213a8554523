/*
 * Asks `mayLose` about finding 'o' and lets its text change before the yes arrives. The same new
 * text goes in by two ways, and only the one through `editObservationLocal` still lets the finding
 * go.
 */
import { expect, test } from 'vitest'
import { editObservationLocal, observation } from '#records'
import { getLocalStore, setStore } from '#store'
import { mayLose } from './observations.ts'

const write = (observationText: string) =>
  setStore('observation', [{ ...(getLocalStore('observation')?.[0] ?? observation({})), observationText }])

test.each<[whose: string, change: () => Promise<unknown>, isLost: boolean]>([
  [
    'goes with the own last words of whoever agrees',
    () => editObservationLocal('o', { observationText: 'Live parts' }),
    true,
  ],
  ["stays with a colleague's words", () => write('Live parts'), false],
])('a finding %s that have come into it since the question', async (_, change, isLost) => {
  void setStore('observation', [observation({ observationGUID: 'o', observationText: 'Loose cover' })])
  // `mayLose` takes its snapshot in the call itself, so the change, put off to a microtask, comes
  // after it and before the yes.
  const changed = Promise.resolve().then(change)
  const answer = changed.then(() => true)
  expect(await mayLose('o', answer)).toBe(isLost)
})

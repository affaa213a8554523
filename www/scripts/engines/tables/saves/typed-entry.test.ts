import { expect, test } from 'vitest'
import { entryFor } from './typed-entry.ts'

const ratings = ['', '6', '10', '16', '1.0', '60947-2', 'Other']

test.each([
  ['6', '6'],
  ['1', '1.0'],
  ['16', '16'],
  ['1,0', '1.0'],
  ['60947', undefined],
  ['60947-', '60947-2'],
  ['33', undefined],
  ['o', 'Other'],
])('typing "%s" in a list chooses %s', (typed, chosen) => {
  expect(ratings[entryFor(ratings, typed)]).toBe(chosen)
})

import { expect, test } from 'vitest'
import { nextNumber } from './next-number.ts'

test.each([
  ['A0099', 'A0100'],
  ['PAT99', 'PAT100'],
  ['0009', '0010'],
  ['ABC', 'ABC1'],
  ['A9B', 'A9B1'],
  ['50123456789012345678', '50123456789012345679'],
])('after %s comes %s', (last, next) => {
  expect(nextNumber(last)).toBe(next)
})

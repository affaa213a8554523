import { expect, test } from 'vitest'
import { compareKeys } from './sorter.ts'

test.each([
  [
    ['>999', '', 'LIM', '200', '0,5', '<0.05', '999', '0.05'],
    ['<0.05', '0.05', '0,5', '200', '999', '>999', 'LIM', ''],
  ],
  [
    ['10L1', '2L2', '2L1'],
    ['2L1', '2L2', '10L1'],
  ],
  [
    ['01/02/2026', '15/01/2026', '31/12/2025'],
    ['31/12/2025', '15/01/2026', '01/02/2026'],
  ],
])('sorts %j', (keys, sorted) => expect([...keys].sort(compareKeys)).toEqual(sorted))

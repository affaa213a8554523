import { expect, test } from 'vitest'
import { marksFor } from './chart-scale.ts'

test.each([
  ['no values', [], false, [0, 0.2]],
  ['volts', [5080, 5082], false, [0, 2000, 4000, 6000]],
  ['nanoamps', [1.2e-9, 4e-10], false, [0, 5e-10, 1e-9, 1.5e-9]],
  ['a negative reading', [-0.3, 0.7], false, [-0.4, -0.2, 0, 0.2, 0.4, 0.6, 0.8]],
  ['a close-up', [74.78, 74.01], true, [74, 74.2, 74.4, 74.6, 74.8]],
  ['a close-up of one value', [1.02, 1.02], true, [1, 1.5]],
])('the scale encloses %s in round steps', (_name, values, closeUp, marks) => {
  expect(marksFor(values, closeUp)).toEqual(marks)
})

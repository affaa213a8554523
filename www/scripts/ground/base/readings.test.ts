import { expect, it } from 'vitest'
import { isAbove, isUnclear } from './index.ts'

it.each([
  ['1.38', '1.37', true],
  ['1.37', '1.37', false],
  ['9.9', '10', false],
  // As they are written on the continent.
  ['1,38', '1.37', true],
  ['1,30', '1,37', false],
  // A comma may part thousands: then the reading that fails counts.
  ['1,250', '200', true],
  ['1 620', '1.37', true],
  ["1'620", '200', true],
  ['1.620,5', '200', true],
  ['1e3', '1.37', true],
  ['.9e1', '1.37', true],
  ['1.2k', '200', true],
  ['1.2 kΩ', '1.67 kΩ', false],
  ['1.2 kOhm', '200', true],
  // With the unit sign and the digits that some keyboards have.
  ['1.2 k\u2126', '200', true],
  ['１．６２', '1.37', true],
  // Beyond the tester's range, as typed and as stored.
  ['>999', '1.37', true],
  ['&gt;300', 300, true],
  ['>20', '1667', undefined],
  ['> 200', '1.37', true],
  ['≥20', '1.37', true],
  ['&gt;= 20', '1.37', true],
  ['≥1.37', '1.37', undefined],
  ['≤1.37', '1.37', false],
  ['<= 5', '1.37', undefined],
  ['<0.05', '1.37', false],
  // An open circuit, also with a zero for the letter.
  ['OL', '1.37', true],
  ['> o.l.', '1.37', true],
  ['0L', '1.37', true],
  ['OL Ω', '1.37', true],
  ['O/L', '1.37', true],
  ['∞', '1667', true],
  ['O/C', '1.37', true],
  ['Open circuit', '1667', true],
  ['Infinity', '1667', true],
  ['-1.62', '1.37', true],
  ['−0.02', '1.37', false],
  ['0.35', 'OL', undefined],
  // A limit is often written with its sign.
  ['5', '≤1.37', true],
  ['1.9', '&lt; 1.37 Ω', true],
  ['0.35', '<= 1.37', false],
  ['5', '>1.37', undefined],
  // A reading for each phase.
  ['0.41/0.44/1.62', '1.37', true],
  ['0.41 / 0.44', '1.37', false],
  ['0.41/LIM', '1.37', undefined],
  ['0.41 0.44 1.62', '1.37', true],
  ['0.41, 0.44, 1.62', '1.37', true],
  ['0,41; 1,62', '1,37', true],
  ['0.41-1.62', '1.37', true],
  ['L1 0.41 L3 1.62', '1.37', true],
  ['0.41, 0.44 Ω', '1.37', false],
  ['1 250.5', '1667', false],
  ['Old', '1.37', undefined],
  ['N/A', '1.37', undefined],
  ['0.35', '', undefined],
  [null, '1.37', undefined],
])('whether %s is above %s: %s', (measured, limit, above) => expect(isAbove(measured, limit)).toBe(above))

it.each([
  ...[
    '1..62',
    '1. 62',
    '1.,62',
    '1l62',
    '1:62',
    'o.35',
    'l.62',
    '0.41/1..62',
    '0.35.1',
    '&gt;1..62',
    '0.35 at the socket',
    'q1.62',
    '(1.62)',
    "'1.62",
  ],
])('cannot rely on %s', (typed) => {
  expect(isUnclear(typed)).toBe(true)
  expect(isAbove(typed, '1.37')).toBeUndefined()
})

it.each([
  ...[
    '1.62',
    '1,62 Ω',
    '.9',
    '1.',
    '&gt;999',
    '1.2 kOhm',
    '0.2 MΩ',
    '299 ms',
    '1.2 s',
    '16 kA',
    '800 W/m²',
    '50 Hz',
    '21 °C',
    '21 C',
    '5 uA',
    '&gt;10 GΩ',
  ],
  ...['0.41/0.44/1.62', 'L1: 0.41, L3: 1.62', '1 620', 'OL', 'N/A', 'LIM', 'see note 3', 'No trip', 'x', '', null],
])('%s is a reading, or none', (typed) => expect(isUnclear(typed)).toBe(false))

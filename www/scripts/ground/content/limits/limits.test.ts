import { expect, test } from 'vitest'
import { tableRows } from '../table-text.ts'
import { lookUpMaxZss, type MaxZsRow } from './index.ts'
import table from './max-zs.tsv?raw'

/** A motor fuse "32M50" behaves as its second number says. */
const amps = (row: MaxZsRow) => Number(row.rating.split('M').pop())
const name = (row: MaxZsRow) => `${row.bsen} ${row.type} ${row.rating} A ${row.discTime} s = ${row.maxZs}`
const groups = (keyOf: (row: MaxZsRow) => unknown[]): MaxZsRow[][] =>
  [...new Set(lookUpMaxZss().map((row) => keyOf(row).join()))].map((key) =>
    lookUpMaxZss().filter((row) => keyOf(row).join() === key),
  )
const basis = tableRows<'basis'>(table).map((row) => row.basis)

test('a device has one limit; a larger one has a lower limit, a longer time never a lower one', () => {
  expect(
    lookUpMaxZss()
      .filter((row) => !(row.maxZs > 0 && ['0.4', '5'].includes(row.discTime)))
      .map(name),
  ).toEqual([])
  for (const rows of groups((row) => [row.bsen, row.type, row.rating, row.discTime]))
    expect(rows.map(name)).toHaveLength(1)
  for (const rows of groups((row) => [row.bsen, row.type, row.discTime])) {
    const bySize = [...rows].sort((a, b) => amps(a) - amps(b))
    const wrong = bySize.filter((row, i) => {
      const smaller = bySize[i - 1]
      return smaller && amps(row) > amps(smaller) && row.maxZs >= smaller.maxZs
    })
    expect(wrong.map(name)).toEqual([])
  }
  for (const rows of groups((row) => [row.bsen, row.type, row.rating])) {
    const [short, long] = ['0.4', '5'].map((time) => rows.find((row) => row.discTime === time))
    if (short && long) expect(long.maxZs, name(long)).toBeGreaterThanOrEqual(short.maxZs)
  }
})

test('a circuit-breaker trips at once: 0.95 x 230 V over its multiple of the rated current', () => {
  const multiple: Record<string, number> = { B: 5, C: 10, D: 20, 1: 4, 2: 7, 3: 10 }
  const breakers = lookUpMaxZss().filter((_, i) => basis[i] === 'formula')
  expect(breakers.length).toBeGreaterThan(300)
  const wrong = breakers.filter((row) => {
    const current = (multiple[row.type] ?? 0) * amps(row)
    return row.maxZs !== Math.round(21850 / current + 1e-9) / 100
  })
  expect(wrong.map(name)).toEqual([])
})

/** Limits in ohms as published before 2015, without the factor 0.95 for a low supply voltage. */
const before2015: Record<string, Record<number, number>> = {
  '88-2 0.4': { 6: 8.21, 10: 4.89, 16: 2.56, 20: 1.77, 25: 1.35, 32: 1.04 },
  '88-2 5': {
    6: 12.8,
    10: 7.19,
    16: 4.18,
    20: 2.95,
    25: 2.3,
    32: 1.84,
    40: 1.35,
    50: 1.04,
    63: 0.82,
    80: 0.57,
    100: 0.46,
    125: 0.34,
    160: 0.28,
    200: 0.19,
  },
  '88-2.2 0.4': { 6: 8.52, 10: 5.11, 16: 2.7, 20: 1.77, 25: 1.44, 32: 1.04 },
  '88-2.2 5': {
    6: 13.5,
    10: 7.42,
    16: 4.18,
    20: 2.91,
    25: 2.3,
    32: 1.84,
    40: 1.35,
    50: 1.04,
    63: 0.82,
    80: 0.57,
    100: 0.42,
    125: 0.33,
    160: 0.25,
    200: 0.19,
  },
  '88-3 0.4': { 5: 10.45, 16: 2.42, 20: 2.04, 32: 0.96 },
  '88-3 5': { 5: 15.33, 16: 4.11, 20: 3.38, 32: 1.64, 45: 1.04, 63: 0.72, 80: 0.53, 100: 0.4 },
  '1361 0.4': { 5: 10.45, 15: 3.28, 20: 1.7, 30: 1.15 },
  '1361 5': { 5: 16.4, 15: 5, 20: 2.8, 30: 1.84, 45: 0.96, 60: 0.7, 80: 0.5, 100: 0.36 },
  '3036 0.4': { 5: 9.58, 15: 2.55, 20: 1.77, 30: 1.09 },
  '3036 5': { 5: 17.7, 15: 5.35, 20: 3.83, 30: 2.64, 45: 1.59, 60: 1.12, 100: 0.53 },
  '1362 0.4': { 3: 16.4, 13: 2.42 },
  '1362 5': { 3: 23.2, 13: 3.83 },
}

test('a fuse agrees with the older tables, or its row is marked as doubtful', () => {
  const wrong = lookUpMaxZss().filter((row, i) => {
    const doubtful = basis[i]?.endsWith('?')
    if (!/^(table|derived)/.test(basis[i] ?? '')) return false
    const older = before2015[`${row.bsen.replace('88-6', '88-2.2')} ${row.discTime}`]?.[amps(row)]
    if (!older) return !doubtful
    const off = row.maxZs / (older * 0.95) - 1
    return doubtful ? off < -0.05 || off > 0.03 : off < -0.04 || off > 0.02
  })
  expect(wrong.map(name)).toEqual([])
})

test('a motor fuse has the limit of the general fuse of its second number', () => {
  const motor = lookUpMaxZss().filter((row) => row.type === 'gM')
  expect(motor.length).toBeGreaterThan(0)
  for (const row of motor) {
    const general = lookUpMaxZss().find(
      (each) =>
        each.type === 'gG' && each.bsen === row.bsen && each.discTime === row.discTime && amps(each) === amps(row),
    )
    expect(row.maxZs, name(row)).toBe(general?.maxZs)
  }
})

test('an RCCB without type and rating has a limit, the delayed one first', () => {
  const rccbs = lookUpMaxZss().filter((row) => row.type === '0' && row.rating === '0' && row.discTime === '0.4')
  expect(rccbs.map((row) => row.bsen)).toEqual(['61008[S]', '4293[S]', '61008', '4293'])
})

import { describe, expect, it } from 'vitest'
import { loadTexts } from '#texts'

await loadTexts('EN')
const { maxZs, getZsLocal } = await import('./max-zs.ts')

const tt = ['tt']
const tns = ['tns']

describe('maximum Zs', () => {
  it.each([
    ['0.4 s, type B 32 A breaker on TN-S', '0.4', '60898', 'B', '32', tns, undefined, 1, '1.37'],
    ['0,4 s, as it is typed on the continent', '0,4', '60898', 'B', '32', tns, undefined, 1, '1.37'],
    ['a device that is typed with its units', '0.4 s', 'BS EN 60898', 'type b', '32A', tns, undefined, 1, '1.37'],
    ['0,20 s', '0,20', '60898', 'B', '32', tns, 100, 1, '500'],
    ['0.4 s at 80 %', '0.4', '60898', 'B', '32', tns, undefined, 0.8, '1.10'],
    ['1 s: 50 V over 30 mA', '1', '61009', 'B', '32', tns, 30, 1, '1667'],
    ['0.2 s: 50 V over 100 mA, also on TT', '0.2', '60898', 'B', '32', tt, '100', 0.8, '500'],
    ['0.2 s without an RCD: no other rule is tried', '0.2', '60898', 'B', '32', tt, undefined, 1, undefined],
    ['0.2 s with an RCD whose current is not set', '0.2', '60898', 'B', '32', tns, '', 1, undefined],
    ['0.2 s with an RCD of 0.03 A, where mA are asked for', '0.2', '60898', 'B', '32', tns, '0.03', 1, undefined],
    ['0.2 s with an RCD of 1,000 mA', '0.2', '60898', 'B', '32', tns, '1,000', 1, undefined],
    ['TT alone', '0.4', '60898', 'B', '32', tt, 30, 0.8, '200'],
    ['TT alone, disconnection time cleared', '', '60898', 'B', '32', tt, 30, 1, '200'],
    ['TT beside TN-S', '0.4', '60898', 'B', '32', ['tns', 'tt'], 30, 1, '1.37'],
    ['a device without a row', '0.4', '60898', 'B', '33', tns, undefined, 1, undefined],
    ['a device without a rating', '0.4', '60898', 'B', '', tns, undefined, 1, undefined],
    ['a longer text that contains 61008', '5', 'BS EN 61008', '', '', tns, 30, 1, undefined],
  ])('%s', (_name, discTime, bsen, type, rating, earthing, residualCurrent, scale, expected) => {
    expect(maxZs({ discTime, bsen, type, rating }, { earthing, residualCurrent, scale })).toBe(expected)
  })

  it('takes an RCCB without type and rating at 0.4 s, whatever the circuit says', () => {
    const rccb = { bsen: '61008', type: '', rating: '' }
    const limit = getZsLocal({ bsen: '61008', type: '0', rating: '0', discTime: '0.4' }, 1)
    expect(limit).toMatch(/^\d+\.\d\d$/)
    for (const discTime of ['', '0.4', '5'])
      expect(maxZs({ ...rccb, discTime }, { earthing: tns, scale: 1 })).toBe(limit)
  })

  it('tells the fuse links of 88-2.2 from those of 88-2', () => {
    const fuse = { type: 'gG', rating: '16', discTime: '0.4' }
    expect(getZsLocal({ ...fuse, bsen: '88-2.2' }, 1)).not.toBe(getZsLocal({ ...fuse, bsen: '88-2' }, 1))
  })
})

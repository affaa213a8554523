import { describe, expect, it } from 'vitest'
import { triggerOf } from './triggers.ts'

const names = { board: 'DB1 <west>', circuit: '3L1', rcd: 'R&D 1' }
const fails = (field: string, text: string, others: object = {}) =>
  triggerOf(field)?.fails({ ...others, [field]: text })

describe('values that raise an observation', () => {
  it.each([
    ['rcdopTimesAtl', '300', false],
    ['rcdopTimesAtl', '301', true],
    ['rcdopTimesAtl', '>300', true],
    ['rcdopTimesAtl', '>299', true],
    ['rcdopTimesAtl', 'No trip', true],
    ['rcdopTimesAtl', 'Fail', true],
    ['rcdopTimesAtl', 'LIM', false],
    ['rcdopTimesAt5l', '40', false],
    ['rcdopTimesAt5l', '40.1', true],
    ['rcdopTimesAt5l', '', false],
    ['rcdopTimesAtHalfl', 'Fail', true],
    ['rcdopTimesAtHalfl', 'fail', true],
    // Some testers give the time after which it has tripped, others the time for which it has held.
    ['rcdopTimesAtHalfl', '18.4', true],
    ['rcdopTimesAtHalfl', '>1999', false],
    ['rcdopTimesAtHalfl', '1999', false],
    ['rcdopTimesAtHalfl', 'No trip', false],
    ['installationBECPGasService', 'N', true],
    ['installationBECPGasService', 'N/A', false],
    ['boardSPDFunctional', 'Fail', true],
    ['circuitPolarity', 'LIM', false],
  ])('%s %s: %s', (field, text, expected) => {
    expect(fails(field, text)).toBe(expected)
  })

  it('a fuse above the rating of the supply, whichever of the two was changed', () => {
    const [supply, fuse] = ['installationNomCurrRating', 'installationMainSwitchFuseRating']
    expect(fails(fuse, '100', { [supply]: '60' })).toBe(true)
    expect(fails(supply, '60', { [fuse]: 100 })).toBe(true)
    expect(fails(fuse, '63,5', { [supply]: '62,5' })).toBe(true)
    expect(fails(supply, '100', { [fuse]: '100' })).toBe(false)
    expect(fails(supply, '60', { [fuse]: null })).toBe(false)
    expect(fails(fuse, 'LIM', { [supply]: '60' })).toBe(false)
  })

  it('a Zs above its maximum; without a number nobody can tell', () => {
    const [measured, limit] = ['circuitMaxMeasEarthFaultLoopImp', 'circuitMaxZsPerm']
    expect(fails(measured, '1.62', { [limit]: '1.37' })).toBe(true)
    expect(fails(limit, '1.37', { [measured]: '0.62' })).toBe(false)
    for (const text of ['', 'LIM', '1..62']) expect(fails(measured, text, { [limit]: '1.37' })).toBeUndefined()
  })

  it('name what failed, escaped once', () => {
    expect(triggerOf('rcdopTimesAtl')?.text(names)).toContain('RCD R&amp;D 1 exceeded')
    expect(triggerOf('circuitImpRingFinalCircR1AOC')?.text(names)).toContain('board DB1 &lt;west&gt;, circuit 3L1')
  })

  it('leave other fields alone', () => {
    expect(triggerOf('boardName')).toBeUndefined()
  })
})

import { describe, expect, it } from 'vitest'
import { fillChoices } from '../cells/fill-choices.ts'
import { lozengeOf } from '../cells/lozenge.ts'
import { earthingWarning } from './earthing-warnings.ts'
import { meansOf } from './means-of-earthing.ts'
import { phasesOf } from './phases.ts'
import { templateQuestion } from './template.ts'
import { voltages } from './voltages.ts'

describe('nominal voltages: line, line to earth, frequency, board', () => {
  it.each([
    ['3-Phase (4-wire)', '400', '400'],
    ['2-Phase (3-wire)', '400', '400'],
    ['3', '400', '400'],
    ['1-Phase (2-wire)', '', '230'],
    ['1', '', '230'],
    // Direct current
    ['2-wire', '', '230'],
    ['', '', '230'],
  ])('%s', (phases, line, board) => {
    expect(Object.values(voltages(phases))).toEqual([line, '230', '50', board])
  })
})

describe('earthing systems', () => {
  const field = (system: string) => `installationEarthSystem${system}`
  it.each([
    ['TNS', ['TNCS'], 'csAlertTNSandTNCS'],
    ['TNCS', ['TT', 'TNS'], 'csAlertTNSandTNCS'],
    ['TNS', ['TN', 'TNC', 'TT'], undefined],
    ['TNC', [], 'csAlertTNC'],
    ['IT', ['TNS'], 'csAlertIT'],
    ['TT', ['TNS', 'TNCS'], undefined],
    ['TN', ['TNS'], undefined],
  ])('%s ticked beside %j', (ticked, others, warning) => {
    expect(earthingWarning(field(ticked), others.map(field))).toBe(warning)
  })

  it.each([
    ['Installation earth electrode', 'electrode'],
    ["Supplier's facility", 'supplier'],
    ['Supplier and electrode', 'electrode'],
    ["supplier's facility", undefined],
    ['', undefined],
  ])('means "%s"', (value, means) => {
    expect(meansOf(value)).toBe(means)
  })
})

it('offers the arrangements of the chosen current', () => {
  expect(phasesOf('A.C.')).toHaveLength(7)
  expect(phasesOf('D.C.')).toEqual(['', '2-wire', '3-wire', 'other'])
  expect(phasesOf('')).toEqual([])
})

describe('a circuit template', () => {
  it.each([
    ['the first one', null, 'a', 'Ring', undefined],
    ['after one was taken away', '', 'a', 'Ring', undefined],
    ['none after one was taken away', '', null, '', undefined],
    ['another one', 'a', 'b', 'Ring', 'change'],
    ['none', 'a', null, '', 'change'],
    ['none for a circuit that never had one', null, null, '', 'remove'],
    ['the same one again', 'a', 'a', 'Ring', 'Ring'],
  ])('%s', (_name, current, chosen, name, asked) => {
    const question = templateQuestion(current, chosen, name)
    if (asked) expect(question?.[1].toLowerCase()).toContain(asked.toLowerCase())
    else expect(question).toBeUndefined()
  })
})

it.each([
  [2, 'danger', 'C1', 1],
  ['10', 'fi', 'FI', 4],
  [12, 'ok', 'Note', 8],
  [13, 'esqcrx', 'X', 11],
  [8, '', '', 12],
  ['', '', '', 12],
  [null, '', '', 12],
])('outcome %s is shown as "%s %s" in place %i', (outcome, look, text, order) => {
  expect(lozengeOf(outcome)).toEqual({ look, text, order })
})

it.each([
  [131, 'circuitLeakageCurrent', 'INPUT', 'fillAll autofill fault'],
  [39, 'rcdopTimesAtl', 'INPUT', 'fillAll autofill'],
  [131, 'circuitDesignation', 'TEXTAREA', 'fillAll'],
  [172, 'circuitPolarity', 'UL', 'fillAll'],
  [131, 'rcdid', 'UL', ''],
  [52, 'circuitNumOfPoints', 'INPUT', ''],
] as const)('the editor of block %i, %s offers: %s %s', (block, field, control, offered) => {
  const choices = Object.entries(fillChoices(block, field, control))
  expect(choices.flatMap(([name, isOffered]) => (isOffered ? name : [])).join(' ')).toBe(offered)
})

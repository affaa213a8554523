import { expect, it } from 'vitest'
import { masterTestInstrument } from '#records'
import { newInstrument } from './add.ts'
import { type Offer, spread } from './links.ts'

const tester = masterTestInstrument({ testInstrumentID: 'a', timodel: 'Model9', ticont: true, tiinsRes: true })
const list = (kind: number | null, value = '', offered = ['', 'a', 'b']): Offer => ({ kind, value, offered })

it.each<[string, Offer[], number | null, number[], number[]]>([
  ['fills the empty list of another test that it can do', [list(0, 'a'), list(1)], 0, [1], [0, 1]],
  ['leaves another choice alone', [list(0, 'a'), list(1, 'b')], 0, [], [0]],
  ['leaves a test alone that it cannot do', [list(0, 'a'), list(2)], 0, [], [0]],
  ['is not put where it is not offered', [list(0, 'a'), list(1, '', ['', 'b'])], 0, [], [0]],
  ['writes nothing for a test that it cannot do, although it was chosen there', [list(2, 'a')], 2, [], []],
  ['does not touch lists of no kind', [list(null), list(1, 'a')], 1, [], [1]],
])('a chosen instrument %s', (_what, offers, chosen, filled, kinds) => {
  expect(spread(tester, offers, chosen)).toEqual({ filled, kinds })
})

it.each([
  ['2', 'typed', { timodel: 'KZR5300', timanufacturer: 'Tarvex', tiloop: true, tipat: null }],
  ['', 'Loop &amp; Z', { timodel: 'Loop &amp; Z', timanufacturer: null, tiloop: null }],
])('a new instrument of model "%s" named "%s" is active and unknown to the service', (model, name, values) => {
  expect(newInstrument(model, name)).toMatchObject({ ...values, statusCode: 'A', clusterID: -1 })
})

/*
 * Covers the scaling of readings and the list of received results: where new ones go, which are
 * marked or selected, how a part is completed, and what happens on a full device or after a change
 * of company. Storage is emptied before each test, but `list.ts` also keeps unstored results and
 * the offer callback in module variables, which that does not reset.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { keyValue } from '#platform'
import { getLocalStore, NotSaved, setStore } from '#store'
import { type Arrival, offerWhole, readReceived, receive, writeReceived } from './list.ts'
import { ConvertScientificNotation } from './readings.ts'

beforeEach(() => keyValue.clear())

// The type sets the unit: 123456 as `mo` is 0.123456, rounded to four significant digits, 0.1235.
// Text that is no number gives NaN, a blank gives 0.
test.each([
  ['1.5E+09', 'go', 1.5],
  ['<1.0E+05', 'mo', 0.1],
  ['123456', 'mo', 0.1235],
  ['1.2345E+12', 'to', 1.235],
  ['1.23e-9', 'a', 1.23e-9],
  ['9.9996', 'a', 10],
  ['-2.5E-09', 'ua', '-0.0025'],
  [' ', 'a', 0],
  ['0.0125', '', 12.5],
  ['OL', 'a', Number.NaN],
  ['----', 'mo', Number.NaN],
] as const)('the reading %j scaled by %j is %j', (reading, type, result) => {
  // `toBe` accepts NaN as equal to NaN and tells the text '-0.0025' from the number.
  expect(ConvertScientificNotation(reading, type)).toBe(result)
})

const whole = { Ref: 'B', ts: ['00:05', '00:10', '00:15'], mohm: [1, 2, 3] }
const sameRef: Arrival['isKnown'] = (held, one) => held.Ref === one.Ref

// A and B are held; C and B arrive. Without `isKnown` B is added again, giving ABCB at the end or
// CBAB at the front. Two new results select none, a single one is selected.
test.each<[string, Arrival, object]>([
  ['at the end', { at: 'end', marks: 'alone', selects: true }, { refs: 'ABCB', marks: 'CB', selected: '' }],
  ['at the front', { at: 'front', marks: 'too' }, { refs: 'CBAB', marks: 'ACB', selected: 'A' }],
  ['without marks', { at: 'front' }, { refs: 'CBAB', marks: 'A', selected: 'A' }],
  [
    'without copies',
    { at: 'end', isKnown: sameRef, marks: 'alone', selects: true },
    { refs: 'ABC', marks: 'C', selected: 'C' },
  ],
])('results come %s', async (_how, arrival, expected) => {
  await setStore('TEST_INSTRUMENT_RESULTS', [{ Ref: 'A' }, whole])
  await setStore('NEW_TEST_INSTRUMENT_JOBS', ['A'])
  await setStore('NEW_TEST_INSTRUMENT_JOB', 'A')
  await receive([{ Ref: 'C' }, whole], arrival)
  expect({
    refs: readReceived()
      .map(({ Ref }) => Ref)
      .join(''),
    marks: getLocalStore('NEW_TEST_INSTRUMENT_JOBS')?.join(''),
    selected: getLocalStore('NEW_TEST_INSTRUMENT_JOB'),
  }).toEqual(expected)
})

// Only times with a readable resistance count, so the null leaves two of three. In the last case
// all readings are there and only the reason for ending makes it a part.
test.each([
  [{ ts: ['00:05'], mohm: [1] }],
  [{ ts: ['00:05', '00:15'], mohm: [1, 3] }],
  [{ mohm: [1, null, 3] }],
  [{ TerminationReason: 'Unvollständig' }],
])('a result of which only %j had come is completed, and offered to the test that has the part', async (part) => {
  const offer = vi.fn()
  offerWhole(offer)
  await receive([{ ...whole, ...part, AssociatedTestID: 'T' }], { at: 'end' })
  // The completed result counts as new although `isKnown` matches, because the check for a part
  // comes first.
  expect(await receive([whole], { at: 'end', isKnown: sameRef, marks: 'alone', selects: true })).toBe(1)
  expect(readReceived()).toMatchObject([whole])
  // The whole result takes the place of the part without its link to the test; the offer carries
  // that.
  expect(readReceived()[0]?.AssociatedTestID).toBeUndefined()
  expect(offer).toHaveBeenCalledExactlyOnceWith('T', whole)
  expect(getLocalStore('NEW_TEST_INSTRUMENT_JOB')).toBe('B')
})

test('what a full device cannot store stays at hand, and is stored once there is room', async () => {
  await receive([{ Ref: 'A' }], { at: 'end' })
  const full = vi.spyOn(keyValue, 'set').mockImplementation(() => {
    throw new DOMException('', 'QuotaExceededError')
  })
  await expect(receive([{ Ref: 'B' }], { at: 'end' })).rejects.toThrow(NotSaved)
  // The failed write left both results in memory, from where they are read.
  expect(readReceived()).toMatchObject([{ Ref: 'A' }, { Ref: 'B' }])
  full.mockRestore()
  // This write succeeds and so also empties the module's memory of unstored results, which would
  // otherwise reach the next test.
  await writeReceived(readReceived().slice(1))
  expect(getLocalStore('TEST_INSTRUMENT_RESULTS')).toMatchObject([{ Ref: 'B' }])
})

test('a user of another company does not see them, nor lose them', async () => {
  await setStore('companyID', 1)
  await receive([{ Ref: 'A' }], { at: 'end' })
  await setStore('companyID', 2)
  expect(readReceived()).toEqual([])
  await receive([{ Ref: 'B' }], { at: 'end' })
  // Emptying the list as company 2 removes only its own results.
  await writeReceived([])
  await setStore('companyID', 1)
  expect(readReceived()).toMatchObject([{ Ref: 'A' }])
})

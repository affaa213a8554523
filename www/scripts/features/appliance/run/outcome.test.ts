/*
 * Takes what a tester has found through `joined` and `keepOutcome` into a store, reads it back,
 * and compares the reading and verdict kept there. The cases share one BOND test and differ in the
 * results stored before and in the findings of each socket. The stores are created anew before
 * each test, so no case depends on another. Error codes are checked apart from that, without a
 * store.
 */
import { beforeEach, expect, test } from 'vitest'
import { masterCompanyAtomicTest, test as newTest } from '#records'
import { createIDBStores, getIDBStoreFromPrimaryKeyP, setStore } from '#store'
import { planOf } from '../results/document.ts'
import type { Results } from '../results/rows.ts'
import { rowsOf } from '../results/status.ts'
import { outcomeOf, PATErrorMessage } from './faults.ts'
import { type Found, joined, keepOutcome } from './outcome.ts'

/**
 * A shorthand for the table: 'x' is a fail and '?' a test that could not be carried out, both with
 * an empty reading. Anything else is a pass with that text as its reading, so '0.2' is a pass to
 * the tester even beyond the limit.
 */
const found = (...readings: string[]): Found[] =>
  readings.map((reading) => ({
    outcome: ({ x: 'F', '?': 'S' } as const)[reading] ?? 'P',
    reading: reading.replace(/[x?]/, ''),
  }))

/**
 * Its limit of 0.1 decides wherever the results before bring none of their own: 0.08 passes and
 * 0.2 fails.
 */
const bond = masterCompanyAtomicTest({
  companyAtomicTestID: 'a',
  companyTestGroupID: 'g',
  testType: 'BOND',
  testLimit: '0.1',
  statusCode: 'O',
})

beforeEach(createIDBStores)

test.each<[string, Results, Found[], unknown[]]>([
  ['a pass', {}, found('0.08'), ['0.08', 'P']],
  ['the same pass again', { class1Bond: '0.08', class1BondResult: 'P' }, found('0.08'), ['0.08', 'P']],
  ['a pass after a fail', { class1Bond: '0.08', class1BondResult: 'F' }, found('0.08'), ['0.08', 'P']],
  ['a fail after a pass', { class1Bond: '0.08', class1BondResult: 'P' }, found('x'), ['', 'F']],
  ['a fail after a fail', { class1Bond: '0.5', class1BondResult: 'F' }, found('x'), ['', 'F']],
  ['a reading beyond the limit that the tester has passed', {}, found('0.2'), ['0.2', 'F']],
  ['a reading without a limit that can be read', { class1BondLimit: 'abc' }, found('0.08'), ['0.08', 'S']],
  ['an error after a pass', { class1Bond: '0.08', class1BondResult: 'P' }, found('?'), ['', 'S']],
  ['an error after a fail', { class1Bond: '0.5', class1BondResult: 'F' }, found('?'), ['0.5', 'F']],
  ['an error on one socket', { class1Bond: '0.08', class1BondResult: 'P' }, found('0.02', '?'), ['', 'S']],
  ['the worst socket of a lead', {}, found('0.02', '0.09', '0.05'), ['0.09', 'P']],
  ['one failed socket', {}, found('0.02', 'x'), ['', 'F']],
])('%s is stored as it was found', async (_what, before, all, expected) => {
  // The overall status starts as a fail only with a failed bond, so a pass after a fail has to
  // bring it back to 'S'.
  const stored = newTest({
    testID: 't',
    assetType: 'CLASS1',
    companyTestGroupID: 'g',
    resultsJSON: JSON.stringify(before),
    testStatus: before.class1BondResult === 'F' ? 'F' : 'S',
  })
  await setStore('test', [stored])
  await setStore('companyAtomicTest', [bond])
  const [row] = rowsOf(planOf(stored, [bond]), before)
  const outcome = row && joined(all, row.kind)
  if (!row || !outcome) throw new Error('Nothing to store')
  // The answer is the stored verdict and not the tester's: 0.2 is found as a pass but answered as
  // 'F'.
  expect(await keepOutcome('t', row, outcome)).toBe(expected[1])
  const results = JSON.parse((await getIDBStoreFromPrimaryKeyP('test', 't'))?.resultsJSON ?? '')
  expect([results.class1Bond, results.class1BondResult]).toEqual(expected)
  // The visual inspection is still to be done.
  expect((await getIDBStoreFromPrimaryKeyP('test', 't'))?.testStatus).toBe(expected[1] === 'F' ? 'F' : 'S')
})

// The `undefined` is the socket still to be tested: one finding for two sockets is too few for a
// pass, while a fail would decide at once.
test('a lead has not passed before its last socket was tested', () => {
  const [row] = rowsOf({ assetType: 'CLASS1', atomicTests: [bond] }, {})
  expect(row && joined([...found('0.02'), undefined], row.kind)).toBeUndefined()
})

// A code is looked up with all its digits: 0x800070091 is not cut down to 0x80007009. Of two codes
// the first counts, so a low battery gives no outcome, though 0x80008004 alone would be a fail.
test.each([
  ['0x80007009', 'The phase angle is not valid. Check the settings of the test.', 'S'],
  ['0x80005004', 'The readings of live and neutral differ.', 'S'],
  ['0x8000700a', 'Test failed', 'F'],
  ['0x800070091', 'Test failed', 'F'],
  ['0xF0000006 0x80008004', 'The battery of the tester is low. Charge it, then repeat the test.', undefined],
  ['0x81008005', 'The resistance is too high.', 'F'],
  ['', 'Test failed', 'F'],
])('the code "%s" means "%s"', (reply, message, outcome) => {
  expect([PATErrorMessage(reply), outcomeOf(reply)]).toEqual([message, outcome])
})

/*
 * Checks how a test is turned into the tester's codes, which letter a step gets, and how both come
 * together in the markup of a run. All three need only plain values and records, no page and no
 * store.
 */
import { expect, test } from 'vitest'
import { masterCompanyAtomicTest } from '#records'
import { mapRQM330Tests } from './codes.ts'
import { findRowTestSequence, runView } from './run-view.ts'

// The class matters as much as the setting: insulation at 250V ends in another code for CLASS1
// than for CLASS2FE. An empty text means that nothing is sent, as for a 1x setting under RCDx5.
test.each([
  ['CLASS1', 'BOND', '25A', 'Yr'],
  ['CLASS2', 'BOND', '25A', ''],
  ['RCD-LEAD', 'CONTINUITY', '200mA', 'Yi'],
  ['CLASS1', 'INSULATION', '250V', 'Ya Y!'],
  ['CLASS2FE', 'INSULATION', '250V', 'Ya Y"'],
  ['CLASS2', 'INSULATION', null, 'Ya'],
  ['LEAD', 'INSULATION', '500V', 'YE'],
  ['CLASS3', 'INSULATION', '500V', ''],
  ['CLASS1', 'LEAKAGE', 'SUBSTITUTE', 'Ya YM Yl Yu'],
  ['CLASS2', 'LEAKAGE', 'TOUCH', 'Ya YM Yl YT'],
  ['LEAD', 'LEAKAGE', 'SUBSTITUTE', 'Ya YM Yl'],
  ['RCD', 'RCDx1', '10mA_1x_180', 'YM Yl Yj180'],
  ['RCD', 'RCDx5', '30mA_5x_0', 'YM Yl YH0'],
  ['RCD', 'RCDx5', '30mA_1x_0', ''],
  ['RCD', 'TESTBUTTON', null, 'YM Yl YG'],
  ['LEAD', 'POLARITY', null, 'Yp YP'],
  ['CLASS1', 'FLASH', null, ''],
])('%s, %s at %s is sent as "%s"', (assetClass, testType, testSubtype, codes) => {
  expect(mapRQM330Tests(assetClass, testType, testSubtype).join(' ')).toBe(codes)
})

// The last two columns before the letter are the number of repetitions and the current one from 0.
// Step 3 of 4 is the last only at repetition 1 of 2.
test.each([
  [1, 0, 3, 2, 'S'],
  [4, 0, 2, 1, 'F'],
  [4, 3, 2, 1, 'L'],
  [4, 3, 2, 0, 'M'],
  [4, 2, 1, 0, 'M'],
])('of %i steps the one at %i, repeated %i times, now %i, is "%s"', (steps, step, times, now, letter) => {
  expect(findRowTestSequence(steps, step, times, now)).toBe(letter)
})

// The tests are given out of order on purpose. LOAD leaves no line, the continuity test gives two,
// and the limit "<1" arrives escaped because it stands in an attribute.
test('a lead is proved to have an earth first, and is tested socket by socket', () => {
  const markup = `${runView('LEAD', [
    masterCompanyAtomicTest({ testType: 'POLARITY' }),
    masterCompanyAtomicTest({ testType: 'LOAD', testLimit: '3000' }),
    masterCompanyAtomicTest({ testType: 'INSULATION', testSubtype: '500V', duration: 5, testLimit: '<1' }),
    masterCompanyAtomicTest({
      testType: 'CONTINUITY',
      testSubtype: '200mA',
      duration: 2,
      testLimit: '0.1',
      repetition: 2,
    }),
  ])}`
  expect(
    [...markup.matchAll(/id="patRunRowValues\*(\d)" value="([^"]*)"/g)].map(([, ...found]) => found.join(' ')),
  ).toEqual([
    '2 LEAD*CONTINUITY*200mA*2*0.1*F',
    '3 LEAD*CONTINUITY*200mA*2*0.1*M',
    '4 LEAD*INSULATION*500V*5*&lt;1*M',
    '5 LEAD*POLARITY****L',
  ])
})

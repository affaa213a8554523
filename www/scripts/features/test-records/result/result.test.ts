/*
 * Follows a stored result from its JSON text to what is shown: parsing, choice of scale,
 * temperature correction, graph lines, table rows, summary, and the arithmetic on times. Many
 * cases spread one of a few small fixtures and override single lists, so a change to a fixture
 * shifts several expectations at once. Results go through withScale before they reach a graph or
 * the table, since both read the lists that OhmScale names. Expected captions are written out in
 * English and so depend on the phrases in force during the run.
 */
import { describe, expect, test } from 'vitest'
import { GetTempCorrectionFactor, performTempCorrection } from './correction.ts'
import { graphOf, type SeriesCode } from './graphs.ts'
import { readingsTable, rowsOf } from './readings.ts'
import { type InstrumentResult, readResult, withScale } from './result.ts'
import { summaryOf } from './summary.ts'
import { addTimes, formatSeconds, timeToSeconds, trimTS } from './times.ts'

const insulation = { Instrument: 'Q9-568', ts: ['00:00'], v: ['500'], a: [1.1e-7], mohm: [4500], gohm: [4.5] }
/**
 * The lists a2 and mohm2 are there but empty, so this result still gets the insulation columns.
 * Its gohm of 7 does not raise the scale, because the instrument is checked first.
 */
const ohmmeter = { Instrument: 'ZYQU7W', ts: ['10:00:00'], a: [1], a2: [], mohm: [74.78], mohm2: [], gohm: [7] }
/**
 * Average readings alone switch to the ohmmeter's columns; the reverse ones then show "-".
 */
const averaged = { ...ohmmeter, a3: [1.02], mohm3: [74.7] }

// These fail in different ways: '{}' parses but has neither field, while 'null' and '7' parse and
// then make the in operator throw, which readResult catches.
test.each(['', '{}', 'null', '7', '{"Instrument":', '{"VISUAL":"P"}'])('the text %j is no result', (json) => {
  expect(readResult(json)).toBeUndefined()
})

// The limit itself does not step up: 0.9 stays on the lower scale and 0.95 moves to the next.
// 'constructor' checks that a kept scale must be one of the three keys, not merely a name that
// objects inherit.
test.each<[InstrumentResult, string]>([
  [{ gohm: [0.9], tohm: [0.0009] }, 'M'],
  [{ gohm: [0.2, 0.95, null, 0.3] }, 'G'],
  [{ gohm: [900], tohm: [0.9] }, 'G'],
  [{ gohm: [950], tohm: [0.95] }, 'T'],
  [{ mohm: [5000] }, 'M'],
  [{ gohm: [0.1], OhmScale: 'T' }, 'T'],
  [{ gohm: [2], OhmScale: 'constructor' }, 'G'],
  [ohmmeter, 'M'],
])('%j is shown on the scale %s', (result, scale) => {
  expect(withScale(result).OhmScale).toBe(scale)
})

describe('temperature correction', () => {
  // Results are rounded to two places: 200.333 × 1.5 = 300.4995 becomes 300.5. The case of 1.005
  // is there because its binary value lies just below, and plain rounding would give 1. Where
  // there are two times and one reading, the second place becomes "-".
  test.each([
    ['1.5', [100, 200.333], [150, 300.5]],
    ['1', [1.005, 2], [1.01, 2]],
    ['2', [null, '-2.5'], ['-', -5]],
    ['2', [3], [6, '-']],
    [' ', [1, 2], ['-', '-']],
    ['1,5', [1, 2], [1.5, 3]],
  ])('the factor %j makes of %j %j', (factor, gohm, corrected) => {
    // The old OhmsTC is longer than the new one, so values left over from an earlier correction
    // would show up.
    const result = { ts: ['00:00', '00:01'], gohm, OhmScale: 'G', OhmsTC: [9, 9, 9] } as const
    expect(performTempCorrection(result, factor).OhmsTC).toEqual(corrected)
  })

  test.each([
    [-3, 'C', 20, 0.25],
    [19.99, 'C', 20, 0.74],
    [20, 'C', null, 1],
    [80, '', 20, 44.7],
    [60, 'F', 68, 0.5],
    [95, 'F', 68, 2.8],
    [68, 'F', 60, ''],
  ])('%d °%s corrected to %s has the factor %j', (temperature, scale, reference, factor) => {
    expect(GetTempCorrectionFactor(temperature, scale, reference)).toBe(factor)
  })
})

// QVB7300 is not among the names that inMicroamps knows and gets there by its tiny current. With
// averages present, the lines by direction take precedence over the corrected one.
test.each<[InstrumentResult, SeriesCode, object]>([
  [{ ...insulation, ua: [0.11] }, 'A', { '\u00b5A': [0.11] }],
  [insulation, 'A', { '\u00b5A': [0.11] }],
  [{ ...insulation, Instrument: 'QVB7300' }, 'A', { '\u00b5A': [0.11] }],
  [{ ...insulation, v: ['500', '', null] }, 'V', { Volts: [500, null, null] }],
  [{ ...insulation, OhmsTC: ['-'] }, 'O', { GOhms: [4.5] }],
  [{ ...insulation, OhmsTC: [9] }, 'O', { GOhms: [4.5], 'GOhms Temp corr.': [9] }],
  [{ ...averaged, OhmsTC: [9] }, 'O', { 'mOhms Forward Resistance': [74.78], 'mOhms Average Resistance': [74.7] }],
  [{ ...ohmmeter, a2: [0.9] }, 'A', { 'Amps Forward Current': [1], 'Amps Reverse Current': [0.9] }],
  [{ Instrument: 'HWN57R' }, 'O', { MOhms: [] }],
])('every line of a picture is named for what it shows (%#)', (result, code, lines) => {
  // A picture has no table beside it, so its labels must carry the unit; 'screen' would give other
  // names for the directions of resistance.
  const { series } = graphOf(withScale(result), code, 'picture')
  expect(Object.fromEntries(series.map(({ label, values }) => [label, values]))).toEqual(lines)
})

describe('the table of readings', () => {
  const table = (result: InstrumentResult) => String(readingsTable(withScale(result)))
  // Only body cells match, since heads are th. The text is compared as it stands in the markup,
  // which is why '<b>' is expected in escaped form.
  const cells = (result: InstrumentResult) =>
    [...table(result).matchAll(/<td[^>]*>(.*?)<\/td>/g)].map(([, text]) => text).join('|')

  test.each([
    [0, 0, undefined],
    [60, 60, 59],
    [61, 7, 60],
    [62, 8, 61],
    [12_500, 36, 12_499],
  ])('%i readings take %i rows', (count, rows, last) => {
    expect([rowsOf(count).length, rowsOf(count).at(-1)]).toEqual([rows, last])
  })

  // The empty place between two bars is a missing filter, which shows nothing, unlike other
  // missing values. In the second case ua wins over a because it has an entry, though that entry
  // is null.
  test.each<[InstrumentResult, string, string]>([
    [{ ...insulation, filter: ['33'], YNQ: ['Q'] }, 'G', '00:00|500|0.11|4.5|-|H, A, S(30s)|Q'],
    [{ ...insulation, ua: [null], filter: ['11'], YNQ: ['<b>'] }, 'G', '00:00|500|-|4.5|-|11|&lt;b&gt;'],
    [ohmmeter, 'm', '10:00:00|-|1|74.78|-||-'],
    [
      { ...averaged, a: ['-0.00012345'], mohm: ['-1.234e-10'], passFail: ['Fail'] },
      'm',
      '10:00:00|-|-|-|-|-0.000123|-|1.02|-1.234e-10|-|74.7|-|Fail',
    ],
  ])('a row stands under the unit of its values (%#)', (result, prefix, row) => {
    expect(table(result)).toContain(`Resistance (${prefix}\u2126)`)
    expect(cells(result)).toBe(row)
  })
})

test('a reading that the tester has failed looks like any other that fails', () => {
  const result = { ...averaged, ts: ['10:00', '10:01'], passFail: ['Pass', 'FAIL'] }
  expect(String(readingsTable(withScale(result))).match(/[^>]*reading-fail[^<]*/g)).toEqual([
    '<td class="mark reading-fail">FAIL',
  ])
})

describe('the summary', () => {
  // Without ts neither duration nor termination reason gets a row. The empty DAR stays, while PI
  // drops out because it is null.
  test('of single values has no duration, and rows only for what the tester gave', () => {
    const earth = { Instrument: 'HWN57R', Date: '1/2/26', Time: '9:00', Resistance1: '4.7', DAR: '', PI: null }
    expect(summaryOf(earth)).toEqual([
      ['Instrument', 'HWN57R'],
      ['Serial Number', ''],
      ['Date', '1/2/26\u00a09:00'],
      ['Test Type', ''],
      ['DAR', ''],
      ['Resistance', '4.7'],
    ])
  })

  // From 23:59:50 on the 5th to 04:01:00 on the 10th is four days and 4:01:10, so hours run past
  // 24 to 100:01:10. A day that cannot be read gives zero, and no list of days an empty text.
  test.each<[InstrumentResult, string]>([
    [{ ...insulation, ts: ['00:00', '10:00'] }, '10:00'],
    [{ ...insulation, ts: [] }, '0'],
    [{ ...averaged, subTestDate: ['2026-01-05', '2026-01-10'], ts: ['23:59:50', '04:01:00'] }, '100:01:10'],
    [{ ...averaged, subTestDate: ['2026/01/05', '2026/01/05'], ts: ['10:00:00', '10:02:05'] }, '00:02:05'],
    [{ ...averaged, subTestDate: ['31/01/2026', '01/02/2026'], ts: ['23:59:50', '00:00:10'] }, '00:00:20'],
    [{ ...averaged, subTestDate: ['soon'] }, '00:00:00'],
    [averaged, ''],
  ])('tells how long the test took (%#)', (result, duration) => {
    expect(Object.fromEntries(summaryOf(result)).Duration).toBe(duration)
  })
})

test('times of readings are shortened, added and written out', () => {
  // A leading "00:" goes only if another colon follows, so '10:00' is left alone.
  expect(['00:01:30', '01:00:00', '10:00'].map(trimTS)).toEqual(['01:30', '01:00:00', '10:00'])
  expect(['01:30', '01:02:03'].map(timeToSeconds)).toEqual([90, 3723])
  // 90,061 seconds are one day and 3,661 seconds; the day is dropped.
  expect([addTimes('59:30', '01:00'), formatSeconds(90_061)]).toEqual(['01:00:30', '01:01:01'])
})

/*
 * Composes tagged transmissions from small pieces and checks what the parser makes of them. Stored
 * tests go in whole, and `only` takes the first result. A running test goes in by parts through
 * one stream, which carries its unfinished item and test from part to part.
 */
import { describe, expect, test } from 'vitest'
import { openStream, type Q9Result, type ReadTest, readStoredTests, readStream } from './q9-text.ts'

/**
 * Has to match the 41 hyphens in q9-text.ts: with fewer, no test would be split off.
 */
const separator = '-'.repeat(41)
const head = '**Q9-1:**Serial Number:123456789:**\r\n'
const moment = '**TEST_TYPE:IR**,10:15:30  01/02/2024**'
/**
 * The last comma counts: it makes eight parts, the fewest that a stored Q9 line may have.
 */
const line = (time: string, YNQ = 'Y', ohms = '1.0E+12') => `,${time},1000,1.0E-09,${ohms},${YNQ},12,**`
const stored = (...lines: string[]) => `${separator}\r\n${moment}${lines.join('')}\r\n`
const only = (text: string): Q9Result => readStoredTests(text)[0]?.result as Q9Result

describe('stored tests', () => {
  // 1.2345E+09 ohms are 1234.5 megohms, rounded to 1235; the ">" is dropped.
  test('a reading stands in every unit, beside its time, flag and filter', () => {
    expect(only(head + stored(line('00:00:05', 'Y', '>1.2345E+09')))).toMatchObject({
      ...{ Ref: 'Q9-1:123456789 IR 01/02/2024 10:15:30', Instrument: 'Q9-1', SerialNumber: '123456789' },
      ...{ ts: ['00:05'], v: ['1000'], a: [1e-9], ua: [0.001], YNQ: ['Y'], filter: ['12'], range: [''] },
      ...{ mohm: [1235], gohm: [1.235], tohm: [0.001235] },
    })
  })

  // In the first row the time falls at index 5, so the cut is at 4 and 25 goes too. In the second
  // and the last row the cut would be at 0, which is not made, so both readings stay.
  test.each<[string, string, string[]]>([
    ['a falling time', '05 10 15 20 25 03', ['00:05', '00:10', '00:15', '00:20']],
    ['a fall at the second reading', '05 03', ['00:05', '00:03']],
    ['a reading the tester doubts', '05 10 15N 20', ['00:05', '00:10']],
    ['doubts from the start', '05N 10', ['00:05', '00:10']],
  ])('%s cuts the test', (_what, seconds, ts) => {
    const lines = seconds.split(' ').map((at) => line(`00:00:${at.slice(0, 2)}`, at[2]))
    const result = only(head + stored(...lines))
    expect([result.ts, result.ua.length, result.v.length]).toEqual([ts, ts.length, ts.length])
  })

  test('a time that comes again is a summary, once, unless the tester doubts it', () => {
    const again = line('00:00:05')
    // The doubted repeat does not enter s_ts, so the next one is still taken; the last finds 00:05
    // there and is dropped.
    const result = only(head + stored(line('00:00:05'), line('01:00:00'), line('00:00:05', 'N'), again, again))
    expect([result.ts, result.s_ts, result.s_gohm]).toEqual([['00:05', '01:00:00'], ['00:05'], [1000]])
  })

  test('a QVB8 has fewer fields and no filter; a line that lacks some is passed over', () => {
    // The second line has five parts where a QVB8 needs six.
    const text = `**QVB8,:**Serial Number:7:**${separator}${moment},00:00:05,500,1E-6,5E8,Y,**,00:00:10,500,1E-6,5E8**`
    expect(only(text)).toMatchObject({ Instrument: 'QVB8', ts: ['00:05'], mohm: [500], filter: [''] })
  })

  test.each<[string, boolean]>([
    [line('00:00:05'), false],
    [',00:00:10,1000,1.0E-0**', true],
    [',00:0**', true],
    [line('00:00:10', 'Y', '1.0?+12'), true],
  ])('what is left of a damaged reading is noticed: %s', (item, isDamaged) => {
    expect(readStoredTests(head + stored(item))[0]?.isDamaged).toBe(isDamaged)
  })

  test('each transmission names its own tester', () => {
    const other = head.replace('Q9-1', 'Q9-2').replace('123456789', '5')
    // The second head stands at the end of the first test's text, so it may take effect only after
    // that test is read.
    const results = readStoredTests(head + stored(line('00:00:05')) + other + stored(line('00:00:05')))
    expect(results.map(({ result }) => result.Ref.split(' ')[0])).toEqual(['Q9-1:123456789', 'Q9-2:5'])
  })
})

/**
 * An empty test number makes the line a summary.
 */
const sample = (time: string, test = '1') => `,${time},${test},1000,1.0E-09,1.0E+12,R1,Y,0,**`
const running = `**,Q9-1,**Serial Number:123456789:${moment}${sample('00:00:05')}${sample('00:00:05', '')}${sample('00:00:10')}`
const values = '**PI:2.1**PRED_PI:2.2**DAR:1.4,**CAP (ufd):0.21**'
const end = 'TEST TERMINATION REASON:Done µ**'

function read(text: string, size: number): ReadTest[] {
  const stream = openStream()
  const parts = text.match(new RegExp(`[^]{1,${size}}`, 'g')) ?? []
  return parts.flatMap((part) => readStream(stream, part))
}

// PI:9 follows an end and begins no test, so it must reach neither result.
test('a running test is the same however its text is cut, and each test is one result', () => {
  const text = `${running}${values}${end}**PI:9**${running.replace('10:15', '11:00')}${end}`
  const whole = read(text, text.length)
  expect(whole.map(({ result }) => result)).toMatchObject([
    {
      ...{ Ref: 'Q9-1:123456789 IR 01/02/2024 10:15:30 STREAM', TerminationReason: 'Done µ' },
      ...{
        PI: '2.1',
        PRED_PI: '2.2',
        DAR: '1.4',
        CAP: '0.21',
        ts: ['00:05', '00:10'],
        s_ts: ['00:05'],
        range: ['R1', 'R1'],
      },
    },
    { Time: '11:00:30', PI: '', ts: ['00:05', '00:10'] },
  ])
  // Size 1 cuts even between the two asterisks.
  for (const size of [1, 2, 3, 7, 61]) expect(read(text, size)).toEqual(whole)
})

import { expect, test } from 'vitest'
import { KZRBLEconstantsLookup as names } from '#texts'
import { csvCell } from './csv.ts'
import { cellsOf } from './rows.ts'

const cells = (result: object | string, testType?: string) =>
  cellsOf({ testType, result: typeof result === 'string' ? result : JSON.stringify(result) })

test('an entry tells what was tested, where, and what became of the readings', () => {
  const stored = { resultType: 'Zs', savedResult: '0.35', newResultWithPrePostFix: '0.35 Ω' }
  const place = { boardName: 'DB1', supplyName: 'Main', circuitNumber: 3, circuitPhase: 'L1' }
  expect(
    cells({ ...place, testTypeName: 'Loop', resultsTagName: 'Ring', resultsReceived: [], resultsInStorage: [stored] }),
  ).toEqual([['Loop - Ring'], [], ['Board - DB1', 'Circuit - 3L1'], ['Zs : 0.35 Ω'], [], []])
})

test.each([
  [
    'no tag chosen shows neither tag nor mode',
    { resultsTagName: names.nothingSelectedTest, testModeName: 'Auto' },
    'RCD',
  ],
  ['without a tag the mode shows', { testModeName: 'Auto' }, 'RCD - Auto'],
])('%s', (_, result, shown) => expect(cells(result, 'RCD')[0]).toEqual([shown]))

test('when nothing was stored every reading is listed, with the reason', () => {
  const [, , , kept, lost, notes] = cells({
    resultsReceived: ['Zs: 0.35 Ω: x'],
    nothingSavedReason: 'No board is open',
  })
  expect([kept, lost, notes]).toEqual([[], ['Zs :  0.35 Ω'], ['No board is open']])
})

test('a damaged entry is an empty row and does not hide the others', () => {
  expect(cells('{"testTypeName":')).toEqual([[], [], [], [], [], []])
})

test('only cells that would shift the columns are quoted', () => {
  expect(['Zs 0.35', 'a,b', 'say "x"', 'two\nlines'].map(csvCell)).toEqual([
    'Zs 0.35',
    '"a,b"',
    '"say ""x"""',
    '"two\nlines"',
  ])
})

test('a spreadsheet calculates nothing that somebody has called a board', () => {
  const cells = ['=1+1', '=HYPERLINK("//x")', '-1+cmd|x!A', '@SUM(1)', '-0.5 mV', '+12.1 %', 'DB = 1']
  const read = ["'=1+1", `"'=HYPERLINK(""//x"")"`, "'-1+cmd|x!A", "'@SUM(1)", '-0.5 mV', '+12.1 %', 'DB = 1']
  expect(cells.map(csvCell)).toEqual(read)
})

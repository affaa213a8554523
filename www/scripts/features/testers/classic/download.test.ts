import { expect, it } from 'vitest'
import { readDownload } from './download.ts'

/** What the app asks after each line. */
function exchange(lines: readonly string[]) {
  const download = readDownload()
  const asked = lines.map((line) => (line === '' ? download.paused() : download.received(`${line}\r\n`)) ?? '-')
  return { asked: asked.join(''), ...download }
}

const head = ['Instrument type: KZR4860', 'Serial number: 1234567', 'Firmware version: 2.1']
const insulation = ['Job: 3', 'Test Number: 1', 'Board Number: 2', 'Wire: L-N', 'Test Type: Insulation']

it('each stored test is asked for once, and the value after its last one is kept', () => {
  const { asked, records, isComplete } = exchange([
    ...head,
    ...insulation,
    'Measured Resistance: 2500000',
    'Set Voltage: 500',
    'Job: 3',
    'Test Type: Loop, no trip Z',
    'Measured Resistance: 0.35',
    'PFC: 660',
    'All tests sent',
  ])
  expect(asked).toBe('--d-----n----nx')
  expect(isComplete).toBe(true)
  expect(records).toHaveLength(3)
  expect(records[1]).toEqual({
    Job: '3',
    'Test Number': '1',
    'Board Number': '2',
    Wire: 'L-N',
    'Test Type': 'Insulation',
    'Measured Resistance': '2500000',
    'Set Voltage': '500',
  })
})

it.each<[string, string[], string, number]>([
  [
    'goes on after a silence when a test lacks its usual last value',
    [...head, 'Job: 1', 'Test Type: Earth, 2 Pole', 'Earth Resistance: 12', '', '', 'All'],
    '--d---n-x',
    2,
  ],
  ['asks for nothing in the middle of a test', [...head, 'Job: 1', 'Test Number: 1', ''], '--d---', 2],
  ['passes over what it cannot read', ['noise', ...head, '???', 'All'], '---d-x', 1],
  ['ends with a tester that holds nothing', [...head, 'All'], '--dx', 1],
])('a download %s', (_what, lines, asked, records) => {
  const result = exchange(lines)
  expect(result.asked).toBe(asked)
  expect(result.records).toHaveLength(records)
})

it('a value with a colon is kept whole', () => {
  expect(exchange(['Job: 1', 'Job Name: Unit 4: cellar']).records).toEqual([{ Job: '1', 'Job Name': 'Unit 4: cellar' }])
})

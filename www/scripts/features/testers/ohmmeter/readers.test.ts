import { describe, expect, test } from 'vitest'
import { measure } from './file.ts'
import { translateHEX } from './hex.ts'
import { openMeasurement } from './measurement.ts'
import { LineReader } from './packets.ts'
import { translateZYQU7WDataPacket as translate } from './rows.ts'
import { checkSequence } from './sequence.ts'

const header = '2018-10-23\t15:27:05\t93dc44a\tZYQU7W\t1.1\t1.1\t123456789\t00.00.00.0000\t00.01.04\t2019-08-27'
/** Resistances are forward, reverse and average. */
const reading = (time: string, resistances = ['74.78e-3', '', '74.78e-3'], more = ['N', '', '', '', '']) =>
  ['2018-10-23', time, 'HighNoise', '', '1.0', '1.03', '', '1.03', ...resistances, ...more].join('\t')
const plain = [header, reading('13:43:39'), reading('13:43:40'), 'END'].join('\r\n')

test.each([
  [header, 'header'],
  [`${header}\t7`, 'header'],
  [reading('13:43:39'), 'reading'],
  [`${reading('13:43:39')}\tx`, 'reading'],
  ['END...\r\n', 'end'],
  ['', 'invalid'],
  [reading('13:43:39').slice(0, 30), 'invalid'],
])('the fields of %j make it a line of the kind %s', (line, kind) => expect(translate(line).kind).toBe(kind))

test('however the bytes are cut, the lines are the same', () => {
  const text = `${header}\r\nMühle µΩ\r\n€\r\nEN`
  const bytes = new TextEncoder().encode(text)
  for (const size of [1, 2, 3, 7, 61, 1000]) {
    const reader = new LineReader()
    const lines: string[] = []
    for (let at = 0; at < bytes.length; at += size)
      lines.push(...reader.read(Uint8Array.of(...new Array(20).fill(90), ...bytes.subarray(at, at + size))))
    expect([...lines, reader.rest]).toEqual([`${header}\r\n`, 'Mühle µΩ\r\n', '€\r\n', 'EN'])
  }
})

test('hexadecimal digits stand for one character each byte', () => {
  expect(['454e44', '', '41F', 'C3A9'].map(translateHEX)).toEqual(['END', '', 'A\u000f', '\u00c3\u00a9'])
  expect(translate('454e44', false).kind).toBe('end')
})

test.each([
  [[8, 9, 0, 1], true],
  [[3, 5], false],
  [[9, 1], false],
  [[4, 4], false],
  [[5, 4], false],
  [[7], true],
])('the numbers %j follow each other: %s', (sequence, follows) => expect(checkSequence(sequence)).toBe(follows))

describe('a measurement', () => {
  const measured = async (...lines: string[]) => (await measure([header, ...lines].join('\n'))).measured[0]?.measurement

  test('gets its names from its first reading, and every reading in three scales', async () => {
    const result = await measured(reading('13:43:39'), reading('13:43:40', ['<0.05', '---', '-74.78e-3']))
    expect(result).toMatchObject({
      Ref: 'ZYQU7W:123456789 HIGHNOISE 2018-10-23 15:27:05 STREAM',
      Name: 'HIGHNOISE 2018-10-23 15:27:05 STREAM',
      ...{ TestType: 'HIGHNOISE', Instrument: 'ZYQU7W', SerialNumber: '123456789', calibrationDate: '2019-08-27' },
      ...{ ts: ['13:43:39', '13:43:40'], a: [1.03, 1.03], a2: [], mohm2: [], passFail: [], noisy: ['N', 'N'] },
      ...{ mohm: [74.78, 50], gohm: [0.007478, 0.005], tohm: [0.0007478, 0.0005], mohm3: [74.78, '-74.78'] },
    })
  })

  test('keeps every value beside its own time', async () => {
    const result = await measured(
      reading('1', ['---', '', '1']),
      reading('2', ['0.002', '', ''], ['N', '0.1', '', 'Pass', '']),
      reading('3', ['', '', '3']),
    )
    expect(result).toMatchObject({ mohm: [null, 2], mohm3: [1000, null, 3000], upperLimit: [null, 0.1] })
    expect(result?.passFail).toEqual([null, 'Pass'])
  })

  test.each([
    ['SITE_2019-08-27', 'SITE 27-08-2019'],
    ['A/B_2019-8-7_X', 'A B 07-08-2019'],
    ['MY_FOLDER', 'MY FOLDER'],
  ])('from a file in %s is named for its place and time', (directory, folder) => {
    const result = openMeasurement(translate(header), { directory, fileName: '15-27-05_A__1.txt' })
    expect(result.TestType).toBe(`${folder} 15:27:05 A`)
    expect(result.Name).toMatch(/^.* \(File received \d+-\d\d-\d{4} [\d:]{8}\)$/)
    expect(result).toMatchObject({ Ref: `ZYQU7W:123456789 ${result.Name}`, origFileRef: '15-27-05_A.txt' })
  })
})

describe('a result file', () => {
  const about = header.split('\t').map((value, i) => `Label ${i}\t${value}`)
  const sections = (...lines: string[]) =>
    ['###Test###', ...about, '###Limits###', '###Results###', 'Date\tTime', ...lines].join('\r\n')
  const times = async (text: string) => {
    const { measured, isWhole } = await measure(text)
    return [measured.map(({ measurement }) => measurement.ts.join(' ')), isWhole]
  }
  const [first, second] = [reading('1'), reading('2')]

  test.each<[string, string, string[], boolean]>([
    ['with sections', sections(first, second, ''), ['1 2'], true],
    ['with a section behind the results', sections(first, '###End###', ''), ['1'], true],
    ['without an end of its last line', sections(first, second), ['1 2'], true],
    ['cut inside a line', sections(first, second.slice(0, 20)), ['1'], false],
    ['with a damaged line', sections(first, '2018\t7', second, ''), ['1 2'], false],
    ['of plain lines', plain, ['13:43:39 13:43:40'], true],
    ['of two measurements', [header, first, header, second, ''].join('\n'), ['1', '2'], true],
    ['with a reading behind its end', [header, first, 'END', second].join('\n'), ['1'], false],
    ['without a reading', sections(''), [], true],
    ['without results', sections(first).split('###Results')[0] as string, [], true],
    ['of another kind', 'Date\tTime\n1\t2', [], true],
    ['without a text', '', [], true],
  ])('%s', async (_kind, text, measured, isWhole) => expect(await times(text)).toEqual([measured, isWhole]))
})

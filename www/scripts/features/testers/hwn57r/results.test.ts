import { expect, test } from 'vitest'
import { ParseHWNData } from './results.ts'

const [ohms, amps] = [',0.52,,10:15,01/02/2024,1', ',,12.5,10:16,01/02/2024,1']

test('a line is a resistance or, without one, a current', () => {
  const common = { Instrument: 'HWN57R', SerialNumber: '123456789', Date: '01/02/2024', NoiseFilter: '1' }
  const names = ['Ohms 01/02/2024 10:15', 'Amps 01/02/2024 10:16'].map((name) => `HWN57R:123456789 ${name}`)
  expect(ParseHWNData(`HWN57R 123456789\r${ohms}\r${amps}\rend`)).toEqual([
    { ...common, TestType: 'Ohms', Time: '10:15', Resistance1: '0.52', Ref: names[0], Name: names[0] },
    { ...common, TestType: 'Amps', Time: '10:16', TRMSCurrent: '12.5', Ref: names[1], Name: names[1] },
  ])
})

test.each<[string, string, string[]]>([
  ['a first line of another length', `HWN57R 12345678\r${ohms}\rend`, ['000000000 Ohms 01/02/2024 10:15']],
  ['CR LF', `HWN57R 123456789\r\n${ohms}\r\n\r\nend\r\n`, ['123456789 Ohms 01/02/2024 10:15']],
  ['a last line that was cut', `HWN57R 123456789\r${ohms}\r,4`, ['123456789 Ohms 01/02/2024 10:15']],
  ['missing fields', 'HWN57R 123456789\r,0.52\rend', ['123456789 Ohms']],
  [
    'two tests in one minute',
    `HWN57R 123456789\r${ohms}\r${ohms}\rend`,
    ['123456789 Ohms 01/02/2024 10:15', '123456789 Ohms 01/02/2024 10:15 (2)'],
  ],
  ['no result', 'HWN57R 123456789\rend', []],
  ['no line end', 'end', []],
])('%s', (_what, text, names) =>
  expect(ParseHWNData(text).map(({ Ref }) => Ref)).toEqual(names.map((name) => `HWN57R:${name}`)),
)

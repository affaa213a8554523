/*
 * Makes records of 25 bytes from hex digits and checks the texts that resultsOf gives for their
 * values, units, terminals and tester names.
 */
import { expect, test, vi } from 'vitest'
import { resultsOf } from './qvb-records.ts'

/**
 * Index 1, low byte first, then the type and terminals; 42 hex digits fill the other 21 bytes.
 */
const record = (type: number, terminals: number, ...values: string[]): Uint8Array =>
  Uint8Array.from([1, 0, type, terminals, ...Buffer.from(values.join('').replaceAll(' ', '').padEnd(42, '0'), 'hex')])
/**
 * Drops empty fields and lists, so that a test names only what was filled; the text "0" stays.
 */
const read = (bytes: Uint8Array, name = 'QVB7300 123456789') =>
  Object.fromEntries(Object.entries(resultsOf([bytes], name)[0] ?? {}).filter(([, value]) => value && `${value}`))

test('a record becomes a result with its values as texts', () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 1, 3, 12, 4, 5) })
  expect(read(record(9, 0x0d, '9001fe03', '0c00ff02', 'f4010002'))).toEqual({
    ...{ Index: 1, Instrument: 'QVB7300', SerialNumber: '123456789', Date: '3/02/2026', Time: '12:04:05' },
    ...{ TestType: 'TIMED INSULATION', TerminalsUsed: 'A,E' },
    ...{ Resistance1: '4M\u2126', LeakageCurrent: '1.2\u00b5A', Voltage1: '500V' },
    Ref: 'QVB7300: 1 TIMED INSULATION 3/02/2026 12:04:05',
    Name: 'QVB7300: TIMED INSULATION #1 3/02/2026 12:04:05',
  })
  vi.useRealTimers()
})

// In c2, 80 is the minus, 40 the ">" and 2 the volts. With both 20 and 40 set, as in 62, "<" wins.
// Zero loses its mark and unit, and code 5 lies beyond the volt units.
test.each([
  ['980afe02', '27.12V'],
  ['0500fd02', '0.005V'],
  ['2c01ff02', '30V'],
  ['ffff0002', '65535V'],
  ['0700f002', '0'],
  ['00000042', '0'],
  ['7d00ffc2', '>-12.5V'],
  ['0200 0062', '<2V'],
  ['02000057', 'Invalid'],
  ['02000005', '2'],
])('the bytes %s read %s', (bytes, text) => {
  expect(read(record(2, 0, bytes, '01000001'))).toMatchObject({ DCVoltage: text })
})

// Bit 8 only chooses the names, so alone it gives no terminal.
test.each([
  [0x00, undefined],
  [0x08, undefined],
  [0x05, 'T,G'],
  [0x07, 'T,R,G'],
  [0x0f, 'A,B,E'],
])('the terminals of %d are %j', (byte, text) => {
  expect(read(record(2, byte)).TerminalsUsed).toBe(text)
})

// Type 0 yields no result, while 17, just past the table, keeps its place.
test('kinds without values, and names without a serial number', () => {
  expect(resultsOf([record(0, 0)], '')).toEqual([])
  expect(read(record(17, 0, '01000001'), '')).toMatchObject({ TestType: 'TYPE 17', Instrument: 'QVB' })
  expect(read(record(7, 0, '0c00ff01', '0c00ff03'), 'AB12/345')).toMatchObject({
    ...{ Instrument: 'AB12', SerialNumber: '345', DAR: '1.2', Resistance1: '1.2M\u2126' },
  })
  expect(read(record(2, 0), 'QVB7300')).toMatchObject({ Instrument: 'QVB7300' })
})

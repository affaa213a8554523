/** The records of the QVB7 and QVB6 insulation testers: one measurement in 25 bytes, numbers with their low byte first. */
import { getDateTimeStamp } from '#base'
import { type TestDeviceResult, testDeviceResult } from '#records'
import type { InstrumentResult } from '#test-records'
import { testModeNames as modes, testResultTypes as results } from '#texts'
import { getDeviceNameAndSerialNo } from '../link/instrument.ts'

/** Units by their codes from 1 on; a value without a code has none. */
const UNIT_LOOKUP = {
  ohms: ['\u2126', 'k\u2126', 'M\u2126', 'G\u2126'],
  volts: ['mV', 'V', 'kV'],
  amperes: ['nA', '\u00b5A', 'mA', 'A'],
  farads: ['nF', '\u00b5F'],
  hertz: ['Hz', 'kHz'],
  stress: ['dB'],
  distance: ['m', 'ft', 'km', 'kft'],
  perDistance: ['nF/m', 'nF/ft', 'nF/km', 'nF/kft'],
  ringers: ['REN-M\u2126', 'REN-\u00b5F'],
  none: [],
} as const

type Value = readonly [field: keyof TestDeviceResult, unit: keyof typeof UNIT_LOOKUP]

const frequency: Value = ['Frequency', 'hertz']
const twice: Value[] = [
  ['Resistance1', 'ohms'],
  ['Voltage1', 'volts'],
  ['Resistance2', 'ohms'],
  ['Voltage2', 'volts'],
]
const insulation: Value[] = [
  ['Resistance1', 'ohms'],
  ['LeakageCurrent', 'amperes'],
  ['Voltage1', 'volts'],
]

/** By code: the name and the values in their order. Code 0 is no measurement. */
const QVB_MEASUREMENT_TYPES: readonly (readonly [name: string, ...Value[]])[] = [
  [''],
  [modes.TRMSV, ['TRMSVoltage', 'volts'], frequency],
  [modes.DCV, ['DCVoltage', 'volts']],
  [modes.ACV, ['ACVoltage', 'volts'], frequency],
  [`${modes.TRMS} ${results.current}`, ['TRMSCurrent', 'amperes']],
  [`${modes.DC} ${results.current}`, ['DCCurrent', 'amperes']],
  [`${modes.AC} ${results.current}`, ['ACCurrent', 'amperes']],
  [modes.DAR, ['DAR', 'none'], ...twice],
  [modes.PI, ['PI', 'none'], ...twice],
  ['Timed Insulation', ...insulation],
  [results.earthResistance, ...insulation],
  [results.earthResistance, ['Resistance1', 'ohms'], ['ShortCircuitCurrent', 'amperes'], ['Rnull', 'none']],
  ['Relative Resistance', ['Resistance1', 'ohms'], ['Resistance2', 'ohms']],
  [
    'Capacitance',
    ...([
      ['Capacitance', 'farads'],
      ['Cnull', 'none'],
      ['Distance', 'distance'],
      ['CableConstant', 'perDistance'],
    ] as const),
  ],
  ['Stress Test', ['StressTest', 'stress']],
  ['Super Stress Test', ['StressTest', 'stress']],
  ['REN', ['REN', 'ringers']],
]

/** "Invalid", or like ">-12.5V". */
function onBtDataQVBTranslate4ByteResult(bytes: Uint8Array, unit: Value[1]): string {
  const [low = 0, high = 0, exponent = 0, marks = 0] = bytes
  if (marks & 0x10) return 'Invalid'
  // Every exponent but 0 is a negative power of ten.
  const value = (low + 256 * high) / ((exponent && 10 ** (256 - exponent)) || 1)
  const digits = value.toFixed(10).replace(/\.?0+$/, '')
  if (digits === '0') return '0'
  const range = marks & 0x20 ? '<' : marks & 0x40 ? '>' : ''
  return `${range}${marks & 0x80 ? '-' : ''}${digits}${UNIT_LOOKUP[unit][(marks & 7) - 1] ?? ''}`
}

/** European names of the terminals, or those of tip, ring and ground. */
function onBtDataQVBGetTerminalsUsedReferences(byte: number): string {
  const [a, b, e] = byte & 8 ? ['A', 'B', 'E'] : ['T', 'R', 'G']
  return [byte & 4 && a, byte & 2 && b, byte & 1 && e].filter(Boolean).join()
}

export const recordLength = 25
export const indexOf = ([low = 0, high = 0]: Uint8Array): number => low + 256 * high

/** As it tells by its name, such as "QVB7300 123456789". */
function testerNamed(name: string): { Instrument: string; SerialNumber: string } {
  const { deviceName, serialNumber } = getDeviceNameAndSerialNo({ name })
  const isWhole = /[\s/]\d+$/.test(name.trim())
  return { Instrument: (isWhole && deviceName) || name || 'QVB', SerialNumber: isWhole ? serialNumber : '' }
}

/** A kind of measurement that is not known yet keeps its place, without values. */
export function resultsOf(records: readonly Uint8Array[], name: string): InstrumentResult[] {
  const tester = testerNamed(name)
  const stamp = getDateTimeStamp().replaceAll('-', '/')
  const [day, time] = stamp.split(' ')
  return records.flatMap((record) => {
    const [type = 0, terminals = 0] = record.subarray(2)
    if (type === 0) return []
    const [known = `Type ${type}`, ...values] = QVB_MEASUREMENT_TYPES[type] ?? []
    const [Index, TestType] = [indexOf(record), known.toUpperCase()]
    // A single measurement has no readings beside a time.
    const { ts: _times, ...result } = testDeviceResult({
      ...tester,
      ...{ Index, TestType, Date: day, Time: time, TerminalsUsed: onBtDataQVBGetTerminalsUsedReferences(terminals) },
      Ref: `${tester.Instrument}: ${Index} ${TestType} ${stamp}`,
      Name: `${tester.Instrument}: ${TestType} #${Index} ${stamp}`,
      ...Object.fromEntries(
        values.map(([field, unit], slot) => [
          field,
          onBtDataQVBTranslate4ByteResult(record.subarray(4 + 4 * slot, 8 + 4 * slot), unit),
        ]),
      ),
    })
    return result
  })
}

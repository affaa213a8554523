/** What an older tester sends as a value, in the words and units of the records. */
import { bluetoothConstants } from '#texts'

/** The shortest form, and never with an exponent: "1e-7" would be read as 1. */
const decimal = (number: number): string => number.toFixed(12).replace(/\.?0+$/, '')

const isNumber = (text: string): boolean => text.trim() !== '' && Number.isFinite(Number(text))

function megohms(value: string): string {
  const [sign, ohms] = value.startsWith('>') ? ['>', value.slice(1)] : ['', value]
  return isNumber(ohms) ? `${sign}${decimal(Number(ohms) / 1_000_000)}${bluetoothConstants.csMOhms}` : value
}

/** From 1,000 A on the tester counts in kA, though it still says A. */
function kiloamperes(value: string): string {
  const number = Number.parseFloat(value)
  if (Number.isNaN(number) || (number < 10 && value.includes('.'))) return value
  return (number / 1000).toFixed(3)
}

function milliamperes(value: string): string {
  const number = Number.parseFloat(value)
  return Number.isNaN(number) ? value : String(Math.round(number * 1000))
}

/** At half its rated current an RCD must not trip; the tester measures for 1,999 ms. */
const halfCurrent = ['RCD 1/2 I', 'RCD Trip Time, 1/2 I, AC, 0 degrees', 'RCD Trip Time, 1/2 I, AC, 180 degrees']
const heldOn = (value: string): string => (value === '>1999' ? 'No trip' : 'Fail')

/** The first rule that fits counts; a value without one stays as it was sent. */
const rules: readonly [fits: (testType: string, unit: string) => boolean, write: (value: string) => string][] = [
  [(type, unit) => type === 'Insulation' && unit === 'Ohms', megohms],
  [(type, unit) => type === 'Insulation' && unit === 'MOhms', (value) => value + bluetoothConstants.csMOhms],
  [(type, unit) => type === 'Loop PSCC' && unit === 'A', kiloamperes],
  [(type, unit) => halfCurrent.includes(type) && unit !== 'A', heldOn],
  [(type, unit) => type.startsWith('RCD') && unit === 'A', milliamperes],
]

export function formatTestValue(testType: string, value: string, unit: string): string {
  const [, write] = rules.find(([fits]) => fits(testType, unit)) ?? []
  return write ? write(value) : value
}

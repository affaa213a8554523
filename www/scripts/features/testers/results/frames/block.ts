/** A measured value in eight bytes: status, magnitude (four, the lowest first), unit prefix, unit, decimals. */
import { unitTypeLookup, unitTypePrefixLookup } from '#texts'

export const statusTypes: Readonly<Record<number, string>> = { 0: 'invalid', 1: '>', 2: '<', 3: 'OK' }

const { typeValueVolts, typeValueVoltsAC, typeValueVoltsDC, typeValueAmps, typeValueOhms, typeValueHertz } =
  unitTypeLookup

interface Unit {
  name: string
  symbol: string
}

export const unitTypes: Readonly<Record<number, Unit>> = {
  1: { name: typeValueVolts, symbol: 'V' },
  2: { name: typeValueVoltsAC, symbol: 'V' },
  3: { name: typeValueVoltsDC, symbol: 'V' },
  4: { name: typeValueAmps, symbol: 'A' },
  5: { name: typeValueOhms, symbol: 'Ω' },
  6: { name: typeValueHertz, symbol: 'Hz' },
  7: { name: unitTypeLookup.typeValueSeconds, symbol: 's' },
}

/** By the power of ten that they stand for. */
const unitPrefixTypes: Readonly<Record<number, string>> = {
  [-24]: unitTypePrefixLookup.typeValueYocto,
  [-21]: unitTypePrefixLookup.typeValueZepto,
  [-18]: unitTypePrefixLookup.typeValueAtto,
  [-15]: unitTypePrefixLookup.typeValueFemto,
  [-12]: unitTypePrefixLookup.typeValuePico,
  [-9]: unitTypePrefixLookup.typeValueNano,
  [-6]: unitTypePrefixLookup.typeValueMicro,
  [-3]: unitTypePrefixLookup.typeValueMilli,
  [-2]: unitTypePrefixLookup.typeValueCenti,
  [-1]: unitTypePrefixLookup.typeValueDeci,
  1: unitTypePrefixLookup.typeValueDeca,
  2: unitTypePrefixLookup.typeValueHecto,
  3: unitTypePrefixLookup.typeValueKilo,
  6: unitTypePrefixLookup.typeValueMega,
  9: unitTypePrefixLookup.typeValueGiga,
  12: unitTypePrefixLookup.typeValueTera,
  15: unitTypePrefixLookup.typeValuePeta,
  18: unitTypePrefixLookup.typeValueExa,
  21: unitTypePrefixLookup.typeValueZetta,
  24: unitTypePrefixLookup.typeValueYotta,
}

/** Units that everybody reads by their symbols, by their long forms in lower case. */
const unitTypeAbbrLookup: Readonly<Record<string, string>> = {
  [`${unitTypePrefixLookup.typeValueMilli}${unitTypeLookup.typeValueSeconds}`.toLowerCase()]: 'ms',
  [`${unitTypePrefixLookup.typeValueMilli}${typeValueAmps}`.toLowerCase()]: 'mA',
  [`${unitTypePrefixLookup.typeValueMega}${typeValueOhms}`.toLowerCase()]: 'MΩ',
}

const byte = (block: Uint8Array, at: number): number => block[at] ?? 0

export const getBTResultStatus = (block: Uint8Array): string => statusTypes[byte(block, 0)] ?? ''

export interface ValuePair {
  resultAsString: string
  /** Has decimal places, whatever its name says. */
  resultAsInt: number
}

export const magnitudeOf = (block: Uint8Array): number =>
  byte(block, 1) + 2 ** 8 * byte(block, 2) + 2 ** 16 * byte(block, 3) + 2 ** 24 * byte(block, 4)

export const decimalsOf = (block: Uint8Array): number => byte(block, 7)

/** The power of ten before the unit: "k" is 3. */
export const prefixOf = (block: Uint8Array): number => (byte(block, 5) << 24) >> 24

export const unitOf = (block: Uint8Array): Unit | undefined => unitTypes[byte(block, 6)]

/** The number as the tester shows it, in the unit that it names. */
export function getBTresult(block: Uint8Array): ValuePair {
  const resultAsInt = Number(`${magnitudeOf(block)}e-${decimalsOf(block)}`)
  return { resultAsInt, resultAsString: String(resultAsInt) }
}

/** "MΩ", "ohms" */
export function getBTresultUnitType(block: Uint8Array): string {
  const text = (unitPrefixTypes[prefixOf(block)] ?? '') + (unitOf(block)?.name.toLowerCase() ?? '')
  return unitTypeAbbrLookup[text.toLowerCase()] ?? text
}

/** The lines in which the ZYQU7W ohmmeter reports, as they are sent and as its files hold them. */
import { translateHEX } from './hex.ts'

const ofHeader = [
  'Date',
  'Time',
  'AssetID',
  'InstrumentType',
  'ResultsFormatVersion',
  'InstrumentResultsFormatVersion',
  'SerialNo',
  'PlatformFirmware',
  'MeasurementFirmware',
  'CalibrationDate',
  'Sequence',
] as const

const ofReading = [
  'TestDate',
  'TestTime',
  'TestType',
  'SubType',
  'TestCurrent',
  'FwdCurrent',
  'RevCurrent',
  'AvgCurrent',
  'FwdResistance',
  'RevResistance',
  'AvgResistance',
  'Noisy',
  'UpperLimit',
  'LowerLimit',
  'PassFail',
  'Sequence',
] as const

type Field = (typeof ofHeader)[number] | (typeof ofReading)[number]

export interface Row {
  kind: 'header' | 'reading' | 'end' | 'invalid'
  /** The fields that hold something, by name. */
  singleResult: { readonly [field in Field]?: string }
  /** The line as it came. */
  singleResultAsString: string
}

/** The number of its fields tells what a line is. */
function layoutOf(fields: readonly string[]): [kind: Row['kind'], names: readonly Field[]] {
  const count = fields.length
  if (count === 10 || count === 11) return ['header', ofHeader]
  if (count === 16 || count === 17) return ['reading', ofReading]
  return [count === 1 && fields[0]?.includes('END') ? 'end' : 'invalid', []]
}

/** `isText`: false for a line that is written as hexadecimal digits. */
export function translateZYQU7WDataPacket(given: string, isText = true, separator = '\t'): Row {
  const line = isText ? given : translateHEX(given)
  const fields = line.split(separator).map((field) => field.trim())
  const [kind, names] = layoutOf(fields)
  const named = names.flatMap((name, i) => (fields[i] ? [[name, fields[i]]] : []))
  return { kind, singleResult: Object.fromEntries(named), singleResultAsString: line }
}

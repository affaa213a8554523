/** Makes one result of the lines of a measurement. */
import { type TestDeviceResult, testDeviceResult } from '#records'
import { ConvertScientificNotation } from '#test-records'
import { namesOf, ownName, type SentFile, unknownType } from './names.ts'
import type { Row } from './rows.ts'

export type Measurement = TestDeviceResult

export function openMeasurement(header: Row, file?: SentFile): Measurement {
  const { singleResult: given } = header
  return testDeviceResult({
    ...namesOf(header, file),
    Date: given.Date,
    Time: given.Time,
    Instrument: given.InstrumentType,
    SerialNumber: given.SerialNo,
    resultsFormatVersion: given.ResultsFormatVersion,
    instrumentResultsFormatVersion: given.InstrumentResultsFormatVersion,
    platformFirmware: given.PlatformFirmware,
    measurementFirmware: given.MeasurementFirmware,
    calibrationDate: given.CalibrationDate,
    ...(file && {
      blobStoreFileRef: file.fileName,
      blobStoreFileDirectoryRef: file.directory,
      origFileRef: `${ownName(file)}.txt`,
    }),
  })
}

/** The first reading names the kind of test. */
function nameType(measurement: Measurement, type: string): void {
  const named = (text: string | null) => text?.replace(unknownType, () => type) ?? null
  measurement.TestType = type
  measurement.Ref = named(measurement.Ref)
  measurement.Name = named(measurement.Name)
}

const texts = {
  SubType: 'subType',
  TestCurrent: 'testCurrent',
  Noisy: 'noisy',
  PassFail: 'passFail',
} as const

const numbers = {
  UpperLimit: 'upperLimit',
  LowerLimit: 'lowerLimit',
  FwdCurrent: 'a',
  RevCurrent: 'a2',
  AvgCurrent: 'a3',
} as const

/** In milliohms, and in the scales that the results of insulation testers have. */
const resistances = {
  FwdResistance: ['mohm', 'gohm', 'tohm'],
  RevResistance: ['mohm2', 'gohm2', 'tohm2'],
  AvgResistance: ['mohm3', 'gohm3', 'tohm3'],
} as const
const scales = ['', 'ct', 'dc'] as const

const isMeasured = (text: string | undefined): text is string => text !== undefined && text !== '---'
const entries = <Key extends string, Value>(map: { readonly [key in Key]: Value }) =>
  Object.entries(map) as [Key, Value][]

/**
 * Adds a reading. What it lacks leaves a gap, so that a later value stands beside its own time; a list stays empty as
 * long as no reading has its field.
 */
export function updateZYQU7Wdata(measurement: Measurement, { singleResult: given }: Row): void {
  const at = measurement.ts.length
  if (given.TestType && (at === 0 || measurement.TestType === unknownType))
    nameType(measurement, given.TestType.toUpperCase())
  measurement.ts.push(given.TestTime ?? '')
  const put = (list: unknown[], value: unknown) => {
    while (list.length < at) list.push(null)
    list.push(value)
  }
  if (given.TestDate) put(measurement.subTestDate, given.TestDate)
  for (const [name, list] of entries(texts)) if (given[name]) put(measurement[list], given[name])
  for (const [name, list] of entries(numbers)) if (isMeasured(given[name])) put(measurement[list], Number(given[name]))
  for (const [name, lists] of entries(resistances)) {
    const ohms = given[name]
    if (!isMeasured(ohms)) continue
    for (const [i, scale] of scales.entries())
      put(measurement[lists[i] as (typeof lists)[0]], ConvertScientificNotation(ohms, scale))
  }
}

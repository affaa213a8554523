/** Values that the tester sends in forms of their own: thresholds, states, settings, trip times. */
import { getLocalStore } from '#store'
import { commonTestResultOutcomesLookup as outcomes, unitTypeLookup, unitTypePrefixLookup } from '#texts'
import { getBTResultStatus, getBTresult } from './block.ts'
import { resultCalcTypeTestSpecific as kinds, type TestSpecific } from './types.ts'

const { typeValueOhms, typeValueAmps, typeValueSeconds } = unitTypeLookup

/** In ohms, by code */
const testResultContinuityThresholds = [0.3, 0.5, 1, 2, 3, 4, 5, 10, 20, 30, 40, 50, 100, 200].map(
  (ohms) => `${ohms}${typeValueOhms}`,
)
const testResultContinuityLowResStatus = [
  outcomes.contLowResStatusBelowThreshold,
  outcomes.contLowResStatusEqOrAbThreshold,
]
const testResultEarthOuputVoltage = [outcomes.earthOuputVoltage25Output, outcomes.earthOuputVoltage50Output]
const testResultEarthSpikeStatus = [
  outcomes.statusUnkown,
  outcomes.statusChecking,
  outcomes.statusOK,
  outcomes.statusResistanceTooHigh,
  outcomes.statusErrorNotConnected,
  outcomes.statusErrorNoise,
]
/** In megohms, by code */
const testResultInsulationHighResistanceThresholdFieldVals = [
  outcomes.insulationResThresholdDisabled,
  ...[0.5, 1, 2, 3, 4, 5, 7, 10, 20, 50, 100, 200, 500, 1000].map(
    (megohms) => `${megohms} ${unitTypePrefixLookup.typeValueMega}${typeValueOhms}`,
  ),
]
const testResultInsulationHighResistanceThresholdFieldStatus = [
  outcomes.insulationResThresholdNEx,
  outcomes.insulationResThresholdEx,
]
const testResultsCurrentPhaseSequence = [outcomes.statusUnkown, 'L1, L2, L3', 'L3, L2, L1']

type Read = (bytes: Uint8Array, withUnit: boolean) => string | number

const listed =
  (texts: readonly string[]): Read =>
  ([code = -1]) =>
    texts[code] ?? ''

const twoBytes = ([low = 0, high = 0]: Uint8Array): number => low + 2 ** 8 * high

const numbered =
  (read: (bytes: Uint8Array) => number, unit: string): Read =>
  (bytes, withUnit) =>
    withUnit ? `${read(bytes)}${unit}` : read(bytes)

const halfI: Read = (block) => ({ '>': outcomes.rcdNotrip, '<': outcomes.rcdTripFail })[getBTResultStatus(block)] ?? ''

function tripTime(block: Uint8Array): string {
  const status = getBTResultStatus(block)
  if (status === 'invalid') return ''
  return status === '>' ? outcomes.rcdNotrip : getBTresult(block).resultAsString
}

const reads: Readonly<Record<TestSpecific, Read>> = {
  [kinds.contintuityLowResThreshold]: listed(testResultContinuityThresholds),
  [kinds.contintuityLowResStatus]: listed(testResultContinuityLowResStatus),
  [kinds.earthOutput]: listed(testResultEarthOuputVoltage),
  [kinds.earthSpikeStatus]: listed(testResultEarthSpikeStatus),
  [kinds.insulationTestVoltage]: (bytes) => `${twoBytes(bytes)}V`,
  [kinds.insulationTimedDuration]: numbered(([seconds = 0]) => seconds, typeValueSeconds),
  [kinds.insulationHighResThreshold]: listed(testResultInsulationHighResistanceThresholdFieldVals),
  [kinds.insulationHighResThresholdStatus]: listed(testResultInsulationHighResistanceThresholdFieldStatus),
  [kinds.loopVoltageDropCurrent]: (bytes) => `${twoBytes(bytes)}${typeValueAmps}`,
  [kinds.rcdRating]: numbered(twoBytes, 'mA'),
  [kinds.rcdHalfI]: halfI,
  [kinds.rcd1I]: tripTime,
  [kinds.rcd2I]: tripTime,
  [kinds.rcd5I]: tripTime,
  // The half-wave on which the test began: 0 or 180 degrees.
  [kinds.rcdPolarity]: numbered(([code = 0]) => (code === 1 ? 180 : code), '°'),
  [kinds.voltagePhaseSequence]: listed(testResultsCurrentPhaseSequence),
}

/** Empty when nothing applies. In the mode that only shows what the tester sends, numbers have their units. */
export const getBTresultForSpecificTest = (
  bytes: Uint8Array,
  kind: TestSpecific,
  returnPrePostFix = false,
): string | number => reads[kind]?.(bytes, returnPrePostFix || getLocalStore('KZR5300mode') === 'output') ?? ''

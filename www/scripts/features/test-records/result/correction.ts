/** Insulation resists less when it is warm: readings are compared as they would be at one temperature. */
import { listOf, numberIn, resistanceFields, type ScaledResult, times } from './result.ts'

/** In °C */
const reference = 20

/** Factors to the reference, each for the temperatures below its own, in °C, and from that of the band before. */
export const bands: readonly (readonly [below: number, factor: number])[] = [
  [5, 0.25],
  [10, 0.36],
  [15.6, 0.5],
  [20, 0.74],
  [25, 1],
  [30, 1.4],
  [35, 1.98],
  [40, 2.8],
  [45, 3.95],
  [50, 5.6],
  [55, 7.85],
  [60, 11.2],
  [65, 15.85],
  [70, 22.4],
  [75, 31.75],
  [Number.POSITIVE_INFINITY, 44.7],
]

const FarenheitToCelcius = (f: number): number => times(f - 32, 1 / 1.8)
export const CelciusToFarenheit = (c: number): number => times(c * 1.8 + 32, 1)

const LookupTempCorectionFactor = (temp: number): number | '' => bands.find(([below]) => temp < below)?.[1] ?? ''

/** "" for any other reference than that of the bands. Without `CorrectTo` it is theirs. */
export function GetTempCorrectionFactor(Temp: number, Scale: string, CorrectTo: number | null): number | '' {
  const celsius = (degrees: number) => (Scale === 'F' ? FarenheitToCelcius(degrees) : degrees)
  return CorrectTo === null || celsius(CorrectTo) === reference ? LookupTempCorectionFactor(celsius(Temp)) : ''
}

/** The result with `OhmsTC`: every resistance times the typed factor, to two decimals; "-" where one of them is missing. */
export function performTempCorrection(result: ScaledResult, TCFactor: string): ScaledResult {
  const factor = numberIn(TCFactor)
  const readings = listOf(result, resistanceFields(result)[0])
  const OhmsTC = listOf(result, 'ts').map((_time, i) => {
    const reading = numberIn(readings[i])
    return reading === null || factor === null ? '-' : Math.round(times(reading * 100, factor)) / 100
  })
  return { ...result, OhmsTC }
}

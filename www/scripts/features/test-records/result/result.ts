/** What a tester has measured, as a test keeps it in `resultsJSON`. */
import type { recordFields } from '#records'
import { meaningOf, phrases } from '#texts'

export type ResultField =
  keyof typeof recordFields.testDeviceResult | 'ua' | 'PRED_PI' | 'NoiseFilter' | 'Current' | 'OhmsTC'
export type OhmScale = 'M' | 'G' | 'T'

/**
 * Each family of testers fills fields of its own, and other devices wrote them: any may be missing or hold anything.
 * Lists run side by side, one place for each reading.
 */
export type InstrumentResult = { readonly [field in ResultField | 'OhmScale']?: unknown }
/** With the scale in which its resistances are shown. */
export type ScaledResult = InstrumentResult & { readonly OhmScale: OhmScale }

/** Its tester has stopped before the end, and it is called so wherever it is shown. */
export const cutOff = <Result extends InstrumentResult>(result: Result): Result => ({
  ...result,
  Name: `${result.Name} (${phrases.HVIncomplete})`,
  TerminationReason: phrases.HVIncomplete,
})
export const isCutOff = ({ TerminationReason: reason }: InstrumentResult): boolean =>
  meaningOf(reason) === 'HVIncomplete'

/** Nothing for a text that is no result, such as the document of an appliance test. */
export function readResult(json: string): InstrumentResult | undefined {
  try {
    const result = JSON.parse(json)
    return 'Instrument' in result || 'ts' in result ? result : undefined
  } catch {
    return undefined
  }
}

/** What the tester gave, without what a page adds to it. */
export function measured(json: string): string {
  const { OhmScale: _scale, OhmsTC: _corrected, ...given } = readResult(json) ?? {}
  return JSON.stringify(given)
}

export function listOf(result: InstrumentResult, field: ResultField): readonly unknown[] {
  const list = result[field]
  return Array.isArray(list) ? list : []
}

/** The ohmmeter holds readings against limits itself. */
export const isFail = (verdict: unknown): boolean => /fail/i.test(String(verdict))
export const hasFailed = (result: InstrumentResult): boolean => listOf(result, 'passFail').some(isFail)

/**
 * Voltages and negative readings come as texts, typed ones also with a decimal comma. What the tester could not read is
 * no number, least of all 0.
 */
export function numberIn(value: unknown): number | null {
  const number = typeof value === 'string' && value.trim() !== '' ? Number(value.replace(',', '.')) : value
  return typeof number === 'number' && Number.isFinite(number) ? number : null
}

/** A product without the noise of binary fractions in its last digits. */
export const times = (value: number, factor: number): number => Number((value * factor).toPrecision(12))

/** "-" for a missing value. A long text is cut, unless it would lose its exponent and become another number. */
export function checkUndef(value: unknown, limit?: number): string {
  if (value === undefined || value === null) return '-'
  return typeof value === 'string' && !/\de[-+]?\d/i.test(value) ? value.slice(0, limit) : String(value)
}

/** These testers give currents in microamps. Of others, no current is shown that would need an exponent. */
export function inMicroamps(result: InstrumentResult): boolean {
  const amps = listOf(result, 'a').flatMap((reading) => numberIn(reading) ?? [])
  const isTiny = amps.length > 0 && amps.every((reading) => Math.abs(reading) < 1e-4)
  return isTiny || /^(Q9|QVB8|QVB9)/.test(String(result.Instrument))
}

/** Older results have their currents in amps only. */
export function microamps(result: InstrumentResult): (number | null)[] {
  const [field, factor] = listOf(result, 'ua').length > 0 ? (['ua', 1] as const) : (['a', 1e6] as const)
  return listOf(result, field).map((reading) => {
    const current = numberIn(reading)
    return current && times(current, factor)
  })
}

/** The low-resistance ohmmeter keeps milliohms in the lists of the megohms. */
const isOhmmeter = ({ Instrument }: InstrumentResult): boolean => Instrument === 'ZYQU7W'

/** A higher unit takes over above 900 of the lower one. */
const stepUp = 0.9

/** By the highest reading. */
export function DecideOhmsScale(result: InstrumentResult): OhmScale {
  const exceeds = (field: ResultField) => listOf(result, field).some((reading) => (numberIn(reading) ?? 0) > stepUp)
  if (isOhmmeter(result) || listOf(result, 'gohm').length === 0) return 'M'
  if (exceeds('tohm')) return 'T'
  return exceeds('gohm') ? 'G' : 'M'
}

const resistances = {
  M: ['mohm', 'mohm2', 'mohm3'],
  G: ['gohm', 'gohm2', 'gohm3'],
  T: ['tohm', 'tohm2', 'tohm3'],
} as const

/** A result that was shown before keeps its scale: the certificate has printed it so. */
export function withScale(result: InstrumentResult): ScaledResult {
  const kept = Object.keys(resistances).find((scale) => scale === result.OhmScale) as OhmScale | undefined
  return { ...result, OhmScale: kept ?? DecideOhmsScale(result) }
}

/** The lists of a quantity: forward, reverse and average. Insulation testers fill only the first. */
export type Directions = readonly [ResultField, ResultField, ResultField]
export const currentFields: Directions = ['a', 'a2', 'a3']
export const resistanceFields = ({ OhmScale }: ScaledResult): Directions => resistances[OhmScale]

/** What stands before the ohms. */
export const ohmPrefix = (result: ScaledResult): string => (isOhmmeter(result) ? 'm' : result.OhmScale)

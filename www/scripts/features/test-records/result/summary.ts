/** What a result says of the test as a whole. */
import { html, type Markup, readEnteredDate } from '#base'
import { inEnglish, phrases, testModeNames } from '#texts'
import { hasDirections } from './readings.ts'
import { type InstrumentResult, isCutOff, listOf, type ResultField } from './result.ts'
import { durationText, timeToSeconds } from './times.ts'

/**
 * The order of the keys is the order of the rows, because summaryOf walks the entries as they were
 * written.
 */
type Captions = { [field in ResultField]?: string }

/**
 * Builds both word orders, the kind in front and the kind in brackets behind, and leaves the
 * choice to inEnglish.
 */
const kindOf = (kind: string, quantity: string): string => inEnglish(`${kind} ${quantity}`, `${quantity} (${kind})`)

/**
 * A function rather than a constant, so the captions are read from phrases at each call and not
 * when the module loads.
 */
function insulationValues(): Captions {
  const [voltage, current] = [phrases.TIDeviceResultVoltage, phrases.TIDeviceResultCurrent]
  const { AC, DC, TRMS } = testModeNames
  return {
    DAR: phrases.HVDAR,
    PI: phrases.HVPI,
    PRED_PI: phrases.HVPredPI,
    DD: phrases.HVDD,
    CAP: phrases.HVCAPufd,
    LeakageCurrent: phrases.TIDeviceResultLeakage,
    Voltage1: voltage,
    Voltage2: `${voltage} 2`,
    ACVoltage: kindOf(AC, voltage),
    DCVoltage: kindOf(DC, voltage),
    TRMSVoltage: kindOf(TRMS, voltage),
    Current: current,
    ACCurrent: kindOf(AC, current),
    DCCurrent: kindOf(DC, current),
    TRMSCurrent: kindOf(TRMS, current),
    Frequency: phrases.HVFrequency,
    Resistance1: phrases.TIDeviceResultResistace,
    Resistance2: `${phrases.TIDeviceResultResistace} 2`,
    Capacitance: phrases.TIDeviceResultCapacitance,
    ShortCircuitCurrent: phrases.TestCurrent,
    REN: 'REN',
    Distance: phrases.TIDeviceResultDistance,
    Rnull: 'Rnull',
    Cnull: 'Cnull',
    CableConstant: phrases.TIDeviceResultCableConst,
    TimeCons: phrases.HVTimeCons,
    TerminalsUsed: phrases.TIDeviceResultTerminalsUsed,
    NoiseFilter: phrases.HVNoiseFilter,
  }
}

const ohmmeterValues = (): Captions => ({
  assetID: phrases.TIDeviceResultAssetID,
  resultsFormatVersion: phrases.TIDeviceResultFormatV,
  instrumentResultsFormatVersion: phrases.TIDeviceResultInstFormatV,
  measurementFirmware: phrases.HVMeasurementFirmware,
  platformFirmware: phrases.TIDeviceResultPlatFirm,
  calibrationDate: phrases.TIDeviceResultInstCalDate,
})

/** In s. The year of a day may come first or last. */
function momentOf(day: unknown, time: unknown): number {
  // A first part of four characters is taken for the year: 2026-01-05 is turned into 05/01/2026,
  // while 31/01/2026 stays as it is. A missing date must become NaN, since Number(null) would be 0
  // and pass for a real moment.
  const parts = String(day).split(/[-/]/)
  const date = readEnteredDate((parts[0]?.length === 4 ? parts.toReversed() : parts).join('/'))
  return Number(date ?? Number.NaN) / 1000 + timeToSeconds(String(time))
}

/** The ohmmeter stamps its readings with the day and the time of its clock. */
function timeBetweenEnds(result: InstrumentResult): string {
  if (!Array.isArray(result.subTestDate)) return ''
  // Only the first and last readings count. If either moment is NaN, the difference falls to 0
  // through the "|| 0", and a clock that ran backwards is held at 0 too.
  const moment = (at: number) => momentOf(listOf(result, 'subTestDate').at(at), listOf(result, 'ts').at(at))
  return durationText(Math.max(0, Math.floor(moment(-1) - moment(0)) || 0))
}

/**
 * Only null and undefined become empty; a measured 0 stays "0".
 */
const text = (value: unknown): string => String(value ?? '')

export function summaryOf(result: InstrumentResult): (readonly [caption: string, value: string])[] {
  const extended = hasDirections(result)
  // Gives a list of one row or none, to be spread into the result. The test is for the list of
  // times, so an empty list still gets its rows.
  const timed = (caption: string, value: unknown) => (Array.isArray(result.ts) ? [[caption, text(value)] as const] : [])
  const single = Object.entries(extended ? ohmmeterValues() : insulationValues()).flatMap(([field, caption]) => {
    // An insulation tester's empty text keeps its row, but the ohmmeter's does not. A value of 0
    // is shown for both.
    const value = result[field as ResultField]
    return value === undefined || value === null || (extended && value === '') ? [] : [[caption, text(value)] as const]
  })
  // The first rows stand even when empty. An insulation test's duration is simply its last time,
  // or 0 without readings, and a test that was cut off shows the current phrase instead of the
  // stored reason.
  return [
    [phrases.HVInstrument, text(result.Instrument)],
    [phrases.HVAssetSerialNo, text(result.SerialNumber)],
    [phrases.HVTestDate, `${text(result.Date)}\u00a0${text(result.Time)}`],
    ...timed(phrases.HVDuration, extended ? timeBetweenEnds(result) : (listOf(result, 'ts').at(-1) ?? 0)),
    [phrases.HVTestType, text(result.TestType)],
    ...timed(phrases.HVTerminationReason, isCutOff(result) ? phrases.HVIncomplete : result.TerminationReason),
    ...single,
  ]
}

/**
 * Rows keep the order of summaryOf, and an empty value gives a blank cell beside its caption.
 */
export const summaryTable = (result: InstrumentResult): Markup =>
  html`<table class="hv-summary" aria-label="${phrases.HVShowResultsSummary}"><tbody>${summaryOf(result).map(
    ([caption, value]) => html`<tr><th scope="row">${caption}</th><td>${value}</td></tr>`,
  )}</tbody></table>`

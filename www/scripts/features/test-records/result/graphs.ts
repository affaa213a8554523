/** What the graphs of a result show, on the screen and in the certificate's pictures alike. */
import type { LineChart, Series } from '#shell'
import { phrases } from '#texts'
import {
  currentFields,
  type Directions,
  inMicroamps,
  listOf,
  microamps,
  numberIn,
  ohmPrefix,
  type ResultField,
  resistanceFields,
  type ScaledResult,
} from './result.ts'

/** Current, voltage, resistance */
export type SeriesCode = 'A' | 'V' | 'O'
export type Graph = Omit<LineChart, 'canvas'>
type Target = 'screen' | 'picture'

const iLineThickness = 2.5
const iPointRadius = 3

const colours = { A: '255 99 132', V: '63 63 191', O: '63 191 63' }
const reverse = { A: '235 171 52', O: '0 113 185' }
const black = '0 0 0'

const line = (result: ScaledResult, field: ResultField, label: string, colour: string): Series => ({
  label,
  colour,
  values: listOf(result, field).map(numberIn),
})

/** The ohmmeter's lines, each named for its own direction; none for a result that has only the first. */
function byDirection(result: ScaledResult, code: 'A' | 'O', fields: Directions, name: (of: string) => string) {
  const [forward, backward, average] = fields
  const others = [
    line(result, backward, name(phrases.TIDeviceResultRev), reverse[code]),
    line(result, average, name(phrases.TIDeviceResultAvg), black),
  ].filter(({ values }) => values.length > 0)
  return others.length > 0 && [line(result, forward, name(phrases.TIDeviceResultFwd), colours[code]), ...others]
}

function current(result: ScaledResult, target: Target): Series[] {
  const unit = target === 'picture' ? '\u00b5A' : phrases.HVuA
  if (inMicroamps(result)) return [{ label: unit, colour: colours.A, values: microamps(result) }]
  const name = (direction: string) => `${phrases.HVAmps} ${direction}${phrases.TIDeviceResultCurrent}`
  return byDirection(result, 'A', currentFields, name) || [line(result, 'a', phrases.HVAmps, colours.A)]
}

const voltage = (result: ScaledResult): Series[] => [line(result, 'v', phrases.HVVolts, colours.V)]

function resistance(result: ScaledResult, target: Target): Series[] {
  const unit = `${ohmPrefix(result)}${phrases.HVOhms}`
  const fields = resistanceFields(result)
  // On the screen the table beside the graph names the unit.
  const name = (direction: string) =>
    `${target === 'picture' ? `${unit} ` : ''}${direction}${phrases.TIDeviceResultResistace}`
  const measured = line(result, fields[0], unit, colours.O)
  const corrected = line(result, 'OhmsTC', `${unit} ${phrases.HVTempCorr}`, black)
  const isCorrected = corrected.values.some((value) => value !== null)
  return byDirection(result, 'O', fields, name) || (isCorrected ? [measured, corrected] : [measured])
}

const quantities = { A: current, V: voltage, O: resistance }

export function graphOf(result: ScaledResult, code: SeriesCode, target: Target): Graph {
  const [first, ...others] = quantities[code](result, target)
  return {
    labels: listOf(result, 'ts').map(String),
    series: first ? [{ ...first, area: target === 'screen' ? 'fading' : 'plain' }, ...others] : [],
    lineWidth: iLineThickness,
    pointRadius: iPointRadius,
    // Forward and reverse readings lie within a hundredth of each other.
    closeUp: ohmPrefix(result) === 'm',
  }
}

/** Decides what the results of a live transfer change in the record of the open page. */
import { ringFaults, type Values } from '#records'
import {
  csContinuityFaultRecorded,
  csHigherValueNotSaved,
  csHigherValueSaved,
  csLowerValueNotSaved,
  csLowerValueSaved,
  csReceived,
  csResultNotSaved,
  csSaved,
  csTestResultCannotB,
  KZRBLEconstants as tester,
  bluetoothConstants as texts,
} from '#texts'
import { type Conductors, takesFrom } from '../results/frames/conductors.ts'
import type { Blob, LiveResult } from './blobs.ts'
import { formatTestValue } from './format.ts'
import { returnBtTestDetails } from './live-map.ts'
import { isGoodWhenHigh, isWorse } from './worse.ts'

interface Placed {
  values: Values
  /** What became of each result, for the user. */
  lines: string[]
}

const startsWithNumber = (value: string): boolean => !Number.isNaN(Number.parseFloat(value))

/** Without the noise of binary fractions: 1.005 kA are 1005 A. */
const inAmperes = (kiloamperes: string): string =>
  String(Number((Number.parseFloat(kiloamperes) * 1000).toPrecision(12)))

/** The value for its field, and as the user reads it. */
function written(result: LiveResult, mark: string | undefined): { value: string; shown: string } {
  const value = formatTestValue(result.testType, result.value ?? '', result.unit)
  if (!startsWithNumber(value)) return { value, shown: value }
  const unit = result.testType === 'Loop PSCC' && result.unit === 'A' ? texts.cskA : result.unit
  const shown = `${value}${value.endsWith(texts.csMOhms) ? '' : unit}`
  // This one field counts in amperes.
  return { value: mark === 'kzrLoopLEA' && unit === texts.cskA ? inAmperes(value) : value, shown }
}

const conductorsIn = ({ testType, wire }: LiveResult): Conductors | undefined =>
  /L-(E|N|L)$/.exec(wire ?? testType)?.[1]?.replace(/^L$/, 'LL') as Conductors | undefined

/** A fault current that names none is that of the loop beside it. */
function conductorsOf(result: LiveResult, all: readonly LiveResult[]): Conductors | undefined {
  const own = conductorsIn(result)
  if (own || result.testType !== 'Loop PSCC') return own
  const loops = new Set(all.filter(({ testType }) => testType.startsWith('Loop L-')).map(conductorsIn))
  return loops.size === 1 ? [...loops][0] : undefined
}

/** `fieldOf` gives the record field of the control that a class marks on the page. */
export function placeResults(
  { results, settings }: Blob,
  tableName: string,
  fieldOf: (mark: string) => string | undefined,
): Placed {
  const values: Values = {}
  const lines: string[] = []
  let isAnyShown = false
  const voltages = settings.flatMap((setting) => {
    const [name, value] = setting.split('=')
    return name === 'VOLTAGE' && value ? [value] : []
  })
  for (const result of results) {
    const { kzrClass, kzrAdditionalClass } = returnBtTestDetails(result.testType, result.wire ?? '', tableName)
    const { value, shown } = written(result, kzrClass)
    const tell = (news: string) =>
      lines.push([`${news}: ${result.wire ?? result.testType}`, shown].filter(Boolean).join(' - '))
    const field = kzrClass && fieldOf(kzrClass)
    if (!field || !takesFrom(field, conductorsOf(result, results))) tell(csResultNotSaved)
    else if (!value) {
      isAnyShown = true
      tell(tester.noResult)
    } else {
      isAnyShown = true
      const before = values[field]
      const isKept = before === undefined || isWorse(result.testType, value, String(before))
      if (isKept) values[field] = value
      const { kept, dropped } = isGoodWhenHigh(result.testType)
        ? { kept: csLowerValueSaved, dropped: csHigherValueNotSaved }
        : { kept: csHigherValueSaved, dropped: csLowerValueNotSaved }
      tell(before === undefined ? csSaved : isKept ? kept : dropped)
    }
    const control = kzrAdditionalClass && fieldOf(kzrAdditionalClass)
    const second = control ?? ringFaults[field ?? '']
    if (!second) continue
    if (kzrAdditionalClass === 'kzrInsTestV')
      for (const voltage of voltages) {
        values[second] = String(Math.max(Number.parseFloat(voltage), Number(values[second] ?? 0)))
        lines.push(`${csReceived}: VOLTAGE - ${voltage}`)
      }
    else {
      const isOpen = !result.value || Number(result.value) > 100
      // A table has no box for the fault, which goes with the reading there, as when it is typed.
      if (isOpen || !control) values[second] ||= isOpen
      if (isOpen) lines.push(csContinuityFaultRecorded)
    }
  }
  if (!isAnyShown) lines.push(csTestResultCannotB)
  return { values, lines }
}

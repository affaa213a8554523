/** Continuity of a ring final circuit: "X" in place of a reading marks a fault, which has a field of its own. */
import type { Values } from './kind.ts'
import { clearMarker } from './values.ts'

export const ringFaults: Readonly<Record<string, string>> = {
  circuitImpRingFinalCircR1: 'circuitImpRingFinalCircR1AOC',
  circuitImpRingFinalCircRn: 'circuitImpRingFinalCircRnAOC',
  circuitImpRingFinalCircR2cpc: 'circuitImpRingFinalCircR2AOC',
}

/** Cyrillic and Greek keyboards have letters of their own that look the same. */
const cross = /^[x\u0445\u03c7]$/iu
export const isFault = (reading: unknown): boolean => cross.test(String(reading ?? '').trim())

/** What stands in place of the readings of a circuit that are marked as faults. */
export const faultsOf = (circuit: object): Readonly<Record<string, 'X'>> =>
  Object.fromEntries(
    Object.entries(ringFaults).flatMap(([reading, flag]) => ((circuit as Values)[flag] ? [[reading, 'X']] : [])),
  )

const names = (values: Values, field: string): boolean => ![undefined, null, ''].includes(values[field] as null)

/** A change of a reading sets or lifts the mark of its fault; a change of the mark alone writes or clears the "X". */
export function withRingFaults(given: Values, circuit: Values = {}): Values {
  const more: Values = {}
  for (const [reading, flag] of Object.entries(ringFaults)) {
    if (names(given, reading)) {
      if (!names(given, flag)) more[flag] = isFault(given[reading])
    } else if (names(given, flag)) {
      const isMarked = Boolean(given[flag])
      if (isMarked && !circuit[reading]) more[reading] = 'X'
      else if (!isMarked && isFault(circuit[reading])) more[reading] = clearMarker
    }
  }
  return { ...given, ...more }
}

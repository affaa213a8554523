/** Continuity of a ring final circuit: "X" in place of a reading marks a fault, which has a field of its own. */
export const ringFaults: Readonly<Record<string, string>> = {
  circuitImpRingFinalCircR1: 'circuitImpRingFinalCircR1AOC',
  circuitImpRingFinalCircRn: 'circuitImpRingFinalCircRnAOC',
  circuitImpRingFinalCircR2cpc: 'circuitImpRingFinalCircR2AOC',
}

/** Cyrillic and Greek keyboards have letters of their own that look the same. */
const cross = /^[x\u0445\u03c7]$/iu
export const isFault = (reading: string): boolean => cross.test(reading.trim())

/** What stands in place of the readings of a circuit that are marked as faults. */
export const faultsOf = (circuit: object): Readonly<Record<string, 'X'>> =>
  Object.fromEntries(
    Object.entries(ringFaults).flatMap(([reading, flag]) =>
      (circuit as Record<string, unknown>)[flag] ? [[reading, 'X']] : [],
    ),
  )

/** Line to earth, line to neutral, or between lines. */
export type Conductors = 'E' | 'N' | 'LL' | 'L1L2' | 'L1L3' | 'L2L3'

/** Fields for readings to earth. Between live conductors a loop would pass where the protective conductor is broken. */
const toEarth: readonly string[] = [
  'circuitMaxMeasEarthFaultLoopImp',
  'boardTestZ',
  'installationExtLoopImp',
  'supplyExtLoopImp',
  'installationNomVoltU0',
  'supplyNomVoltU0',
]

/** "L1N" for the loop impedance, fault current and voltage that a board has between these. */
const pairOf = (field: string): string | undefined =>
  toEarth.includes(field) ? 'E' : /^boardTest(L\d(?:L\d|[EN]))[ZIV]2?$/.exec(field)?.[1]

/** Whether a field is for what was measured between these conductors. */
export function takesFrom(field: string, conductors: Conductors | undefined): boolean {
  const pair = pairOf(field)
  if (!pair || !conductors) return true
  return conductors === 'LL' ? /L\dL\d/.test(pair) : pair.endsWith(conductors)
}

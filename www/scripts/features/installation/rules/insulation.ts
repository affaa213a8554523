import { type Circuit, clearMarker } from '#records'

const threePhase: readonly unknown[] = ['L1.2.3', 'TP']

type Readings = Pick<
  Circuit,
  'circuitInsResPhasePhase' | 'circuitInsResPhaseNeutral' | 'circuitInsResPhaseEarth' | 'circuitInsResNeutralEarth'
>

/**
 * One value for all insulation readings of a circuit. A circuit that is not on three phases has no reading between
 * lines. `blank` stands in all of them when there is no value.
 */
export function setInsulationResistance(
  phase: unknown,
  value: string | null | undefined,
  blank: string | null,
): Readings {
  const given = value || blank
  const betweenLines = value && value !== clearMarker && !threePhase.includes(phase) ? 'N/A' : given
  return {
    circuitInsResPhasePhase: betweenLines,
    circuitInsResPhaseNeutral: given,
    circuitInsResPhaseEarth: given,
    circuitInsResNeutralEarth: given,
  }
}

/** The ways of a board that gets all its circuits at once. */
export interface Layout {
  /** Highest number; the first is 1. */
  count: number
  /** Phases of the board, such as L1, L2, L3. */
  phases: readonly string[]
  /** Every circuit is on all the phases. */
  across: boolean
}

interface NumberedWay {
  iCircuitNo: number
  scircuitPhase: string
}

/** "L1.2.3" for L1, L2 and L3. */
const joined = (phases: readonly string[]): string =>
  phases.length > 1 ? `L${phases.map((phase) => phase.slice(1)).join('.')}` : (phases[0] ?? '')

export function waysOf({ count, phases, across }: Layout): NumberedWay[] {
  const ofEach = across ? [joined(phases)] : phases
  return Array.from({ length: count }, (_, i) =>
    ofEach.map((scircuitPhase) => ({ iCircuitNo: i + 1, scircuitPhase })),
  ).flat()
}

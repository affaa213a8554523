/** Which circuit comes next on a board, from the last one and the phases of the board. */
import type { Circuit } from '#records'

interface Way {
  no: number
  phase: string
}

type Numbered = Pick<Circuit, 'circuitNo' | 'circuitPhase'>

const numberOf = ({ circuitNo }: Numbered): number => Number.parseInt(String(circuitNo ?? ''), 10)

/** Within one number the phases follow each other; any other form of phase stays the last one. */
const follows = (phase: string, held: string): boolean =>
  held === '' || (held === 'L1' && phase !== '') || (held === 'L2' && phase === 'L3')

/** The highest number in use and its last phase; 0 without a phase on an empty board. */
export function lastWay(circuits: readonly Numbered[]): Way {
  const no = circuits.reduce((highest, circuit) => Math.max(highest, numberOf(circuit) || 0), 0)
  const phase = circuits
    .filter((circuit) => no > 0 && numberOf(circuit) === no)
    .map(({ circuitPhase }) => String(circuitPhase ?? ''))
    .reduce((held, each) => (follows(each, held) ? each : held), '')
  return { no, phase }
}

const endsNumber = ['L3', 'L1.2.3', 'TP']

/** `phases` is the board's number of phases as it is stored; a board without one may have all three. */
export function nextWay({ no, phase }: Way, phases: string): Way {
  const next = no + 1
  if (phases === '1') return { no: next, phase }
  if (phase === 'L1') return { no, phase: 'L2' }
  if (phase === 'L2') return phases === '2' ? { no: next, phase: 'L1' } : { no, phase: 'L3' }
  if (phases !== '2' && endsNumber.includes(phase)) return { no: next, phase: 'L1' }
  const isFirst = next === 1 && (phases === '2' || phases === '3')
  return { no: next, phase: isFirst ? 'L1' : phase }
}

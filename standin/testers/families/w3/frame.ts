/**
 * Writes the frames of a W3 multifunction tester byte by byte. It shares no table with the app, so that a wrong
 * position there cannot cancel itself out here.
 */

/** Codes of the test types and their modes. Ours: no real tester has confirmed them. */
export const codes = {
  continuity: { type: 1, oneWay10mA: 1, oneWay200mA: 2, bothWays: 3 },
  current: { type: 2, AC: 1 },
  earth: { type: 3, twoPole: 1 },
  insulation: { type: 4, resistance: 1 },
  loop: { type: 5, twoWire: 1, threeWire: 2, voltageDrop: 6 },
  rcd: { type: 6, half: 1, once: 2, twice: 3, fiveTimes: 4, ramp: 5, touchVoltage: 6, auto: 7 },
  temperature: { type: 7, only: 1 },
  voltage: { type: 8, TRMSmV: 4, DCmV: 5 },
}

const units: Record<string, number> = { '': 0, V: 1, 'V AC': 2, 'V DC': 3, A: 4, Ω: 5, Hz: 6, s: 7 }
const prefixes: Record<string, number> = { '': 0, µ: 256 - 6, m: 256 - 3, k: 3, M: 6, G: 9 }
const statuses: Record<string, number> = { '>': 1, '<': 2, '': 3 }

/** Least significant byte first. */
const number = (value: number, length: number): number[] =>
  Array.from({ length }, (_, index) => Math.floor(value / 2 ** (8 * index)) % 256)

/** A measured value as the tester shows it: "0.35 Ω", "66 kA", ">1000 MΩ"; the empty text for an invalid one. */
export function block(shown: string): number[] {
  if (!shown) return [0, 0, 0, 0, 0, 0, 0, 0]
  const [, status = '', whole = '', fraction = '', prefix = '', unit = ''] =
    /^([<>]?)(\d+)(?:\.(\d+))? ?([µmkMG]?)(|V|V AC|V DC|A|Ω|Hz|s)$/.exec(shown) ?? []
  if (!whole) throw new Error(`No measured value: ${shown}`)
  return [
    statuses[status] as number,
    ...number(Number(whole + fraction), 4),
    prefixes[prefix] as number,
    units[unit] as number,
    fraction.length,
  ]
}

export const twoBytes = (value: number): number[] => number(value, 2)

export interface Frame {
  /** Codes of the test type and of its mode. */
  type: number
  mode: number
  /** What follows the head: blocks and other fields, in the mode's order. */
  fields?: number[][]
  job?: string
  board?: string
  /** 0: none chosen on the tester, as for the next three. */
  circuit?: number
  /** 1 to 3 for L1 to L3, 4 for all of them, 5 for three-pole. */
  phase?: number
  tag?: number
  /** Only in modes that know connections; they have four bytes for it. */
  connection?: number
  error?: number
}

const name = (text = ''): number[] => Array.from(text.padEnd(16).slice(0, 16), (letter) => letter.charCodeAt(0))

export function frame({ type, mode, fields = [], connection, error = 0, ...place }: Frame): Uint8Array {
  const { job, board, circuit = 0, phase = 0, tag = 0 } = place
  return Uint8Array.from([
    ...[0, 0, 0, type, error],
    ...name(job),
    0,
    ...name(board),
    ...[circuit, phase, 0, tag, mode],
    ...(connection === undefined ? [] : [0, 0, 0, connection]),
    ...fields.flat(),
  ])
}

/** Stands before and behind the results from the tester's memory, in place of a test type. */
export const marker = { start: frame({ type: 254, mode: 0 }), end: frame({ type: 255, mode: 0 }) }

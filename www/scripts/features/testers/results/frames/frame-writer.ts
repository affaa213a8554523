/** Writes frames for the tests, from positions of its own: a wrong offset in the app's table must not cancel out. */

/** A measured value; without a status it is in order. */
export interface Value {
  value: number
  decimals?: number
  /** Power of ten of the prefix */
  prefix?: number
  unit: 'V' | 'A' | 'Ω' | 'Hz' | 's'
  status?: 'invalid' | '>' | '<'
}

export interface Frame {
  type: number
  mode: number
  tag?: number
  error?: number
  circuit?: number
  phase?: number
  job?: string
  board?: string
  /** Bytes from the 44th on: numbers as they are, values in eight bytes. */
  fields?: readonly (number | Value)[]
}

const units = { V: 2, A: 4, Ω: 5, Hz: 6, s: 7 }
const statuses = { invalid: 0, '>': 1, '<': 2 }

const block = ({ value, decimals = 0, prefix = 0, unit, status }: Value): number[] => [
  status ? statuses[status] : 3,
  ...[0, 8, 16, 24].map((bits) => (value >>> bits) & 255),
  (prefix + 256) % 256,
  units[unit],
  decimals,
]

const name = (text = ''): number[] => Array.from(text.padEnd(16), (letter) => letter.charCodeAt(0))

export const writeFrame = ({
  type,
  mode,
  tag = 0,
  error = 0,
  circuit = 0,
  phase = 0,
  job,
  board,
  fields = [],
}: Frame) =>
  Uint8Array.from([
    ...[0, 0, 0, type, error],
    ...name(job),
    0,
    ...name(board),
    ...[circuit, phase, 0, tag, mode],
    ...fields.flatMap((field) => (typeof field === 'number' ? [field] : block(field))),
  ])

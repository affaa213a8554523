/** Which readings fail: by the limits that also raise an automatic observation. */
import { isFault, ringFaults } from '../../forms/index.ts'
import type { Row } from '../kind.ts'

/** The number at the start of a reading; ">999" and "LIM" are none. */
const reading = (value: unknown): number => Number.parseFloat(String(value ?? ''))

type Fails = (row: Row) => boolean

/** Whether a trip time is above its limit, both in ms. A tester shows ">300" for a device that has not tripped. */
export function isTooLong(time: unknown, limit: number): boolean {
  const text = String(time ?? '').trim()
  return text.startsWith('>') ? reading(text.slice(1)) >= limit : reading(text) > limit
}

const tripsLate =
  (field: string, limit: number): Fails =>
  (row) =>
    isTooLong(row[field], limit)

const isOpen =
  (field: string): Fails =>
  (row) =>
    isFault(String(row[field] ?? ''))

export const zsFails: Fails = (row) => reading(row.circuitMaxMeasEarthFaultLoopImp) > reading(row.circuitMaxZsPerm)

export const failing: Readonly<Record<string, Fails>> = {
  circuitMaxMeasEarthFaultLoopImp: zsFails,
  ...Object.fromEntries(Object.keys(ringFaults).map((field) => [field, isOpen(field)])),
  // Longest trip times in ms, at the rated residual current and at five times it.
  rcdopTimesAtl: tripsLate('rcdopTimesAtl', 300),
  rcdopTimesAt5l: tripsLate('rcdopTimesAt5l', 40),
  rcdopTimesAtHalfl: (row) => row.rcdopTimesAtHalfl === 'Fail',
}

/** Which readings fail: by the limits that also raise an automatic observation. */
import { isFault, ringFaults } from '../../forms/index.ts'
import type { Row } from '../kind.ts'

/** The number at the start of a reading; ">999" and "LIM" are none. */
const reading = (value: unknown): number => Number.parseFloat(String(value ?? ''))

type Fails = (row: Row) => boolean

const above =
  (field: string, limit: number): Fails =>
  (row) =>
    reading(row[field]) > limit

const isOpen =
  (field: string): Fails =>
  (row) =>
    isFault(String(row[field] ?? ''))

export const zsFails: Fails = (row) => reading(row.circuitMaxMeasEarthFaultLoopImp) > reading(row.circuitMaxZsPerm)

export const failing: Readonly<Record<string, Fails>> = {
  circuitMaxMeasEarthFaultLoopImp: zsFails,
  ...Object.fromEntries(Object.keys(ringFaults).map((field) => [field, isOpen(field)])),
  // Longest trip times in ms, at the rated residual current and at five times it.
  rcdopTimesAtl: above('rcdopTimesAtl', 300),
  rcdopTimesAt5l: above('rcdopTimesAt5l', 40),
  rcdopTimesAtHalfl: (row) => row.rcdopTimesAtHalfl === 'Fail',
}

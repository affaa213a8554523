/** Which readings of a stored record fail, on forms as in tables: by the limits that also raise an observation. */
import { isAbove } from '#base'
import { isFault, ringFaults } from '../cells/ring.ts'

type Fails = (record: Readonly<Record<string, unknown>>) => boolean

/** What testers say of a device that has not tripped, or not in time, besides ">300". */
const notTripped = /^(no trip|fail)$/i

/** Whether a trip time is above its limit, both in ms. */
export const isTooLong = (time: unknown, limit: number): boolean =>
  notTripped.test(String(time ?? '').trim()) || isAbove(time, limit) === true

/** Longest trip times in ms, at the rated residual current and at five times it. */
const longestTrips: Readonly<Record<string, number>> = {
  rcdopTimesAtl: 300,
  rcdopTimesAt5l: 40,
  // The RCD of a charging point or of street lighting is described with its circuit.
  circuitRCDopTimesAtl: 300,
  circuitRCDopTimesAt5l: 40,
  circuitRCDopTimesAtlOther: 300,
  circuitRCDopTimesAt5lOther: 40,
}

const tripsLate =
  (field: string, limit: number): Fails =>
  (row) =>
    isTooLong(row[field], limit)

const isOpen =
  (field: string): Fails =>
  (row) =>
    isFault(String(row[field] ?? ''))

export const zsFails: Fails = (row) => isAbove(row.circuitMaxMeasEarthFaultLoopImp, row.circuitMaxZsPerm) === true

export const failing: Readonly<Record<string, Fails>> = {
  circuitMaxMeasEarthFaultLoopImp: zsFails,
  ...Object.fromEntries(Object.keys(ringFaults).map((field) => [field, isOpen(field)])),
  circuitPolarity: (row) => row.circuitPolarity === 'N',
  ...Object.fromEntries(Object.entries(longestTrips).map(([field, limit]) => [field, tripsLate(field, limit)])),
  rcdopTimesAtHalfl: (row) => row.rcdopTimesAtHalfl === 'Fail',
}

/** On a form and in the editor the limit stands far from the reading: who corrects the limit sees the fail there. */
export const failingBesideLimit: typeof failing = { ...failing, circuitMaxZsPerm: zsFails }

/** What a reading must not exceed, where its record or the standard says it. */
export const limitOf = (field: string, record: Readonly<Record<string, unknown>>): unknown =>
  field === 'circuitMaxMeasEarthFaultLoopImp' ? record.circuitMaxZsPerm : longestTrips[field]

/** Which readings of a stored record fail, on forms as in tables: by the limits that also raise an observation. */
import { isAbove } from '#base'
import { isFault, ringFaults } from '../cells/ring.ts'

type Fails = (record: Readonly<Record<string, unknown>>) => boolean

/** Whether a trip time is above its limit, both in ms. Testers say ">300" or "No trip" of a device that has not tripped. */
export const isTooLong = (time: unknown, limit: number): boolean => time === 'No trip' || isAbove(time, limit) === true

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
  // Longest trip times in ms, at the rated residual current and at five times it.
  rcdopTimesAtl: tripsLate('rcdopTimesAtl', 300),
  rcdopTimesAt5l: tripsLate('rcdopTimesAt5l', 40),
  // The RCD of a charging point or of street lighting is described with its circuit.
  circuitRCDopTimesAtl: tripsLate('circuitRCDopTimesAtl', 300),
  circuitRCDopTimesAt5l: tripsLate('circuitRCDopTimesAt5l', 40),
  circuitRCDopTimesAtlOther: tripsLate('circuitRCDopTimesAtlOther', 300),
  circuitRCDopTimesAt5lOther: tripsLate('circuitRCDopTimesAt5lOther', 40),
  rcdopTimesAtHalfl: (row) => row.rcdopTimesAtHalfl === 'Fail',
}

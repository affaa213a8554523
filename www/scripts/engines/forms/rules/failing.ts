/** Which readings of a stored record fail, on forms as in tables: by the limits that also raise an observation. */
import { isAbove } from '#base'
import { withFault } from '../cells/fill-choices.ts'
import { isFault, ringFaults } from '../cells/ring.ts'

type Fails = (record: Readonly<Record<string, unknown>>) => boolean

/** What testers say of a device that has not tripped, or not in time: ">299" where they wait no longer. */
const notTripped = /^(no trip|fail|(>|&gt;|≥).*\d.*)$/i

function hasNotTripped(result: unknown): boolean {
  const text = String(result ?? '').trim()
  return notTripped.test(text) || isFault(text)
}

/** Nothing trips within 1 ms: who types "0.35" means seconds, as with "1.2 s". */
const isInSeconds = (time: unknown): boolean => isAbove(1, time) === true || /\d\s*s/i.test(String(time))

/** Whether a trip time is above its limit, which is in ms. */
export const isTooLong = (time: unknown, limit: number): boolean =>
  hasNotTripped(time) || isAbove(time, isInSeconds(time) ? limit / 1000 : limit) === true

/** In ms: for so long testers wait whether a device trips at half its rated current, which it must not. */
const longestHold = 1999

/** Some testers give the time after which it has tripped. */
export const tripsAtHalf = (result: unknown): boolean => result === 'Fail' || isAbove(longestHold, result) === true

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

const hasFault =
  (field: string): Fails =>
  (row) =>
    isFault(String(row[field] ?? ''))

/** At a rising current; the devices of a charging point are described with its circuit. */
const ramps: readonly string[] = ['rcdRampI', 'circuitRampI', 'circuitEVDCMonitorRampTest']

const neverTrips =
  (field: string): Fails =>
  (row) =>
    hasNotTripped(row[field])

const tripsTooEarly =
  (field: string): Fails =>
  (row) =>
    tripsAtHalf(row[field])

/** The RCD of a main switch, which may be delayed so that a device behind it trips first. */
const ofMainSwitch: Readonly<Record<string, (field: string) => Fails>> = {
  MainSwitchRCDOperatingTime: (field) => tripsLate(field, 500),
  MainSwitchRCDOpTimesAt5l: (field) => tripsLate(field, 150),
  MainSwitchRCDOpTimesAtHalfl: tripsTooEarly,
  MainSwitchRCDOpTimesAt2l: neverTrips,
  MainSwitchRCDRampI: neverTrips,
}
/** The job's details describe its own supply, supply records the others. */
const supplies = ['installation', 'supply'] as const

/** In ohms: no conductor has more, whatever its length. */
const mostForConductor = 100
/** Every reading of continuity: of a ring, and of the protective conductor. */
const conductors: readonly string[] = [...Object.keys(ringFaults), 'circuitImpAllCircR1R2', 'circuitImpAllCircR2']

const isOpen =
  (field: string): Fails =>
  (row) =>
    hasFault(field)(row) || isAbove(row[field], mostForConductor) === true

/** In megohms, by the test voltage: without one a circuit counts as one of extra-low voltage. */
const leastInsulation = ({ circuitInsResTestVoltage: volts }: Readonly<Record<string, unknown>>): number =>
  isAbove(volts, 499) ? 1 : 0.5
const ofInsulation = ['PhasePhase', 'PhaseNeutral', 'PhaseEarth', 'NeutralEarth'].map((pair) => `circuitInsRes${pair}`)

/** With a unit, as in "0.2 MΩ", a reading is one in ohms. */
const isBelow = (reading: string, least: number): boolean =>
  isAbove(/\d\s*[kM]/i.test(reading) ? least * 1e6 : least, reading) === true

const leaks =
  (field: string): Fails =>
  (row) =>
    hasFault(field)(row) ||
    String(row[field] ?? '')
      .split('/')
      .some((reading) => isBelow(reading, leastInsulation(row)))

const isAboveMaxZs =
  (field: string): Fails =>
  (row) =>
    isAbove(row[field], row.circuitMaxZsPerm) === true

export const zsFails = isAboveMaxZs('circuitMaxMeasEarthFaultLoopImp')

/** The same loop by the tester's standard test, which some jobs have beside the one that trips no RCD. */
const standardZs = 'circuitMaxMeasZsInternal'

export const failing: Readonly<Record<string, Fails>> = {
  circuitMaxMeasEarthFaultLoopImp: (row) => hasFault('circuitMaxMeasEarthFaultLoopImp')(row) || zsFails(row),
  ...Object.fromEntries(withFault.map((field) => [field, hasFault(field)])),
  ...Object.fromEntries(conductors.map((field) => [field, isOpen(field)])),
  ...Object.fromEntries(ofInsulation.map((field) => [field, leaks(field)])),
  [standardZs]: (row) => hasFault(standardZs)(row) || isAboveMaxZs(standardZs)(row),
  circuitPolarity: (row) => row.circuitPolarity === 'N',
  ...Object.fromEntries(Object.entries(longestTrips).map(([field, limit]) => [field, tripsLate(field, limit)])),
  rcdopTimesAtHalfl: tripsTooEarly('rcdopTimesAtHalfl'),
  rcdopTimesAt2l: neverTrips('rcdopTimesAt2l'),
  ...Object.fromEntries(ramps.map((field) => [field, neverTrips(field)])),
  ...Object.fromEntries(
    supplies.flatMap((supply) =>
      Object.entries(ofMainSwitch).map(([name, fails]) => [supply + name, fails(supply + name)]),
    ),
  ),
}

/** On a form and in the editor the limit stands far from the reading: who corrects the limit sees the fail there. */
export const failingBesideLimit: typeof failing = { ...failing, circuitMaxZsPerm: zsFails }

/** What a reading must not exceed, where its record or the standard says it. */
export const limitOf = (field: string, record: Readonly<Record<string, unknown>>): unknown =>
  field === 'circuitMaxMeasEarthFaultLoopImp' || field === standardZs ? record.circuitMaxZsPerm : longestTrips[field]

/** Where the stored results of an older tester belong. */
import { tableIdent } from '#config'

/**
 * The answer of a lookup: which value to take from the tester's record, and the table and field it
 * belongs to.
 */
interface Place {
  /** Name of the value in the tester's record, and its unit. */
  value: string
  unit: string
  table: number
  idField: string
  field: string
  /** A second value of the same test, and its field. */
  more?: { value: string; unit: string; field: string }
}

interface Row extends Place {
  /**
   * Alternative names of one test. They are compared whole, so case, commas and spaces must be
   * just as the tester writes them.
   */
  types: readonly string[]
  /** None counts for every wire. */
  wire?: string
  /** None counts for every kind of record. */
  target?: string
}

/**
 * Each of these pairs a table with its own key field and is spread into rows as one piece, so that
 * the two cannot be mixed up.
 */
const circuit = { table: tableIdent.ciCircuitTable, idField: 'circuitID' }
const job = { table: tableIdent.ciInspectionJobDataTable, idField: 'inspectionJobDataID' }
const supply = { table: tableIdent.ciSupplyTable, idField: 'supplyID' }
const board = { table: tableIdent.ciBoardTable, idField: 'boardID' }
const rcd = { table: tableIdent.ciRCDTable, idField: 'rcdid' }

/**
 * These have no field, because each row adds its own. The name 'Measured Resistance' is also what
 * closingField falls back on, so the two must stay alike.
 */
const ohms = { value: 'Measured Resistance', unit: 'Ohms' }
const amperes = { value: 'Measured Current', unit: 'A' }
const time = { value: 'Measured Time', unit: 'ms' }
/**
 * Carries its field with it and so can serve as a row's second value unchanged; the three rows of
 * trip times share it.
 */
const rating = { value: 'RCD Rating', unit: 'A', field: 'rcdopCurrent' }
/**
 * Takes the field as a parameter, since the two loop tests that use it keep their fault current in
 * different places.
 */
const faultCurrent = (field: string) => ({ value: 'PFC', unit: 'A', field })
const voltage = { value: 'Set Voltage', unit: 'V', field: 'circuitInsResTestVoltage' }

/** The names of a trip time: of either half wave, and of either kind of RCD. */
const tripTimes = (current: string): string[] =>
  ['AC, 0', 'AC, 180', '0', '180'].map((wave) => `RCD Trip Time, ${current}, ${wave} degrees`)

/**
 * All four insulation rows name the same field for the test voltage; only the field of the
 * resistance depends on the wire.
 */
const insulation = (wire: string, field: string): Row => ({
  types: ['Insulation'],
  wire,
  ...ohms,
  ...circuit,
  field,
  more: voltage,
})
/**
 * Differs from insulation in having no second value. The wire tells the tests apart, so a
 * continuity test with an unlisted wire finds no row.
 */
const continuity = (wire: string, field: string): Row => ({ types: ['Continuity'], wire, ...ohms, ...circuit, field })

/**
 * The lookup takes the first row that fits. 'Loop, no trip Z' for 'supply' passes over the rows
 * for 'circuit' and 'inspectionJobData' and ends at supplyExtLoopImp. At present no two rows fit
 * the same question; a more general row for a listed test would have to stand below the special
 * ones, or it would hide them.
 */
const rows: readonly Row[] = [
  insulation('L-L', 'circuitInsResPhasePhase'),
  insulation('L-N', 'circuitInsResPhaseNeutral'),
  insulation('L-E', 'circuitInsResPhaseEarth'),
  insulation('N-E', 'circuitInsResNeutralEarth'),
  {
    types: ['Loop, standard Z'],
    ...ohms,
    ...circuit,
    field: 'circuitMaxMeasZsInternal',
    more: faultCurrent('circuitMaxMeasZsInternalA'),
  },
  {
    types: ['Loop, no trip Z'],
    target: 'circuit',
    ...ohms,
    ...circuit,
    field: 'circuitMaxMeasEarthFaultLoopImp',
    more: faultCurrent('circuitMaxMeasEarthFaultLoopImpA'),
  },
  { types: ['Loop, no trip Z'], target: 'inspectionJobData', ...ohms, ...job, field: 'installationExtLoopImp' },
  { types: ['Loop, no trip Z'], target: 'supply', ...ohms, ...supply, field: 'supplyExtLoopImp' },
  { types: ['Loop, no trip Z'], target: 'board', ...ohms, ...board, field: 'boardTestZ' },
  { types: ['Loop, no trip max Z'], target: 'circuit', ...ohms, ...circuit, field: 'circuitMaxMeasZsInternal' },
  { types: ['Loop PSCC'], target: 'inspectionJobData', ...amperes, ...job, field: 'installationProsFaultCurr' },
  { types: ['Loop PSCC'], target: 'supply', ...amperes, ...supply, field: 'supplyProsFaultCurr' },
  { types: ['Loop PSCC'], target: 'board', ...amperes, ...board, field: 'boardTestI' },
  continuity('R12', 'circuitImpAllCircR1R2'),
  continuity('R2', 'circuitImpAllCircR2'),
  continuity('RR1', 'circuitImpRingFinalCircR1'),
  continuity('RRN', 'circuitImpRingFinalCircRn'),
  continuity('RR2', 'circuitImpRingFinalCircR2cpc'),
  { types: [...tripTimes('1/2 I'), 'RCD 1/2 I'], ...time, ...rcd, field: 'rcdopTimesAtHalfl', more: rating },
  { types: tripTimes('I'), ...time, ...rcd, field: 'rcdopTimesAtl', more: rating },
  { types: tripTimes('5I'), ...time, ...rcd, field: 'rcdopTimesAt5l', more: rating },
  {
    types: ['RCD Ramp, DC, 0 degrees', 'RCD Ramp'],
    ...amperes,
    ...rcd,
    field: 'rcdRampI',
    more: { value: 'Contact Voltage', unit: 'V', field: 'rcdTouchVoltage' },
  },
  {
    types: ['Earth, 2 Pole', 'Earth, 3 Pole'],
    value: 'Earth Resistance',
    unit: 'Ohms',
    ...circuit,
    field: 'circuitEarthElectrRes',
  },
]

/** Nothing for a test that has no field in such a record. */
export const returnIntTestDetails = (testType: string, wire: string | undefined, target: string): Place | undefined =>
  rows.find(
    (row) =>
      row.types.includes(testType) &&
      (row.wire === undefined || row.wire === wire) &&
      (row.target === undefined || row.target === target),
  )

/** By the value that ends a record of the tester's memory; the others end with their resistance. */
const closing: readonly [field: string, types: readonly string[]][] = [
  ['Measured Current', ['Current']],
  ['PFC', ['Loop, no trip Z']],
  ['Measured Frequency', ['Voltage']],
  ['RCD Rating', [...tripTimes('1/2 I'), 'RCD 1/2 I', ...tripTimes('I'), ...tripTimes('5I')]],
]

/**
 * The type must match a listed name exactly. 'RCD Trip Time, 5I, 0 degrees' gives 'RCD Rating',
 * while 'Continuity' is in none of the lists and gives 'Measured Resistance'. For 'Loop, no trip
 * Z' the answer is 'PFC', although its resistance is the main value in the rows above: what counts
 * here is which value comes last.
 */
export const closingField = (testType: string): string =>
  closing.find(([, types]) => types.includes(testType))?.[0] ?? 'Measured Resistance'

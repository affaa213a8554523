/*
 * Checks how the lines sent by an older tester become values for a record, without a page or a
 * link. The lines go through readBlobs into a blob, placeResults turns the blob into values and
 * messages, and formatTestValue writes the readings on the way. A callback from class to field
 * name takes the place of the page's controls.
 */
import { describe, expect, it } from 'vitest'
import { type Blob, readBlobs } from './blobs.ts'
import { formatTestValue } from './format.ts'
import { pointedField } from './live-map.ts'
import { placeResults } from './place-results.ts'

// Insulation in ohms is divided by a million, and RCD currents in amperes become whole
// milliamperes: 0.0234 gives 23. A fault current of 850 A is written as 0.850, yet 2.35 stays as
// it came.
it.each([
  ['Insulation', '>299000000', 'Ohms', '>299MΩ'],
  ['Insulation', '1234567', 'Ohms', '1.234567MΩ'],
  // A short circuit must not read as 1 MΩ.
  ['Insulation', '0.1', 'Ohms', '0.0000001MΩ'],
  ['Insulation', '<0.05', 'Ohms', '<0.05'],
  ['Insulation', '2.5', 'MOhms', '2.5MΩ'],
  ['Insulation', '500', 'V', '500'],
  ['Loop PSCC', '850', 'A', '0.850'],
  ['Loop PSCC', '2.35', 'A', '2.35'],
  ['Loop PSCC', '10.0', 'A', '0.010'],
  ['Loop PSCC', '>20', 'A', '>20'],
  ['RCD Trip Time, 1/2 I, AC, 0 degrees', '>1999', 'ms', 'No trip'],
  ['RCD Trip Time, 1/2 I, AC, 0 degrees', '18.4', 'ms', 'Fail'],
  ['RCD Trip Time, 1/2 I, 0 degrees', '>1999', 'ms', '>1999'],
  ['RCD 1/2 I', '0.03', 'A', '30'],
  ['RCD Ramp', '0.0234', 'A', '23'],
  ['Loop L-E', '0.35', 'Ohms', '0.35'],
])('%s of %s %s is written as %s', (type, value, unit, text) => {
  expect(formatTestValue(type, value, unit)).toBe(text)
})

/**
 * The type brings its own quotes, because a result may name a test alone or a test and its wire.
 * An undefined value leaves out the whole value line, which is how a tester reports a test without
 * a reading.
 */
const resultLines = (type: string, value: string | undefined, unit: string) => [
  `[RESULT_TYPE ${type}]`,
  ...(value === undefined ? [] : [`[RESULT_VALUE "${value}"]`]),
  `[RESULT_UNIT "${unit}"]`,
]

function blobOf(...lines: string[]): Blob {
  const read = readBlobs()
  const blobs = ['[BLob]', ...lines, '[/BLob]'].map((line) => read(`${line}\r\n`)).filter((blob) => blob !== undefined)
  // The cast below would hide an undefined blob, so lines that do not make exactly one blob have
  // to fail here.
  expect(blobs).toHaveLength(1)
  return blobs[0] as Blob
}

it('a blob is read from its lines, and the next one begins anew', () => {
  const read = readBlobs()
  // Noise before the opening mark and the NAME line leave no trace in the blob. The second
  // RESULT_TYPE has no unit after it, so it gives no result of its own. The empty blob at the end
  // shows that neither results nor settings are carried over.
  const lines = [
    ...['noise', '[BLob]', '[NAME "KZR4860"]', '[DESCRIPTIVE_VAR "VOLTAGE=500"]'],
    ...resultLines('"Insulation" "Insulation L-N"', '2500000', 'Ohms'),
    ...['[RESULT_TYPE "Insulation"]', '[/BLob]', '[BLob]', '[/BLob]'],
  ]
  expect(lines.map((line) => read(`${line}\n`)).filter(Boolean)).toEqual([
    {
      results: [{ testType: 'Insulation', wire: 'Insulation L-N', value: '2500000', unit: 'Ohms' }],
      settings: ['VOLTAGE=500'],
    },
    { results: [], settings: [] },
  ])
})

// The button's last letters choose the field: with L1E the voltage L-E 41 is taken and L-N 231
// refused, with L1N it is the other way round. N-E has no entry in the quantities of pointedField
// and is refused for both.
it.each([
  ['EL2L1E', { boardTestL1EZ2: '0.9', boardTestL1EV2: '41' }],
  ['TREL1N', { boardTestL1NZ: '0.35', boardTestL1NI: '0.657', boardTestL1NV: '231' }],
])('with the button %s the results of its conductors go to their fields', (button, values) => {
  const loops = (...of: [type: string, value: string][]) =>
    of.flatMap(([type, value]) => resultLines(type, value, 'Ohms'))
  const volts = ['L-N 231', 'L-E 41', 'N-E 190'].flatMap((each) => {
    const [wire, value] = each.split(' ')
    return resultLines(`"Voltage" "Voltage ${wire}"`, value, 'V')
  })
  const place = (...lines: string[]) =>
    placeResults(blobOf(...lines), 'board', (mark) => pointedField(button, mark)).values
  // The current names no conductors, so it counts as that of the only loop in its blob, L-N. Its
  // 657 A are stored as 0.657.
  const withCurrent = [...loops(['"Loop L-N"', '0.35']), ...resultLines('"Loop PSCC"', '657', 'A')]
  // The L-E loop needs a blob of its own: with two kinds of loop beside it, the current could no
  // longer be assigned to one pair of conductors.
  expect({ ...place(...withCurrent, ...volts), ...place(...loops(['"Loop L-E"', '0.9'])) }).toEqual(values)
})

// The callback offers the earth fault field for every class, so a refusal can only come from the
// check of the conductors.
it.each(['Loop L-N', 'Loop L-L'])('a loop between live conductors, %s, is no earth fault loop', (type) => {
  const field = 'circuitMaxMeasEarthFaultLoopImp'
  const place = (...lines: string[]) => placeResults(blobOf(...lines), 'circuit', () => field)
  const between = resultLines(`"${type}"`, '0.35', 'Ohms')
  expect(place(...between)).toMatchObject({
    values: {},
    lines: [`Result not saved: this page has no field for it: ${type} - 0.35Ohms`, expect.any(String)],
  })
  // A refused reading must not take part in the comparison either. Had 0.35 been placed, it would
  // have stayed as the higher impedance and 0.31 would be dropped.
  expect(place(...between, ...resultLines('"Loop L-E"', '0.31', 'Ohms')).values).toEqual({ [field]: '0.31' })
})

describe('results of a live test', () => {
  /** A page with a control for each class, but no place for these. */
  const missing = ['kzrPFC', 'kzrInsLL']
  // Classes serve as field names here, so the expected values can be read by class.
  const place = (table: string, ...lines: string[]) =>
    placeResults(blobOf(...lines), table, (mark) => (missing.includes(mark) ? undefined : mark))
  const loop = (value: string) => resultLines('"Loop L-E"', value, 'Ohms')
  const half = (value: string) => resultLines('"RCD 1/2 I"', value, 'ms')
  const insulation = (value: string, wire = 'L-N') => resultLines(`"Insulation" "Insulation ${wire}"`, value, 'Ohms')

  // Each row gives a name, the kind of record, the lines sent, the values and the messages. The
  // voltage is reported once for each insulation result, hence twice for two readings. An open
  // ring keeps its reading of 150 and gets the mark as well, since 150 is above the limit of 100
  // ohms. A missing reading still counts as shown, so the advice to change the page appears only
  // where no field was found.
  it.each<[string, string, string[], object, string[]]>([
    ['land in their field', 'circuit', loop('0.35'), { kzrLoopLE: '0.35' }, ['Saved: Loop L-E - 0.35Ohms']],
    [
      'leave the higher loop impedance',
      'circuit',
      [...loop('0.35'), ...loop('0.9'), ...loop('0.4')],
      { kzrLoopLE: '0.9' },
      [
        'Saved: Loop L-E - 0.35Ohms',
        'Higher value saved: Loop L-E - 0.9Ohms',
        'Lower value not saved: Loop L-E - 0.4Ohms',
      ],
    ],
    [
      'leave the lower insulation, with the voltage of the test',
      'circuit',
      ['[DESCRIPTIVE_VAR "VOLTAGE=500"]', ...insulation('>299000000'), ...insulation('300000')],
      { kzrInsLN: '0.3MΩ', kzrInsTestV: '500' },
      [
        'Saved: Insulation L-N - >299MΩ',
        'Received: VOLTAGE - 500',
        'Lower value saved: Insulation L-N - 0.3MΩ',
        'Received: VOLTAGE - 500',
      ],
    ],
    [
      'leave the half wave on which an RCD has tripped too early',
      'rcd',
      [...half('>1999'), ...half('18.4'), ...half('>1999')],
      { kzrHalfI: 'Fail' },
      [
        'Saved: RCD 1/2 I - No trip',
        'Lower value saved: RCD 1/2 I - Fail',
        'Higher value not saved: RCD 1/2 I - No trip',
      ],
    ],
    [
      'count in amperes where the field does',
      'circuit',
      resultLines('"Loop PSCC" "Loop PSCC L-E"', '1234', 'A'),
      { kzrLoopLEA: '1234' },
      ['Saved: Loop PSCC L-E - 1.234kA'],
    ],
    [
      'count in amperes when the tester tells kiloamperes',
      'circuit',
      resultLines('"Loop PSCC" "Loop PSCC L-E"', '1.005', 'kA'),
      { kzrLoopLEA: '1005' },
      ['Saved: Loop PSCC L-E - 1.005kA'],
    ],
    [
      'mark a ring that is open',
      'circuit',
      resultLines('"Continuity" "Continuity RRN"', '150', 'Ohms'),
      { kzrRRN: '150', kzrRRNAoC: true },
      ['Saved: Continuity RRN - 150Ohms', 'Absence of continuity recorded'],
    ],
    [
      'are not called saved when the tester gives none',
      'circuit',
      resultLines('"Continuity" "Continuity R12"', undefined, 'Ohms'),
      {},
      ['There is no result: Continuity R12'],
    ],
    [
      'are taken beside a half wave that has none',
      'rcd',
      [...resultLines('"RCD I"', undefined, 'ms'), ...resultLines('"RCD I"', '24', 'ms')],
      { kzrI: '24' },
      ['There is no result: RCD I', 'Saved: RCD I - 24ms'],
    ],
    [
      'are told when the page has no place for them',
      'circuit',
      insulation('1000000', 'L-L'),
      {},
      [
        'Result not saved: this page has no field for it: Insulation L-L - 1MΩ',
        'None of the results can be shown on this page. Go to the page for this test and send them again.',
      ],
    ],
  ])('%s', (_what, table, lines, values, told) => {
    expect(place(table, ...lines)).toEqual({ values, lines: told })
  })
})

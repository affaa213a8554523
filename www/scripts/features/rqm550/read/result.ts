/** The test that one row of an export tells of. */
import { readEnteredDate, slashed } from '#base'
import type { RQM550Codes } from '#config'
import { cleanRCDPassband, csvDate, figureOf, getRQM550PassSkipFail, rqm550visual } from './cells.ts'
import type { Measured, ResultEntry, Verdict } from './entries.ts'

/** The text under a column's name, like "bond.result3". Empty where the layout has no such column. */
export type Cells = (column: string) => string

/** One failed part fails the whole, whatever the tester made of it. */
const withParts = (whole: Verdict, parts: (Verdict | undefined)[]): Verdict => (parts.includes('F') ? 'F' : whole)

function measured(cell: Cells, codes: RQM550Codes, test: string, point = ''): Measured | undefined {
  const measurement = figureOf(cell(`${test}.measurement${point}`))
  const result = getRQM550PassSkipFail(cell(`${test}.result${point}`), codes)
  if (!measurement && result === 'S') return undefined
  return { measurement, limit: figureOf(cell(`${test}.passband`)), result }
}

const points = Array.from({ length: 10 }, (_, i) => String(i + 1))

/** Of up to ten points each of bond and continuity the first that failed counts, else the last that passed. */
function earthOf(cell: Cells, codes: RQM550Codes): Measured | undefined {
  const all = ['continuity', 'bond'].flatMap((test) =>
    points.flatMap((point) => measured(cell, codes, test, point) ?? []),
  )
  return all.find(({ result }) => result === 'F') ?? all.findLast(({ result }) => result === 'P') ?? all.at(-1)
}

function visualOf(cell: Cells, codes: RQM550Codes): ResultEntry['visual'] {
  const word = cell('visual.result')
  const point = (name: string): Verdict => {
    const text = cell(`visual.${name}`)
    // An inspection that was skipped has ticked nothing, and found nothing either.
    return word === codes.sResultSkipped && text === '0' ? 'S' : rqm550visual(text, codes)
  }
  const checks = {
    socket: point('socket'),
    plug: point('plug'),
    switch: point('switch'),
    flex: point('lead'),
    body: point('case'),
    enviroment: point('environment'),
    continueduse: point('suitability'),
  }
  return { ...checks, overall: withParts(getRQM550PassSkipFail(word, codes), Object.values(checks)) }
}

const classes: [RegExp, string][] = [
  [/\b(2|II)\W*FE\b/, 'CLASS2FE'],
  [/\b(3|III)\b/, 'CLASS3'],
  [/\b(2|II)\b/, 'CLASS2'],
  [/\b(1|I)\b/, 'CLASS1'],
]

/** The tester knows "1", "II" or "Class 2", a flag for leads, and RCDs by their test. Empty when it says none. */
export function classOf(cell: Cells, codes: RQM550Codes): string {
  const isLead = ['1', codes.sFlagTrue].includes(cell('testGroup.leadFlag'))
  if (measured(cell, codes, 'rcd')) return isLead ? 'RCD-LEAD' : 'RCD'
  if (isLead) return 'LEAD'
  const text = cell('testGroup.class').toUpperCase().replace(/\d/, ' $&')
  return classes.find(([pattern]) => pattern.test(text))?.[1] ?? ''
}

/** A spreadsheet drops leading zeros, and "9:05" would then come after "14:30". */
function dateOf(cell: Cells): string {
  const day = readEnteredDate(cell('testDate'))
  return day ? csvDate(slashed(day), cell('testTime').replace(/^\d:/, '0$&')).trim() : ''
}

const polarityWords = { P: 'Pass', F: 'Fail' }

/** Nothing for the row of an appliance that was never tested. */
export function resultOf(cell: Cells, codes: RQM550Codes): ResultEntry | undefined {
  const visual = visualOf(cell, codes)
  const trip = measured(cell, codes, 'rcd')
  const readings = {
    earth: earthOf(cell, codes),
    insulation: measured(cell, codes, 'insulation'),
    leakage: measured(cell, codes, 'leakage'),
    leakage2: measured(cell, codes, 'leakage2'),
    va: measured(cell, codes, 'va'),
    flash: measured(cell, codes, 'flash'),
    rcd: trip && { ...trip, limit: cleanRCDPassband(cell('rcd.passband')), testtype: cell('rcd.testType') },
  }
  const polarity = getRQM550PassSkipFail(cell('polarity.result'), codes)
  const parts = [visual.overall, polarity, ...Object.values(readings).map((reading) => reading?.result)]
  const overall = withParts(getRQM550PassSkipFail(cell('testOverallStatus'), codes), parts)
  if (overall === 'S' && !cell('testDate')) return undefined
  return {
    date: dateOf(cell),
    testtype: classOf(cell, codes),
    overall,
    visual,
    ...readings,
    polarity: polarity === 'S' ? undefined : { result: polarityWords[polarity] },
    patSerialNumber: cell('pat.serial'),
    fuseRating: cell('asset.fuseRating'),
    vaRating: cell('asset.vaRating'),
    visualRetestFrequency: cell('asset.visualRetestFrequency'),
    visualRetestFrequencyUnit: cell('asset.visualRetestFrequencyUnit'),
    retestfrequency: cell('asset.retestfrequency'),
  }
}

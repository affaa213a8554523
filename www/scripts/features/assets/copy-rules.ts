import { htmlEscape } from '#base'
import { phrases } from '#texts'

/** "A7 - Copy", then "A7 - Copy (2)" and so on: the first that is not taken, whatever the letter case. */
export function freeCopyName(source: string | null, taken: readonly (string | null)[]): string {
  const names = new Set(taken.map((name) => name?.toLowerCase()))
  const proposed = [source?.trim(), htmlEscape(phrases.CopyInName)].filter(Boolean).join(' - ')
  let name = proposed
  for (let count = 2; names.has(name.toLowerCase()); count++) name = `${proposed} (${count})`
  return name
}

/** How long it is to the next tests of an appliance. */
const intervals: readonly string[] = ['riskAssessmentVisual', 'riskAssessmentElectrical']

/** What describes the kind of appliance beside its limits: its cable, and how often it is tested. */
const settings: readonly string[] = [
  'LeadCableCalcValue',
  'cableCalcLengthInMeters',
  'cableCalcCrossSectionArea',
  ...intervals,
]

function entriesOf(resultsJSON: unknown): [string, unknown][] {
  try {
    return Object.entries(JSON.parse(String(resultsJSON)) ?? {})
  } catch {
    return []
  }
}

/** What a results document says of the appliance, whoever tests it next and whatever he finds. */
export const intervalsIn = (resultsJSON: unknown): Record<string, unknown> =>
  Object.fromEntries(entriesOf(resultsJSON).filter(([key, value]) => intervals.includes(key) && value))

/** The results document that the test of a copy starts with. It holds no reading and no verdict: nobody has tested it. */
export const copiedResults = (resultsJSON: unknown): string =>
  JSON.stringify(
    Object.fromEntries(
      entriesOf(resultsJSON).filter(([key, value]) => /limit$/i.test(key) || (settings.includes(key) && value)),
    ),
  )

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

/** What describes the kind of appliance beside its limits: its cable, and how often it is tested. */
const settings: readonly string[] = [
  'LeadCableCalcValue',
  'cableCalcLengthInMeters',
  'cableCalcCrossSectionArea',
  'riskAssessmentVisual',
  'riskAssessmentElectrical',
]

function entriesOf(resultsJSON: unknown): [string, unknown][] {
  try {
    return Object.entries(JSON.parse(String(resultsJSON)) ?? {})
  } catch {
    return []
  }
}

/** The results document that the test of a copy starts with. It holds no reading and no verdict: nobody has tested it. */
export const copiedResults = (resultsJSON: unknown): string =>
  JSON.stringify(
    Object.fromEntries(
      entriesOf(resultsJSON).filter(([key, value]) => /limit$/i.test(key) || (settings.includes(key) && value)),
    ),
  )

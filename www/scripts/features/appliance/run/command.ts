/** The texts by which the RQM330 is told what to test. */

/** The six values of a step, as its line in the run view holds them. */
export interface StepValues {
  assetClass: string
  testType: string
  testSubtype: string
  duration: string
  limit: string
  /** S for the only step of a run, else F for the first, M for any in the middle and L for the last. */
  letter: string
}

const classes: Readonly<Record<string, string>> = { CLASS1: '1', CLASS2: '2', LEAD: 'E', RCD: 'R', 'RCD-LEAD': 'R' }

/** In V: the voltage test has a limit of its own. */
const mains = '200'
const withoutValues = ['Ya', 'Yl']

/** Limits are stored as they were typed: "<0.1", "≤ 0,1" and "0.1 Ω" are all 0.1. */
function limitField(limit: string): string {
  const [digits = '0'] = /\d+([.,]\d*)?|[.,]\d+/.exec(limit) ?? []
  return Number(digits.replace(',', '.')).toFixed(2)
}

/** Ends the tester's sequence of tests. */
export const endOfRun = '}'

/**
 * All commands of a run are one sequence in braces. A run of several steps is not closed with its last command but by
 * `endOfRun`, once that test has passed.
 */
export function commandText(code: string, { assetClass, duration, limit }: StepValues, letter: string): string {
  const opening = letter === 'S' || letter === 'F' ? `{${classes[assetClass] ?? ''},` : ''
  const values = withoutValues.includes(code) ? '' : `L${code === 'YM' ? mains : limitField(limit)},D${duration},`
  return `${opening}${values}${code};${letter === 'S' ? endOfRun : ''}`
}

/** For each code of a step where its command stands in the run. */
export const lettersOf = (codes: readonly string[], letter: string): string[] =>
  codes.map((_code, i) => {
    if (letter === 'F') return i === 0 ? 'F' : 'M'
    return i === codes.length - 1 ? letter : 'M'
  })

/** Tests whose value should be high: insulation, and how long an RCD holds half its rated current. */
export const isGoodWhenHigh = (testType: string): boolean => /^(Insulation|RCD.*1\/2 I)/.test(testType)

/** ">299" is beyond the tester's range. */
const numberIn = (value: string): number =>
  value === 'No trip' ? Number.POSITIVE_INFINITY : Number.parseFloat(value.replace(/^[<>]/, ''))

/** Two readings for one field, such as those of both half waves: the worse one is the result. */
export function isWorse(testType: string, value: string, than: string): boolean {
  if (value === 'Fail' || than === 'Fail') return than !== 'Fail'
  const [now, before] = [numberIn(value), numberIn(than)]
  return isGoodWhenHigh(testType) ? now < before : now > before
}

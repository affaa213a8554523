/** Readings as the testers write them, and as results keep them. */

/** What a reading is multiplied by, for its list. */
const factors = {
  mo: 1e-6,
  go: 1e-9,
  to: 1e-12,
  a: 1,
  ua: 1e6,
  '': 1e3,
  ct: 0.1,
  dc: 0.01,
}

/** The digits are taken from the text of the number: a binary fraction would round 1.2345 down. */
function fourDigits(value: number): number {
  const [digits = '', exponent] = value.toExponential(11).replace('.', '').split('e')
  return Number(`${Math.round(Number(`${digits.slice(0, 4)}.${digits.slice(4)}`))}e${Number(exponent) - 3}`)
}

/**
 * Scales a reading such as "1.23E+09": "mo", "go" and "to" make megohms, gigohms and teraohms of ohms, "" milliohms,
 * "ua" microamperes of amperes. The marks of a range that was left are dropped. A negative reading stays a text; what
 * is no number becomes NaN, which is stored as null.
 */
export function ConvertScientificNotation(numStr: string, type: keyof typeof factors): number | string {
  const text = numStr.replace(/[<>]/g, '').trim()
  const reading = fourDigits(Number(text.replace(/^-/, '')) * factors[type])
  return text.startsWith('-') && !Number.isNaN(reading) ? `-${reading}` : reading
}

/** Resistance of a flexible copper conductor in mΩ per metre, by its cross-section in mm². */
const conductors = new Map([
  [0.5, 39],
  [0.75, 26],
  [1, 19.5],
  [1.25, 15.6],
  [1.5, 13.3],
  [2.5, 8],
  [4, 5],
  [6, 3.3],
  [10, 1.9],
  [16, 1.2],
  [25, 0.8],
  [35, 0.55],
  [50, 0.39],
  [70, 0.27],
  [95, 0.2],
  [120, 0.16],
  [150, 0.13],
])

/** For plug, contacts and the appliance itself, in mΩ. */
const allowance = 100

/** The most that the earth path may measure, in Ω with two decimals. Nothing for a length that is none. */
export function cableLimit(crossSection: string, length: string): string | undefined {
  const metres = /^\d*[.,]?\d*$/.test(length.trim()) ? Number(length.replace(',', '.')) : 0
  if (!(metres > 0)) return undefined
  const milliohm = (conductors.get(Number(crossSection)) ?? 0) * metres + allowance
  // An exact half rounds up, also where binary fractions leave it a hair below.
  return (Math.round(Number((milliohm / 10).toPrecision(12))) / 100).toFixed(2)
}

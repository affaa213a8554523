/** The marks of a chart's value axis, from the lowest. */

/** About so many steps lie between the ends. */
const steps = 5

/** The next of 1, 2, 5, 10, 20 and so on. */
function roundUp(value: number): number {
  const power = 10 ** Math.floor(Math.log10(value))
  return power * ([1, 2, 5].find((digit) => digit * power >= value) ?? 10)
}

/** Round numbers that enclose the values, and 0 too unless the chart is a close-up. */
export function marksFor(values: readonly number[], closeUp = false): number[] {
  const start = closeUp ? (values[0] ?? 0) : 0
  const lowest = values.reduce((a, b) => Math.min(a, b), start)
  const highest = values.reduce((a, b) => Math.max(a, b), start)
  const step = roundUp((highest - lowest || Math.abs(highest) || 1) / steps)
  const first = Math.floor(lowest / step)
  const last = Math.max(first + 1, Math.ceil(highest / step))
  return Array.from({ length: last - first + 1 }, (_, i) => Number(((first + i) * step).toPrecision(12)))
}

import type { Width } from './field.ts'

/** Rows that fill the ruling of a form from edge to edge, by number of boxes. */
const rows: Record<number, Width[][]> = {
  1: [[12]],
  2: [
    [6, 6],
    [8, 4],
    [4, 8],
  ],
  3: [
    [4, 4, 4],
    [6, 3, 3],
    [3, 6, 3],
    [3, 3, 6],
  ],
  4: [[3, 3, 3, 3]],
}

const distance = (wished: Width[], row: Width[]): number =>
  wished.reduce((sum, width, i) => sum + Math.abs(width - (row[i] as Width)), 0)

const closest = (wished: Width[]): Width[] =>
  (rows[wished.length] ?? []).reduce((best, row) => (distance(wished, row) < distance(wished, best) ? row : best))

/**
 * A form is ruled like paper, so every row of boxes must add up to 12. Job types leave out different fields;
 * this breaks what is left into rows and gives each box the width closest to the one it asks for.
 */
export function justify(widths: readonly Width[]): Width[] {
  const fitted: Width[] = []
  let row: Width[] = []
  let sum = 0
  for (const width of widths) {
    if (sum + width > 12 || row.length === 4) {
      fitted.push(...closest(row))
      row = []
      sum = 0
    }
    row.push(width)
    sum += width
  }
  if (row.length) fitted.push(...closest(row))
  return fitted
}

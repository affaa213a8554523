import type { Width } from './field.ts'

/** Rows that fill the ruling of a form from edge to edge. */
const rows: readonly (readonly Width[])[] = [
  [12],
  [6, 6],
  [8, 4],
  [4, 8],
  [4, 4, 4],
  [6, 3, 3],
  [3, 6, 3],
  [3, 3, 6],
  [3, 3, 3, 3],
]

/** Squared, so that a little everywhere is better than one box stretched over a row; narrower is worse than wider. */
const strain = (wished: readonly Width[], row: readonly Width[]): number =>
  wished.reduce((sum, width, i) => {
    const more = (row[i] as Width) - width
    return sum + more * more * (more < 0 ? 4 : 1)
  }, 0)

interface Fit {
  strain: number
  widths: readonly Width[]
}

/**
 * A form is ruled like paper, so every row of boxes must add up to 12. Job types leave out different fields; this
 * breaks what is left into rows that strain the wished widths least.
 */
export function justify(wished: readonly Width[]): readonly Width[] {
  const best: Fit[] = [{ strain: 0, widths: [] }]
  for (let end = 1; end <= wished.length; end++) {
    const fits = rows
      .filter((row) => row.length <= end)
      .map((row): Fit => {
        const before = best[end - row.length] as Fit
        return {
          strain: before.strain + strain(wished.slice(end - row.length, end), row),
          widths: [...before.widths, ...row],
        }
      })
    best.push(fits.reduce((least, fit) => (fit.strain < least.strain ? fit : least)))
  }
  return (best.at(-1) as Fit).widths
}

import { onFirstUse, tableRows } from '../table-text.ts'
import table from './max-zs.tsv?raw'

export interface MaxZsRow {
  /** Number of the device's standard, or the part of it that a circuit's text must contain. */
  bsen: string
  /** As marked on the device ("B", "1", "gG"); "-1" serves every type, "0" a device without one. */
  type: string
  /** Amperes as marked on the device; motor fuses carry two numbers ("32M50"). */
  rating: string
  /** Seconds. */
  discTime: string
  /** Ohms at working temperature. */
  maxZs: number
}

/**
 * Highest earth fault loop impedance by protective device, for 230 V. The first fitting row is taken, so "61008[S]"
 * stands before "61008"; the rows of "88-2" must not serve "88-2.2", which has rows of its own.
 */
export const lookUpMaxZss = onFirstUse((): readonly MaxZsRow[] =>
  tableRows<keyof MaxZsRow>(table).map(({ bsen, type, rating, discTime, maxZs }) => ({
    bsen,
    type,
    rating,
    discTime,
    maxZs: Number(maxZs),
  })),
)

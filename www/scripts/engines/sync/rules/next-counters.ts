import type { CounterRow } from '#store'

export interface Counters {
  browserTicker: number
  serverTicker: number
}

/** A device is a few steps ahead of the service, and some more when that had to go back to a backup. */
const mostAhead = 1000

/**
 * A counter that no synchronisation has given the device: it comes from a damaged or forged file. It would hide for good
 * what colleagues change, so whoever holds it counts as one that has seen nothing.
 */
export const isFarAhead = (counter: number, ofService: number): boolean => counter > ofService + mostAhead

/**
 * Where a table's counters stand after its upload. `tickCount` is the service's counter, -1 for none. Rows that are
 * still to be sent take the new `browserTicker`, which is above the service's counter: the next run finds them.
 */
export function nextCounters(row: CounterRow, tickCount: number, rowsLeft: number): Counters {
  const { browserTicker, serverTicker } = tickCount === -1 ? row : { browserTicker: tickCount, serverTicker: tickCount }
  return { browserTicker: rowsLeft > 0 ? browserTicker + 1 : browserTicker, serverTicker }
}

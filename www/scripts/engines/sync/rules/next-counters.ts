import type { CounterRow } from '#store'

export interface Counters {
  browserTicker: number
  serverTicker: number
}

/**
 * Where a table's counters stand after its upload. `tickCount` is the service's counter, -1 for none. Rows that are
 * still to be sent take the new `browserTicker`, which is above the service's counter: the next run finds them.
 */
export function nextCounters(row: CounterRow, tickCount: number, rowsLeft: number): Counters {
  const { browserTicker, serverTicker } = tickCount === -1 ? row : { browserTicker: tickCount, serverTicker: tickCount }
  return { browserTicker: rowsLeft > 0 ? browserTicker + 1 : browserTicker, serverTicker }
}

/** How each edition stamps records and lets a change clear a field. */
import { clearMarker, updateValue } from '#records'
import { editTickCountTable, getsetCurrentTickCount, getTickCountTable } from '#store'
import * as counters from './counters.ts'

export interface Rules {
  updateValue(newValue: unknown, oldValue: unknown, sDefault?: string): unknown
  getTickCountTable(iTable: number): counters.Counter
  editTickCountTable(changes: counters.CounterChanges): counters.Counter
  /** The ticker for a record that is made or changed now; -1 while its table is being uploaded. */
  getsetCurrentTickCount(iTable: number): number
}

/** A cleared field holds null, not the empty text. */
function updateOlderValue(newValue: unknown, oldValue: unknown, sDefault?: string): unknown {
  const value = updateValue(newValue, oldValue, sDefault)
  return newValue === clearMarker && value === '' ? null : value
}

export const rulesOf = (older: boolean): Rules =>
  older
    ? { ...counters, updateValue: updateOlderValue }
    : { getTickCountTable, editTickCountTable, getsetCurrentTickCount, updateValue }

/** An answer of the service ends an upload or a download. Without a counter of its own both counters stay. */
export const endSync = ({ editTickCountTable }: Rules, dbTableID: number, tickCount: number): void =>
  void editTickCountTable({
    dbTableID,
    synchInProgress: false,
    ...(tickCount === -1 ? {} : { browserTicker: tickCount, serverTicker: tickCount }),
  })

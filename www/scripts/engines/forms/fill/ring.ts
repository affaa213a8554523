/** On screen, too, the readings of a ring final circuit and the boxes of their faults follow each other. */
import { tableIdent } from '#config'
import { faultsOf, ringFaults, type Values } from '#records'
import type { Change } from '#store'
import { showValues } from '../show-value.ts'
import { isBeingTyped } from '../typed.ts'

const table = tableIdent.ciCircuitTable

export function showRingFaults(changes: readonly Change[]): void {
  const shown = new Map<string, Values>()
  for (const { sStore, before, after } of changes) {
    if (sStore !== 'circuit' || !before) continue
    const recordID = String(after.circuitID)
    for (const [field, flag] of Object.entries(ringFaults)) {
      if (Boolean(before[flag]) === Boolean(after[flag])) continue
      const reading = !isBeingTyped({ table, field, recordID }) && { [field]: faultsOf(after)[field] ?? after[field] }
      shown.set(recordID, { ...shown.get(recordID), [flag]: Boolean(after[flag]), ...reading })
    }
  }
  if (shown.size > 0) showValues(table, shown)
}

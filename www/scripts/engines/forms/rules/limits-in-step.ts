/** Limits that follow from more than the circuit's own device: from its RCD, and from the earthing that feeds its board. */
import { tableIdent } from '#config'
import { changecircuit, clearMarker, type Values } from '#records'
import { getIDBStoreInclEmptyP, mergeIDBStoreP, traced } from '#store'
import { showValues } from '../show-value.ts'
import { holds, limitOf, type Surroundings, surroundingsOf } from './limit.ts'

const deciding = /^(rcdid|rcdopCurrent|board(SupplyType|SupplySource|MainSupplySource)|\w+EarthSystem\w+)$/
export const decidesLimits = (field: string): boolean => deciding.test(field)

async function limitsOfJob(): Promise<Map<string, string | undefined>> {
  const circuits = await getIDBStoreInclEmptyP('circuit')
  const boards = new Map<string | null, Surroundings>()
  for (const { boardID } of circuits) if (!boards.has(boardID)) boards.set(boardID, await surroundingsOf(boardID))
  return new Map(
    circuits.map((circuit) => [
      String(circuit.circuitID),
      limitOf(circuit, boards.get(circuit.boardID) as Surroundings),
    ]),
  )
}

async function follow(before: Map<string, string | undefined>): Promise<void> {
  const after = await limitsOfJob()
  const ids = [...before.keys()].filter((id) => before.get(id) !== after.get(id))
  const changed = new Map<string, Values>()
  await mergeIDBStoreP('circuit', ids, (circuit, id) => {
    if (!circuit || !holds(circuit, before.get(String(id)))) return undefined
    const values = { circuitMaxZsPerm: after.get(String(id)) ?? clearMarker }
    changed.set(String(id), values)
    return changecircuit(circuit, values)
  })
  showValues(tableIdent.ciCircuitTable, changed)
}

/**
 * Makes a change of an RCD or of a supply. A circuit whose maximum Zs followed from it gets the new one: 200 ohms of a
 * TT supply must not stay on a circuit that turns out to be fed by TN.
 */
export async function keepLimitsInStep<Result>(change: () => Promise<Result>): Promise<Result> {
  const before = await limitsOfJob().catch(traced('keepLimitsInStep'))
  const result = await change()
  if (before) await follow(before).catch(traced('keepLimitsInStep'))
  return result
}

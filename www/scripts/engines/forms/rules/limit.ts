import { decodeHTML } from '#base'
import { type Circuit, clearMarker, type Rcd, type Values } from '#records'
import { getLocalStore } from '#store'
import { getBoardSupplyTypes } from './earthing.ts'
import { type Device, maxZs, zsScale } from './max-zs.ts'
import { GetMaxZsScaleForSupply } from './zs-scale.ts'

const fields = {
  discTime: 'circuitMaxDiscTimesPerm',
  bsen: 'circuitOPDBSEN',
  type: 'circuitOPDTypeNo',
  rating: 'circuitOPDRating',
} as const satisfies Record<keyof Device, keyof Circuit>

export const isOfDevice = (field: string): boolean => Object.values<string>(fields).includes(field)

export function deviceOf(circuit: Circuit): Device {
  const read = (field: keyof Circuit): string => decodeHTML(circuit[field] as string | null)
  return {
    discTime: read(fields.discTime),
    bsen: read(fields.bsen),
    type: read(fields.type),
    rating: read(fields.rating),
  }
}

/** What decides the maximum Zs of a board's circuits besides their devices. */
export interface Surroundings {
  earthing: readonly string[]
  scale: number
  rcds: readonly Rcd[]
}

export async function surroundingsOf(boardID: string | null): Promise<Surroundings> {
  const [earthing] = await Promise.all([getBoardSupplyTypes(boardID), GetMaxZsScaleForSupply()])
  return { earthing, scale: zsScale(), rcds: getLocalStore('rcd') ?? [] }
}

/** A template of the company has nothing to do with the board and the job that were opened last. */
export const surroundingsOfTemplates = (): Surroundings => ({ earthing: [], scale: zsScale('MaxZsScale'), rcds: [] })

/** The limit that follows from a circuit's device, its RCD and what feeds its board; nothing when no rule gives one. */
export function limitOf(circuit: Circuit, { earthing, scale, rcds }: Surroundings): string | undefined {
  const rcd = circuit.rcdid ? rcds.find(({ rcdid }) => rcdid === circuit.rcdid) : undefined
  return maxZs(deviceOf(circuit), { earthing, scale, residualCurrent: rcd?.rcdopCurrent })
}

/** Whether the circuit holds what followed for it, not a limit that somebody typed in. */
export const holds = ({ circuitMaxZsPerm }: Circuit, limit: string | undefined): boolean =>
  Number(limit ?? 0) === Number(circuitMaxZsPerm || 0)

/**
 * The maximum Zs that a circuit gets with its changed device. One that followed from the device before must not let a
 * reading pass on the new one: without a new limit it goes.
 */
export function limitAfter(before: Circuit, after: Circuit, surroundings: Surroundings): Values {
  const limit = limitOf(after, surroundings)
  if (limit) return { circuitMaxZsPerm: limit }
  const isFormer = before.circuitMaxZsPerm && holds(before, limitOf(before, surroundings))
  return isFormer ? { circuitMaxZsPerm: clearMarker } : {}
}

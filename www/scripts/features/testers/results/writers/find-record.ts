/** The records that the open page gives to the results of a frame. */
import { csDeleted } from '#config'
import type { Circuit, Rcd } from '#records'
import { getIDBStoreFromPrimaryKeyP } from '#store'
import { readAll, readList } from '#tables'

/** A circuit as the tester names it. */
export interface Place {
  boardID: string | null
  circuitNo: number | string | null
  /** Nothing where the circuit has none. */
  phase: string | null
}

export const isDeleted = (record: { statusCode?: unknown } | null | undefined): boolean =>
  record?.statusCode === csDeleted

/** "7a" is circuit 7 for the tester. */
const nameOf = ({ boardID, circuitNo, phase }: Place): string =>
  JSON.stringify([boardID, Number.parseInt(String(circuitNo), 10), phase || null])
const placeOf = ({ boardID, circuitNo, circuitPhase: phase }: Circuit): Place => ({ boardID, circuitNo, phase })

/** Beside circuit 7a there may be a circuit 7. */
const hasSuffix = ({ circuitNo }: Circuit): boolean => Number(circuitNo) !== Number.parseInt(String(circuitNo), 10)

/** Ids by place, as they were last seen: to search a whole table for every reading takes longer than to store it. */
let seen = new Map<string, string | null>()

/** Answers all circuits of the job, those with a suffix last. */
export async function lookAround(): Promise<Circuit[]> {
  const all = await readAll('circuit')
  const circuits = [...all.filter((circuit) => !hasSuffix(circuit)), ...all.filter(hasSuffix)]
  const present = circuits.filter((circuit) => !isDeleted(circuit))
  // The first of its name counts.
  seen = new Map(present.reverse().map((circuit) => [nameOf(placeOf(circuit)), circuit.circuitID]))
  return circuits
}

/** A deleted circuit counts when the board has no other one of the number. */
export async function findCircuit(place: Place): Promise<Circuit | undefined> {
  const name = nameOf(place)
  const isNamed = (circuit: Circuit): boolean => nameOf(placeOf(circuit)) === name
  const id = seen.get(name)
  const found = id ? await getIDBStoreFromPrimaryKeyP('circuit', id) : undefined
  if (found && isNamed(found) && !isDeleted(found) && !hasSuffix(found)) return found
  const named = (await lookAround()).filter(isNamed)
  return named.find((circuit) => !isDeleted(circuit)) ?? named[0]
}

/** Also one of another board: it may protect all that this board feeds. */
export const findRcd = (rcdid: string | null | undefined): Rcd | undefined =>
  rcdid ? readList('rcd').find((rcd) => rcd.rcdid === rcdid) : undefined

/** The records that the open page gives to the results of a frame. */
import { csDeleted } from '#config'
import type { Circuit, Rcd } from '#records'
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

/** "7a" is circuit 7 for the tester. A deleted circuit counts when the board has no other one of the number. */
export async function findCircuit({ boardID, circuitNo, phase }: Place): Promise<Circuit | undefined> {
  const named = (await readAll('circuit')).filter(
    (circuit) =>
      circuit.boardID === boardID &&
      Number.parseInt(String(circuit.circuitNo), 10) === Number(circuitNo) &&
      (circuit.circuitPhase || null) === phase,
  )
  return named.find((circuit) => !isDeleted(circuit)) ?? named[0]
}

export const findRcd = (boardID: string | null, rcdid: string | null | undefined): Rcd | undefined =>
  rcdid ? readList('rcd').find((rcd) => rcd.boardID === boardID && rcd.rcdid === rcdid) : undefined

/** Automatic observations are found again by their mark and the place that they speak of. */
import { decodeHTML, offNameNameNameList, type ResultItem } from '#base'
import { csDeleted } from '#config'
import { editObservationLocal, isLive, jobID, type Observation } from '#records'
import { readList } from '#tables'
import { deleteObservationLocal, liveObservations } from '../records/observations.ts'
import { started } from '../records/started.ts'
import type { Scope } from './triggers.ts'

/** What was open when a value failed. Names are plain texts. */
export interface Place {
  inspectionID: number | null
  boardID: string | null
  circuitID: string | null
  rcdName: string
  /** Another one of the board may have the name, too. */
  rcdid?: string
}

type Matches = (observation: Observation, place: Place) => boolean

const onBoard: Matches = ({ obsBoardID }, { boardID }) => obsBoardID === boardID

/**
 * One that was made without a link to its RCD names it. "RCD 10" is not "RCD 1", whose fault would else go unnoticed or
 * take the other's with it; and of two with one name nobody can tell which is meant.
 */
function namesRcd({ obsBoardID, observationText }: Observation, { rcdid, rcdName }: Place): boolean {
  const text = decodeHTML(observationText)
  const others = readList('rcd').filter((rcd) => isLive(rcd) && rcd.boardID === obsBoardID && rcd.rcdid !== rcdid)
  const isBetter = (name: string): boolean => name.length >= rcdName.length && text.includes(name)
  return text.includes(rcdName) && !others.some(({ rcdname }) => isBetter(decodeHTML(rcdname)))
}

const scopes: Record<Scope, Matches> = {
  job: ({ obsInspectionID }, { inspectionID }) => Number(obsInspectionID) === Number(jobID(inspectionID)),
  board: onBoard,
  RCD: (one, place) => onBoard(one, place) && (one.extraRcdID ? one.extraRcdID === place.rcdid : namesRcd(one, place)),
  circuit: ({ obsCircuitID }, { circuitID }) => obsCircuitID === circuitID,
}

export const findAutomatic = (scope: Scope, mark: number, place: Place): Observation[] =>
  liveObservations().filter((one) => Number(one.observationMarkID) === mark && scopes[scope](one, place))

/** Settles when all of them are deleted. */
export async function removeAutomatic(scope: Scope, mark: number, place: Place): Promise<void> {
  for (const { observationGUID } of findAutomatic(scope, mark, place))
    await deleteObservationLocal(observationGUID ?? '')
}

/** For checks that run behind an open table, whose active row stays. Answers the id of the last one removed. */
export function deletecircuitObservationLocal(circuitID: string, mark: number): ResultItem {
  const found = mark
    ? findAutomatic('circuit', mark, { inspectionID: null, boardID: null, circuitID, rcdName: '' })
    : []
  for (const { observationGUID } of found) started(editObservationLocal(observationGUID, { statusCode: csDeleted }))
  return offNameNameNameList({ keyValue: found.at(-1)?.observationGUID })
}

/** Observations of the open job: one list, read, changed and written back in one turn. A deleted one stays as "D". */
import { getNextGuid, offNameNameNameList, type ResultItem } from '#base'
import { csDeleted, htmlPage } from '#config'
import {
  type Changed,
  changedFields,
  clearMarker,
  editObservationLocal,
  isLive,
  type Observation,
  observation,
  withNamed,
} from '#records'
import { getLocalStore, setStore } from '#store'
import { readList, setActiveRowWhenItemDelete } from '#tables'
import { saysTheSame } from './judge-merged.ts'

/** A value of a control or a store as a whole number; nothing when it is none. */
export function wholeNumber(value: unknown): number | null {
  const number = Number.parseInt(String(value), 10)
  return Number.isNaN(number) ? null : number
}

export const allObservations = (): Observation[] => readList('observation')

export const liveObservations = (): Observation[] => allObservations().filter(isLive)

export const getObservationByID = (id: unknown): Observation | undefined =>
  liveObservations().find(({ observationGUID }) => String(observationGUID) === String(id))

/** Items that observations speak for: a pass beside a fault would be a wrong one. */
export const itemsWithObservations = (): Set<number> =>
  new Set(liveObservations().map(({ scheduleItemID }) => Number(scheduleItemID)))

export interface NewObservation {
  iInspection: number | null
  boardID?: string | null
  /** Kept only together with its board. */
  circuitID?: string | null
  rcdid?: string | null | undefined
  assetID?: string | null
  testID?: string | null
  ischeduleItem?: number | null
  iObservationMark?: number | null
  iOutcome?: number | null
  /** As records hold it: escaped. */
  sobservationText?: string
}

/** On the pages of an appliance's test the observation belongs to what is open there. */
function openAppliance(): Pick<NewObservation, 'assetID' | 'testID'> {
  const page = getLocalStore('sPage')
  const assetID = getLocalStore('assetID')
  if (page === htmlPage.csTestResults) return { assetID }
  return page === htmlPage.csTest ? { assetID, testID: getLocalStore('testID') } : {}
}

/** Adds an observation. `stored` rejects when the device did not keep it. */
export function addObservation(wished: NewObservation): { made: Observation; stored: Promise<void> } {
  const { boardID, circuitID, assetID, testID, iObservationMark: observationMarkID } = wished
  const open = openAppliance()
  const scheduleItemID = wholeNumber(wished.ischeduleItem) || null
  const obsInspectionID = wholeNumber(wished.iInspection)
  const made = observation({
    observationGUID: getNextGuid(),
    outcomeID: wholeNumber(wished.iOutcome),
    obsBoardID: boardID,
    obsCircuitID: boardID ? circuitID : null,
    extraRcdID: wished.rcdid,
    obsAssetID: assetID || open.assetID,
    obsTestID: testID || open.testID,
    obsInspectionID,
    scheduleItemID,
    observationMarkID,
  })
  made.observationText = wished.sobservationText ?? ''
  return { made, stored: setStore('observation', [...allObservations(), made]) }
}

/** The same for callers that go on at once: answers the ids of the new observation, its item and its mark. */
export function addNewObservationLocal(wished: NewObservation): ResultItem {
  const { observationGUID, scheduleItemID, observationMarkID } = addObservation(wished).made
  return offNameNameNameList({ keyValue: observationGUID, keyName: scheduleItemID, keyOther: observationMarkID })
}

/**
 * Who agrees that a finding goes speaks of what he was asked about. Tells later whether a colleague has changed it since;
 * the user's own last words may have been on their way.
 */
export function asSeen(observationGUID: unknown): () => boolean {
  const seen = { ...getObservationByID(observationGUID) }
  return () => {
    const latest: (Observation & Changed) | undefined = getObservationByID(observationGUID)
    return !latest || saysTheSame(withNamed({ ...latest }, seen, latest[changedFields] ?? []), seen)
  }
}

export async function mayLose(observationGUID: string, answer: Promise<boolean>): Promise<boolean> {
  const isAsSeen = asSeen(observationGUID)
  return (await answer) && isAsSeen()
}

/**
 * Marks an observation as deleted; the row beside it takes over on the table. Its item gets no outcome back. False when
 * the device did not keep the change, which the store has told.
 */
export async function deleteObservationLocal(observationGUID: string): Promise<boolean> {
  const stored = editObservationLocal(observationGUID, { statusCode: csDeleted })
  setActiveRowWhenItemDelete(getLocalStore('currentBlock'), observationGUID)
  return stored.then(
    () => true,
    () => false,
  )
}

/** Links an observation to an item of the schedule; without an item it has none. */
export const saveObservationLocal = (observationGUID: string, item: unknown): Promise<unknown> =>
  editObservationLocal(observationGUID, { scheduleItemID: wholeNumber(item) || clearMarker })

/** The item that an observation answers, deleted or not; 0 for none. */
export const itemOfObservation = (observationGUID: unknown): number =>
  Number(
    allObservations().find((one) => one.observationGUID === observationGUID && one.scheduleItemID)?.scheduleItemID,
  ) || 0

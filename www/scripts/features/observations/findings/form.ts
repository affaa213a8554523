/** What the form of an observation does besides storing its fields. */

import { onscheduleItemIDReturned } from '#forms'
import { jobTypeHas } from '#screens'
import { getLocalStore } from '#store'
import { getObservationByID, itemOfObservation, saveObservationLocal, wholeNumber } from '../records/observations.ts'
import { started } from '../records/started.ts'

const chosenItem = (): number | null => wholeNumber(document.querySelector<HTMLSelectElement>('select.siID')?.value)

/** Fills the lists of sections and items for an observation. */
export const returnscheduleItemIDLocal = (observationGUID: string | null): void =>
  onscheduleItemIDReturned(itemOfObservation(observationGUID))

/**
 * The lists of the open form were filled. An item that the record does not have yet is stored; a form that was merely
 * opened changes nothing, not even when the schedule of another edition lacks the item.
 */
export function saveObs(): void {
  const observation = getObservationByID(getLocalStore('observationGUID'))
  const item = chosenItem()
  if (observation?.observationGUID && item && item !== Number(observation.scheduleItemID))
    started(saveObservationLocal(observation.observationGUID, item))
}

/** Another section was chosen: until one of its items is, the observation has none, as the form shows. */
export function onSectionChosen(): void {
  const observation = getObservationByID(getLocalStore('observationGUID'))
  if (observation?.observationGUID && observation.scheduleItemID && !chosenItem())
    started(saveObservationLocal(observation.observationGUID, null))
}

/** A test of an appliance says itself what was found. */
export function HideObsPlaceHolderText(): void {
  const text = document.getElementById('1*4*observationText*0*60*0')
  if (text instanceof HTMLTextAreaElement && jobTypeHas('bJobTypeHasAssets')) text.placeholder = ''
}

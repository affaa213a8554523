/** Outcomes that are chosen in the schedule of inspections. */
import { htmlEscape } from '#base'
import { csAmended, filterFlags, filterObject, filterTexts, outcomeTypeID } from '#config'
import { editObservationLocal, isLive } from '#records'
import { ask, setPageLoaded } from '#shell'
import { getLocalStore } from '#store'
import { showOutcomeCode } from '#tables'
import { csChangeConfirmTitle, csConfirmChangeOutcome, fill, phrases } from '#texts'
import { isGraver } from '../records/judge-merged.ts'
import {
  addObservation,
  deleteObservationLocal,
  getObservationByID,
  itemsWithObservations,
  mayLose,
} from '../records/observations.ts'
import { checkinspectionScheduleSetting, outcomeOf } from '../records/outcomes.ts'
import { redraw } from '../redraw.ts'
import { mapTo } from './edition.ts'
import { effectsOf } from './effects.ts'

interface ChosenOutcome {
  outcome: number
  scheduleItemID: number
  /** The observation whose outcome was changed; nothing for the item's own. */
  observationGUID?: string | undefined
  inspectionID: number | null
  filterID: number | null
}

const flagsOf = ({ filterID }: ChosenOutcome) => filterObject(filterFlags, 'filterID', filterID, 'switchFlags')

type Chosen = Pick<ChosenOutcome, 'outcome' | 'scheduleItemID' | 'inspectionID'>

/** Its text is still to be written. */
export const addFinding = ({ outcome, scheduleItemID, inspectionID }: Chosen): Promise<unknown> =>
  addObservation({
    iInspection: inspectionID,
    ischeduleItem: scheduleItemID,
    iOutcome: outcome,
    sobservationText: outcome === outcomeTypeID.ciOutcomeX ? htmlEscape(phrases.ReferToESQCR2012) : '',
  }).stored

async function changeItem(chosen: ChosenOutcome): Promise<boolean> {
  const { outcome, scheduleItemID, inspectionID } = chosen
  const writes = effectsOf(flagsOf(chosen), 'item', outcome).map((effect) =>
    effect === 'record' ? checkinspectionScheduleSetting(inspectionID, scheduleItemID, outcome) : addFinding(chosen),
  )
  await Promise.all(writes)
  return writes.length > 0
}

/** The finding and its text would go: the user decides. */
function mayReplace({ filterID }: ChosenOutcome, observationGUID: string): Promise<boolean> {
  const words = filterObject(filterTexts, 'filterID', filterID)
  const question = fill(csConfirmChangeOutcome, words?.sDDLType, words?.sTextType)
  return mayLose(observationGUID, ask(csChangeConfirmTitle, question))
}

async function changeObservation(chosen: ChosenOutcome, observationGUID: string): Promise<boolean> {
  const { outcome, scheduleItemID, inspectionID } = chosen
  if (!getObservationByID(observationGUID)) return false
  const effects = effectsOf(flagsOf(chosen), 'observation', outcome)
  if (effects.includes('ask')) {
    // Until the user has said yes, the fault keeps its outcome.
    if (!(await mayReplace(chosen, observationGUID))) {
      setPageLoaded()
      return false
    }
    // In this order a full device leaves the finding, never a pass beside it.
    if (!(await deleteObservationLocal(observationGUID))) return false
    // Another finding on the item speaks for it.
    if (!itemsWithObservations().has(scheduleItemID))
      await checkinspectionScheduleSetting(inspectionID, scheduleItemID, outcome)
    return true
  }
  if (!effects.includes('update')) return false
  await editObservationLocal(observationGUID, { outcomeID: outcome, statusCode: csAmended })
  return true
}

/** Applies the rules of the job type. False: what is stored is as it was. */
export async function updateSILocal(chosen: ChosenOutcome): Promise<boolean> {
  const { observationGUID } = chosen
  // The store tells the user itself when the device kept nothing.
  const isChanged = await (observationGUID ? changeObservation(chosen, observationGUID) : changeItem(chosen)).catch(
    () => false,
  )
  redraw()
  return isChanged
}

/** The list shows again what is stored: nobody may read a pass where a fault stands. */
function showStoredOutcome(list: HTMLSelectElement): void {
  for (const option of list.options) option.selected = option.defaultSelected
  showOutcomeCode(list)
}

function storedOutcome({ observationGUID, inspectionID, scheduleItemID }: ChosenOutcome): number {
  const kept = observationGUID ? getObservationByID(observationGUID) : outcomeOf(inspectionID, scheduleItemID)
  return kept && isLive(kept) ? Number(kept.outcomeID) : 0
}

export async function siOutcomeClick(list: HTMLSelectElement): Promise<void> {
  const [, id, kind] = list.id.split('*')
  const item = Number(list.closest('tr')?.id.split('*')[1])
  const chosen = {
    outcome: Number(list.value),
    // The list may still be that of the edition which a colleague has just changed.
    scheduleItemID: mapTo(getLocalStore('regCompliedWith'))(item) ?? item,
    observationGUID: kind === 'SI' ? undefined : id,
    inspectionID: getLocalStore('inspectionID'),
    filterID: getLocalStore('filterID'),
  }
  const shown = [...list.options].find(({ defaultSelected }) => defaultSelected)?.value
  const stored = storedOutcome(chosen)
  // A table waits while somebody works in it: he may not have seen what a colleague has found meanwhile.
  const isFound = kind === 'SI' && itemsWithObservations().has(chosen.scheduleItemID)
  if (isFound || (stored !== Number(shown) && isGraver(stored, chosen.outcome))) return redraw()
  if (!(await updateSILocal(chosen))) return showStoredOutcome(list)
  for (const option of list.options) option.defaultSelected = option.selected
}

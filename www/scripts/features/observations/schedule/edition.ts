/** Another edition of the regulations has its own schedule: outcomes and observations go to the items that correspond. */
import {
  a1a2ScheduleItemMap,
  automaticItemOf,
  automaticItems,
  blockID,
  csAmended,
  csDeleted,
  type FilterType,
  htmlPage,
} from '#config'
import { blocksOfJobType } from '#content'
import {
  asSeen,
  changedFields,
  changeobservation,
  changeScheduleInspection,
  type Inspection,
  isLive,
  isNumbered,
  jobID,
  type Observation,
  type ScheduleInspection,
  scheduleInspection,
} from '#records'
import { ask } from '#shell'
import { getLocalStore, setStore } from '#store'
import { itemsOfChecklist } from '#tables'
import { csChangeConfirmTitle, isPostAmendment2, phrases } from '#texts'
import { slotOf } from '../automatic/triggers.ts'
import { isGraver } from '../records/judge-merged.ts'
import { allObservations } from '../records/observations.ts'
import { allOutcomes } from '../records/outcomes.ts'

/** The item of the other schedule; nothing for an item that it lacks. */
export type ItemMap = (scheduleItemID: unknown) => number | undefined

/** From the other schedule to that of an edition. */
export function mapTo(edition: unknown): ItemMap {
  const [from, to] = isPostAmendment2(edition) ? (['A1', 'A2'] as const) : (['A2', 'A1'] as const)
  return (item) => a1a2ScheduleItemMap.find((pair) => pair[from] === Number(item))?.[to]
}

/** `undefined` when both editions share one schedule. */
export const mapBetween = (before: string | null, after: string): ItemMap | undefined =>
  before && isPostAmendment2(before) !== isPostAmendment2(after) ? mapTo(after) : undefined

/** What decides on the schedule. */
export type Job = Pick<Inspection, 'filterID' | 'regCompliedWith'>

type Answer = Pick<Observation, 'scheduleItemID'> & Partial<Pick<Observation, 'observationMarkID'>>

/**
 * The item that a finding answers on the schedule of the job as it is now. What a value has raised goes to the item that
 * the same value raises there; `map` knows the others.
 */
export function itemNow(one: Answer, { filterID, regCompliedWith }: Job, map?: ItemMap): number | undefined {
  const item = Number(one.scheduleItemID)
  const slot = slotOf(one.observationMarkID)
  const isAutomatic = slot && Object.values(automaticItems).some((items) => items[slot] === item)
  return (isAutomatic && automaticItemOf(slot, Number(filterID) as FilterType, regCompliedWith)) || map?.(item)
}

type Setting = Pick<Inspection, 'inspectionID' | 'checklistType'> & Job

const openJob = (): Setting => ({
  inspectionID: getLocalStore('inspectionID'),
  filterID: getLocalStore('filterID'),
  regCompliedWith: getLocalStore('regCompliedWith'),
  checklistType: getLocalStore('checklistType'),
})

const checklists = [
  [blockID.iSITable, htmlPage.csInspSched],
  [blockID.iEVChecklist, htmlPage.csEVChecklist],
] as const

/** The items on all checklists of a job. */
function itemsOf({ filterID, regCompliedWith, checklistType }: Setting): Set<number> {
  const blocks = blocksOfJobType(Number(filterID)).map((block) => block.blockID)
  const items = checklists
    .filter(([block]) => blocks.includes(block))
    .flatMap(([, sPage]) => itemsOfChecklist({ sPage, filterID, regCompliedWith, checklistType }))
  return new Set(items.map(({ scheduleItemID }) => scheduleItemID))
}

/**
 * Whether the change takes answers off the job's checklists: nothing corresponds to them on the new ones. The device has
 * those of the open job only; in another one, every item may have been answered.
 */
export function leavesAnswers(change: Partial<Setting>, before = openJob()): boolean {
  const after = { ...before, ...change }
  const map = mapBetween(before.regCompliedWith, after.regCompliedWith ?? '')
  const [items, itemsAfter] = [itemsOf(before), itemsOf(after)]
  const answers: Answer[] =
    jobID(before.inspectionID) === getLocalStore('inspectionID')
      ? [...allOutcomes(), ...allObservations()].filter(isLive)
      : [...items].map((scheduleItemID) => ({ scheduleItemID }))
  return answers.some((one) => {
    const item = Number(one.scheduleItemID)
    return items.has(item) && !itemsAfter.has(itemNow(one, after, map) ?? item)
  })
}

export const mayLeaveAnswers = async (change: Partial<Setting>, job?: Inspection): Promise<boolean> =>
  !leavesAnswers(change, job) || ask(csChangeConfirmTitle, phrases.ChoiceHasOwnChecklist)

type Kept = Pick<ScheduleInspection, 'scheduleItemID' | 'outcomeID'> & { statusCode?: string | null }

/** What an outcome says of its item: 0 for one that was taken back. */
export const answerOf = (one: Partial<Kept> | undefined): number => (one && isLive(one) && Number(one.outcomeID)) || 0

/** What it says for others, who do not have this device's changes yet. */
export const answerSeen = (row: Record<string, unknown> | undefined): number =>
  isNumbered(row) ? answerOf(asSeen(row)) : 0

/** For `changeScheduleInspection`. */
export const saying = (answer: number): Partial<Kept> =>
  answer ? { outcomeID: answer, statusCode: csAmended } : { statusCode: csDeleted }

/** By item of the other schedule. Of several that have become one the gravest answer stands. */
export function answersAfter(outcomes: readonly Kept[], map: ItemMap): Map<number, number> {
  const answers = new Map<number, number>()
  for (const one of [...outcomes.filter(isLive), ...outcomes]) {
    const [item, answer] = [map(one.scheduleItemID), answerOf(one)]
    if (item !== undefined && (!answers.has(item) || isGraver(answer, answers.get(item)))) answers.set(item, answer)
  }
  return answers
}

/**
 * What the items of the other schedule have to say then, where they say something else: the answers on the schedule that
 * is left are the last ones. The old ones stay for a change back. An item that has an observation gets none: its
 * observation counts, and moves with it.
 */
export function outcomesToCopy(
  outcomes: readonly Kept[],
  observations: readonly Pick<Observation, 'scheduleItemID'>[],
  map: ItemMap,
): { scheduleItemID: number; outcomeID: number }[] {
  const held = new Map(outcomes.map((one) => [Number(one.scheduleItemID), answerOf(one)]))
  const found = new Set(observations.map(({ scheduleItemID }) => map(scheduleItemID)))
  return [...answersAfter(outcomes, map)].flatMap(([scheduleItemID, outcomeID]) =>
    found.has(scheduleItemID) || outcomeID === (held.get(scheduleItemID) ?? 0) ? [] : { scheduleItemID, outcomeID },
  )
}

/**
 * Settles when both lists are stored. Rejects when the device kept one of them not. `ofFile`: others have changed the
 * edition since, and may have answered anew: what the new schedule says gives way to the user's unsent answers only.
 */
export async function checkMapScheduleItems(before: string | null, after: string, ofFile = false): Promise<void> {
  const map = mapBetween(before, after)
  if (!map) return
  const outcomes = allOutcomes()
  const observations = allObservations()
  const inspectionID = getLocalStore('inspectionID')
  const copies = outcomesToCopy(outcomes, observations.filter(isLive), map)
  const isUnsent = (one: ScheduleInspection): boolean => answerOf(one) !== answerSeen({ ...one })
  const unsent = new Set(outcomes.filter(isUnsent).map((one) => map(one.scheduleItemID)))
  const stored: unknown[] = []
  for (const copy of copies) {
    const held = outcomes.find((one) => Number(one.scheduleItemID) === copy.scheduleItemID)
    const isOwn = !ofFile || unsent.has(copy.scheduleItemID)
    // Without a change of the user's a new one gives way to what the service has, too.
    if (!held)
      outcomes.push({ ...scheduleInspection({ inspectionID, ...copy }), ...(!isOwn && { [changedFields]: [] }) })
    else if (isOwn) changeScheduleInspection(held, saying(copy.outcomeID))
  }
  if (copies.length > 0) stored.push(setStore('scheduleInspection', outcomes))
  const job = { filterID: getLocalStore('filterID'), regCompliedWith: after }
  const moving = observations.filter((one) => itemNow(one, job, map) !== undefined)
  for (const one of moving) changeobservation(one, { scheduleItemID: itemNow(one, job, map) })
  if (moving.length > 0) stored.push(setStore('observation', observations))
  await Promise.all(stored)
}

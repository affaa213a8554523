/** Answers belong to the schedule of their job's edition, also those that were given while somebody changed it. */
import { asSeen, changeScheduleInspection, isOwn, scheduleInspection } from '#records'
import { type Change, getLocalStore, type Rule } from '#store'
import { isGraver } from '../records/judge-merged.ts'
import { allOutcomes } from '../records/outcomes.ts'
import { answerOf, answerSeen, answersAfter, mapBetween, mapTo, saying } from './edition.ts'
import { editionOf, isOpen } from './in-step.ts'

type Row = Change['after']

interface Given {
  scheduleItemID: unknown
  answer: number
  /** What the item said for whoever changed the edition. */
  seen: number
}

const given = (after: Row, seen: number): Given => ({
  scheduleItemID: after.scheduleItemID,
  answer: answerOf(after),
  seen,
})

/** Answers of this device or of others that whoever has changed the edition did not know of. */
function givenBeside(changes: readonly Change[]): Given[] {
  const arrived = changes.filter((one) => one.arrived)
  const job = arrived.find(
    ({ sStore, before, after }) =>
      sStore === 'inspection' && isOpen(after) && before && mapBetween(editionOf(asSeen(before)), editionOf(after)),
  )
  if (!job?.before) return []
  const isChangedHere = !mapBetween(editionOf(job.before), editionOf(job.after))
  const answers = arrived.filter(
    ({ sStore, before, after }) =>
      sStore === 'scheduleInspection' && (isChangedHere ? !isOwn(after) : isOwn(after) && before !== undefined),
  )
  // Some may still be on their way to the service.
  const unsent = isChangedHere ? [] : (allOutcomes() as unknown as Row[])
  return [
    ...answers.map(({ before, after }) => given(after, answerSeen(before))),
    ...unsent.map((row) => given(row, answerSeen(row))),
  ]
}

/** The last answer counts. Beside another new one the graver one does. */
export const answersFollowEdition: Rule = {
  tables: ['scheduleInspection'],
  async settle(changes, { change }) {
    const map = mapTo(getLocalStore('regCompliedWith'))
    const strays = givenBeside(changes).flatMap((one) => {
      const item = map(one.scheduleItemID)
      return item === undefined || one.answer === one.seen ? [] : { ...one, item }
    })
    if (strays.length === 0) return
    const held = new Map(allOutcomes().map((one) => [Number(one.scheduleItemID), one]))
    const together = answersAfter(allOutcomes(), map)
    const wanted = new Map<number, number>()
    for (const { item, answer, seen } of strays) {
      const present = held.get(item)
      const isLast = present ? answerOf(present) === seen : answer > 0
      if (!isLast && !isGraver(answer, answerOf(present))) continue
      const said = (isLast && together.get(item)) || answer
      if (!wanted.has(item) || isGraver(said, wanted.get(item))) wanted.set(item, said)
    }
    const inspectionID = getLocalStore('inspectionID')
    const rows = [...wanted.keys()].map(
      (scheduleItemID) => held.get(scheduleItemID) ?? scheduleInspection({ inspectionID, scheduleItemID }),
    )
    await change('scheduleInspection', rows, (one) =>
      changeScheduleInspection(one, saying(wanted.get(Number(one.scheduleItemID)) ?? 0)),
    )
  },
}

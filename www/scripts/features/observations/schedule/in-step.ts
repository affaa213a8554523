/** What holds between a job's edition, its findings and its schedule, whoever has written one of them. */
import { csDeleted } from '#config'
import { changeobservation, changeScheduleInspection, isLive } from '#records'
import { type Change, getLocalStore, type Rule, type RuleTables } from '#store'
import { BSENRegs } from '#texts'
import { allObservations, liveObservations } from '../records/observations.ts'
import { allOutcomes } from '../records/outcomes.ts'
import { mapBetween } from './edition.ts'

/** A job without an edition has the schedule of the first one. */
const editionOf = (job: Change['after']): string => String(job.regCompliedWith || BSENRegs.base_2018)

const placeOf = (inspectionID: number | null, scheduleItemID: number | null): string =>
  `${Number(inspectionID)} ${Number(scheduleItemID)}`

async function dropOutcomes({ change }: RuleTables): Promise<void> {
  const taken = new Set(liveObservations().map((one) => placeOf(one.obsInspectionID, one.scheduleItemID)))
  const beside = allOutcomes().filter((one) => isLive(one) && taken.has(placeOf(one.inspectionID, one.scheduleItemID)))
  await change('scheduleInspection', beside, (one) => changeScheduleInspection(one, { statusCode: csDeleted }))
}

/** An item with an observation has no outcome of its own: a pass beside a fault would be a wrong one. */
export const outcomesGiveWay: Rule = {
  tables: ['observation', 'scheduleInspection'],
  settle: (_changes, tables) => dropOutcomes(tables),
}

/** Findings are on the schedule of their job's edition. A colleague who changes that moves only those that he has. */
export const findingsFollowEdition: Rule = {
  tables: ['inspection'],
  async settle(changes, tables) {
    for (const { sStore, before, after } of changes) {
      if (sStore !== 'inspection' || Number(after.inspectionID) !== Number(getLocalStore('inspectionID'))) continue
      const map = before && mapBetween(editionOf(before), editionOf(after))
      if (!map) continue
      const moving = allObservations().filter(({ scheduleItemID }) => map(scheduleItemID) !== undefined)
      await tables.change('observation', moving, (one) =>
        changeobservation(one, { scheduleItemID: map(one.scheduleItemID) }),
      )
      await dropOutcomes(tables)
    }
  },
}

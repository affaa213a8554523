/** What holds between a job's edition, its findings and its schedule, whoever has written one of them. */
import { csDeleted } from '#config'
import { changeobservation, changeScheduleInspection, isLive, type Observation } from '#records'
import { type Change, getLocalStore, type Rule, type RuleTables } from '#store'
import { BSENRegs } from '#texts'
import { allObservations, liveObservations } from '../records/observations.ts'
import { allOutcomes } from '../records/outcomes.ts'
import { type ItemMap, itemNow, type Job, mapBetween } from './edition.ts'

/** A job without an edition has the schedule of the first one. */
const editionOf = (job: Change['after']): string => String(job.regCompliedWith || BSENRegs.base_2018)

const placeOf = (inspectionID: number | null, scheduleItemID: number | null): string =>
  `${Number(inspectionID)} ${Number(scheduleItemID)}`

async function dropOutcomes({ change }: RuleTables): Promise<void> {
  const taken = new Set(liveObservations().map((one) => placeOf(one.obsInspectionID, one.scheduleItemID)))
  const beside = allOutcomes().filter((one) => isLive(one) && taken.has(placeOf(one.inspectionID, one.scheduleItemID)))
  await change('scheduleInspection', beside, (one) => changeScheduleInspection(one, { statusCode: csDeleted }))
}

/** Each finding goes to its item on the schedule of the job as it is now. */
async function moveFindings({ change }: RuleTables, job: Job, map?: ItemMap): Promise<void> {
  const isElsewhere = (one: Observation): boolean => {
    const item = itemNow(one, job, map)
    return item !== undefined && item !== Number(one.scheduleItemID)
  }
  await change('observation', allObservations().filter(isElsewhere), (one) =>
    changeobservation(one, { scheduleItemID: itemNow(one, job, map) }),
  )
}

/** An item with an observation has no outcome of its own: a pass beside a fault would be a wrong one. */
export const outcomesGiveWay: Rule = {
  tables: ['observation', 'scheduleInspection'],
  async settle(changes, tables) {
    // The job may have got another type or edition while it was not open here.
    if (changes.some(({ sStore, arrived }) => arrived && sStore === 'observation'))
      await moveFindings(tables, {
        filterID: getLocalStore('filterID'),
        regCompliedWith: getLocalStore('regCompliedWith'),
      })
    await dropOutcomes(tables)
  },
}

/**
 * Findings are on the schedule of their job's type and edition. A colleague who changes these moves only those that he
 * has.
 */
export const findingsFollowEdition: Rule = {
  tables: ['inspection'],
  async settle(changes, tables) {
    for (const { sStore, before, after } of changes) {
      if (sStore !== 'inspection' || Number(after.inspectionID) !== Number(getLocalStore('inspectionID'))) continue
      const map = before && mapBetween(editionOf(before), editionOf(after))
      if (!map && (!before || Number(before.filterID) === Number(after.filterID))) continue
      await moveFindings(tables, after as unknown as Job, map)
      await dropOutcomes(tables)
    }
  },
}

/** What holds between a job's edition, its findings and its schedule, whoever has written one of them. */
import { csDeleted, outcomeTypeID } from '#config'
import { bringBack, changeobservation, changeScheduleInspection, isLive, isWrittenOn, type Observation } from '#records'
import { type Change, getLocalStore, type Rule, type RuleTables, setStore } from '#store'
import { BSENRegs } from '#texts'
import { allObservations, liveObservations } from '../records/observations.ts'
import { allOutcomes } from '../records/outcomes.ts'
import { itemNow, type Job, mapBetween, mapTo } from './edition.ts'
import { isGood } from './effects.ts'

const { ciOutcomeN } = outcomeTypeID

/** A job without an edition has the schedule of the first one. */
export const editionOf = (job: Change['after']): string => String(job.regCompliedWith || BSENRegs.base_2018)

const placeOf = (inspectionID: number | null, scheduleItemID: number | null): string =>
  `${Number(inspectionID)} ${Number(scheduleItemID)}`

const placeOfFinding = (one: Observation): string => placeOf(one.obsInspectionID, one.scheduleItemID)

async function dropOutcomes({ change }: RuleTables): Promise<void> {
  const findings = liveObservations()
  const taken = new Set(findings.map(placeOfFinding))
  const beside = allOutcomes().filter((one) => isLive(one) && taken.has(placeOf(one.inspectionID, one.scheduleItemID)))
  // A "No" speaks of a fault, too: it goes over to a finding that has no code yet.
  const faults = beside.filter(({ outcomeID }) => Number(outcomeID) === ciOutcomeN)
  const faulty = new Set(faults.map((one) => placeOf(one.inspectionID, one.scheduleItemID)))
  const uncoded = findings.filter((one) => !Number(one.outcomeID) && faulty.has(placeOfFinding(one)))
  await change('observation', uncoded, (one) => changeobservation(one, { outcomeID: ciOutcomeN }))
  await change('scheduleInspection', beside, (one) => changeScheduleInspection(one, { statusCode: csDeleted }))
}

/** Some checklists keep every answer as a finding. One that says nothing else does not stand beside a colleague's fault. */
async function dropBareAnswers({ change }: RuleTables): Promise<void> {
  const findings = liveObservations().filter((one) => Number(one.scheduleItemID) && Number(one.outcomeID))
  const faulty = new Set(findings.filter(({ outcomeID }) => !isGood(outcomeID)).map(placeOfFinding))
  const isBare = ({ outcomeID, observationText, workRequired, obsImageFile }: Observation): boolean =>
    isGood(outcomeID) && !observationText && !workRequired && !obsImageFile
  const bare = findings.filter((one) => isBare(one) && faulty.has(placeOfFinding(one)))
  await change('observation', bare, (one) => changeobservation(one, { statusCode: csDeleted }))
}

type Place = (one: Observation) => number | undefined

/** Where findings belong on the schedule of a job, for those that lie elsewhere. */
function placesIn(job: Job): Place {
  const map = mapTo(job.regCompliedWith)
  return (one) => {
    const item = itemNow(one, job, map)
    return item === Number(one.scheduleItemID) ? undefined : item
  }
}

async function moveFindings(tables: RuleTables, place: Place): Promise<void> {
  const moving = allObservations().filter((one) => place(one) !== undefined)
  await tables.change('observation', moving, (one) => changeobservation(one, { scheduleItemID: place(one) }))
  if (moving.length > 0) await dropOutcomes(tables)
}

/** An item with an observation has no outcome of its own: a pass beside a fault would be a wrong one. */
export const outcomesGiveWay: Rule = {
  tables: ['observation', 'scheduleInspection'],
  async settle(changes, tables) {
    if (changes.some(({ sStore, arrived }) => arrived && sStore === 'observation')) await dropBareAnswers(tables)
    // Who goes on with a finding that a colleague has deleted since it was opened speaks of a fault that is there.
    const back = changes.filter((one) => one.sStore === 'observation' && isWrittenOn(one))
    const ids = new Set(back.map(({ after }) => after.observationGUID))
    const findings = allObservations().filter(({ observationGUID }) => ids.has(observationGUID))
    await bringBack('observation', findings, tables)
    await dropOutcomes(tables)
  },
}

export const isOpen = ({ inspectionID }: { inspectionID?: unknown }): boolean =>
  Number(inspectionID) === Number(getLocalStore('inspectionID'))

/** The open job's record. Looked for only where its keys say that a finding lies on another schedule. */
async function jobOfStrays({ read }: RuleTables): Promise<Job | undefined> {
  const keys = { filterID: getLocalStore('filterID'), regCompliedWith: getLocalStore('regCompliedWith') }
  const place = placesIn(keys)
  return allObservations().some((one) => place(one) !== undefined) ? (await read('inspection')).find(isOpen) : undefined
}

/**
 * Findings are on the schedule of their job's type and edition. A colleague who changes these moves only those that he
 * has: the others follow when they arrive.
 */
export const findingsFollowEdition: Rule = {
  tables: ['inspection'],
  async settle(changes, tables) {
    for (const { sStore, before, after } of changes) {
      if (sStore !== 'inspection' || !before || !isOpen(after)) continue
      // Screens read them from keys of their own.
      for (const key of ['regCompliedWith', 'checklistType'] as const)
        if (before[key] !== after[key]) void setStore(key, after[key] as string | null)
      if (mapBetween(editionOf(before), editionOf(after)) || Number(before.filterID) !== Number(after.filterID))
        await moveFindings(tables, placesIn(after as unknown as Job))
    }
    const job =
      changes.some(({ sStore, arrived }) => arrived && sStore === 'observation') && (await jobOfStrays(tables))
    if (job) await moveFindings(tables, placesIn(job))
  },
}

/** Which observations, and which kept outcome, belong to a row. Ids are compared exactly. */

import { isLive } from '#records'
import { getLocalStore } from '#store'
import type { Outcomes } from '../kind.ts'
import { readList } from './stores.ts'

const groupBy = <Record extends object>(records: readonly Record[], field: keyof Record): Map<unknown, Record[]> => {
  const groups = new Map<unknown, Record[]>()
  for (const record of records) {
    const group = groups.get(record[field])
    if (group) group.push(record)
    else groups.set(record[field], [record])
  }
  return groups
}

/**
 * Looks outcomes up by schedule item, for one job. An item with observations shows theirs, never the one kept for
 * the item itself; of several kept ones the last holds.
 */
export function outcomesOfItems(jobID: unknown): (scheduleItemID: unknown) => Outcomes {
  const observations = groupBy(
    readList('observation').filter((one) => isLive(one) && one.obsInspectionID === jobID),
    'scheduleItemID',
  )
  const kept = new Map(
    readList('scheduleInspection')
      .filter((one) => isLive(one) && one.inspectionID === jobID)
      .map((one) => [one.scheduleItemID as unknown, one]),
  )
  return (id) => {
    const obsList = observations.get(id) ?? []
    return { obsList, si: obsList.length === 0 ? (kept.get(id) ?? null) : null }
  }
}

export const findMatchingOutcomeData = (scheduleItemID: unknown, jobID: unknown = getLocalStore('inspectionID')) =>
  outcomesOfItems(jobID)(scheduleItemID)

const observationsWith =
  (field: 'obsBoardID' | 'obsTestID' | 'obsAssetID') =>
  (id: unknown): Outcomes => ({
    obsList: readList('observation').filter((one) => isLive(one) && one[field] === id),
    si: null,
  })

export const findMatchingOutcomeDataBoard = observationsWith('obsBoardID')
export const findMatchingOutcomeDataTEST = observationsWith('obsTestID')
export const findMatchingOutcomeDataAsset = observationsWith('obsAssetID')

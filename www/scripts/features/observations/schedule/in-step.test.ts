import { expect, it } from 'vitest'
import { filterType, outcomeTypeID } from '#config'
import { observation, scheduleInspection } from '#records'
import { getLocalStore, keepRule, setKeys, setStore } from '#store'
import { saveObservationLocal } from '../records/observations.ts'
import { outcomesGiveWay } from './in-step.ts'

const { ciOutcomeC2, ciOutcomeN, ciOutcomeY } = outcomeTypeID

it.each([
  ['without a code', null, ciOutcomeN, ciOutcomeN],
  ['with a code', ciOutcomeC2, ciOutcomeN, ciOutcomeC2],
  ['without a code', null, ciOutcomeY, null],
])('a finding %s (%s) that comes to an item with the answer %i has %s', async (_what, outcomeID, answer, wanted) => {
  keepRule(outcomesGiveWay)
  setKeys({ inspectionID: 7, filterID: filterType.iSPIRFilter })
  await setStore('observation', [observation({ observationGUID: 'o', obsInspectionID: 7, outcomeID })])
  const kept = scheduleInspection({ inspectionID: 7, scheduleItemID: 3702, outcomeID: answer })
  await setStore('scheduleInspection', [kept])
  await saveObservationLocal('o', 3702)
  expect(getLocalStore('observation')).toMatchObject([{ scheduleItemID: 3702, outcomeID: wanted }])
  expect(getLocalStore('scheduleInspection')).toMatchObject([{ statusCode: 'D' }])
})

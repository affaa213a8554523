/*
 * Checks what becomes of given answers when a job changes its edition, type or site. `mapBetween`
 * pairs the items of two editions, and `outcomesToCopy` uses such a map to list what has to be
 * written on the new schedule. These tests pass in all their data. `leavesAnswers` is tested
 * against the keys and outcomes in the store, or against a job that is handed to it.
 */
import { describe, expect, it } from 'vitest'
import { filterType, outcomeTypeID } from '#config'
import { scheduleInspection } from '#records'
import { setKeys, setStore } from '#store'
import { BSENRegs, evChecklists } from '#texts'
import { type ItemMap, leavesAnswers, mapBetween, outcomesToCopy } from './edition.ts'

const { a1_2018, a2_2018, a3_2018, base_2018 } = BSENRegs
/**
 * The casts hold because these editions have different schedules; for editions that share one,
 * `mapBetween` gives undefined.
 */
const forth = mapBetween(a1_2018, a2_2018) as ItemMap
const back = mapBetween(a3_2018, a1_2018) as ItemMap
const kept = (...pairs: [item: number, outcome: number][]) =>
  pairs.map(([scheduleItemID, outcomeID]) => ({ scheduleItemID, outcomeID }))

describe('a change of edition', () => {
  it.each([
    [null, a2_2018],
    [a2_2018, a2_2018],
    [a2_2018, a3_2018],
    [a1_2018, base_2018],
  ])('from %s to %s leaves the schedule as it is', (before, after) => {
    expect(mapBetween(before, after)).toBeUndefined()
  })

  it('finds the corresponding items, the first of several on the way back', () => {
    // Item 26 has no counterpart. Items 200 and 203 both lead to 909, so the way back has to
    // settle for one and takes 200.
    expect([12, 40, 203, 26].map(forth)).toEqual([905, 938, 909, undefined])
    expect([905, 938, 909].map(back)).toEqual([12, 40, 200])
  })

  it('copies each outcome once, also over an older one', () => {
    // Items 200 and 203 meet in 909, where 7 outweighs 1. Item 13 puts its 6 over the older 5 of
    // 906. Item 14 adds nothing, since 907 already says 1.
    const outcomes = kept([12, 1], [200, 7], [203, 1], [13, 6], [906, 5], [14, 1], [907, 1])
    expect(outcomesToCopy(outcomes, [], forth)).toEqual(kept([905, 1], [909, 7], [906, 6]))
  })

  it('leaves the gravest answer of several items that become one', () => {
    // Of 1 and 6 the graver 6 counts for 909, which has it already, so there is nothing to write.
    expect(outcomesToCopy(kept([203, 1], [200, 6], [909, 6]), [], forth)).toEqual([])
  })

  it('takes back what was taken back on the schedule that is left', () => {
    // The deleted answer of 905 goes back to item 12, whose 1 is still live; outcome 0 stands for
    // taking it back.
    const outcomes = [...kept([12, 1]), { scheduleItemID: 905, outcomeID: 1, statusCode: 'D' }]
    expect(outcomesToCopy(outcomes, [], back)).toEqual(kept([12, 0]))
  })

  it('gives no pass to an item whose answer was taken back', () => {
    expect(outcomesToCopy([{ scheduleItemID: 12, outcomeID: 1, statusCode: 'D' }], [], forth)).toEqual([])
  })

  it('gives no pass to an item with an observation', () => {
    // The observation on item 12 keeps a pass from 905, while item 14, which has none, hands its
    // own on to 907.
    expect(outcomesToCopy(kept([12, 1], [14, 1]), [{ scheduleItemID: 12 }], forth)).toEqual(kept([907, 1]))
  })
})

const { iEICFilter, iEICRFilter, iEVCIRFilter, iELITCFilter } = filterType

// Each row names the job type, the one item that is answered, what changes and whether that answer
// would be left behind. Item 12 goes on as 905 in the later edition, so nothing is left; item 1
// has no counterpart there.
it.each([
  ['a condition report has the item in the other edition, too', iEICRFilter, 12, { regCompliedWith: a2_2018 }, false],
  ['a condition report has no such item there', iEICRFilter, 1, { regCompliedWith: a2_2018 }, true],
  ['a new installation has other items there', iEICFilter, 75, { regCompliedWith: a2_2018 }, true],
  ['the schedule is the same for each site', iEICFilter, 75, { checklistType: evChecklists.onStreet }, false],
  ['each site has items of its own', iEICFilter, 11101, { checklistType: evChecklists.onStreet }, true],
  ['charging points are inspected by the same list', iEICRFilter, 12, { filterID: iEVCIRFilter }, false],
  ['emergency lighting has a list of its own', iEICRFilter, 12, { filterID: iELITCFilter }, true],
  ['what an earlier type has left is on no list', iEICRFilter, 75, { filterID: iELITCFilter }, false],
])('%s: (job type %i, item %i, %j) an answer leaves: %s', async (_why, filterID, scheduleItemID, change, leaves) => {
  // The job as it stands before the change; `change` names only the fields that become different.
  setKeys({ inspectionID: 7, filterID, regCompliedWith: a1_2018, checklistType: evChecklists.dwelling })
  const outcomeID = outcomeTypeID.ciOutcomeN
  await setStore('scheduleInspection', [scheduleInspection({ inspectionID: 7, scheduleItemID, outcomeID })])
  expect(leavesAnswers(change)).toBe(leaves)
})

it.each([
  [iEVCIRFilter, false],
  [iELITCFilter, true],
])(
  'a job whose answers are not on the device may have some that a change to type %i leaves: %s',
  (filterID, leaves) => {
    // No outcome of job 8 is stored here, so only the lists of the two types can decide: a shared
    // list leaves nothing, a different one might.
    const other = { inspectionID: 8, filterID: iEICRFilter, regCompliedWith: a1_2018, checklistType: null }
    expect(leavesAnswers({ filterID }, other)).toBe(leaves)
  },
)

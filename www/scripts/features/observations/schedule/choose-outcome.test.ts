/*
 * Drives outcome choices through the store and reads back which observations and live outcomes are
 * left. The question to the user and the redraw are replaced, so a choice runs to its end without
 * a screen. The tests share `answer`, which the replaced `ask` reads anew on each call. Before
 * each test only the store and its keys are set again, so a test that alters `answer` has to put
 * it back itself.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { filterType, outcomeTypeID, regionConst } from '#config'
import type { Observation } from '#records'
import { clearLocalStore, getLocalStore, setKeys, setStore } from '#store'
import { addObservation } from '../records/observations.ts'
import { updateSILocal } from './choose-outcome.ts'
import { setscheduleItem32Local } from './earth-electrode.ts'
import { leftBlank, sections, setSectionDefaultLocal } from './sections.ts'

/**
 * Calls of `vi.mock` are lifted above the imports, so the object that their factories use has to
 * be lifted with them.
 */
const answer = vi.hoisted(() => ({ isYes: true, meanwhile: async (): Promise<unknown> => undefined }))
vi.mock('#shell', async (original) => ({
  ...(await original<object>()),
  // `meanwhile` runs between the question and the answer, which is where a colleague's change can
  // slip in; `isYes` is read only after it.
  ask: () =>
    Promise.resolve()
      .then(answer.meanwhile)
      .then(() => answer.isYes),
  refreshBlock: () => undefined,
}))
vi.mock('#tables', async (original) => ({
  ...(await original<object>()),
  setActiveRowWhenItemDelete: () => undefined,
}))

const { ciOutcomeC2, ciOutcomeC3, ciOutcomePass } = outcomeTypeID
const [inspectionID, filterID, scheduleItemID] = [1001, filterType.iEICRFilter, 9]
const outcomes = () => getLocalStore('scheduleInspection') ?? []
const live = () => outcomes().filter(({ statusCode }) => statusCode !== 'D')
/**
 * Waits until the finding is stored and rejects when it was not, which the test of a full device
 * relies on.
 */
const find = async (iOutcome: number): Promise<string> => {
  const { made, stored } = addObservation({ iInspection: inspectionID, ischeduleItem: scheduleItemID, iOutcome })
  await stored
  return made.observationGUID ?? ''
}
/**
 * Without an id the pass is chosen for the item itself; with one it is chosen for that finding,
 * which has to be given up first.
 */
const pass = (observationGUID?: string) =>
  updateSILocal({ outcome: ciOutcomePass, scheduleItemID, observationGUID, inspectionID, filterID })

beforeEach(async () => {
  clearLocalStore()
  setKeys({ inspectionID, filterID })
  await setStore('observation', [])
})

// Giving up the advice writes no outcome, because the danger still speaks for item 9. Once that is
// deleted too, no observation holds the item and the pass is recorded.
it('an item passes only when its last finding is gone', async () => {
  const [danger, advice] = [await find(ciOutcomeC2), await find(ciOutcomeC3)]
  await pass(advice)
  expect(live()).toEqual([])
  await pass(danger)
  expect(live()).toMatchObject([{ scheduleItemID, outcomeID: ciOutcomePass }])
})

it.each([filterType.iEICRFilter, filterType.iELCCFilter, filterType.iFDADICFilter])(
  'in job type %i a fault stays as it is when its user says no to a pass',
  async (type) => {
    const observationGUID = await find(ciOutcomeC2)
    answer.isYes = false
    const isChanged = await updateSILocal({
      outcome: ciOutcomePass,
      scheduleItemID,
      observationGUID,
      inspectionID,
      filterID: type,
    })
    // Put back before the checks, so that a failing one does not leave a "no" to the tests that
    // follow.
    answer.isYes = true
    expect(isChanged).toBe(false)
    expect(getLocalStore('observation')).toMatchObject([{ outcomeID: ciOutcomeC2, statusCode: 'A' }])
    expect(live()).toEqual([])
  },
)

it('a yes to a pass is none to the danger that a colleague has made of the finding since the question', async () => {
  const observationGUID = await find(ciOutcomeC3)
  const [finding] = getLocalStore('observation') ?? []
  // Writes the row straight into the store, as a change from elsewhere would come in. The finding
  // then differs from what was seen at the question, so `mayLose` answers false in spite of the
  // yes and nothing is deleted.
  answer.meanwhile = () => setStore('observation', [{ ...(finding as Observation), outcomeID: ciOutcomeC2 }])
  await pass(observationGUID)
  answer.meanwhile = async () => undefined
  expect(getLocalStore('observation')).toMatchObject([{ outcomeID: ciOutcomeC2, statusCode: 'A' }])
  expect(live()).toEqual([])
})

// The finding sits on item 9, the number that the check of the electrode starts from, so `bSet`
// finds the item taken and writes no outcome.
it('a finding on the earth electrode is not covered by "not applicable"', async () => {
  await find(ciOutcomeC2)
  setscheduleItem32Local({ iInspection: inspectionID, bSet: true })
  expect(live()).toEqual([])
})

it('an item keeps its answer when the device has no space for the finding', async () => {
  await pass()
  const found = getLocalStore('observation')
  const { keyValue } = await import('#platform')
  // Taken before the spy is set: called through `keyValue`, the replacement would end up in
  // itself. Only writes of observations fail; those under other keys still go through.
  const { set } = keyValue
  vi.spyOn(keyValue, 'set').mockImplementation((key, text) => {
    if (key === 'observation') throw new DOMException('', 'QuotaExceededError')
    set(key, text)
  })
  await expect(find(ciOutcomeC2)).rejects.toThrow()
  vi.restoreAllMocks()
  expect(getLocalStore('observation')).toEqual(found)
  expect(live()).toMatchObject([{ scheduleItemID, outcomeID: ciOutcomePass }])
})

it('a fault that is chosen for a section becomes an observation of each item without an outcome', () => {
  const [section = 0] = sections()
  const filled = setSectionDefaultLocal(inspectionID, section, ciOutcomeC2)
  expect(filled).toBeGreaterThan(1)
  const found = getLocalStore('observation') ?? []
  expect(found.map(({ outcomeID }) => outcomeID)).toEqual(Array.from({ length: filled }, () => ciOutcomeC2))
  // The second default fills nothing: each item it could reach now has a finding, so the count is
  // 0 and no pass appears beside a fault.
  expect([setSectionDefaultLocal(inspectionID, section, ciOutcomePass), live()]).toEqual([0, []])
})

it('a default leaves the items blank that offer other outcomes, and knows how many', () => {
  setKeys({ regCompliedWith: 'BS 7671: 2018 (Amendment 3: 2024)' })
  const [section = 0, next = 0] = sections()
  for (const one of [section, next]) setSectionDefaultLocal(inspectionID, one, ciOutcomePass)
  // Both sections were given a pass; in the first, three items do not take it and are counted as
  // blank, in the second none.
  expect([leftBlank(inspectionID, section), leftBlank(inspectionID, next)]).toEqual([3, 0])
})

it('a section that two regions have items in gets its faults once', () => {
  setKeys({ filterID: filterType.iIEICRFilter, regionID: regionConst.UK })
  const [section = 0] = sections()
  // Three faults for three items: an item that was reached once for each region would show up
  // twice in the list below.
  expect(setSectionDefaultLocal(inspectionID, section, ciOutcomeC2)).toBe(3)
  expect(getLocalStore('observation')?.map((one) => one.scheduleItemID)).toEqual([7901, 7902, 7903])
})

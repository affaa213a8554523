import { type FilterType, filterType, type OutcomeTypeID, outcomeTypeID } from '#config'
import { getLocalStore } from '#store'
import { onFirstUse } from '../table-text.ts'
import type { Choice } from './choice.ts'

interface Preset {
  soITMasterID: number
  soITMasterName: string
  soITMasterSortOrder: number
  /** The job type that offers it. */
  filterID: FilterType
}

const presetRow = (
  soITMasterID: number,
  soITMasterName: string,
  soITMasterSortOrder: number,
  filterID: FilterType,
): Preset => ({ soITMasterID, soITMasterName, soITMasterSortOrder, filterID })

/** Presets that set a whole schedule at once. The names are English everywhere. */
export const soITMasters = onFirstUse((): readonly Preset[] => [
  presetRow(3, 'Set unset values to Yes', 1, filterType.iELCCFilter),
  presetRow(4, 'Set unset values to Yes', 1, filterType.iFDADICFilter),
  presetRow(1, 'Set to standard', 1, filterType.iEICFilter),
  presetRow(2, 'Unset all', 2, filterType.iEICFilter),
  presetRow(5, 'Unset all', 2, filterType.iELCCFilter),
  presetRow(6, 'Unset all', 2, filterType.iFDADICFilter),
])

/** The presets of the open job's type. */
export const returnSetMasterListLocal = (): Choice[] =>
  soITMasters()
    .filter((preset) => preset.filterID === getLocalStore('filterID'))
    .map(({ soITMasterID, soITMasterName }) => ({ keyValue: soITMasterID, keyName: soITMasterName }))

interface PresetOutcome {
  soITMasterID: number
  scheduleItemID: number
  outcomeID: OutcomeTypeID
}

const outcomesOf = (
  soITMasterID: number,
  outcomeID: OutcomeTypeID,
  ...runs: [from: number, to?: number][]
): PresetOutcome[] =>
  runs.flatMap(([from, to = from]) =>
    Array.from({ length: to - from + 1 }, (_, i) => ({ soITMasterID, scheduleItemID: from + i, outcomeID })),
  )

/** What a preset writes, by ascending item. "Unset all" clears the answers and writes none. */
export const soITMasterScheduleItems = onFirstUse((): readonly PresetOutcome[] => {
  const { ciOutcomePass, ciOutcomeNA, ciOutcomeY } = outcomeTypeID
  const standard = [
    ...outcomesOf(1, ciOutcomePass, [75, 80], [84, 91], [94, 125], [127, 129], [131, 135], [140], [207], [209, 212]),
    // What many installations do not have.
    ...outcomesOf(1, ciOutcomeNA, [81, 83], [92, 93], [130], [136]),
  ]
  return [
    ...standard.sort((a, b) => a.scheduleItemID - b.scheduleItemID),
    ...outcomesOf(3, ciOutcomeY, [179, 199]),
    // 161, the agreed variations, stays for the inspector.
    ...outcomesOf(4, ciOutcomeY, [141, 160], [162, 178]),
  ]
})

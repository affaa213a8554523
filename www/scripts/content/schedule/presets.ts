import { type FilterType, filterType, type OutcomeTypeID, outcomeTypeID } from '../../config/index.ts'

/** Presets that set a whole schedule at once, for the job types that offer them. The names are English everywhere. */
export const soITMasters: readonly {
  soITMasterID: number
  soITMasterName: string
  soITMasterSortOrder: number
  filterID: FilterType
}[] = [
  {
    soITMasterID: 3,
    soITMasterName: 'Set unset values to Yes',
    soITMasterSortOrder: 1,
    filterID: filterType.iELCCFilter,
  },
  {
    soITMasterID: 4,
    soITMasterName: 'Set unset values to Yes',
    soITMasterSortOrder: 1,
    filterID: filterType.iFDADICFilter,
  },
  { soITMasterID: 1, soITMasterName: 'Set to standard', soITMasterSortOrder: 1, filterID: filterType.iEICFilter },
  { soITMasterID: 2, soITMasterName: 'Unset all', soITMasterSortOrder: 2, filterID: filterType.iEICFilter },
  { soITMasterID: 5, soITMasterName: 'Unset all', soITMasterSortOrder: 2, filterID: filterType.iELCCFilter },
  { soITMasterID: 6, soITMasterName: 'Unset all', soITMasterSortOrder: 2, filterID: filterType.iFDADICFilter },
]

export interface PresetOutcome {
  soITMasterID: number
  scheduleItemID: number
  outcomeID: OutcomeTypeID
}

const preset = (soITMasterID: number, outcomeID: OutcomeTypeID, ...runs: [from: number, to?: number][]) =>
  runs.flatMap(([from, to = from]) =>
    Array.from(
      { length: to - from + 1 },
      (_, i): PresetOutcome => ({ soITMasterID, scheduleItemID: from + i, outcomeID }),
    ),
  )

const { ciOutcomePass, ciOutcomeNA, ciOutcomeY } = outcomeTypeID

/** What a preset writes, by ascending item. "Unset all" clears the answers and writes none. */
export const soITMasterScheduleItems: readonly PresetOutcome[] = [
  ...[
    ...preset(1, ciOutcomePass, [75, 80], [84, 91], [94, 125], [127, 129], [131, 135], [140], [207], [209, 212]),
    // What many installations do not have.
    ...preset(1, ciOutcomeNA, [81, 83], [92, 93], [130], [136]),
  ].sort((a, b) => a.scheduleItemID - b.scheduleItemID),
  ...preset(3, ciOutcomeY, [179, 199]),
  // 161, the agreed variations, stays for the inspector.
  ...preset(4, ciOutcomeY, [141, 160], [162, 178]),
]

import { evChecklists, isSameEdition, isSameWord, postAmendment2Regs, spirRegs } from '#texts'
import { type AutomaticItems, automaticItems } from './automatic-observations.ts'
import { type FilterType, filterType } from './job-types.ts'

/** Sections of the schedule of inspections that belong to a job type under an edition or a checklist. */
interface ScheduleSections extends Partial<AutomaticItems> {
  filterID: FilterType
  /** The editions it is for; null serves every other one. */
  regCompliedWith: string | readonly string[] | null
  /** Only on the checklists; null is the checklist for every other type. */
  checkListName?: string | null
  /** Section ids in the order in which defaults are applied. */
  groupList: readonly number[]
}

const run = (from: number, to: number): number[] => Array.from({ length: to - from + 1 }, (_, i) => from + i)

const inspectionA2 = { regCompliedWith: postAmendment2Regs, groupList: [...run(101, 108), 144, 109] }
const inspection = { regCompliedWith: null, groupList: run(1, 7) }
const installationA2 = { regCompliedWith: postAmendment2Regs, groupList: [...run(87, 100), 143] }
const installation = { regCompliedWith: null, groupList: run(8, 18) }
const checklist = (checkListName: string | null, from: number, to: number): ScheduleSections => ({
  filterID: filterType.iEVCICFilter,
  regCompliedWith: null,
  checkListName,
  groupList: run(from, to),
})

export const filterSIsections: readonly ScheduleSections[] = [
  { filterID: filterType.iEICRFilter, ...inspectionA2, ...automaticItems.EICRA2 },
  { filterID: filterType.iEICRFilter, ...inspection, ...automaticItems.EICR },
  { filterID: filterType.iEVCIRFilter, ...inspectionA2, ...automaticItems.EICRA2 },
  { filterID: filterType.iEVCIRFilter, ...inspection, ...automaticItems.EICR },
  { filterID: filterType.iEICFilter, ...installationA2, ...automaticItems.EICA2 },
  { filterID: filterType.iEICFilter, ...installation, ...automaticItems.EIC },
  { filterID: filterType.iEVCICFilter, ...installationA2, ...automaticItems.EICA2 },
  { filterID: filterType.iEVCICFilter, ...installation, ...automaticItems.EIC },
  { filterID: filterType.iELCCFilter, regCompliedWith: null, groupList: run(19, 21) },
  { filterID: filterType.iFDADICFilter, regCompliedWith: null, groupList: run(22, 23) },
  { filterID: filterType.iFDAIRFilter, regCompliedWith: null, groupList: run(26, 32) },
  { filterID: filterType.iFMIRFilter, regCompliedWith: null, groupList: [33] },
  { filterID: filterType.iSPIRFilter, regCompliedWith: spirRegs.orignal, groupList: run(34, 38) },
  { filterID: filterType.iSPIRFilter, regCompliedWith: spirRegs.plus2018, groupList: run(134, 142) },
  { filterID: filterType.iFAARFilter, regCompliedWith: null, groupList: [39, 45] },
  { filterID: filterType.iELITCFilter, regCompliedWith: null, groupList: run(40, 44) },
  { filterID: filterType.iDE01Filter, regCompliedWith: null, groupList: run(66, 70) },
  { filterID: filterType.iIEICFilter, regCompliedWith: null, groupList: run(71, 78) },
  { filterID: filterType.iIEICRFilter, regCompliedWith: null, groupList: run(79, 86) },
  checklist(evChecklists.dwelling, 111, 113),
  checklist(evChecklists.onStreet, 114, 118),
  checklist(evChecklists.commercial, 119, 121),
  checklist(evChecklists.fuelStation, 122, 124),
  checklist(null, 111, 113),
  { filterID: filterType.iVIRFilter, ...inspectionA2 },
  { filterID: filterType.iVIRFilter, ...inspection },
  { filterID: filterType.iCoCFilter, regCompliedWith: null, groupList: run(126, 133) },
]

const isFor = (row: ScheduleSections, edition: string | null | undefined): boolean => {
  if (edition === null || edition === undefined) return false
  if (row.regCompliedWith === null) return edition !== ''
  // An empty text is part of every edition's.
  if (row.regCompliedWith.includes(edition)) return true
  return [row.regCompliedWith].flat().some((own) => isSameEdition(edition, own))
}

/** The schedule of a job type under an edition. */
function scheduleOfJob(jobType: FilterType, edition: string | null | undefined): ScheduleSections | undefined {
  const rows = filterSIsections.filter((row) => row.filterID === jobType && row.checkListName === undefined)
  // Solar jobs have no sections for "no edition": without one their schedule shows the items of the first.
  return rows.find((each) => isFor(each, edition)) ?? rows.find((each) => !each.regCompliedWith) ?? rows[0]
}

/** The sections of a job on its schedule page. */
export const sectionsOfJob = (jobType: FilterType, edition: string | null | undefined): readonly number[] =>
  scheduleOfJob(jobType, edition)?.groupList ?? []

/** The item that an automatic observation answers in the job's own schedule; null where the job type has none. */
export const automaticItemOf = (
  slot: keyof AutomaticItems,
  jobType: FilterType,
  edition: string | null | undefined,
): number | null => scheduleOfJob(jobType, edition)?.[slot] ?? null

/** The sections of an electric-vehicle checklist, which is the same for every job type that has charging points. */
export function sectionsOfChecklist(checklistType: string | null | undefined): readonly number[] {
  const rows = filterSIsections.filter((row) => row.checkListName !== undefined)
  return (
    (rows.find((row) => row.checkListName && isSameWord(checklistType, row.checkListName)) ?? rows.at(-1))?.groupList ??
    []
  )
}

import { parseIntWithNull, sort_by } from '#base'
import { ciSIObservationLength, findReportTypeFromFilter, htmlPage, reportType } from '#config'
import { getCheckListID, type ScheduleItemRow, type ScheduleSetting, scheduleItems } from '#content'
import { findReportTypeForCompany, isPellmarLogin } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore } from '#store'
import { type Row, sameId, type TableKind } from '../kind.ts'
import { locationOnBoard } from './observations.ts'
import { outcomesOfItems } from './outcomes.ts'
import { byId, readAll } from './stores.ts'

export interface ScheduleChoice {
  page: string | null
  report: number
  /** Sections that the job leaves out, as texts. */
  hidden: readonly string[]
  /** The company whose own items stand in place of the standard ones. */
  company: number | null
  /** List of items that the edition or region calls for. */
  list: number | null
}

/** The first list that is not empty. */
const firstFilled = <Item>(...lists: Item[][]): Item[] => lists.find((list) => list.length > 0) ?? []

export function chooseItems(items: readonly ScheduleItemRow[], choice: ScheduleChoice): ScheduleItemRow[] {
  const { page, report, hidden, company, list } = choice
  const standard = (rows: readonly ScheduleItemRow[]): ScheduleItemRow[] => rows.filter((row) => row.companyID === null)
  let chosen = [...items]
  if (page !== htmlPage.csEVChecklist) {
    const shown = items.filter(
      (item) => item.reportTypeID === report && !hidden.includes(String(item.scheduleItemGroupID)),
    )
    const own = company === null ? [] : shown.filter((item) => item.companyID === company)
    chosen = firstFilled(own, standard(shown))
  }
  return firstFilled(
    chosen.filter((item) => item.amendment === list),
    chosen.filter((item) => item.amendment === null),
  ).sort(sort_by('scheduleItemSortOrder', false, parseIntWithNull))
}

/** The sections that the open job leaves out. Without the record of the job none is hidden. */
export async function hiddenSections(): Promise<string[]> {
  try {
    const jobData = await getIDBStoreFromPrimaryKeyP('inspectionJobData', getLocalStore('inspectionJobDataID'))
    const sections = JSON.parse(String(jobData?.scheduleInspectionsToHide || '[]'))
    return Array.isArray(sections) ? sections.map(String) : []
  } catch {
    return []
  }
}

/** The visual inspection has no report type of its own and follows the condition report. */
const reportOf = (jobType: unknown): number =>
  findReportTypeForCompany(findReportTypeFromFilter(jobType) ?? reportType.iEICRReport)

/** The items on a checklist of the open job; `setting`: of a job with these settings. */
export const itemsOfChecklist = (
  setting: Partial<ScheduleSetting> = {},
  hidden: readonly string[] = [],
): ScheduleItemRow[] =>
  chooseItems(scheduleItems(), {
    page: setting.sPage ?? getLocalStore('sPage'),
    report: reportOf(setting.filterID ?? getLocalStore('filterID')),
    hidden,
    company: isPellmarLogin() ? getLocalStore('companyID') : null,
    list: getCheckListID(setting),
  })

export const schedule: TableKind = {
  table: 'scheduleItem',
  row: 'SI',
  rowClass: 'scheduleitem-link',
  look: 'schedule',
  name: () => '',
  nameField: 'scheduleItemNo',
  nameMaxLength: ciSIObservationLength,
  idField: 'scheduleItemID',
  tag: (row) => [row.scheduleItemID, 'ObsRow', `rowsiGp${row.scheduleItemGroupID}`],
  async load({ iID }) {
    const [boards, circuits, hidden] = await Promise.all([readAll('board'), readAll('circuit'), hiddenSections()])
    const jobID = getLocalStore('inspectionID')
    const outcomes = outcomesOfItems(sameId(iID, jobID) ? jobID : iID)
    const [boardOf, circuitOf] = [byId(boards, 'boardID'), byId(circuits, 'circuitID')]
    return {
      rows: itemsOfChecklist({}, hidden) as unknown as Row[],
      outcomes: (row) => outcomes(row.scheduleItemID),
      locationOf: (observation) => locationOnBoard(observation, boardOf, circuitOf),
    }
  },
}

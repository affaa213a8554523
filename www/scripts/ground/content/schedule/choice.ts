import {
  type AutomaticItems,
  automaticItemOf,
  type FilterFlag,
  type FilterType,
  filterFlags,
  filterObject,
  htmlPage,
  regionConst,
  regionFlags,
} from '#config'
import { getLocalStore } from '#store'
import { isPostAmendment2, meaningOf, spirRegs } from '#texts'
import { type ScheduleItemRow, scheduleItemGroups, scheduleItems, siFilterType } from './items.ts'

type ItemList = (typeof siFilterType)[keyof typeof siFilterType]

/** The open job and the page, as the store keys of the same names hold them. */
export interface ScheduleSetting {
  sPage: string | null
  filterID: number | null
  regionID: number | null
  regCompliedWith: string | null
  checklistType: string | null
}

const checklists = {
  OnStreet: siFilterType.onStreet,
  CommercialAndIndus: siFilterType.commercial,
  FuelFillingStation: siFilterType.fuelStation,
}
/** By the kind of site where the charging point stands. */
export const checklistOf = (type: unknown): ItemList =>
  (checklists as Partial<Record<string, ItemList>>)[meaningOf(type) ?? ''] ?? siFilterType.dwelling

/** Which list of items a job's schedule shows; null is the base list. */
export function listOfItems(setting: ScheduleSetting): ItemList | null {
  const { sPage, filterID, regionID, regCompliedWith: edition, checklistType } = setting
  if (sPage === htmlPage.csEVChecklist) return checklistOf(checklistType)

  const job: readonly FilterFlag[] = filterObject(filterFlags, 'filterID', filterID, 'switchFlags')
  if (job.includes('bSITableHasSpecialList')) {
    const region: readonly FilterFlag[] = filterObject(regionFlags, 'regionID', regionID, 'switchFlags')
    return region.includes('bSITableHasSpecialList') && regionID === regionConst.Iberia
      ? siFilterType.regionIberia
      : null
  }
  if (!job.includes('bJobTypeHasAmendment') || !edition) return null
  if (isPostAmendment2(edition)) return siFilterType.amendment2
  return edition === spirRegs.plus2018 ? siFilterType.spirA1_2018 : null
}

/** `change`: as if the open job had these settings. */
export const getCheckListID = (change?: Partial<ScheduleSetting>): ItemList | null =>
  listOfItems({
    sPage: getLocalStore('sPage'),
    filterID: getLocalStore('filterID'),
    regionID: getLocalStore('regionID'),
    regCompliedWith: getLocalStore('regCompliedWith'),
    checklistType: getLocalStore('checklistType'),
    ...change,
  })

/** The item that an automatic observation answers in the open job's schedule; null where the job type has none. */
export const automaticItem = (slot: keyof AutomaticItems): number | null =>
  automaticItemOf(slot, getLocalStore('filterID') as FilterType, getLocalStore('regCompliedWith'))

/** The items of a report type for the open job. A company with items of its own never sees the standard ones. */
export function getCompanyAndAmendmentSpecificSIs(reportType: number): ScheduleItemRow[] {
  const companyID = getLocalStore('companyID')
  const ofReport = scheduleItems().filter((row) => row.reportTypeID === reportType)
  const own = ofReport.filter((row) => row.companyID !== null && row.companyID === companyID)
  const list = getCheckListID()
  return (own.length ? own : ofReport.filter((row) => row.companyID === null)).filter((row) => row.amendment === list)
}

export interface Choice {
  keyValue: number
  keyName: string
}

/** The sections that hold items of a report type. */
export function returnscheduleItemGroupListLocal(iReportType: number): Choice[] {
  const filled = new Set(getCompanyAndAmendmentSpecificSIs(iReportType).map((row) => row.scheduleItemGroupID))
  return scheduleItemGroups()
    .filter((group) => filled.has(group.scheduleItemGroupID))
    .map(({ scheduleItemGroupID, scheduleItemGroupNo, scheduleItemGroupName }) => ({
      keyValue: scheduleItemGroupID,
      keyName: scheduleItemGroupNo ? `${scheduleItemGroupNo.trim()} - ${scheduleItemGroupName}` : scheduleItemGroupName,
    }))
}

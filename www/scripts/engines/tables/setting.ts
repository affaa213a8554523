import { type ColumnSetting, type FilterFlag, filterFlags, filterObject, page } from '#config'
import { isApp } from '#platform'
import { getLocalStore } from '#store'

const flagsOf = (jobType: unknown): readonly FilterFlag[] =>
  filterObject(filterFlags, 'filterID', jobType, 'switchFlags')

/** What decides about columns, titles and menus, read once for a drawing: header and rows then always agree. */
export interface Setting extends ColumnSetting {
  jobType: number | null
  flags: readonly FilterFlag[]
  roles: readonly string[]
  /** Share of the permitted Zs that the job allows; 1 is all of it. */
  maxZsScale: number
}

export function readSetting(): Setting {
  const jobType = getLocalStore('filterID')
  return {
    jobType,
    flags: flagsOf(jobType),
    roles: getLocalStore('userRoles') ?? [],
    maxZsScale: Number.parseFloat(String(getLocalStore('supplyMaxZsScale'))) || 1,
    filterID: jobType,
    regionID: getLocalStore('regionID'),
    regCompliedWith: getLocalStore('regCompliedWith'),
    boardNoPhases: getLocalStore('boardNoPhases'),
    obsTable: getLocalStore('obsTable'),
    versionKZR: getLocalStore('versionKZR'),
    inApp: isApp(),
    bAddGroupingColumn: page.bAddGroupingColumn,
  }
}

import { decodeHTML, returnObjectItem } from '#base'
import { type FilterFlag, filterFlags, filterObject, filterType } from '#config'
import { type JobTypeEntry, reportFilters } from '#content'
import { getLocalStore, hasLostJob, type KeyOf } from '#store'
import { jobPages } from './page-groups.ts'

/** Where the user stands and what is open: read anew each time, for any room may have written it. */
export const openJobType = (): JobTypeEntry | undefined =>
  returnObjectItem(reportFilters, 'filterID', getLocalStore('filterID'))

/** Whether the page belongs to the job whose records the device holds. */
export const showsJob = (): boolean => jobPages.has(getLocalStore('sPage')) && !hasLostJob()

export const jobTypeHas = (flag: FilterFlag): boolean =>
  filterObject(filterFlags, 'filterID', getLocalStore('filterID'), 'switchFlags').includes(flag)

export const isApplianceJob = (): boolean => getLocalStore('filterID') === filterType.iPATFilter

export const hasRole = (...roles: string[]): boolean => {
  const held = getLocalStore('userRoles') ?? []
  return roles.some((role) => held.includes(role))
}

/** The name of a selected record as plain text; records and keys hold it escaped. */
export const selectedName = (key: KeyOf<string>): string => decodeHTML(getLocalStore(key))

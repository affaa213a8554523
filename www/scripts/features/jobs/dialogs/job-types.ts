/** Job types to choose from, grouped as the user's region works with them. */
import { html, type Markup } from '#base'
import { blockID, csUserRoleAll, csUserRolePAT, filterType, findReportGrouping, type ReportGroup } from '#config'
import { isOffered, type JobTypeEntry, reportFilters } from '#content'
import { hasRole } from '#screens'
import { getLocalStore } from '#store'
import { phrases } from '#texts'

const groups = (): ReportGroup[] => findReportGrouping(getLocalStore('regionID'))

/** No region lists appliance tests, and no other job can become one: they are for those who have the role. */
const groupsOfNewJobs = (): ReportGroup[] =>
  hasRole(csUserRolePAT, csUserRoleAll) && isOffered(blockID.iPATTest)
    ? [...groups(), { group: phrases.ApplianceTesting, filters: [filterType.iPATFilter] }]
    : groups()

const typesOf = ({ filters }: ReportGroup): JobTypeEntry[] =>
  filters.flatMap((id) => reportFilters.find(({ filterID }) => filterID === id) ?? [])

export const createJobTypeBtnsListHTML = (): Markup =>
  html`<div class="job-types">${groupsOfNewJobs().map(
    ({ group }, i) =>
      html`<button type="button" id="reportGroupList*${i}" class="btn btn-job-group-type">${group}</button>`,
  )}</div>`

export function createJobsBtnsListHTML(group: number): Markup {
  const chosen = groupsOfNewJobs()[group]
  return html`<div class="job-types FilterList${group}">${(chosen ? typesOf(chosen) : []).map(
    ({ filterID, jobAbbrShort, reportAbbrLong }) =>
      html`<button type="button" id="jobType*${filterID}" class="btn btn-job-type"><b>${jobAbbrShort}</b><p>${reportAbbrLong}</p></button>`,
  )}</div>`
}

/** The same as radio buttons, for dialogs in which the type is one choice among others. */
export const createJobsListHTML = (name: string, checked: unknown): Markup =>
  html`${groups().map(
    (group, i) =>
      html`<fieldset class="FilterList${i}"><legend>${group.group}</legend>${typesOf(group).map(
        ({ filterID, jobAbbrShort, reportAbbrLong }) =>
          html`<label class="choice"><input type="radio" name="${name}" value="${filterID}"${filterID === checked && html` checked`}> <span>${reportAbbrLong} <b>${jobAbbrShort}</b></span></label>`,
      )}</fieldset>`,
  )}`

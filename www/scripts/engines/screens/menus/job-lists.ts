import { byId, html, type Markup } from '#base'
import { blockID } from '#config'
import { navName } from '#texts'
import type { PageCode } from '../page-codes.ts'
import { writeHeaderTitle } from './header-title.ts'

/** The lists of jobs by status, in the order of a job's life. */
const lists: readonly [block: number, code: PageCode, title: keyof typeof navName][] = [
  [blockID.ijobsList, 'O', 'csCurrentJobs'],
  [blockID.iJobsForApproval, 'F', 'csForApprovalJobs'],
  [blockID.iJobsApproved, 'C', 'csApprovedJobs'],
  [blockID.iJobsArchived, 'A', 'csArchivedJobs'],
]

/** They are one page: tabs lead from one to another, and the jobs room sets its filters beside them. */
export const jobListHeader = (current: number): Markup =>
  html`<section id="subHeaderSection"><div id="filterBar" class="filter-bar"><nav class="lists">${lists.map(
    ([block, code, title]) =>
      html`<a href="#" class="changePage${code} ${block === current && 'active'}"${block === current && html` aria-current="page"`}>${navName[title]}</a>`,
  )}</nav></div></section>`

/** Of the list that holds the jobs of a status. */
export const jobListTitle = (status: unknown): string =>
  navName[lists.find(([, code]) => code === status)?.[2] ?? 'csCurrentJobs']

export function nameJobList(current: number): void {
  const title = navName[lists.find(([block]) => block === current)?.[2] ?? 'csCurrentJobs']
  writeHeaderTitle(title)
  const button = byId('jobButton')
  if (button) button.textContent = title
}

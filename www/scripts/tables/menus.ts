/**
 * Menus of a row. A row holds only their buttons: the entries are made when a menu opens, so that a list of a thousand
 * jobs does not carry ten thousand links, and so that they follow the user's roles and the job of that moment.
 */
import { html, type Markup, setMarkup, stored } from '../base/index.ts'
import {
  blockID,
  csUserRoleAccountManager,
  csUserRoleCertificateSignOff,
  csUserRoleViewerOnly,
  filterObject,
  filterShowHideColumns,
  reportType,
} from '../config/index.ts'
import { isOffered, type ReportEntry, reportFilters } from '../content/index.ts'
import { checkShowReportOption } from '../shell/index.ts'
import { csDelete, csOfflineJobButtonCurrent, phrases, usefulPhrases } from '../texts/index.ts'
import type { Renderer, TableContext } from './cells/cell.ts'
import type { Row } from './kind.ts'

type Entry = readonly [action: string, text: () => string]

const entry = {
  viewJob: ['view-job', () => phrases.OpenJob],
  approve: ['approve-button', () => phrases.SendForApproval],
  approved: ['approved-button', () => phrases.Approved],
  archive: ['archive-button', () => phrases.Archive],
  restore: ['restore-button', () => phrases.Restore],
  // Only an account manager may take a job out of the archive; this class is his.
  restoreArchived: ['restore-button restore-archive-button', () => phrases.Restore],
  delete: ['delete-button', () => csDelete],
  copy: ['copy-button', () => phrases.Copy],
  reissue: ['reissue-button', () => phrases.ReIssue],
  changeType: ['change-type-button', () => phrases.ChangeType],
} as const satisfies Record<string, Entry>

const copies = [entry.copy, entry.reissue, entry.changeType]
const openJobs = [entry.viewJob, entry.approve, entry.archive, ...copies]

/** The Actions menu of each list. */
const actionsOf: Readonly<Record<number, readonly Entry[]>> = {
  [blockID.ijobsList]: openJobs,
  [blockID.iJobsForApproval]: [entry.viewJob, entry.restore, entry.approved, ...copies],
  [blockID.iJobsApproved]: [entry.viewJob, entry.restore, entry.archive, ...copies],
  [blockID.iJobsArchived]: [entry.restoreArchived, entry.delete, ...copies],
  [blockID.iTestInstrumentSummary]: [entry.archive, entry.delete],
  [blockID.iTestInstrumentSummaryArchived]: [entry.restore, entry.delete],
  [blockID.iPATAssetTable]: [
    ['patasset-open-button', () => phrases.Open],
    ['patasset-delete-button', () => csDelete],
    ['patasset-copy-button', () => phrases.Copy],
  ],
  [blockID.iPATTestGroupTable]: [
    ['pattestgroup-open-button', () => phrases.Open],
    ['pattestgroup-copy-button', () => phrases.Copy],
  ],
  [blockID.iAllAssetsTable]: [
    ['asset-copy-button', () => phrases.Copy],
    ['asset-archive-button', () => phrases.Archive],
    ['asset-delete-button', () => csDelete],
  ],
  [blockID.iAllAssetsTableArchived]: [
    ['asset-restore-button', () => phrases.Restore],
    ['asset-delete-button', () => csDelete],
  ],
}

const jobLists: readonly number[] = [
  blockID.ijobsList,
  blockID.iJobsForApproval,
  blockID.iJobsApproved,
  blockID.iJobsArchived,
]

/** Job types that cannot be copied cannot change into another type either. */
const copyIsHidden = (jobType: unknown): boolean => {
  const hidden: readonly string[] = filterObject(filterShowHideColumns, 'filterID', jobType, 'hideColumns')
  return hidden.includes('sHideCopyButton')
}

const signers = csUserRoleCertificateSignOff
const managers = csUserRoleAccountManager

/** What changes the state of a certificate takes the right to sign it; only a manager opens the archive. */
const roleFor: Readonly<Record<number, Readonly<Record<string, string>>>> = {
  [blockID.ijobsList]: { 'archive-button': signers },
  [blockID.iJobsForApproval]: { 'view-job': signers, 'restore-button': signers, 'approved-button': signers },
  [blockID.iJobsApproved]: { 'view-job': signers, 'restore-button': signers, 'archive-button': signers },
  [blockID.iJobsArchived]: { 'delete-button': signers, 'restore-button': managers },
}

export function actionEntries(row: Row, { block, setting, offers }: MenuContext): Entry[] {
  if (jobLists.includes(block) && setting.roles.includes(csUserRoleViewerOnly)) return []
  const withoutCopy: readonly Entry[] =
    jobLists.includes(block) && copyIsHidden(row.filterID) ? [entry.copy, entry.changeType] : []
  return (actionsOf[block] ?? []).filter((each) => {
    const action = each[0].split(' ')[0] as string
    const role = roleFor[block]?.[action]
    return !withoutCopy.includes(each) && (!role || setting.roles.includes(role)) && offers(action)
  })
}

type MenuContext = Pick<TableContext, 'block' | 'setting' | 'offers'>

/** Filters that only some reports of a job type have hold for the others too: those without it always stay. */
export function reportsOf(row: Row, regionID: unknown): ReportEntry[] {
  const reports = reportFilters.find(({ filterID }) => filterID === row.filterID)?.reportTypes ?? []
  const edition = row.regCompliedWith as string | null | undefined
  const byEdition = reports.some(({ showForRegulations }) => showForRegulations)
  const byRegion = reports.some(({ showForRegions }) => showForRegions)
  if (byEdition && !edition) return []
  return reports.filter(
    ({ showForRegulations, showForRegions, checkShowReportOption: option }) =>
      (!byEdition || !showForRegulations || showForRegulations.includes(edition as string)) &&
      (!byRegion || !showForRegions || showForRegions.includes(Number(regionID))) &&
      (!option || checkShowReportOption(option)),
  )
}

const link = (look: string, text: string, id?: string): Markup =>
  html`<li><a href="#" role="menuitem" class="${look}"${id && html` id="${id}"`}>${text}</a></li>`

/** The entries of an open menu. */
export function menuEntries(menu: string, row: Row, table: MenuContext): Markup {
  const isJob = jobLists.includes(table.block)
  const title = isJob && html`<li class="dropdown-menu-title">${stored(row.inspectionName)}</li>`
  if (menu === 'actions') return html`${title}${actionEntries(row, table).map(([look, text]) => link(look, text()))}`
  if (!isJob)
    return link(
      'preview-assettests-button-inlist',
      `${usefulPhrases.Preview} ${phrases.HVTests}`,
      `preview*${row.assetID}*${reportType.iDCInsulationResistanceAssetTests}`,
    )
  return html`${title}${reportsOf(row, table.setting.regionID).map(({ reportType: type, reportAbbrShort }) =>
    link('preview-button-inlist', `${usefulPhrases.Preview} ${reportAbbrShort}`, `preview*${row.inspectionID}*${type}`),
  )}`
}

const menuButton = (menu: 'reports' | 'actions', look: string, text: string): Markup =>
  html`<li class="dropdown"><button type="button" class="btn ${look} min-width dropdown-toggle on-table-button" data-menu="${menu}" aria-haspopup="menu" aria-expanded="false" title="${text}">${text} <span class="caret"></span></button></li>`

const withReports: readonly number[] = [...jobLists, blockID.iAllAssetsTable]

/** The buttons of a row's menus. What the page cannot do has none. */
export const actions: Renderer = ({ row, table }) => {
  const { block, loaded, setting } = table
  if (jobLists.includes(block) && loaded.online === false)
    return setting.inApp ? html`` : html`<p>${csOfflineJobButtonCurrent}</p>`
  const reports = withReports.includes(block) && table.offers() && isOffered(blockID.iPreviewReport)
  const some = actionEntries(row, table).length > 0
  if (!reports && !some) return html``
  return html`<div class="navbar"><ul class="nav pull-right">${
    reports && menuButton('reports', 'btn-carbon', phrases.Reports)
  }${some && menuButton('actions', 'btn-blue', phrases.Actions)}</ul></div>`
}

/** Writes the entries of a menu when its button is reached. */
export function fillMenu(button: HTMLElement, row: Row, table: MenuContext): void {
  const list = button.nextElementSibling ?? document.createElement('ul')
  if (!list.isConnected) {
    list.className = 'dropdown-menu'
    list.setAttribute('role', 'menu')
    button.after(list)
  }
  setMarkup(list, menuEntries(button.dataset.menu ?? '', row, table))
}

/**
 * Menus of a row. A row holds only their buttons: the entries are made when a menu opens, so that a list of a thousand
 * jobs does not carry ten thousand links, and so that they follow the user's roles and the job of that moment.
 */
import { html, type Markup, setMarkup, stored } from '#base'
import { blockID, jobActionsFor, reportType } from '#config'
import { isOffered, type ReportEntry, reportFilters } from '#content'
import { checkShowReportOption } from '#shell'
import { csDelete, csOfflineJobButtonCurrent, phrases, usefulPhrases } from '#texts'
import type { Renderer, TableContext } from './cells/cell.ts'
import type { Row } from './kind.ts'
import { isLeftUnsent } from './rows/jobs.ts'

type Entry = readonly [action: string, text: () => string]

const archive: Entry = ['archive-button', () => phrases.Archive]
const restore: Entry = ['restore-button', () => phrases.Restore]
const remove: Entry = ['delete-button', () => csDelete]
/** The only way to it on a phone, and where a picture is to be replaced. */
const picture: Entry = ['assetImage', () => phrases.AddAPhotograph]

/** The Actions menu of each list but those of jobs. */
const actionsOf: Readonly<Record<number, readonly Entry[]>> = {
  [blockID.iTestInstrumentSummary]: [archive, remove],
  [blockID.iTestInstrumentSummaryArchived]: [restore, remove],
  [blockID.iPATAssetTable]: [
    ['patasset-open-button', () => phrases.Open],
    ['patasset-copy-button', () => phrases.Copy],
    picture,
    ['patasset-delete-button', () => csDelete],
  ],
  [blockID.iPATTestGroupTable]: [
    ['pattestgroup-open-button', () => phrases.Open],
    ['pattestgroup-copy-button', () => phrases.Copy],
    ['pattestgroup-delete-button', () => csDelete],
  ],
  [blockID.iAllAssetsTable]: [
    ['asset-copy-button', () => phrases.Copy],
    picture,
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

export function actionEntries(row: Row, { block, setting, offers, loaded }: MenuContext): Entry[] {
  const entries: readonly Entry[] = jobLists.includes(block)
    ? jobActionsFor(block, row.filterID, setting.roles, isLeftUnsent(row, loaded)).map(({ name, caption }) => [
        name,
        () => caption,
      ])
    : (actionsOf[block] ?? [])
  return entries.filter(([action]) => offers(action))
}

type MenuContext = Pick<TableContext, 'block' | 'setting' | 'offers' | 'loaded'>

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
  html`<li role="none"><a href="#" role="menuitem" class="${look}"${id && html` id="${id}"`}>${text}</a></li>`

/** The entries of an open menu. */
function menuEntries(menu: string, row: Row, table: MenuContext): Markup {
  const isJob = jobLists.includes(table.block)
  const title = isJob && html`<li role="none" class="dropdown-menu-title">${stored(row.inspectionName)}</li>`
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

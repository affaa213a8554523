import { byId } from '#base'
import { blockID } from '#config'
import type { BlockEntry } from '#content'

/** What stays in view while the block scrolls; the style sheet knows the classes. */
interface StickyOptions {
  /** Rows of group titles above the column headers. */
  invokeWithGroupHeader?: boolean
  invokeWithSubHeader?: boolean
  invokeWithStickyNameCol?: number
  /** Columns count from 1. */
  invokeWithNarrowNameCol?: number
  styleColCellsAsLink?: number
}

const marks = [
  'sticky-block-header',
  'sticky-table-header',
  'sticky-table-header-jobspage',
  'dropheaderdown-1',
  'dropheaderdown-2',
  'dropheaderdown-3',
  'dropheaderdown-notitleormenu-1',
  'dropheaderdown-notitleormenu-2',
  'dropheaderdown-notitleormenu-3',
  'groupheadernotitleormenu',
  'sticky-table-col-1st',
  'sticky-table-col-2nd',
]

const jobLists: readonly number[] = [
  blockID.ijobsList,
  blockID.iJobsForApproval,
  blockID.iJobsApproved,
  blockID.iJobsArchived,
]

/** What stands above a table stays above its column headers. */
const isTitled = (block: BlockEntry): boolean =>
  block.sBlockType === 'JobTable' ||
  Boolean(block.titleSection || block.buttonSubMenu || block.sName || block.fNameFunction || block.fNamePlusHTML)

function stickyMarks(block: BlockEntry, options: StickyOptions = {}): string[] {
  if (block.sBlockType === 'Details') return block.blockID === blockID.iPreviewReport ? [] : ['sticky-block-header']
  const titled = isTitled(block)
  const drop = titled ? 'dropheaderdown' : 'dropheaderdown-notitleormenu'
  const groups = options.invokeWithGroupHeader
  const subGroups = groups && options.invokeWithSubHeader
  const column = options.invokeWithStickyNameCol
  return [
    'sticky-table-header',
    jobLists.includes(block.blockID) && 'sticky-table-header-jobspage',
    `${drop}-1`,
    groups && `${drop}-2`,
    subGroups && `${drop}-3`,
    subGroups && !titled && 'groupheadernotitleormenu',
    column === 1 && 'sticky-table-col-1st',
    column === 2 && 'sticky-table-col-2nd',
  ].filter((mark) => typeof mark === 'string')
}

export const stickyOptionsOf = (block: BlockEntry): StickyOptions => ({
  invokeWithGroupHeader: block.groupTableHeaderAndTitles ?? false,
  invokeWithSubHeader: block.subGroupTableHeaderAndTitles ?? false,
  invokeWithStickyNameCol: block.stickyNameColumn ?? 0,
  invokeWithNarrowNameCol: block.narrowNameColumn ?? 0,
  styleColCellsAsLink: block.styleColCellsAsLink ?? 0,
})

const cells = (area: Element, column: number | undefined): NodeListOf<HTMLElement> | never[] =>
  column ? area.querySelectorAll<HTMLElement>(`tbody > tr > td:nth-child(${column})`) : []

/** Without a block, or with the flag clear, nothing stays in view. */
export function invokeStickyHeaderAndTitle(block?: BlockEntry, asked = true, options: StickyOptions = {}): void {
  const area = byId('simpleBlock')
  if (!area) return
  area.classList.remove(...marks)
  if (!block || !asked) return
  area.classList.add(...stickyMarks(block, options))
  if (block.sBlockType === 'Details') return
  if (options.invokeWithStickyNameCol === 2)
    for (const cell of cells(area, options.styleColCellsAsLink))
      for (const link of cell.querySelectorAll('a')) link.classList.remove('btn')
  // 90 px: a circuit's designation wraps there and leaves a phone room for the readings.
  for (const cell of cells(area, options.invokeWithNarrowNameCol)) {
    cell.style.minWidth = '90px'
    cell.style.maxWidth = '90px'
  }
}

/** Draws the table of a block, or brings the one on the page up to date. */
import { html, setMarkup } from '#base'
import { blockID } from '#config'
import { type BlockEntry, findBlock } from '#content'
import { invokeStickyHeaderAndTitle, stickyOptionsOf, type TableParams } from '#screens'
import { setPageLoaded } from '#shell'
import { getLocalStore, logError, removeLocalStore } from '#store'
import { columnDefinitions } from '../compose/columns.ts'
import type { DrawnRow } from '../compose/rows.ts'
import { buildTable, type Table } from '../compose/table.ts'
import { placeFilterBar } from '../filter-bar.ts'
import { addCellFocus, holdPlace, markActiveRow, positionTableToActiveRow, setTableRowActive } from '../focus/active.ts'
import { getCurrentActiveRowFromStore } from '../focus/memory.ts'
import { type Request, recordLists } from '../kind.ts'
import { offersOf } from '../owners.ts'
import { tableKinds } from '../rows/index.ts'
import { aboveTable } from './above.ts'
import { drawBreadcrumb } from './breadcrumb.ts'
import { type DrawnTable, drawnTable, keepDrawn, startBuild } from './drawn.ts'
import { fillLongTable, isLong, longestRows } from './long.ts'
import { followCells } from './patch.ts'
import { reconcile } from './reconcile.ts'
import { completeTables, followWithRest, painted } from './rest.ts'
import { sortRows } from './sorter.ts'
import { BuildTableWithHeaderRows } from './write.ts'

/**
 * Own keys only: with the in operator an inherited name such as toString would pass as a table
 * type, and the lookup of its loader would go wrong.
 */
const isRequest = (params: TableParams): params is Request => Object.hasOwn(tableKinds, params.tableType)

/** Settles when the table stands in its block and the block's hooks have run. */
export async function CreateTableListDataFromBlockData(params: TableParams): Promise<void> {
  const block = findBlock(params.iBlock)
  if (!block || !isRequest(params) || columnDefinitions(params.iBlock).length === 0) return
  // Taken before the wait for the loader. When two calls for one block overlap, the earlier one
  // finds itself outdated and stops, even if its rows arrive last.
  const isLatest = startBuild(params.iBlock)
  const kept = getLocalStore('maintainTablePosition')
  const loaded = await tableKinds[params.tableType].load(params)
  // Looked up after the wait, because the user may have left the page meanwhile. Without it
  // nothing is drawn, and the hooks do not run either.
  const placeholder = document.getElementById(`JsPlaceHolder${params.iBlock}`)
  if (!isLatest() || !placeholder) return

  const before = drawnTable(params.iBlock)
  const table = buildTable(params, loaded, offersOf(params.tableType), before?.table.rows)
  try {
    // The same table is updated in place. Another one replaces it, and for record lists the scroll
    // position is carried across the change.
    if (before && isSameTable(before.table, table)) refresh(before, table, block, kept)
    else if (before && recordLists.includes(params.tableType)) {
      // Gets the old element, so it has to run before place takes that off the page.
      const goBack = holdPlace(before.element)
      place(placeholder, table, block, kept)
      completeTables()
      goBack()
      // Only now the rows in sight have their own heights.
      void painted().then(goBack)
    } else place(placeholder, table, block, kept)
    removeLocalStore('maintainTablePosition')
  } catch (error) {
    // Logged and not passed on, so the hooks and setPageLoaded still run after a failed drawing.
    // An error from the loader or from a hook is not caught here and rejects the promise.
    logError('onTableDataReturned', `Block: ${params.iBlock} | Error: ${error instanceof Error ? error.stack : error}`)
  }
  block.fBlockFillFunction?.()
  block.fBlockDataFillFunction?.()
  setPageLoaded()
}

/**
 * Rows are left out on purpose, as reconcile deals with them. A changed head means other columns
 * or titles, and another iID means the rows of another record; both need a new table.
 */
const isSameTable = (one: Table, other: Table): boolean =>
  one.id === other.id && one.head === other.head && one.plan.request.iID === other.plan.request.iID

/**
 * Pairs rows and elements by position, so the rows must be exactly those written into the body, in
 * the same order. For a long table that is the answer of fillLongTable, not table.rows.
 */
const keepOnPage = (table: Table, element: HTMLTableElement, rows: readonly DrawnRow[]): DrawnTable => {
  const made = element.tBodies[0]?.rows
  const elements = new Map(rows.map((row, i) => [row, made?.[i] as HTMLTableRowElement]))
  const drawn = { table, element, elements, sorting: table.sorting }
  keepDrawn(table.plan.request.iBlock, drawn)
  return drawn
}

/** The first test of an appliance job is asked for by a message of its own. */
function showFirstTestMessage(isEmpty: boolean): void {
  document.getElementById('PATAddFirstTestMsg')?.classList.toggle('hide', !isEmpty)
}

const written = new WeakMap<Element, string>()

function writeAbove(holder: Element, table: Table, block: BlockEntry): void {
  const above = aboveTable(block, table)
  // Compared with the text written last, not with innerHTML, which the browser may spell
  // differently. Equal markup is left alone, so a button in it keeps its focus.
  if (written.get(holder) !== above.toString()) setMarkup(holder, above)
  written.set(holder, above.toString())
  if (block.blockID === blockID.iPATAssetTable)
    showFirstTestMessage(table.rows.length === 0 && !getLocalStore('tableFiltered'))
}

function place(placeholder: HTMLElement, table: Table, block: BlockEntry, kept: number | null): void {
  // A long table goes in with its longest rows alone, enough to size the columns; fillLongTable
  // measures them and then swaps in the rows to show.
  setMarkup(
    placeholder,
    html`<div class="keep-left"></div>${BuildTableWithHeaderRows(table, isLong(table) ? longestRows(table) : table.rows)}<div class="table-overflow"></div>`,
  )
  placeholder.classList.add('filled')
  // Goes by position: the holder for buttons and messages first, the table second. Another order
  // in the markup above would end the drawing here.
  const [above, element] = placeholder.children
  if (!above || !(element instanceof HTMLTableElement)) return
  placeFilterBar(block.blockID, placeholder)
  writeAbove(above, table, block)
  drawBreadcrumb(table.groups)
  // The style sheet gives the name column its width, so that no cell needs one of its own.
  const sticky = { ...stickyOptionsOf(block), invokeWithNarrowNameCol: 0 }
  const isSticky = block.stickyTableHeader || block.sBlockType === 'JobTable'
  invokeStickyHeaderAndTitle(isSticky ? block : undefined, true, sticky)
  document.getElementById('pageTitleAndMenuWrapper')?.classList.remove('hide')
  const active = getCurrentActiveRowFromStore(block.blockID)?.rowID
  // Must come before followCells, which finds the table through drawnTable and does nothing for
  // one that is not kept yet.
  const drawn = keepOnPage(table, element, isLong(table) ? fillLongTable(element, table, active) : table.rows)
  void followWithRest(drawn)
  // Only these have readings that can fail.
  if (['circuit', 'rcd'].includes(table.plan.request.tableType))
    followCells(block.blockID, () => writeAbove(above, drawn.table, block))
  // All rows have their elements by now, since firstRows leaves none out when a sort is set.
  if (table.sorting) sortRows(drawn)
  const search = document.activeElement?.closest<HTMLElement>('#filterBar input')
  if (!isDialogOpen()) positionTableToActiveRow(block.blockID, kept)
  // Who has begun to search before the rows came goes on typing.
  search?.focus({ preventScroll: true })
}

const isDialogOpen = (): boolean => document.getElementById('empty-modal')?.classList.contains('modal-showing') ?? false

/** The table stays; the user keeps his cell, unless a row was just added or his own has gone. */
function refresh(drawn: DrawnTable, table: Table, block: BlockEntry, kept: number | null): void {
  // Asked before reconcile, which may remove the focused row and the focus with it.
  const hadFocus = drawn.element.contains(document.activeElement)
  reconcile(drawn, table)
  if (drawn.sorting) sortRows(drawn)
  const above = drawn.element.previousElementSibling
  if (above) writeAbove(above, table, block)
  if (isDialogOpen()) return
  const active = getCurrentActiveRowFromStore(block.blockID)
  // Asked twice, before and after completeTables, because the active row may be one of those that
  // a long list has yet to write.
  const findActive = () => active && document.querySelector(`tbody > tr[id*="${CSS.escape(active.rowID)}"]`)
  if (!findActive()) completeTables()
  const activeIsShown = findActive()
  const row = drawn.element.contains(document.activeElement) ? document.activeElement?.closest('tbody > tr') : null
  // Three cases. A new row, or neither the active row nor a focused one left: go to the active
  // row. Active row gone but focus in another: that one becomes active. Otherwise the mark is
  // renewed, and focus that is no longer in a row returns to a cell.
  if (active?.newRow || (!activeIsShown && !row)) positionTableToActiveRow(block.blockID, kept)
  else if (!activeIsShown && row) setTableRowActive(row.id)
  else {
    if (hadFocus && !row) addCellFocus(true)
    markActiveRow(block.blockID)
  }
}

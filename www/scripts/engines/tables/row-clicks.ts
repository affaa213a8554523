/** Clicks in rows: the row becomes the active one, then the room that owns its record decides. */
import { blockID } from '#config'
import { clickTable } from '#forms'
import { disableElementClick, setPageLoaded, setPageLoading } from '#shell'
import { getLocalStore } from '#store'
import { setTableRowActive } from './focus/active.ts'
import { setCurrentActiveRowToStore, setCurrentFocusedCellToStore } from './focus/memory.ts'
import type { TableType } from './kind.ts'
import { ownerOf, type RowHandler } from './owners.ts'

/** A job that is being opened takes no second order, in ms. */
const jobLock = 10_000

const typeOf = (row: Element): TableType | undefined =>
  row.closest<HTMLElement>('table[data-kind]')?.dataset.kind as TableType | undefined

const currentBlock = (): number | null => getLocalStore('currentBlock')

function storeCell(event: Event): void {
  if (event.target instanceof Element && event.target.id) setCurrentFocusedCellToStore(currentBlock(), event.target.id)
}

/** Both lists of contacts open on the same one. */
const otherContacts: Readonly<Record<number, number>> = {
  [blockID.iPersonSummary]: blockID.iPersonPositionSummary,
  [blockID.iPersonPositionSummary]: blockID.iPersonSummary,
}

const ordinary =
  (handler: RowHandler): RowHandler =>
  (row, event) => {
    setPageLoading()
    setTableRowActive(row.id)
    storeCell(event)
    handler(row, event)
  }

const special: Partial<Record<TableType, (handler: RowHandler) => RowHandler>> = {
  inspection: (handler) => (row, event) =>
    disableElementClick('.inspection-link', row, jobLock, () => {
      setTableRowActive(row.id)
      handler(row, event)
      setPageLoading()
    }),
  observation: (handler) => (row, event) => {
    setPageLoading()
    setTableRowActive(row.id)
    handler(row, event)
    const name = row.cells[1]?.firstElementChild
    if (name?.id) setCurrentFocusedCellToStore(blockID.iObservationTable, name.id)
  },
  person: (handler) => (row, event) => {
    setPageLoading()
    setTableRowActive(row.id)
    handler(row, event)
    const other = otherContacts[currentBlock() ?? -1]
    if (other) setCurrentActiveRowToStore(other, row.id)
  },
}

/** Controls that act by themselves: lists, ticks, inputs, and the buttons that open a menu. */
const ownControls =
  'select, option, input, textarea, .dropdown-toggle, .dropdown-menu-title, a[rel$="-popover"]:not(.detailLink, .kitepara)'

/** Nobody owns the records yet: their cells can still be edited. */
const unowned: RowHandler = (row, event) => {
  setTableRowActive(row.id)
  storeCell(event)
  const cell = (event.target as Element).closest<HTMLElement>('.kitepara')
  if (cell) void clickTable(cell, event)
  else setPageLoaded()
}

export function clickRow(event: Event, element: HTMLElement): void {
  const row = element as HTMLTableRowElement
  const type = typeOf(row)
  const target = event.target
  if (!type || !row.id || !(target instanceof Element)) return
  const owner = ownerOf(type)
  if (target.closest(ownControls) && !target.matches('.detailLink')) setTableRowActive(row.id)
  else if (owner) (special[type] ?? ordinary)(owner.handler)(row, event)
  else unowned(row, event)
}

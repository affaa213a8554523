import { returnObjectItem } from '#base'
import { reportFilters } from '#content'
import { getLocalStore } from '#store'

/** The first report of the open job's type. A job type without reports has none. */
export const getReportTypeFromFilter = (): number | undefined =>
  returnObjectItem(reportFilters, 'filterID', getLocalStore('filterID'))?.reportTypes[0]?.reportType

export const getJobAbbrShortFromFilter = (filterID: number | null): string | undefined =>
  returnObjectItem(reportFilters, 'filterID', filterID)?.jobAbbrShort

/** Whether the element holds the node at any depth. It does not hold itself. */
export function isInElement(id: string, node: Node): boolean {
  const element = document.getElementById(id)
  return element !== node && element?.contains(node) === true
}

/** Finds controls and rows by what their ids hold: record ids and field names. */
const idWith = (...fragments: unknown[]): string =>
  document.querySelector(fragments.map((fragment) => `[id*="${CSS.escape(String(fragment))}"]`).join(''))?.id ?? ''

/** The first cell of a record's field, "" without one. */
export const getTableCellID = (recordID: unknown, field: unknown): string => idWith(recordID, field)
export const getTableRowID = (recordID: unknown, otherID: unknown): string => idWith(recordID, otherID)
export const getDetailsInputID = (field: unknown): string => idWith(field)

/** Touching edges do not count. */
export function isElementOverlapped(one: Element | null | undefined, other: Element | null | undefined): boolean {
  if (!one || !other) return false
  const [a, b] = [one.getBoundingClientRect(), other.getBoundingClientRect()]
  return a.top < b.bottom && a.bottom > b.top && a.left < b.right && a.right > b.left
}

/** What the rows of all lists of this room have in common. */
import { perform } from '#forms'
import { mayDelete } from '#installation'
import { setPageLoaded } from '#shell'
import { getLocalStore } from '#store'
import { type RowHandler, rowTag, setActiveRowWhenItemDelete, setCurrentActiveRowToStore } from '#tables'
import { csDeleteConfirm, fill } from '#texts'
import { showSearched } from './search.ts'

export interface ClickedRow {
  id: string
  /** As the user reads it. */
  name: string
  /** The test of an appliance's row, the link of an asset's row in a job. */
  testID: string
  target: Element
}

export type RowAction = (row: ClickedRow) => unknown

/** A click runs the action whose class it has hit, or else `open`. */
export const rowHandler =
  (actions: Readonly<Record<string, RowAction>>, open: RowAction): RowHandler =>
  (row, { target }) => {
    const { record: id, name, testID } = rowTag(row)
    if (!id || !(target instanceof Element)) return setPageLoaded()
    const [, act = open] = Object.entries(actions).find(([action]) => target.closest(`.${action}`)) ?? []
    return act({ id, name, testID: testID.replace('|', ''), target })
  }

export const mayDeleteRow = ({ name }: ClickedRow): Promise<boolean> => mayDelete(fill(csDeleteConfirm, '', name))

/** A change by which the record leaves the list: its neighbour becomes the active row. */
export async function takeOffList(id: string, routine: string, change: () => Promise<unknown>): Promise<void> {
  if (!(await perform(routine, change))) return
  setActiveRowWhenItemDelete(getLocalStore('currentBlock'), id)
  await showSearched()
}

/** The copy becomes the active row. */
export async function addCopy(routine: string, copy: () => Promise<string>): Promise<void> {
  await perform(routine, async () => setCurrentActiveRowToStore(getLocalStore('currentBlock'), await copy(), true))
  await showSearched()
}

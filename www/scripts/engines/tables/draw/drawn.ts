/** The tables on the page, so that a change touches only what differs. */
import type { DrawnRow } from '../compose/rows.ts'
import type { Sorting, Table } from '../compose/table.ts'

export interface DrawnTable {
  table: Table
  element: HTMLTableElement
  /** Elements of the rows; of a long list some are still to come. */
  elements: Map<DrawnRow, HTMLTableRowElement>
  sorting: Sorting | undefined
}

const tables = new Map<number, DrawnTable>()

/** The table of a block, as long as it is on the page. */
export function drawnTable(block: number | null): DrawnTable | undefined {
  const drawn = tables.get(block ?? -1)
  if (drawn && !drawn.element.isConnected) tables.delete(block as number)
  return drawn?.element.isConnected ? drawn : undefined
}

export const drawnTables = (): DrawnTable[] => [...tables.keys()].map(drawnTable).filter((drawn) => drawn !== undefined)

export const keepDrawn = (block: number, drawn: DrawnTable): void => void tables.set(block, drawn)

const builds = new Map<number, number>()

/** Each drawing of a block has a number; what an older one loads is dropped. */
export function startBuild(block: number): () => boolean {
  const build = (builds.get(block) ?? 0) + 1
  builds.set(block, build)
  return () => builds.get(block) === build
}

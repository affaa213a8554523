import type { TableType } from './kind.ts'

export type RowHandler = (row: HTMLTableRowElement, event: Event) => unknown

interface Owner {
  handler: RowHandler
  /** Classes of the buttons and menu entries that the owner answers; without it he answers all. */
  actions?: readonly string[]
}

const owners = new Map<TableType, Owner>()

/** The room that owns a table's records takes the clicks in its rows. What nobody answers is not offered. */
export const onRowClick = (type: TableType, handler: RowHandler, actions?: readonly string[]): void =>
  void owners.set(type, { handler, ...(actions && { actions }) })

const others = new Map<TableType, Set<string>>()

/** A button in the rows that another room answers: a print, a reading from a tester. It binds the click itself. */
export function offerInRows(type: TableType, action: string): void {
  others.set(type, (others.get(type) ?? new Set()).add(action))
}

export const ownerOf = (type: TableType): Owner | undefined => owners.get(type)

export const offersOf =
  (type: TableType) =>
  (action?: string): boolean => {
    const owner = owners.get(type)
    if (action !== undefined && others.get(type)?.has(action)) return true
    return owner !== undefined && (action === undefined || !owner.actions || owner.actions.includes(action))
  }
